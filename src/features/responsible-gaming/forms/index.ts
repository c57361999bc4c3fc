export { DepositLimitsTab } from './DepositLimitsTab';
export { SelfExclusionTab } from './SelfExclusionTab';
export { SelfLimitingMeasuresTab } from './SelfLimitingMeasuresTab';
export { TimeOutTab } from './TimeOutTab';
