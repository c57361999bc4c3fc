import { StyleSheet, useWindowDimensions } from 'react-native';
import { COLORS, Typography } from '../theme';

const { lineHeight: _, ...infoWithoutLineHeight } = Typography.Info;

/** How far the letters of a field may grow with the system's: it has one line, and a number has to be seen whole. */
export const useFieldScale = () => (useWindowDimensions().width < 360 ? 1.3 : 1.6);

/** Styles of the box and the text that all fields share. */
export const fieldStyles = StyleSheet.create({
  box: {
    height: 40,
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 15,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: COLORS.Divider.Standard,
    backgroundColor: COLORS.Opacity.White[20],
  },
  error: { borderColor: COLORS.Divider.Error },
  text: {
    ...infoWithoutLineHeight,
    flex: 1,
    // Browsers give inputs a minimum width of twenty letters.
    minWidth: 0,
    color: COLORS.Text.Primary,
  },
});
