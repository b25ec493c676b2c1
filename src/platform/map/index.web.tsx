export { MapView } from './browser/MapView.web';
export { Marker } from './browser/Marker.web';
export { Circle, Polygon, Polyline, UrlTile } from './browser/shapes.web';
