import { useAuth } from '@/entities/session';
import { openSignIn } from '@/navigation/routes';
import { useTranslation } from '@/shared/i18n';
import { NoticeModal } from '@/shared/ui';
import { forgetInterruptedExclusion, useInterruptedExclusion } from './useInterruptedExclusion';

const TEXTS = {
  begun: 'errors:userSelfExclusionIntro',
  notBegun: 'responsibleGamblingScreen:confirmation.notBegun',
  unknown: 'responsibleGamblingScreen:confirmation.unknownOutcome',
} as const;

/** Tells a player whose session ended during his self-exclusion whether it has begun. */
export function ExclusionNotice() {
  const { t } = useTranslation(['responsibleGamblingScreen', 'errors', 'header']);
  const outcome = useInterruptedExclusion((state) => state.outcome);
  const isAuth = useAuth((state) => state.isAuth);
  if (!outcome) return null;
  const button =
    outcome === 'begun' || isAuth
      ? { title: t('depositLimits.limitReached.button'), name: 'ok', onPress: forgetInterruptedExclusion }
      : {
          title: t('header:signIn'),
          name: 'signIn',
          onPress: () => {
            forgetInterruptedExclusion();
            openSignIn();
          },
        };
  return (
    <NoticeModal
      isVisible
      onClose={forgetInterruptedExclusion}
      name="exclusionNotice"
      title={t('tabs.selfExclusion')}
      description={t(TEXTS[outcome])}
      button={button}
    />
  );
}
