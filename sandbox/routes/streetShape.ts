/*
 * Answers the outline of a street at a point as a WKT polygon, with its SRID in front. The street
 * is a rectangle around the point, reaching the asked radius to both sides, so the usual reach
 * gives 300 by 30 metres. A point outside the known districts gets null.
 */
import type { StreetBufferAnswer } from '@/core/records/property';
import { Level, moved, placeAt } from '../geography';
import { post, refuse } from '../server';

/** In metres. */
const HALF_WIDTH = 15;
const USUAL_REACH = 150;

export const streetShapeRoutes = [
  post('apiUrl', '/retailstreetbuffer', ({ body }): StreetBufferAnswer => {
    const point = { latitude: body.number('Lat'), longitude: body.number('Long') };
    const reach = body.optionalNumber('Radius') ?? USUAL_REACH;
    if (body.number('Level') !== 0) refuse(400, 'A street is looked up at a point.');
    if (!placeAt(point, Level.District)) return { ShapeGeometryBuffer: null };

    // Every street runs from west to east.
    const start = moved(point, -reach, -HALF_WIDTH);
    const corners = [
      moved(point, reach, -HALF_WIDTH),
      moved(point, reach, HALF_WIDTH),
      moved(point, -reach, HALF_WIDTH),
    ];
    // WKT puts longitude before latitude and needs a closed ring, so the start corner is repeated
    // at the end.
    const ring = [start, ...corners, start].map(({ latitude, longitude }) => `${longitude} ${latitude}`);
    return { ShapeGeometryBuffer: `SRID=4326;POLYGON((${ring.join(', ')}))` };
  }),
];
