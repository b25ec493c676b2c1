import type { FontGlyph } from './iconFont';

/** Pictograms of property types and attributes. An `Icon` of the type `property` draws them. */
export const propertyGlyphs = {
  appartment: 'office-building-marker-outline',
  appartment2: 'office-building-outline',
  balcony: 'balcony',
  bathroom: 'shower',
  beach: 'beach',
  brick: 'wall',
  company: 'domain',
  condo: 'layers-triple-outline',
  contract: 'file-sign',
  curtain: 'curtains',
  elevator1: 'elevator-passenger-outline',
  factory: 'factory',
  fence1: 'fence',
  'floor-plan': 'floor-plan',
  'floor-plan1': 'arrow-expand-vertical',
  fronts: 'compass-outline',
  heater: 'radiator',
  'home-insurance': 'shield-home-outline',
  home1: 'home-outline',
  hourglass: 'timer-sand',
  house: 'home-variant-outline',
  'living-room': 'sofa-outline',
  location1: 'map-marker-distance',
  plan: 'ruler-square',
  'plan-kopyas': 'texture-box',
  plans: 'vector-square',
  route1: 'routes',
  skyscraper: 'city-variant-outline',
  sleeping: 'bed-outline',
  store: 'storefront-outline',
  trees: 'forest-outline',
  villa: 'home-modern',
} as const satisfies Record<string, FontGlyph>;

export type PropertyIconName = keyof typeof propertyGlyphs;
