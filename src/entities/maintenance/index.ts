export { GetMaintenanceStatusDocument } from './api/maintenance.content';
