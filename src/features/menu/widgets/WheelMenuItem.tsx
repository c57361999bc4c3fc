import { useEffect } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useAuth } from '@/entities/session';
import {
  useWheel,
  useWheelAvailability,
  useWheelModal,
  useWheelOpenRequest,
} from '@/features/wheel-of-fortune';
import { openSignIn, usePendingLaunchStore } from '@/navigation/routes';
import { useTranslation } from '@/shared/i18n';
import { COLORS, gradientStyle, ServerPicture, SkeletonItem, Typography } from '@/shared/ui';
import type { SideMenuItem } from '../menuItem';

/** The way to the wheel of fortune, with the number of spins that wait. A visitor signs in first. */
export function WheelMenuItem({ item }: { item: SideMenuItem }) {
  const { icon, wheelTitle, wheelText, gradientStartColor, gradientEndColor, titleColor, textColor } = item;
  const { t } = useTranslation('wheel');
  const isAuth = useAuth((state) => state.isAuth);
  const { visible, badgeCount } = useWheelAvailability(isAuth);
  const isLoaded = useWheel((wheel) => wheel.loaded);
  const openWheel = useWheelModal((modal) => modal.open);
  const { requested, consume } = useWheelOpenRequest();

  // The wheel was requested before the sign-in. If there is no wheel to show, the request is dropped.
  useEffect(() => {
    if (requested && isAuth && isLoaded && consume() && visible) openWheel();
  }, [requested, isAuth, isLoaded, visible, consume, openWheel]);

  const signInFirst = () => {
    usePendingLaunchStore.getState().setPendingWheel();
    openSignIn();
  };

  // Reserves the card's space while the wheel loads, so that nothing below moves.
  if (!visible) return isAuth && !isLoaded ? <SkeletonItem.Card height={CARD_HEIGHT} /> : null;
  return (
    <Pressable
      role="button"
      onPress={isAuth ? openWheel : signInFirst}
      style={[
        styles.card,
        gradientStartColor && gradientEndColor
          ? gradientStyle({ colors: [gradientStartColor, gradientEndColor] })
          : undefined,
      ]}
      testID="menu-wheel-item"
    >
      {icon ? <ServerPicture uri={icon} width={60} /> : null}
      <View style={styles.texts}>
        <Text
          allowFontScaling={false}
          numberOfLines={1}
          style={[styles.title, titleColor ? { color: titleColor } : undefined]}
        >
          {wheelTitle || t('title')}
        </Text>
        {wheelText ? (
          <Text
            allowFontScaling={false}
            numberOfLines={2}
            style={[styles.text, textColor ? { color: textColor } : undefined]}
          >
            {wheelText}
          </Text>
        ) : null}
      </View>
      {isAuth && badgeCount > 0 && (
        <View style={styles.badge} testID="menu-wheel-badge">
          <Text allowFontScaling={false} style={styles.count}>
            {badgeCount}
          </Text>
        </View>
      )}
    </Pressable>
  );
}

const CARD_HEIGHT = 82;

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: CARD_HEIGHT,
    paddingVertical: 10,
    paddingLeft: 10,
    paddingRight: 28,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: COLORS.Text.Brand,
    overflow: 'hidden',
    backgroundColor: COLORS.Background.Body,
  },
  texts: { flex: 1, gap: 6 },
  title: { ...Typography.Headline2Bold, color: COLORS.Text.Primary },
  text: { ...Typography.Info, color: COLORS.Gray[90] },
  badge: {
    position: 'absolute',
    top: 4,
    right: 4,
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 20,
    height: 20,
    paddingHorizontal: 4,
    borderRadius: 10,
    backgroundColor: COLORS.Text.Brand,
  },
  count: { ...Typography.BadgeBold, fontSize: 12, lineHeight: 14, color: COLORS.Text.Secondary },
});
