import { Delaunay } from 'd3-delaunay';
import clipping, { type Pair, type Polygon } from 'polygon-clipping';
import type { Random } from '../data/random';
import {
  areaOf,
  boundsOf,
  contains,
  distance,
  distanceTo,
  interiorPoint,
  least,
  moved,
  narrowingAt,
  type Outline,
  type Point,
  pointSampler,
  roundDegrees,
} from './shapes';

/** Adds points to the given ones until there are `count`, each as far from the others as a few tries find. */
export function scatteredSites(outline: Outline, given: Point[], count: number, random: Random): Point[] {
  const sample = pointSampler(outline, random);
  const sites = [...given];
  while (sites.length < count) {
    const tries = Array.from({ length: 8 }, sample);
    sites.push(least(tries, (point) => -Math.min(...sites.map((site) => distance(point, site)))) ?? sample());
  }
  return sites;
}

/** About `count` points on a tilted, slightly uneven grid: their cells look like street blocks and lots. */
export function gridSites(outline: Outline, count: number, tilt: number, random: Random): Point[] {
  const { west, south, east, north } = boundsOf(outline);
  const middle = { latitude: (south + north) / 2, longitude: (west + east) / 2 };
  const radius = distance(middle, { latitude: north, longitude: east });
  // The second term bounds the work for a sliver or far-flung islands.
  const spacing = Math.max(Math.sqrt(areaOf(outline) / count), radius / 40);
  const [cos, sin] = [Math.cos(tilt), Math.sin(tilt)];

  const sites: Point[] = [];
  for (let row = radius; row > -radius; row -= spacing) {
    for (let column = -radius; column < radius; column += spacing) {
      const x = column + random.between(-0.05, 0.05) * spacing;
      const y = row + random.between(-0.05, 0.05) * spacing;
      const site = moved(middle, x * cos - y * sin, x * sin + y * cos);
      if (contains(outline, site)) sites.push(site);
    }
  }
  return sites.length > 0 ? sites : [interiorPoint(outline)];
}

/**
 * Shares the outline out among the sites, each getting the land nearest to it; the result is in their order.
 * No share reaches across water to an island that has sites of its own.
 */
export function partition(outline: Outline, sites: Point[]): Outline[] {
  const shares = sites.map((site) => ({
    site,
    island: least(outline, (polygon) => distanceTo([polygon], site)),
    land: [] as Outline,
  }));

  for (const island of outline) {
    const residents = shares.filter((share) => share.island === island);
    if (residents.length < 2) {
      const middle = interiorPoint([island]);
      (residents[0] ?? least(shares, ({ site }) => distance(site, middle)))?.land.push(island);
      continue;
    }
    const cellOf = voronoiCells(
      residents.map(({ site }) => site),
      island,
    );
    for (const [index, { land }] of residents.entries()) {
      land.push(...rounded(clipping.intersection(island, cellOf(index))));
    }
  }
  return shares.map(({ land }) => land);
}

function voronoiCells(sites: Point[], island: Polygon): (index: number) => Polygon {
  const { west, south, east, north } = boundsOf([island]);
  // Thousandths of a degree from the corner, equally long both ways: the library's tolerances are absolute.
  const [xScale, yScale] = [1000 * narrowingAt(south), 1000];
  const voronoi = Delaunay.from(
    sites,
    ({ longitude }) => (longitude - west) * xScale,
    ({ latitude }) => (latitude - south) * yScale,
  ).voronoi([-1, -1, (east - west) * xScale + 1, (north - south) * yScale + 1]);

  return (index) => {
    const corners = voronoi.cellPolygon(index);
    return corners ? [corners.map(([x, y]): Pair => [west + x / xScale, south + y / yScale])] : [];
  };
}

/** Also drops the specks that clipping leaves. */
function rounded(outline: Outline): Outline {
  return outline
    .map((polygon) => polygon.map((ring) => ring.map(([x, y]): Pair => [roundDegrees(x), roundDegrees(y)])))
    .filter((polygon) => areaOf([polygon]) > 1);
}
