import { useState } from 'react';
import { Image, Platform, StyleSheet, useWindowDimensions, View } from 'react-native';
import { CloseButton, ClosePromoIcon, COLORS } from '@/shared/ui';
import type { PromoLabel } from '../model';
import { shouldShowPromoTimer } from '../rules';
import { BonusLabel } from './BonusLabel';
import { PromoCountdownTag } from './PromoCountdownTag';

type Props = {
  uri: string;
  labels: readonly PromoLabel[];
  /** Draws everything in grey. */
  ended?: boolean;
  expiredAt?: string;
  hideTimer?: boolean | null;
  onExpire?: () => void;
  /** Over the details: the picture keeps its own shape and has a button that closes them. */
  isModal?: boolean;
  onClosePressed?: () => void;
};

const UNKNOWN_HEIGHT = 150;
const MAX_HEIGHT = 288;

/** The picture at the top of a bonus, with its labels and countdown. */
export function PromoCardBackgroundImage({ uri, labels, ended = false, isModal = false, ...props }: Props) {
  const { expiredAt, hideTimer, onExpire, onClosePressed } = props;
  const window = useWindowDimensions();
  const [picture, setPicture] = useState<{ width: number; height: number }>();
  const height = picture
    ? Math.min(
        MAX_HEIGHT,
        picture.height * Math.min((window.width - 32) / picture.width, window.height / picture.height),
      )
    : UNKNOWN_HEIGHT;

  const countdown = !!expiredAt && (
    <PromoCountdownTag
      expiresAt={expiredAt}
      onExpire={onExpire}
      hidden={!shouldShowPromoTimer(expiredAt, hideTimer)}
    />
  );
  return (
    <View style={[styles.header, isModal ? { height } : styles.card, ended && styles.grey]}>
      <Image
        aria-hidden
        source={{ uri }}
        resizeMode="cover"
        onLoad={({ nativeEvent: { source } }) => {
          if (isModal && source?.width > 0) setPicture(source);
        }}
        style={styles.picture}
      />
      <View style={[styles.top, isModal && styles.besideClose]}>
        <View style={styles.labels}>
          {labels.map((label, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: labels have no identity but their place
            <BonusLabel key={index} label={label} ended={ended} />
          ))}
        </View>
        {!isModal && countdown}
      </View>
      {isModal && (
        <>
          <View style={styles.bottom}>{countdown}</View>
          <CloseButton
            icon={<ClosePromoIcon />}
            onPress={() => onClosePressed?.()}
            style={styles.close}
            testID="promoModal.close"
          />
        </>
      )}
      {ended && Platform.OS === 'ios' && <View style={styles.greyOfApple} />}
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    width: '100%',
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    overflow: 'hidden',
    // Until the picture is there.
    backgroundColor: COLORS.Background.BG_light,
  },
  card: { aspectRatio: 288 / 133 },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  top: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    justifyContent: 'space-between',
    gap: 8,
    padding: 8,
  },
  besideClose: { paddingRight: 56 },
  labels: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', gap: 4 },
  bottom: { position: 'absolute', left: 8, bottom: 8 },
  // A background of its own: some pictures are as light as the icon.
  close: {
    position: 'absolute',
    top: 12,
    right: 12,
    padding: 4,
    borderRadius: 16,
    backgroundColor: COLORS.Background.Info,
  },
  grey: { filter: 'grayscale(1)', isolation: 'isolate' },
  // iOS has no greyscale filter; this layer removes the colours below it.
  greyOfApple: { ...StyleSheet.absoluteFill, backgroundColor: 'gray', mixBlendMode: 'saturation' },
});
