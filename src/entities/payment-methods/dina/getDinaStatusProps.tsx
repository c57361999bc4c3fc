import { COLORS } from '@/shared/ui';
import { DinaVerificationHint } from './DinaVerificationHint';
import {
  shouldShowDinaVerificationHint,
  type useDinaVerificationRequired,
} from './useDinaVerificationRequired';

type Dina = Pick<ReturnType<typeof useDinaVerificationRequired>, 'dinaVerificationRequired'>;
type Row = { id: string; status?: string | null; type?: string | null };

/** How the card of a transaction shows its status: with a hint, while the player's DinaCard has to be verified for it. */
export const getDinaStatusProps = (
  { dinaVerificationRequired }: Dina,
  { id, status, type }: Row,
  testID: string,
) =>
  shouldShowDinaVerificationHint({ dinaVerificationRequired, status, type })
    ? {
        statusAccessory: <DinaVerificationHint key={id} testID={testID} />,
        statusColorOverride: COLORS.State.Orange,
      }
    : {};
