export { startApplication } from './startApplication';
