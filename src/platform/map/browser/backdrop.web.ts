import type * as Leaflet from 'leaflet';
import { leaflet } from './leaflet.web';

/** From this zoom level on, the visible area is no larger than a town. */
const STREET_ZOOM = 12;

const GRATICULE = '<path d="M0 .5H256M0 128H256M.5 0V256M128 0V256" opacity=".25"/>';
const STREETS = `
  <path d="M0 30L256 30M0 150L70 160L190 138L256 150M0 212L120 222L256 212M38 0L28 120L38 256M166 0L180 140L166 256
    M222 30L228 144M98 160L92 220M102 30L108 92" stroke-width="2" opacity=".55"/>
  <path d="M0 88C80 108 176 68 256 88M128 0C148 90 108 166 128 256" stroke-width="5" opacity=".7"/>`;

/**
 * A drawn pattern in place of the base map, which a browser does not have. It moves and scales with the camera, so that
 * the user can see the map move.
 */
export function createBackdrop(): Leaflet.GridLayer {
  class Backdrop extends leaflet().GridLayer {
    override createTile({ z }: Leaflet.Coords) {
      const [name, lines] = z < STREET_ZOOM ? ['graticule', GRATICULE] : ['streets', STREETS];
      const tile = document.createElement('div');
      tile.innerHTML = `<svg class="backdrop ${name}" viewBox="0 0 256 256" aria-hidden="true">${lines}</svg>`;
      return tile;
    }
  }
  return new Backdrop({ zIndex: 0, maxZoom: 24 });
}
