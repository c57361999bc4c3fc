export { FoldingCard } from './FoldingCard';
export { OperationCard } from './OperationCard';
export { Panel } from './Panel';
