import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { COLORS, Typography } from '../theme';
import { ErrorRegion } from './ErrorRegion';

type Props = {
  /** Takes the place of the hint and is read aloud when it appears. */
  error?: string;
  hint?: string;
  id?: string;
  style?: StyleProp<TextStyle>;
  testID?: string;
};

/** The line below a field. */
export const FieldFooter = ({ error, hint, id, style, testID }: Props) => (
  <ErrorRegion error={error}>
    <Text id={id} style={[styles.line, style, error !== undefined && styles.error]} testID={testID}>
      {error ?? hint}
    </Text>
  </ErrorRegion>
);

/** Browsers have no accessibility hint: there the line itself describes the field to a screen reader. */
export const describedInBrowser = (footerId: string, isWrong: boolean): object => ({
  'aria-describedby': footerId,
  'aria-invalid': isWrong,
});

const styles = StyleSheet.create({
  line: { ...Typography.Info, color: COLORS.Text.Info, marginTop: 4 },
  error: { color: COLORS.Text.Error },
});
