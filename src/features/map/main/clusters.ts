import Supercluster, { type PointFeature } from 'supercluster';
import { type Coordinate, isValidCoordinate, type MapRegion } from '@/core/geometry';

const TILE_EXTENT = 512;
const SETTINGS = { minZoom: 0, maxZoom: 16, minPoints: 5, radius: 40, extent: TILE_EXTENT };

export interface MapSize {
  width: number;
  height: number;
}

export interface Cluster {
  id: number;
  coordinate: Coordinate;
  count: number;
}

export interface ClusterIndex {
  /** Returns the clusters to show in a region, and the markers that stand alone, by their position in the list. */
  within(region: MapRegion, size: MapSize): { clusters: Cluster[]; singles: number[] };
  /** The region to show so that a cluster splits up. */
  expansionRegion(cluster: Cluster, size: MapSize): MapRegion;
}

/** The span of longitude that a map of this width shows at zoom 0; each further level halves it. */
const widestSpan = ({ width }: MapSize) => (360 * width) / TILE_EXTENT;

type Placed = readonly { coordinate: Coordinate }[];

function convertMarkersToGeoObject(markers: Placed): PointFeature<{ position: number }>[] {
  return markers
    .map(({ coordinate }, position) => ({ coordinate, position }))
    .filter(({ coordinate }) => isValidCoordinate(coordinate))
    .map(({ coordinate: { latitude, longitude }, position }) => ({
      type: 'Feature',
      geometry: { type: 'Point', coordinates: [longitude, latitude] },
      properties: { position },
    }));
}

export function createClusterIndex(markers: Placed): ClusterIndex {
  const index = new Supercluster<{ position: number }, object>(SETTINGS).load(convertMarkersToGeoObject(markers));

  return {
    within({ latitude, longitude, latitudeDelta, longitudeDelta }, size) {
      // Searches half a screen further on every side, so that markers are in place before a pan reveals them.
      const found = index.getClusters(
        [longitude - longitudeDelta, latitude - latitudeDelta, longitude + longitudeDelta, latitude + latitudeDelta],
        Math.floor(Math.log2(widestSpan(size) / Math.abs(longitudeDelta))),
      );
      const clusters: Cluster[] = [];
      const singles: number[] = [];
      for (const { geometry, properties } of found) {
        const [east = 0, north = 0] = geometry.coordinates;
        const coordinate = { latitude: north, longitude: east };
        if ('cluster' in properties)
          clusters.push({ id: properties.cluster_id, coordinate, count: properties.point_count });
        else singles.push(properties.position);
      }
      return { clusters, singles };
    },

    expansionRegion({ id, coordinate }, size) {
      // Zooms in slightly further than the cluster needs to split, because a map shows more than the region it is
      // given.
      const longitudeDelta = widestSpan(size) / 2 ** (index.getClusterExpansionZoom(id) + 0.25);
      const narrowing = Math.cos((coordinate.latitude * Math.PI) / 180);
      return { ...coordinate, longitudeDelta, latitudeDelta: (longitudeDelta * narrowing * size.height) / size.width };
    },
  };
}
