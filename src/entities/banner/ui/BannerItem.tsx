import { useState } from 'react';
import {
  Image,
  type StyleProp,
  StyleSheet,
  Text,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { Button, COLORS, Gradient, Typography, useAspectRatio } from '@/shared/ui';
import type { Banner } from '../useBannerStore';
import { BannerHtmlContent } from './BannerHtmlContent';

type Props = {
  item: Banner;
  onPress: () => void;
  /** False leaves the picture out for now: the card is far from the screen. */
  withPicture?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

/** One promotion: words on the left, a picture on the right, and the one button that leads on. */
export function BannerItem({ item, onPress, withPicture = true, containerStyle }: Props) {
  const { title, text, image, button, mobileGradient } = item;
  const customContent = item.customContent?.trim();
  const [wordsHeight, setWordsHeight] = useState(0);
  return (
    <Gradient
      colors={toGradient(mobileGradient)?.colors ?? DEFAULT_COLORS}
      locations={mobileGradient?.locations ?? DEFAULT_LOCATIONS}
      style={[styles.card, containerStyle]}
    >
      {withPicture && image?.url && <BannerPicture uri={image.url} isBesideWords={wordsHeight > FEW_WORDS} />}
      <View style={styles.content}>
        <View style={styles.column}>
          <View onLayout={({ nativeEvent }) => setWordsHeight(nativeEvent.layout.height)}>
            {customContent ? (
              <BannerHtmlContent html={customContent} color={item.customContentMobileGradient?.colors?.[0]} />
            ) : (
              <>
                {title && (
                  // Larger letters would break a long amount between two digits.
                  <Text
                    maxFontSizeMultiplier={1.4}
                    style={[styles.title, item.titleColor && { color: item.titleColor }]}
                  >
                    {title}
                  </Text>
                )}
                {text && (
                  <Text
                    maxFontSizeMultiplier={1.4}
                    style={[styles.text, item.textColor && { color: item.textColor }]}
                  >
                    {text}
                  </Text>
                )}
              </>
            )}
          </View>
        </View>
        {button?.buttonText && (
          <Button
            title={button.buttonText}
            onPress={onPress}
            gradient={toGradient(button.buttonMobileGradient)}
            pressedGradient={toGradient(button.buttonHoverMobileGradient)}
            textStyle={button.buttonTextColor ? { color: button.buttonTextColor } : undefined}
            pressedTextStyle={
              button.buttonTextHoverColor ? { color: button.buttonTextHoverColor } : undefined
            }
            wrapperStyle={styles.button}
            testID={`banner.${item.id}.button`}
          />
        )}
      </View>
    </Gradient>
  );
}

/**
 * The picture stands at the card's right edge, in its own shape once that is known. A few words stand on its empty side;
 * many have the card grow, and the picture leaves them their room.
 */
function BannerPicture({ uri, isBesideWords }: { uri: string; isBesideWords: boolean }) {
  // On the narrowest phones the words need the room: the picture shrinks and keeps its edges.
  const isNarrow = useWindowDimensions().width < 360;
  const [aspectRatio, onLoad] = useAspectRatio(uri);
  return (
    <View aria-hidden style={styles.pictureColumn}>
      <Image
        source={{ uri }}
        resizeMode={isNarrow || isBesideWords ? 'contain' : 'cover'}
        onLoad={onLoad}
        style={[
          styles.picture,
          isNarrow && styles.narrowPicture,
          isBesideWords && styles.pictureBesideWords,
          aspectRatio ? { aspectRatio } : styles.unknownPicture,
        ]}
      />
    </View>
  );
}

const toGradient = (
  gradient: { colors?: string[] | null; locations?: number[] | null } | null | undefined,
) => (gradient?.colors?.length ? { colors: gradient.colors, locations: gradient.locations } : undefined);

// biome-ignore lint/plugin: the house's violet, the same for all brands
const DEFAULT_COLORS = ['#753bbd', COLORS.Icons.Brand];
const DEFAULT_LOCATIONS = [0, 0.87];

export const BANNER_HEIGHT = 176;
/** A title and two lines, with the space below them. */
const FEW_WORDS = 80;

const styles = StyleSheet.create({
  card: { minHeight: BANNER_HEIGHT, borderRadius: 16, overflow: 'hidden' },
  pictureColumn: { ...StyleSheet.absoluteFill, alignItems: 'flex-end', justifyContent: 'center' },
  picture: { height: BANNER_HEIGHT, maxWidth: '70%' },
  narrowPicture: { maxWidth: '58%' },
  pictureBesideWords: { maxWidth: '43%' },
  unknownPicture: { width: '60%', opacity: 0 },
  content: { flexGrow: 1, paddingHorizontal: 16, paddingVertical: 20 },
  column: { flexGrow: 1, maxWidth: '55%' },
  title: { ...Typography.Headline3Bold, color: COLORS.Text.Primary },
  text: { ...Typography.BodyRegular, marginBottom: 16, color: COLORS.Text.Primary },
  button: { alignSelf: 'flex-start' },
});
