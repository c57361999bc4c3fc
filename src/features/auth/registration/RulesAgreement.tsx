import { StyleSheet, View } from 'react-native';
import { Checkbox, HtmlContent, readHtmlText } from '@/shared/ui';

/** One paragraph needs no distance to a next one. */
const TIGHT = { p: {} };

type Props = { text: string; isTicked: boolean; toggle: () => void; testID: string };

/** A box to tick beside the text that it stands for, whose links open. */
export const RulesAgreement = ({ text, isTicked, toggle, testID }: Props) => (
  <View style={styles.row} testID={testID}>
    <Checkbox
      checked={isTicked}
      onChange={toggle}
      accessibilityLabel={readHtmlText(text)}
      testID={`${testID}.checkbox`}
    />
    <HtmlContent html={text} tagsStyles={TIGHT} style={styles.text} testID={`${testID}.text`} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  text: { flex: 1 },
});
