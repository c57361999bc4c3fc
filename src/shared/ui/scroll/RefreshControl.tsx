import { type RefreshControlProps, RefreshControl as SystemRefreshControl } from 'react-native';
import { COLORS } from '../theme';

/** The scroll view adds the other props. */
type Props = Pick<RefreshControlProps, 'refreshing' | 'onRefresh' | 'progressViewOffset' | 'testID'>;

/** Pull to refresh, for the `refreshControl` of any scroll view or list. */
export const RefreshControl = (props: Props) => (
  <SystemRefreshControl
    tintColor={COLORS.White}
    colors={[COLORS.White]}
    progressBackgroundColor={COLORS.Background.Card}
    {...props}
  />
);
