export { SiteMaintenanceGuard } from './SiteMaintenanceGuard';
