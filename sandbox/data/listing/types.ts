import type { PhotoKind } from '../../media/photos';
import type { PriceCategory } from '../prices';

/** A kind of property that is advertised, with the codes that the service knows it by. */
export interface ListingType {
  /** In Turkish, Spanish and Portuguese. */
  names: [string, string, string];
  kind: PriceCategory;
  /** `PropertyCategory`. */
  category: number;
  /** `PropertyType`, as the filters send it. */
  filterCode: number;
  /** `PropertyTypeId`. */
  id: number;
  /** As the commercial valuation codes it. */
  wizardCode?: number;
  /** In square metres. */
  area: [least: number, most: number];
  photo: PhotoKind;
  /** How many of twenty-five listings are of this type. */
  share: number;
}

// biome-ignore format: a table
export const listingTypes = {
  flat: { names: ['Apartman Dairesi', 'Piso', 'Apartamento'], kind: 'housing', category: 1, filterCode: 1, id: 2, area: [45, 190], photo: 'apartment', share: 15 },
  house: { names: ['Müstakil Ev', 'Chalet', 'Moradia'], kind: 'housing', category: 1, filterCode: 3, id: 1, area: [130, 280], photo: 'villa', share: 3 },
  shop: { names: ['Dükkan & Mağaza', 'Local comercial', 'Loja'], kind: 'commercial', category: 2, filterCode: 4, id: 10000206, wizardCode: 340, area: [30, 220], photo: 'shop', share: 2 },
  office: { names: ['Büro & Ofis', 'Oficina', 'Escritório'], kind: 'commercial', category: 2, filterCode: 1, id: 10000214, wizardCode: 310, area: [50, 200], photo: 'apartment', share: 2 },
  plot: { names: ['Konut İmarlı Arsa', 'Parcela urbana', 'Lote urbano'], kind: 'plot', category: 3, filterCode: 1, id: 70, area: [300, 1500], photo: 'field', share: 2 },
  field: { names: ['Tarla', 'Finca rústica', 'Terreno rústico'], kind: 'land', category: 3, filterCode: 2, id: 20, area: [2500, 14000], photo: 'field', share: 1 },
} satisfies Record<string, ListingType>;

/** The codes of `Attributes`, `Views` and the facades that also have a flag of their own. */
// biome-ignore format: a table
export const flagCodes = {
  attributes: {
    AttributeMainRoad: 10, AttributeWideRoad: 15, AttributeEstateHousing: 20, AttributeSportComplex: 30,
    AttributePlayGround: 40, AttributeElevator: 50, AttributeGenerator: 60, AttributeGateKeeper: 70,
    AttributeSecurity: 80, AttributeParkingAreaOutdoor: 90, AttributeParkingAreaIndoor: 100,
    AttributeSwimmingPoolOutdoor: 110, AttributeSwimmingPoolIndoor: 120, AttributeHeatIsolation: 130,
    AttributeAirCondition: 150, AttributeFirePlace: 155,
  },
  views: { ViewCity: 50, ViewNature: 60, ViewLake: 70, ViewSea: 80, ViewBosporus: 90 },
  facades: { FrontageNorth: 10, FrontageSouth: 20, FrontageEast: 30, FrontageWest: 40 },
};
