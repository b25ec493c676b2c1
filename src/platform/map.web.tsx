export { MapView } from './browserMap/MapView.web';
export { Marker } from './browserMap/Marker.web';
export { Circle, Polygon, Polyline, UrlTile } from './browserMap/shapes.web';
