export { dropMatches, fetchAlerts } from './api';
export { AlertList } from './list/AlertList';
export { AlertListCard } from './list/AlertListCard';
export { type AlertFilter, alertKindPills, newAlertFilter } from './list/listFilter';
export { alertRegionQuery } from './list/listQuery';
export { RingingBell } from './list/RingingBell';
export { useAlertList } from './list/useAlertList';
export { useAlertRows } from './list/useAlertRows';
export { openMatches } from './matches/openMatches';
