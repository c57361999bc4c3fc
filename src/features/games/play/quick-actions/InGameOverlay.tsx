import { QuickActionButton } from '@/shared/ui';
import { useInGameQuickActions } from './useInGameQuickActions';

type Props = { gameId?: number | null; topOffset?: number; testID?: string };

/** The button over a running game, whose menu replaces the header. */
export const InGameOverlay = ({ gameId, topOffset, testID = 'inGameOverlay' }: Props) => (
  <QuickActionButton items={useInGameQuickActions({ gameId })} topOffset={topOffset} testID={testID} />
);
