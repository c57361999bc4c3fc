import { useContext, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useTranslation } from '@/shared/i18n';
import { hasLetter, hasLowercaseLetter, hasUppercaseLetter } from '@/shared/lib/letters';
import { hasDigit, hasSpecialCharacter, type ResolvedPasswordPolicy } from '@/shared/lib/passwordPolicy';
import { ValidationErrorIcon, ValidationSuccessIcon } from '../icons';
import { ScrollAreaContext } from '../screen/scrollArea';
import { COLORS, Typography } from '../theme';
import { Tooltip } from '../tooltip';

type Props = {
  password: string;
  policy: ResolvedPasswordPolicy;
};

/** Between the field and the bubble, for the arrow. */
const GAP = 10;

/** The policy's rules in a bubble beside the field, each marked as met or not. */
export function PasswordRules({ password, policy }: Props) {
  const { t } = useTranslation('passwordInput');
  const { bubble, place } = usePlace();
  const { minPasswordLength: min, maxPasswordLength: max } = policy;
  const needsCase = policy.requireUppercaseLetter || policy.requireLowercaseLetter;
  const rules = [
    {
      isShown: true,
      isMet: password.length >= min && password.length <= max,
      label: t('tooltipCharacters', { min, max }),
    },
    {
      isShown: policy.requireUppercaseLetter,
      isMet: hasUppercaseLetter(password),
      label: t('tooltipUppercase'),
    },
    {
      isShown: policy.requireLowercaseLetter,
      isMet: hasLowercaseLetter(password),
      label: t('tooltipLowercase'),
    },
    { isShown: policy.requireAnyLetter && !needsCase, isMet: hasLetter(password), label: t('tooltipLetter') },
    { isShown: policy.requireNumber, isMet: hasDigit(password), label: t('tooltipNumber') },
    {
      isShown: policy.requireSpecialCharacter,
      isMet: hasSpecialCharacter(password),
      label: t('tooltipSpecialChar'),
    },
  ];

  return (
    <Tooltip ref={bubble} visible centering {...place} style={styles.bubble}>
      <Text style={styles.heading}>{t('tooltipHeader')}</Text>
      {rules.map(
        ({ isShown, isMet, label }) =>
          isShown && (
            <View key={label} style={styles.rule}>
              {isMet ? (
                <ValidationSuccessIcon />
              ) : (
                <ValidationErrorIcon color={password ? COLORS.Icons.Error : COLORS.Icons.Tertiary} />
              )}
              <Text style={styles.label}>{label}</Text>
            </View>
          ),
      )}
    </Tooltip>
  );
}

/** Above the field, or below it where the bubble would be cut off at the top. */
function usePlace() {
  const { frame, keepRoomBelow } = useContext(ScrollAreaContext);
  const bubble = useRef<View>(null);
  const [heightBelow, setHeightBelow] = useState(0);

  useLayoutEffect(() => {
    frame.current?.measureInWindow((_x, frameTop) =>
      bubble.current?.measureInWindow((_bubbleX, top, _width, height) => {
        if (top < frameTop) setHeightBelow(height);
      }),
    );
  }, [frame]);

  useEffect(() => {
    if (!heightBelow) return;
    // From the text that is typed over the line for errors to the end of the bubble, and some space.
    keepRoomBelow(heightBelow + 4 * GAP);
    return () => keepRoomBelow(0);
  }, [heightBelow, keepRoomBelow]);

  return {
    bubble,
    place: heightBelow
      ? // Below the field's error text, which it would cover.
        ({ top: '100%', arrowPlacement: 'top' } as const)
      : ({ bottom: '100%' } as const),
  };
}

const styles = StyleSheet.create({
  // It covers the next field, which must stay pressable.
  bubble: { gap: 4, marginBottom: GAP, pointerEvents: 'none' },
  heading: { ...Typography.Info, color: COLORS.Text.Info },
  rule: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  label: { ...Typography.ButtonSmallSemibold, color: COLORS.Text.Primary },
});
