import { QuickActionButton } from '@/shared/ui';
import { useInGameQuickActions } from './useInGameQuickActions';

type Props = { gameId?: number | null; topOffset?: number; testID?: string };

/** The button over a running game whose menu takes the header's place. */
export const InGameOverlay = ({ gameId, topOffset, testID = 'inGameOverlay' }: Props) => (
  <QuickActionButton items={useInGameQuickActions({ gameId })} topOffset={topOffset} testID={testID} />
);
