import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/shared/i18n';
import { Button, ButtonType } from '@/shared/ui';
import { CategoryTitleRow } from './CategoryTitleRow';

type Props = {
  title?: string | null;
  iconUrl?: string | null;
  hasButton?: boolean;
  /** How many games the button promises, if the server has told. */
  count?: number | null;
  onShowAll: () => void;
  /** For the title; the button's is derived from it. */
  testID?: string;
};

/** The title of a list of games, with the way to all of them. */
export function GamesBlockHeader({ title, iconUrl, hasButton, count, onShowAll, testID }: Props) {
  const { t } = useTranslation('categories');
  const label = count == null ? t('showAll') : `${t('show')} ${count}`;
  return (
    <View style={styles.row}>
      <CategoryTitleRow
        title={title}
        iconUrl={iconUrl}
        numberOfLines={2}
        containerStyle={styles.title}
        testID={testID}
      />
      {hasButton && (
        <Button
          type={ButtonType.SecondaryGray}
          title={label}
          accessibilityLabel={`${title ?? ''} ${label}`}
          onPress={onShowAll}
          testID={testID && `${testID}.show`}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    minHeight: 32,
  },
  title: { flex: 1 },
});
