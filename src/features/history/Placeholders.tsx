import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

const PLACES = ['1', '2', '3', '4', '5', '6', '7', '8', '9', '10'];

/** A page of a history that is on its way. */
export const Placeholders = ({ of: Skeleton }: { of: ComponentType }) => (
  <View style={styles.column}>
    {PLACES.map((place) => (
      <Skeleton key={place} />
    ))}
  </View>
);

const styles = StyleSheet.create({ column: { gap: 8 } });
