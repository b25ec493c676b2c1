import { HousingType, type SelectOption } from '@/core/options';
import type { CadastralUnit, CommonFeaturesAnswer } from '@/core/records/homesAtPoint';
import { Countries } from '@/core/reference';
import type { AnswersByType, Building } from './api';

export const STUDIO = 70;

/** The fields that hold a number. */
export type Measure =
  | 'numberOfRooms'
  | 'numberOfHalls'
  | 'numberOfBathrooms'
  | 'grossArea'
  | 'terraceArea'
  | 'totalOpenArea'
  | 'buildingAge'
  | 'buildingFloors'
  | 'floorLocation';

/** A home, as the wizard and the edit form both hold it. */
export interface HousingValues extends Record<Measure, string> {
  /** Decides which fields and options there are. */
  countryId: number | undefined;
  housingType: number | undefined;
  apartmentType: number | undefined;
  usageStatus: number | undefined;
  structureCondition: number | undefined;
  heatingSystem: number | undefined;
  energyCertificate: number | undefined;
  facades: number[];
  landscapes: number[];
  possibilities: number[];
  /** What the homes around it are like. */
  commonFeatures: CommonFeaturesAnswer | undefined;
}

export interface HousingWizardValues extends HousingValues {
  /** What the homes around the place are like: one answer for flats, and one for detached houses. */
  answersByType: AnswersByType | undefined;
  sites: SelectOption<number>[];
  /** One of `sites`, the option "Enter Name Manually", or the name that the user has typed. */
  site: SelectOption<number> | undefined;
  buildings: Building[];
  /** The id of the chosen building. */
  building: string | undefined;
  apartmentUnits: CadastralUnit[];
  apartmentUnit: string | undefined;
  /** The time at which the wizard was opened. */
  SalesStatementDate: string;
}

export function newHousingValues(): HousingWizardValues {
  return {
    answersByType: undefined,
    sites: [],
    site: undefined,
    buildings: [],
    building: undefined,
    apartmentUnits: [],
    apartmentUnit: undefined,
    countryId: undefined,
    housingType: HousingType.Flat,
    apartmentType: undefined,
    usageStatus: undefined,
    structureCondition: undefined,
    heatingSystem: undefined,
    energyCertificate: undefined,
    numberOfRooms: '',
    numberOfHalls: '',
    numberOfBathrooms: '',
    grossArea: '',
    terraceArea: '',
    totalOpenArea: '',
    buildingAge: '',
    buildingFloors: '',
    floorLocation: '',
    facades: [],
    landscapes: [],
    possibilities: [],
    commonFeatures: undefined,
    SalesStatementDate: new Date().toISOString(),
  };
}

export const isFlat = ({ housingType }: HousingValues) => housingType === HousingType.Flat;
export const isDetached = ({ housingType }: HousingValues) => housingType === HousingType.Detached;
export const isInTurkey = ({ countryId }: HousingValues) => countryId === Countries.Turkey;
