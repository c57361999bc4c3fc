import { useRef, useState } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { COLORS, PressableOpacity, QuestionMarkIcon, Tooltip, Typography } from '@/shared/ui';

const MARGIN = 16;

/** The bubble spans the window between its margins; the arrow points at the icon as far as the corners allow. */
export function placeHint(icon: { x: number; width: number }, windowWidth: number) {
  const maxWidth = windowWidth - 2 * MARGIN;
  const centre = icon.x + icon.width / 2 - MARGIN - 4;
  return { left: MARGIN - icon.x, maxWidth, arrowLeft: Math.min(Math.max(centre, 8), maxWidth - MARGIN) };
}

/** A question mark that explains why the verification was refused. */
export function RejectionReasonHint({ reason, testID }: { reason: string; testID: string }) {
  const { width: windowWidth } = useWindowDimensions();
  const icon = useRef<View>(null);
  const [placement, setPlacement] = useState<ReturnType<typeof placeHint>>();

  const onQuestionMarkPressed = () => {
    if (placement) setPlacement(undefined);
    else icon.current?.measureInWindow((x, _y, width) => setPlacement(placeHint({ x, width }, windowWidth)));
  };

  return (
    <View ref={icon} collapsable={false} testID={testID}>
      <PressableOpacity
        role="button"
        accessibilityLabel={reason}
        aria-expanded={!!placement}
        hitSlop={12}
        onPress={onQuestionMarkPressed}
        testID={`${testID}.button`}
      >
        <QuestionMarkIcon
          width={18}
          height={18}
          color={placement ? COLORS.Icons.Brand : COLORS.Icons.Tertiary}
          testID={`${testID}.icon`}
        />
      </PressableOpacity>
      {placement && (
        <Tooltip
          visible
          left={placement.left}
          bottom={28}
          iconPositionLeft={placement.arrowLeft}
          style={{ width: placement.maxWidth, maxWidth: placement.maxWidth }}
          testID={`${testID}.tooltip`}
        >
          <Text style={styles.reason} testID={`${testID}.tooltip.text`}>
            {reason}
          </Text>
        </Tooltip>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ reason: { ...Typography.Info, color: COLORS.Text.Info } });
