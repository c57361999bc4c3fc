export { ExclusionNotice } from './ExclusionNotice';
export { ResponsibleGaming } from './ResponsibleGaming';
