export { GetAppConfigDocument } from './api/appConfig.federated';
