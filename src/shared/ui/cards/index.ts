export { OperationCard, type OperationCardProps } from './OperationCard';
export { Panel, type PanelProps } from './Panel';
