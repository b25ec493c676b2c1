import { landLandscapeList, plotPossibilitiesList } from '@/core/options';
import type { PlotPropertyRecord, PropertyRecord } from '@/core/records/property';
import type { LanguageFile } from '@/locales';
import type { EditedPropertyContext } from '../edit/definition';
import { decimalNumber, fieldText, storedCode, storedCodes, wholeNumber } from '../form';
import { storedDeed } from '../ground/deed';
import { groundFields } from '../ground/groundValues';
import type { NewPropertyContext } from '../wizard/definition';
import type { PlotValues } from './values';

function plotFields(values: PlotValues) {
  return { ...groundFields(values), Type: values.plotType, StructuralConditions: values.structuralSituation };
}

/** The record of a new plot. A zoning value that is missing is sent as the lowest value that its field accepts. */
export function newPlotRecord(values: PlotValues, { common, locale }: NewPropertyContext): PlotPropertyRecord {
  return {
    ...common,
    ...plotFields(values),
    Area: wholeNumber(values.area, 0),
    HMax: decimalNumber(values.maximumHeight, locale, 3.5),
    MaxFloor: wholeNumber(values.maximumFloorPermit, 0) || 1,
    TAKS: decimalNumber(values.taks, locale, 0),
    KAKS: decimalNumber(values.kaks, locale, 0) || 0.05,
  };
}

export function storedPlotValues(stored: PropertyRecord, t: LanguageFile): PlotValues {
  return {
    ...storedDeed(stored),
    plotType: storedCode(stored.Type),
    area: fieldText(stored.Area ?? 10),
    structuralSituation: storedCode(stored.StructuralConditions),
    maximumHeight: fieldText(stored.HMax),
    isFreeMaximumHeight: false,
    maximumFloorPermit: fieldText(stored.MaxFloor),
    taks: fieldText(stored.TAKS ?? 0),
    kaks: fieldText(stored.KAKS),
    landscapes: storedCodes(landLandscapeList(t), stored.Views),
    possibilities: storedCodes(plotPossibilitiesList(t), stored.Possibilities),
  };
}

export function editedPlotRecord(
  values: PlotValues,
  { common, stored, locale }: EditedPropertyContext,
): PlotPropertyRecord {
  return {
    ...common,
    ...plotFields(values),
    Area: wholeNumber(values.area, null),
    HMax: decimalNumber(values.maximumHeight, locale, null),
    MaxFloor: wholeNumber(values.maximumFloorPermit, null),
    TAKS: decimalNumber(values.taks, locale, null),
    KAKS: decimalNumber(values.kaks, locale, null),
    SalesStatementDate: stored.SalesStatementDate,
  };
}
