import {
  type BankCard,
  canVerifyBankCard,
  formatBankCardMaskedPan,
  formatBankCardSystem,
  type useBankCards,
} from '@/entities/payment-methods';
import { BankCardsStatus } from '@/shared/api/federated';
import { useTranslation } from '@/shared/i18n';
import { PaymentMethodCard } from './PaymentMethodCard';
import { PaymentMethodsSection } from './PaymentMethodsSection';

const statusTexts = {
  [BankCardsStatus.NotVerified]: 'bankCards.status.notVerified',
  [BankCardsStatus.Verified]: 'bankCards.status.verified',
  [BankCardsStatus.Review]: 'bankCards.status.review',
  [BankCardsStatus.Rejected]: 'bankCards.status.rejected',
  [BankCardsStatus.NotRequired]: 'bankCards.status.notRequired',
} as const;

type Props = { load: ReturnType<typeof useBankCards>; onVerifyBankCard: (bankCardId: number) => void };

/** Cards come from deposits: none can be added here. */
export function BankCardsSection({ load, onVerifyBankCard }: Props) {
  const { t } = useTranslation('paymentsScreen');
  return (
    <PaymentMethodsSection
      title={t('bankCards.title')}
      load={load}
      emptyText={t('bankCards.empty')}
      renderMethod={(card) => (
        <BankCardItem
          key={card.bankCardId}
          card={card}
          onVerify={() => onVerifyBankCard(card.bankCardId)}
          testID={`payments.bankCards.card.${card.bankCardId}`}
        />
      )}
      testID="payments.bankCards.section"
    />
  );
}

type CardProps = { card: BankCard; onVerify: () => void; testID: string };

function BankCardItem({ card, onVerify, testID }: CardProps) {
  const { t } = useTranslation('paymentsScreen');
  const { cardSystem, maskedPan, status, createdAt, rejectionReason } = card;
  const statusText = status && statusTexts[status];
  return (
    <PaymentMethodCard
      type={{ label: t('bankCards.type'), value: formatBankCardSystem(cardSystem ?? '') }}
      number={{ label: t('bankCards.card'), value: formatBankCardMaskedPan(maskedPan ?? '') }}
      createdAt={createdAt}
      status={statusText ? t(statusText) : ''}
      isVerified={status === BankCardsStatus.Verified}
      rejectionReason={status === BankCardsStatus.Rejected && rejectionReason}
      onVerify={canVerifyBankCard(status) ? onVerify : undefined}
      testID={testID}
    />
  );
}
