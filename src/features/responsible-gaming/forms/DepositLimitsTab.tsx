import { useState } from 'react';
import { useCurrency } from '@/entities/profile';
import { useTranslation } from '@/shared/i18n';
import { formatMoney } from '@/shared/lib/money';
import { InfoModal } from './InfoModal';
import { RestrictionForm } from './RestrictionForm';

const PERIODS = ['daily', 'weekly', 'monthly'] as const;
const AMOUNTS = [5_000, 10_000, 20_000, 50_000, 100_000];

/** Notices of the server about deposits, in the order in which the player reads them. */
const NOTICES = ['limitReached', 'accessRestricted'] as const;

export function DepositLimitsTab() {
  const { t } = useTranslation('responsibleGamblingScreen');
  const currency = useCurrency();
  const [notices, setNotices] = useState<readonly (typeof NOTICES)[number][]>([]);
  const [notice] = notices;
  return (
    <>
      <RestrictionForm
        kind="depositLimits"
        period={{
          placeholder: t('depositLimits.periodType'),
          options: PERIODS.map((value) => ({ value, label: t(`depositLimits.periodOptions.${value}`) })),
        }}
        choice={{
          placeholder: t('depositLimits.amount'),
          options: [
            { value: '0', label: t('depositLimits.amountOptions.noLimits') },
            ...AMOUNTS.map((amount) => ({
              value: String(amount),
              label: formatMoney(amount, currency, { fractionDigits: 0 }),
            })),
          ],
        }}
        passwordPlaceholder={t('depositLimits.password')}
        warning={t('confirmation.warningDepositLimits')}
        toRestriction={({ periodType, choice, password }) => ({
          kind: 'depositLimits',
          periodType,
          amount: choice,
          password,
        })}
        onDone={(answer) => setNotices(NOTICES.filter((name) => answer[name]))}
      />
      {notice && (
        <InfoModal
          key={notice}
          isVisible
          onClose={() => setNotices(notices.slice(1))}
          title={t(`depositLimits.${notice}.title`)}
          message={t(`depositLimits.${notice}.message`)}
          warningText={t(`depositLimits.${notice}.warning`)}
          buttonLabel={t(`depositLimits.${notice}.button`)}
        />
      )}
    </>
  );
}
