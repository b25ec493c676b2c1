export { addressLinesOf, streetAddressOf } from './address';
export { findPlaces, matchesText } from './gazetteer';
export { placeAt, placeByIds, placeByNames, pointsIn, randomPlaceIn, requestedPlace } from './lookUp';
export { slugOf } from './names';
export { ancestorAt, Country, isWithin, Level, type Place, placeFields } from './place';
export { samplePlace, samplePoints, unservedPoints } from './samplePlaces';
export { contains, distance, geometryOf, moved, type Point } from './shapes';
export { childrenOf, world } from './subdivision';
