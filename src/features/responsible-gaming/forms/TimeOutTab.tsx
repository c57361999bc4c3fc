import { useTranslation } from '@/shared/i18n';
import { RestrictionForm } from './RestrictionForm';
import { REASONS } from './reasons';

const PERIODS = ['days7', 'month1'] as const;

export function TimeOutTab() {
  const { t } = useTranslation('responsibleGamblingScreen');
  return (
    <RestrictionForm
      kind="timeOut"
      period={{
        placeholder: t('timeOut.timeOutPeriod'),
        options: PERIODS.map((value) => ({ value, label: t(`timeOut.periodOptions.${value}`) })),
      }}
      choice={{
        placeholder: t('timeOut.reason'),
        options: REASONS.map((value) => ({ value, label: t(`timeOut.reasonOptions.${value}`) })),
      }}
      passwordPlaceholder={t('timeOut.yourPassword')}
      warning={t('confirmation.warningTimeOut')}
      toRestriction={({ periodType, choice, password }) => ({
        kind: 'timeOut',
        periodType,
        reason: choice,
        password,
      })}
    />
  );
}
