import { positionOf } from '@/contexts/map/mapPosition';
import type { BreadcrumbRecord } from '@/core/geometry';
import { Levels } from '@/core/reference';
import { files, Languages } from '@/locales';
import { createPlaceholder } from './placeText';

const crumb = (level: Levels, label: string, name?: string): BreadcrumbRecord => ({ id: 1, level, label, name });

const trail = [
  crumb(Levels.World, 'Dünya'),
  crumb(Levels.Country, 'Türkiye'),
  crumb(Levels.City, 'İstanbul'),
  crumb(Levels.County, 'Kadıköy'),
  crumb(Levels.BlockDistrict, 'Caferağa'),
  crumb(Levels.Block, '101'),
  crumb(Levels.Parcel, '7'),
];
const atPoint = (name?: string) => [...trail.slice(0, 5), crumb(Levels.Point, 'unused', name)];

test.each([
  [[], ''],
  [trail.slice(0, 1), 'World'],
  [trail.slice(0, 4), 'Türkiye, İstanbul, Kadıköy'],
  [trail.slice(0, 5), 'İstanbul, Kadıköy, Caferağa'],
  [trail, 'Kadıköy, Caferağa, 101, 7'],
  [atPoint(' Lale Sokak 7 '), 'Kadıköy, Caferağa, Lale Sokak 7'],
  [atPoint(' '), 'Kadıköy, Caferağa, Unknown Address'],
  [atPoint(), 'Kadıköy, Caferağa, Searching...'],
])('trail %# reads as its last levels', (crumbs, text) => {
  expect(createPlaceholder(positionOf(crumbs, true), files[Languages.En])).toBe(text);
});
