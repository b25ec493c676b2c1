import type * as Leaflet from 'leaflet';
import { useEffect, useEffectEvent } from 'react';
import type { CircleProps, PolygonProps, PolylineProps, ShapeStyle, UrlTileProps } from '../interface';
import { leaflet, toPoint, useLayer } from './leaflet.web';

function useShapeStyle(shape: Leaflet.Path, style: ShapeStyle) {
  const { strokeColor: color, strokeWidth: weight, fillColor = 'transparent', lineJoin = 'round' } = style;
  const dashArray = style.lineDashPattern?.join(' ');

  useEffect(() => {
    shape.setStyle({ color, weight, fillColor, fillOpacity: 1, lineJoin, dashArray });
  }, [shape, color, weight, fillColor, lineJoin, dashArray]);
}

function useShapeName(shape: Leaflet.Path, role: 'button' | 'img', label: string | undefined) {
  useEffect(() => {
    const path = shape.getElement();
    if (!path || !label) return;
    // The map in a browser shows no place names. Only this tooltip tells a region's name before it is tapped.
    const tooltip = document.createElementNS('http://www.w3.org/2000/svg', 'title');
    tooltip.textContent = label;
    path.replaceChildren(tooltip);
    path.setAttribute('role', role);
    path.setAttribute('aria-label', label);
  }, [shape, role, label]);
}

export function Polygon({ coordinates, label, onPress, ...style }: PolygonProps) {
  const polygon = useLayer(() => leaflet().polygon([], { interactive: Boolean(onPress), bubblingMouseEvents: false }));
  const press = useEffectEvent(() => onPress?.());
  const isBare = !style.fillColor || style.fillColor === 'transparent';

  useShapeStyle(polygon, style);
  useShapeName(polygon, onPress ? 'button' : 'img', label);
  useEffect(() => void polygon.setLatLngs(coordinates.map(toPoint)), [polygon, coordinates]);
  useEffect(() => polygon.getElement()?.setAttribute('data-bare', String(isBare)), [polygon, isBare]);
  useEffect(() => {
    polygon.on('click', () => press());
    return () => void polygon.off('click');
  }, [polygon]);

  return null;
}

export function Polyline({ coordinates, ...style }: PolylineProps) {
  const line = useLayer(() => leaflet().polyline([], { interactive: false }));

  useShapeStyle(line, style);
  useEffect(() => void line.setLatLngs(coordinates.map(toPoint)), [line, coordinates]);

  return null;
}

export function Circle({ center, radius, label, ...style }: CircleProps) {
  const circle = useLayer(() => leaflet().circle(toPoint(center), { radius, interactive: false }));

  useShapeStyle(circle, style);
  useShapeName(circle, 'img', label);
  useEffect(() => void circle.setLatLng(toPoint(center)).setRadius(radius), [circle, center, radius]);

  return null;
}

export function UrlTile({ urlTemplate, minimumZoom }: UrlTileProps) {
  const tiles = useLayer(() =>
    leaflet().tileLayer(urlTemplate, { minZoom: minimumZoom, maxZoom: 24, updateWhenZooming: false }),
  );

  useEffect(() => void tiles.setUrl(urlTemplate), [tiles, urlTemplate]);

  return null;
}
