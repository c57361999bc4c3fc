import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS, PressableOpacity, QuestionMarkIcon, Tag, type TagType, Tooltip } from '@/shared/ui';

type Props = {
  text: string;
  color?: string;
  type: TagType;
  /** The explanation behind the question mark; without it there is none. */
  tip?: ReactNode;
  /** The tag stands at the right edge: its tip opens to the left. */
  isAtEnd?: boolean;
  testID: string;
};

/** A state in one word, with an explanation. */
export function TagWithTip({ text, color, type, tip, isAtEnd = false, testID }: Props) {
  const [isOpen, setOpen] = useState(false);
  return (
    <View style={styles.row} testID={`${testID}.container`}>
      <Tag text={text} color={color} type={type} testID={`${testID}.tag`} />
      {tip && (
        <View>
          <PressableOpacity
            accessibilityLabel={text}
            aria-expanded={isOpen}
            hitSlop={10}
            onPress={() => setOpen(!isOpen)}
            testID={`${testID}.help.button`}
          >
            <QuestionMarkIcon
              color={isOpen ? COLORS.Icons.Brand : COLORS.Icons.Tertiary}
              testID={`${testID}.help.icon`}
            />
          </PressableOpacity>
          <Tooltip
            visible={isOpen}
            bottom={36}
            {...(isAtEnd ? { right: -8, iconPositionRight: 12 } : { left: -100, iconPositionLeft: 104 })}
            style={styles.tip}
            testID={`${testID}.tooltip`}
          >
            {tip}
          </Tooltip>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  tip: { width: 240, gap: 8, alignItems: 'flex-start' },
});
