import type { PropertyKind } from '../propertyKind';
import { informationBoxForCommercial } from './commercialHelp';
import { informationBoxForLand, informationBoxForPlot } from './groundHelp';
import type { HelpEntry } from './helpEntry';
import { informationBoxForHousing } from './housingHelp';

const tables = {
  housing: informationBoxForHousing,
  commercial: informationBoxForCommercial,
  land: informationBoxForLand,
  plot: informationBoxForPlot,
};

export type HelpKey = { [Kind in PropertyKind]: keyof (typeof tables)[Kind] }[PropertyKind];

export const helpTables: Record<PropertyKind, Partial<Record<HelpKey, HelpEntry>>> = tables;
