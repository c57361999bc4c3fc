export { MaintenanceScreen, MaintenanceType } from './MaintenanceScreen';
export { useMaintenanceStatus } from './useMaintenanceStatus';
