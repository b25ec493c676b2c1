import { fitCamera } from '../base/camera';
import { automaticFit, type EmbeddedContent, requestedFit } from './content';

const at = (latitude: number) => ({ latitude, longitude: 29 });
const marker = { coordinate: at(1) };
const group = (name: 'label' | 'pin' | 'circles') => [{ group: name, markers: [{ coordinate: at(2) }] }];
const polygon = (...latitudes: number[]) => [{ id: 1, coordinates: latitudes.map(at) }];

/** The latitudes that the camera is sent to, and the padding. */
function fitted(fit: ReturnType<typeof automaticFit>) {
  let sent: [number[], number] | undefined;
  fitCamera(
    {
      fitToCoordinates(coordinates, { edgePadding }) {
        sent = [coordinates.map(({ latitude }) => latitude), edgePadding.top];
      },
      animateToRegion() {},
      getCenter: async () => undefined,
    },
    fit,
  );
  return sent;
}

test.each<[string, EmbeddedContent, ReturnType<typeof fitted>, ReturnType<typeof fitted>]>([
  ['polygons', { marker, markers: group('pin'), polygons: polygon(3, Number.NaN, 4) }, [[3, 4], 25], [[3, 4], 25]],
  ['polygons without a valid corner', { marker, polygons: polygon(Number.POSITIVE_INFINITY) }, undefined, undefined],
  ['circles around a place', { marker, markers: group('circles') }, [[2, 1], 75], [[1], 25]],
  ['markers alone', { markers: group('pin') }, [[2], 65], [[2], 65]],
  ['labels', { marker, markers: group('label') }, undefined, [[1], 25]],
  ['a place and an empty group', { marker, markers: [{ group: 'agent', markers: [] }] }, [[1], 25], [[1], 25]],
  ['nothing', {}, undefined, undefined],
])('the camera over %s, by itself and by the button', (_, content, automatic, requested) => {
  expect([fitted(automaticFit(content)), fitted(requestedFit(content))]).toEqual([automatic, requested]);
});
