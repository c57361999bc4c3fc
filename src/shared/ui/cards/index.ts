export { OperationCard } from './OperationCard';
export { Panel } from './Panel';
