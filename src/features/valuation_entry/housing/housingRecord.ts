import { facadeList, IN_COMPLEX, landscapeList, possibilityList } from '@/core/options';
import type { HousingPropertyRecord, PropertyRecord, QueuedProperty } from '@/core/records/property';
import { ValuationType } from '@/core/reference';
import type { LanguageFile } from '@/locales';
import type { EditedPropertyContext } from '../edit/definition';
import { fieldText, storedCode, storedCodes, wholeNumber } from '../form';
import type { NewPropertyContext } from '../wizard/definition';
import { complexFields, isComplex } from './location/complexes';
import type { HousingValues, HousingWizardValues } from './values';

function homeFields(values: HousingValues, whenEmpty: 0 | null) {
  return {
    PropertyCategory: ValuationType.Housing,
    Type: values.housingType,
    ApartmentType: values.apartmentType,
    UsageStatus: values.usageStatus,
    StructureCondition: values.structureCondition,
    HeatType: values.heatingSystem,
    EnergyCertificationType: values.energyCertificate,
    Room: wholeNumber(values.numberOfRooms, whenEmpty),
    LivingRoom: wholeNumber(values.numberOfHalls, whenEmpty),
    BathRoom: wholeNumber(values.numberOfBathrooms, whenEmpty),
    Area: wholeNumber(values.grossArea, whenEmpty),
    ExtraArea: wholeNumber(values.terraceArea, null),
    Age: wholeNumber(values.buildingAge, whenEmpty),
    FloorCount: wholeNumber(values.buildingFloors, whenEmpty),
    FloorNumber: wholeNumber(values.floorLocation, whenEmpty),
    Faces: values.facades,
    Views: values.landscapes,
    Possibilities: values.possibilities,
    Wkt: '',
  };
}

export function newHousingRecord(values: HousingWizardValues, { common }: NewPropertyContext): HousingPropertyRecord {
  const { site, possibilities } = values;

  return {
    ...common,
    ...homeFields(values, 0),
    ...complexFields(site),
    Possibilities: isComplex(site) ? [...new Set([IN_COMPLEX, ...possibilities])] : possibilities,
    TotalOpenArea: values.totalOpenArea,
    SalesStatementDate: values.SalesStatementDate,
    AdsCapabilities: null,
    IsRent: false,
  };
}

export function storedHousingValues(stored: PropertyRecord, t: LanguageFile): HousingValues {
  const countryId = storedCode(stored.CountryId);

  return {
    countryId,
    housingType: storedCode(stored.Type),
    apartmentType: storedCode(stored.ApartmentType),
    usageStatus: storedCode(stored.UsageStatus),
    structureCondition: storedCode(stored.StructureCondition),
    heatingSystem: storedCode(stored.HeatType),
    energyCertificate: storedCode(stored.EnergyCertificationType),
    numberOfRooms: fieldText(stored.Room),
    numberOfHalls: fieldText(stored.LivingRoom),
    numberOfBathrooms: fieldText(stored.BathRoom),
    grossArea: fieldText(stored.Area),
    terraceArea: fieldText(stored.ExtraArea),
    totalOpenArea: fieldText(stored.TotalOpenArea),
    buildingAge: fieldText(stored.Age),
    buildingFloors: fieldText(stored.FloorCount),
    floorLocation: fieldText(stored.FloorNumber),
    facades: storedCodes(facadeList(t), stored.Faces),
    landscapes: storedCodes(landscapeList(t, countryId), stored.Views),
    possibilities: storedCodes(possibilityList(t, countryId), stored.Possibilities),
    commonFeatures: undefined,
  };
}

/** The request for an edited home must contain these fields of other kinds of property, with the value 0. */
const foreignFields = {
  StructuralConditions: 0,
  IsShareHolding: 0,
  TotalRoomCount: 0,
  TotalClosedArea: 0,
  StoreArea: 0,
  Entresol: 0,
  OtherFloorArea: 0,
  FacesCount: 0,
  FirstFaceWidth: 0,
  SecondFaceWidth: 0,
  Slope: 0,
  DistanceToTheNearestAsphaltRoad: 0,
  DistanceToTheNearestResidentialArea: 0,
  DistanceToTheNearestWaterSupply: 0,
  CurrentPeriodProductionType: 0,
  PreviousPeriodProductionType: 0,
  TwoPeriodAgoProductionType: 0,
};

export function editedHousingRecord(values: HousingValues, { common, stored }: EditedPropertyContext): QueuedProperty {
  const { Type, HMax, MaxFloor, TAKS, KAKS } = stored;

  return {
    ...common,
    ...homeFields(values, null),
    ...foreignFields,
    Type,
    HMax,
    MaxFloor,
    TAKS,
    KAKS,
    TotalOpenArea: wholeNumber(values.totalOpenArea, 0),
  };
}
