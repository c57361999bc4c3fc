import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { defaultCountryData } from '@/shared/lib/countries';
import { COLORS, Typography } from '../theme';

type Props = {
  flag?: string;
  containerStyle?: StyleProp<ViewStyle>;
};

/** A fixed box with the flag of the country whose numbers a phone field takes. */
export const DefaultCountry = ({ flag = defaultCountryData.flag, containerStyle }: Props) => (
  <View style={[flagBox, containerStyle]}>
    <Text style={styles.flag}>{flag}</Text>
  </View>
);

const styles = StyleSheet.create({
  box: {
    width: 60,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    borderWidth: 1,
    borderColor: COLORS.Divider.Standard,
    backgroundColor: COLORS.Opacity.White[20],
  },
  flag: { fontFamily: Typography.BodyRegular.fontFamily, fontSize: 20 },
});

export const flagBox = styles.box;
