import { useRoute } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { COLORS, Typography } from '@/shared/ui';

/** Stands where a feature's screen is still to come, so that each route can be reached. */
export function PlaceholderScreen() {
  const { name, params } = useRoute();
  return (
    <View style={styles.screen} testID={`placeholder.${name}`}>
      <Text style={styles.name}>{name}</Text>
      {params && <Text style={styles.params}>{JSON.stringify(params)}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 16,
    backgroundColor: COLORS.Background.Main,
  },
  name: { ...Typography.TitleBold, color: COLORS.Text.Primary },
  params: { ...Typography.BodyRegular, color: COLORS.Text.Info },
});
