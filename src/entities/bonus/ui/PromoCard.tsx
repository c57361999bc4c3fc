import { Image, StyleSheet, Text, View } from 'react-native';
import { useCurrency } from '@/entities/profile';
import { type t as translate, useTranslation } from '@/shared/i18n';
import { dateStringToFormatDate } from '@/shared/lib/dates';
import { Button, ButtonType, COLORS, GradientBorder, Typography } from '@/shared/ui';
import { glowPicture } from '@/shared/ui/images';
import { BonusStatus, getStatusLabel } from '../bonusStatus';
import { BonusType, type PromoItem } from '../model';
import { mapPromoPageItem, type PromoPageItem } from '../promoPageItem';
import { PromoCardBackgroundImage } from './PromoCardBackgroundImage';
import { WagerProgressSection } from './WagerProgressSection';

type Props = {
  item: PromoItem;
  /** Without it the card takes the full width. */
  width?: number;
  /** The card's countdown has ended, so the bonus has to be loaded again. */
  onExpire: () => void;
  /** Cards side by side are equally tall. */
  inHorizontalList?: boolean;
  /** For a bonus that is over: grey, and with the date of its end. */
  ended?: boolean;
  onOpenDetails: (item: PromoItem) => void;
};

/** An offer or a bonus of the player, with the button that opens its details. */
export function PromoCard({ item, width, inHorizontalList = false, ended = false, ...props }: Props) {
  const { t } = useTranslation();
  const currency = useCurrency();
  const card = mapPromoPageItem(item);
  const { status } = card;
  const isAvailable = status === BonusStatus.AVAILABLE;
  const Frame = isAvailable ? GradientBorder : PlainFrame;
  const greyed = ended && styles.disabled;

  return (
    <View style={[styles.place, { width }]} testID={`promoCard.${card.bonusType}.${card.id}`}>
      <Frame contentStyle={styles.card}>
        <PromoCardBackgroundImage
          uri={card.imageUrl}
          labels={card.labels}
          ended={ended}
          expiredAt={ended ? undefined : card.expiredAt}
          hideTimer={card.hideTimer}
          onExpire={props.onExpire}
        />
        <View style={[styles.panel, isAvailable && styles.availablePanel]}>
          {isAvailable && <Image aria-hidden source={glowPicture} resizeMode="stretch" style={styles.glow} />}
          <Text
            role="heading"
            numberOfLines={inHorizontalList ? 2 : undefined}
            style={[styles.title, greyed]}
          >
            {card.title}
          </Text>
          {inHorizontalList ? (
            <Text style={[styles.text, styles.shortText, greyed]}>{card.text.replace(/\s*\n\s*/g, ' ')}</Text>
          ) : (
            <Text style={[styles.text, greyed]}>{card.text}</Text>
          )}
          <WagerProgressSection
            isActive={status === BonusStatus.ACTIVE}
            wageredAmount={card.wageredAmount}
            totalRequired={card.totalRequired}
            progress={card.wagerProgressPercent}
            currency={currency}
          />
          <View style={styles.bottom}>
            {ended ? (
              <Text style={[styles.status, styles.disabled]}>{endOf(card)}</Text>
            ) : (
              <Button
                title={detailsTitle(card, t)}
                type={card.type === BonusType.MANUAL ? ButtonType.Secondary : ButtonType.Main}
                onPress={() => props.onOpenDetails(item)}
                testID="promoCard.details"
              />
            )}
            <Text style={[styles.status, styles.label, { color: labelColor(status, ended) }]}>
              {getStatusLabel(status, t)}
            </Text>
          </View>
        </View>
      </Frame>
    </View>
  );
}

const PlainFrame = ({ contentStyle, children }: React.ComponentProps<typeof GradientBorder>) => (
  <View style={[contentStyle, styles.plain]}>{children}</View>
);

function detailsTitle({ type, status, ...card }: PromoPageItem, t: typeof translate): string {
  if (type === BonusType.MANUAL) return card.teaserActiveButtonName || t('promo:promoDetailsButton');
  if (status && status !== BonusStatus.AVAILABLE) {
    return card.teaserActiveButtonName || t('promo:checkStatus');
  }
  return card.teaserButtonName || t('promo:promoDetailsButton');
}

const endOf = ({ status, canceledAt, expiredAt }: PromoPageItem) => {
  const isCancelled =
    status === BonusStatus.CANCELLED_BY_OPERATOR || status === BonusStatus.CANCELLED_BY_PLAYER;
  return dateStringToFormatDate(isCancelled ? canceledAt : expiredAt, { withTime: true });
};

/** Colour of the status text beside the button. */
function labelColor(status: PromoPageItem['status'], ended: boolean): string {
  if (status === BonusStatus.PENDING) return COLORS.Text.Warning;
  if (status === BonusStatus.SUCCESS) return COLORS.Text.Success;
  return ended ? COLORS.Text.Disable : COLORS.Text.Brand;
}

const styles = StyleSheet.create({
  // As high as the tallest beside it.
  place: { flexGrow: 1 },
  card: { flexGrow: 1, borderRadius: 15, overflow: 'hidden' },
  // As much as the border of an available bonus takes.
  plain: { margin: 1 },
  panel: { flexGrow: 1, gap: 8, padding: 16, backgroundColor: COLORS.Background.Card },
  availablePanel: { backgroundColor: COLORS.Background.Body },
  glow: { position: 'absolute', left: 0, right: 0, bottom: 0, width: '100%', pointerEvents: 'none' },
  title: { ...Typography.Headline3Bold, color: COLORS.Text.Primary },
  text: { ...Typography.BodyRegular, color: COLORS.Text.Primary },
  // Two lines. More for large letters: these are the offer's conditions.
  shortText: { minHeight: 42 },
  disabled: { color: COLORS.Text.Disable },
  bottom: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  status: Typography.Info,
  label: { flexShrink: 1, textAlign: 'right' },
});
