import { type LayoutChangeEvent, Pressable, StyleSheet, Text, View } from 'react-native';
import { COLORS, followLink, gradientStyle, HtmlContent, Typography } from '@/shared/ui';
import { CardImage } from './CardImage';
import { CardLabel } from './CardLabel';
import { cardTextTagsStyles } from './cardText';
import { CARD_TYPE, CARD_WIDTH, type Card, getCardHeight } from './model';
import { parseLinearGradient } from './parseLinearGradient';

type Props = {
  card: Card;
  tabIndex?: 0 | -1;
  /** As high as its neighbours. It grows with its text and is never cut, because that may be an offer's condition. */
  minHeight?: number;
  onLayout?: (event: LayoutChangeEvent) => void;
};

const TEMPLATE_1_TEXT_MAX_LENGTH = 60;

/** A tile that an editor has designed; with a link it can be pressed as a whole. */
export function CardItem({ card, tabIndex, minHeight, onLayout }: Props) {
  const { cardTitle, text, labelText, image } = card;
  const isFramed = card.cardType === CARD_TYPE.TEMPLATE_1;
  const link = card.cardLink?.trim();
  return (
    <Pressable
      disabled={!link}
      tabIndex={link ? tabIndex : -1}
      role={link ? 'link' : undefined}
      onPress={() => link && followLink(link)}
      onLayout={onLayout}
      style={({ pressed }) => [
        styles.card,
        { minHeight: minHeight ?? getCardHeight(card.cardType) },
        isFramed && styles.frame,
        pressed && styles.pressed,
      ]}
      testID={`card.${card.id}`}
    >
      <View style={[styles.body, isFramed && styles.framedBody, background(card.backgroundColor)]}>
        <View style={styles.content}>
          {isFramed && labelText && (
            <CardLabel text={labelText} backgroundColor={card.labelColor} textColor={card.labelTextColor} />
          )}
          {cardTitle && (
            <Text numberOfLines={2} style={styles.title}>
              {cardTitle}
            </Text>
          )}
          {text && (
            <HtmlContent
              html={text}
              baseStyle={styles.text}
              tagsStyles={cardTextTagsStyles}
              checklistMarkerLeft={0}
              maxLength={isFramed ? TEMPLATE_1_TEXT_MAX_LENGTH : undefined}
            />
          )}
        </View>
        {image?.url && <CardImage uri={image.url} />}
      </View>
    </Pressable>
  );
}

function background(color: string | null | undefined) {
  const gradient = parseLinearGradient(color);
  if (gradient) return gradientStyle(gradient);
  return { backgroundColor: color || COLORS.Background.Card };
}

const styles = StyleSheet.create({
  card: { width: CARD_WIDTH, borderRadius: 16 },
  frame: {
    padding: 1,
    ...gradientStyle({
      angle: 'to bottom left',
      colors: [`${COLORS.Buttons.Brand}00`, COLORS.Buttons.Brand],
    }),
  },
  pressed: { opacity: 0.7 },
  body: { flexGrow: 1, flexDirection: 'row', borderRadius: 16, overflow: 'hidden' },
  framedBody: { borderRadius: 15 },
  content: { flex: 1, gap: 8, padding: 12 },
  title: { ...Typography.Headline3Bold, color: COLORS.Text.Primary },
  text: { color: COLORS.Text.Info },
});
