export { HelpCenterScreen } from './HelpCenterScreen';
export { HelpCenterSubsectionScreen } from './HelpCenterSubsectionScreen';
