import { StyleSheet, Text, View } from 'react-native';
import { BonusStatus, type PromoPageItem, WagerProgressSection } from '@/entities/bonus';
import { useAuth } from '@/entities/session';
import { useTranslation } from '@/shared/i18n';
import { COLORS, HtmlContent, Typography } from '@/shared/ui';
import { getContentStatus } from './getContentStatus';

type Props = { card: PromoPageItem; currency: string };

const TEXT_TAGS = { li: { marginBottom: 8 } };

/** The description of a bonus: the text for its status, else the general one. */
export function PromoModalDetails({ card, currency }: Props) {
  const { t } = useTranslation('promo');
  const isAuth = useAuth((state) => state.isAuth);
  const contentStatus = getContentStatus({ ...card, isAuth })?.toLowerCase();
  const content = card.content.find(
    ({ userBonusStatus }) => !!userBonusStatus && userBonusStatus.toLowerCase() === contentStatus,
  );
  const text = content?.fullBio || card.fullBio;
  const spins = card.status === BonusStatus.ACTIVE_FS && card.freespinsCount;

  return (
    <>
      <Text role="heading" style={styles.title}>
        {card.title}
      </Text>
      {spins ? (
        <View style={styles.spins}>
          <Text style={styles.text}>{t('freespin.freespinsReceived')}</Text>
          <Text style={[styles.plate, styles.count]}>{`${spins} ${t('freespin.freespins')}`}</Text>
        </View>
      ) : null}
      {card.status === BonusStatus.ACTIVE && (
        <WagerProgressSection
          isActive
          wageredAmount={card.wageredAmount}
          totalRequired={card.totalRequired}
          progress={card.wagerProgressPercent}
          currency={currency}
        />
      )}
      {card.fullBioHeader ? <Text style={styles.header}>{card.fullBioHeader}</Text> : null}
      {text ? <HtmlContent html={text} tagsStyles={TEXT_TAGS} style={[styles.plate, styles.html]} /> : null}
    </>
  );
}

const styles = StyleSheet.create({
  title: { ...Typography.Headline2Bold, color: COLORS.Text.Primary },
  header: { ...Typography.TitleBold, color: COLORS.Text.Primary },
  text: { ...Typography.BodyRegular, color: COLORS.Text.Primary },
  spins: { gap: 8 },
  plate: { padding: 12, borderRadius: 12, overflow: 'hidden', backgroundColor: COLORS.Background.Info },
  // The last paragraph has its own margin.
  html: { paddingBottom: 2 },
  count: { ...Typography.TitleBold, color: COLORS.Text.Primary },
});
