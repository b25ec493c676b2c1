/*
 * Turns TopoJSON atlases into regions with a code, a name and an outline of rounded polygons. Each
 * exported function picks an atlas, a layer and the codes it wants, and `regions` does the
 * filtering and conversion. Country outlines are also cut at the date line. A parsed atlas is kept
 * and shared by later calls, so it must not be changed.
 */
import { readFileSync } from 'node:fs';
import clipping, { type Pair, type Polygon } from 'polygon-clipping';
import { feature } from 'topojson-client';
import { areaOf, type Outline } from './shapes';

export interface Region {
  /** The source's own number: an ISO code, a plate number, a statistics code. */
  code: number;
  name: string;
  outline: Outline;
}

type Topology = Parameters<typeof feature>[0];
type Layer = Extract<Topology['objects'][string], { type: 'GeometryCollection' }>;
/**
 * Narrows each object to a geometry collection, so that `geometries` can be read without a check.
 */
type Atlas = Omit<Topology, 'objects'> & { objects: Record<string, Layer> };

/** Read on first use, so that a test that needs no geography pays nothing. */
function lazyJson<Content>(file: string): () => Content {
  let content: Content | undefined;
  return () => {
    content ??= JSON.parse(readFileSync(file, 'utf8')) as Content;
    return content;
  };
}

const world = lazyJson<Atlas>(require.resolve('world-atlas/countries-110m.json'));
const turkey = lazyJson<Atlas>(require.resolve('./outlines/turkey.json'));
const portugal = lazyJson<Atlas>(require.resolve('./outlines/portugal.json'));
const spain = lazyJson<Atlas>(require.resolve('es-atlas/es/municipalities.json'));

function regions(atlas: Atlas, layer: string, wanted: (code: number) => boolean = () => true): Region[] {
  // Shapes without an id are dropped before conversion, and an unknown layer gives an empty list.
  const geometries = atlas.objects[layer]?.geometries.filter(({ id }) => id !== undefined && wanted(Number(id))) ?? [];
  return feature(atlas, { type: 'GeometryCollection', geometries })
    .features.map(({ id, properties, geometry }) => {
      // Both kinds of geometry become a list of polygons. Any other kind leaves it empty, and the
      // last filter then removes the region.
      const polygons = geometry.type === 'MultiPolygon' ? geometry.coordinates : [];
      if (geometry.type === 'Polygon') polygons.push(geometry.coordinates);
      const outline = polygons
        .map((polygon) => polygon.map((ring) => ring.map(([x = 0, y = 0]): Pair => [round(x), round(y)])))
        .filter((polygon) => areaOf([polygon]) > 1);
      return { code: Number(id), name: properties && 'name' in properties ? String(properties.name) : '', outline };
    })
    .filter(({ outline }) => outline.length > 0);
}

/**
 * Five decimals, about a metre of latitude.
 */
const round = (degrees: number) => Math.round(degrees * 1e5) / 1e5;

/** On a flat map, a polygon that runs across the date line would be drawn round the whole world. */
function cutAtDateLine(polygon: Polygon): Outline {
  const longitudes = polygon.flat().map(([x]) => x);
  // A span this wide is taken as a crossing, with points near both 180 and -180.
  if (Math.max(...longitudes) - Math.min(...longitudes) < 300) return [polygon];

  const globe: Polygon = [
    [
      [-180, -90],
      [180, -90],
      [180, 90],
      [-180, 90],
    ],
  ];
  const shifted = (shift: (x: number) => number) => polygon.map((ring) => ring.map(([x, y]): Pair => [shift(x), y]));
  // A shape from 170 to -170 becomes one from 170 to 190 and one from -190 to -170. Clipping
  // leaves 170 to 180 and -180 to -170, one piece at each edge of the map.
  return [shifted((x) => (x < 0 ? x + 360 : x)), shifted((x) => (x > 0 ? x - 360 : x))].flatMap((half) =>
    clipping.intersection(half, globe),
  );
}

const ANTARCTICA = 10;
/** Higher codes are commons that belong to no province. */
const LAST_SPANISH_PROVINCE = 52;

export const worldCountries = () =>
  regions(world(), 'countries', (code) => code !== ANTARCTICA).map((country) => ({
    ...country,
    outline: country.outline.flatMap(cutAtDateLine),
  }));
export const turkishProvinces = () => regions(turkey(), 'provinces');
export const portugueseProvinces = () => regions(portugal(), 'provinces');
export const spanishProvinces = () => regions(spain(), 'provinces', (code) => code <= LAST_SPANISH_PROVINCE);
/**
 * The thousands of a municipality's code are its province: 28079 belongs to 28.
 */
export const spanishMunicipalities = (province: number) =>
  regions(spain(), 'municipalities', (code) => Math.floor(code / 1000) === province);
