import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { Pressable, StyleSheet, Text, useWindowDimensions, type View } from 'react-native';
import { type ProfileStackParamList, ProfileStackRoutes } from '@/navigation/routes';
import { useTranslation } from '@/shared/i18n';
import { AttentionIcon, COLORS, CrossIcon, Overlay, Tooltip, Typography } from '@/shared/ui';

/** More than the height of the bubble. */
const BUBBLE_ROOM = 140;

/**
 * Beside the status of a withdrawal that waits for the verification of a DinaCard. The bubble lies over everything: in
 * its own row the next rows of a list would cover it.
 */
export function DinaVerificationHint({ testID }: { testID: string }) {
  const { t } = useTranslation('transactions');
  const navigation = useNavigation<NavigationProp<ProfileStackParamList>>();
  const window = useWindowDimensions();
  const icon = useRef<View>(null);
  const [visible, setVisible] = useState(false);
  const [place, setPlace] = useState({ top: 0, bottom: 0, right: 0 });

  const open = () =>
    icon.current?.measureInWindow((x, top, width, height) => {
      setPlace({ top, bottom: top + height, right: window.width - x - width });
      setVisible(true);
    });
  const navigateToPayments = () => {
    setVisible(false);
    navigation.navigate(ProfileStackRoutes.Payments);
  };
  const isBelow = place.bottom + BUBBLE_ROOM < window.height;

  return (
    <>
      <Pressable
        ref={icon}
        role="button"
        aria-expanded={visible}
        accessibilityLabel={t('dinaHint.open')}
        hitSlop={8}
        onPress={open}
        testID={`${testID}.button`}
      >
        <AttentionIcon width={16} height={16} color={COLORS.State.Orange} />
      </Pressable>
      <Overlay
        isVisible={visible}
        label={t('dinaHint.open')}
        onClose={() => setVisible(false)}
        isDimmed={false}
      >
        <Tooltip
          visible
          arrowPlacement={isBelow ? 'top' : 'bottom'}
          iconPositionRight={12}
          top={isBelow ? place.bottom + 8 : undefined}
          bottom={isBelow ? undefined : window.height - place.top + 8}
          right={place.right - 8}
          style={styles.bubble}
          testID={`${testID}.tooltip`}
        >
          <Pressable
            role="button"
            accessibilityLabel={t('dinaHint.close')}
            hitSlop={8}
            onPress={() => setVisible(false)}
            style={styles.close}
            testID={`${testID}.tooltip.close`}
          >
            <CrossIcon width={16} height={16} color={COLORS.Icons.Tertiary} />
          </Pressable>
          <Text style={styles.text} testID={`${testID}.tooltip.text`}>
            {t('dinaHint.text')}
          </Text>
          <Text
            role="link"
            onPress={navigateToPayments}
            style={styles.link}
            testID={`${testID}.tooltip.verify`}
          >
            {t('dinaHint.verify')}
          </Text>
        </Tooltip>
      </Overlay>
    </>
  );
}

const styles = StyleSheet.create({
  bubble: { width: 210, borderRadius: 8, padding: 12, elevation: 10 },
  close: { position: 'absolute', top: 8, right: 8, zIndex: 1 },
  text: { ...Typography.Info, color: COLORS.Text.Primary, paddingRight: 16, marginBottom: 8 },
  link: { ...Typography.Info, color: COLORS.Text.Brand, textDecorationLine: 'underline' },
});
