import { View } from 'react-native';
import { DepositBonusInfo, MiniBonusCard, MiniBonusesListSkeleton } from '@/entities/bonus';
import { COLORS } from '@/shared/ui';
import type { GallerySection } from '../types';
import { State } from './State';

const inHours = (hours: number) => new Date(Date.now() + hours * 3_600_000).toISOString();
const hot = { text: 'Hot', backgroundMobileGradient: { colors: [COLORS.Brand.Purple, COLORS.Brand.Pink] } };
const mini = {
  rewardText: '100% up to KES 50,000',
  statusLabel: 'Waiting for deposit',
  statusColor: COLORS.Text.Warning,
  showStatus: true,
  onPress: () => {},
};
const deposit = { bonusName: 'Weekend reload &amp; 50 free spins', minDeposit: 499.6, currency: 'KES' };

const Row = ({ children }: { children: React.ReactNode }) => (
  <View style={{ minHeight: 66 }}>{children}</View>
);

export const bonusesSection: GallerySection = {
  name: 'bonuses',
  title: 'Bonuses',
  render: () => (
    <>
      <State name="MiniBonusCard">
        <Row>
          <MiniBonusCard {...mini} firstLabel={hot} expiresAt={inHours(50)} />
        </Row>
      </State>
      <State name="without a status">
        <Row>
          <MiniBonusCard {...mini} showStatus={false} expiresAt={inHours(1)} />
        </Row>
      </State>
      <State name="long texts">
        <Row>
          <MiniBonusCard
            {...mini}
            rewardText="Welcome package for new players with the highest stakes"
            statusLabel="Free Spins Awaiting Play"
            firstLabel={{ text: 'Only for you and your friends' }}
            expiresAt={inHours(500)}
          />
        </Row>
      </State>
      <State name="DepositBonusInfo, chosen and not" style={{ gap: 8 }}>
        <DepositBonusInfo {...deposit} showArrow />
        <DepositBonusInfo {...deposit} selected={false} />
      </State>
      <State name="with markup">
        <DepositBonusInfo {...deposit} bonusName="<p>Reload</p><ul><li>50%</li><li>20 spins</li></ul>" />
      </State>
      <State name="no bonus" style={{ gap: 8 }}>
        <DepositBonusInfo noBonus showArrow />
        <DepositBonusInfo noBonus selected={false} />
      </State>
      <State name="MiniBonusesListSkeleton">
        <MiniBonusesListSkeleton />
      </State>
    </>
  ),
};
