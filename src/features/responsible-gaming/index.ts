export { ResponsibleGaming } from './ResponsibleGaming';
