export type { EmbeddedMarkerGroup } from './embedded/content';
export { VisualMaps } from './embedded/VisualMaps';
export { MapContent } from './MapContent';
export { Maps } from './main/Maps';
export { navigateToMap } from './navigateToMap';
export { StreetView } from './streetView/StreetView';
