import { useTranslation } from '@/shared/i18n';
import { useSubmission } from '@/shared/submission';
import { ConfirmationDialog } from './ConfirmationDialog';
import { type Restriction, type RestrictionAnswer, requestRestriction } from './requestRestriction';

type Props = {
  /** What the player has chosen; undefined while he is still choosing. */
  restriction: Restriction | undefined;
  warning: string;
  onClose: () => void;
  /** The restriction is in force. */
  onDone: (answer: RestrictionAnswer) => void;
};

/** Asks for confirmation and sends the restriction. Only the server's answer makes it a success. */
export function RestrictionDialog({ restriction, warning, onClose, onDone }: Props) {
  const { t } = useTranslation('responsibleGamblingScreen');
  const { submit, isRunning, problem, clearProblem } = useSubmission();
  const close = () => {
    clearProblem();
    onClose();
  };
  const confirm = async () => {
    if (!restriction) return;
    const outcome = await submit(() => requestRestriction(restriction));
    if (outcome?.status !== 'done') return;
    close();
    onDone(outcome.value);
  };
  return (
    <ConfirmationDialog
      isVisible={!!restriction}
      onClose={close}
      onConfirm={() => void confirm()}
      warning={warning}
      mutationError={problem && `${t('errorResponse')}.`}
      confirmLoading={isRunning}
    />
  );
}
