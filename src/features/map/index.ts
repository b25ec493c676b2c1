export { VisualMaps } from './embedded/VisualMaps';
export { MapContent } from './MapContent';
export { Maps } from './main/Maps';
export { navigateToMap } from './navigateToMap';
