import type { DemographyRecord } from '@/core/records/demography';
import type { DemographyTypeValue } from '../demographyTypes';
import { commercialParameters } from './commercialParameters';
import { eCommerceTrends, household } from './consumption';
import {
  ageDistribution,
  citizenship,
  educationLevel,
  maritalStatus,
  populationDistribution,
  socioeconomicStatus,
} from './population';
import { realEstateDistribution } from './realEstate';
import { type Card, type CardsOf, createSheet, type Reader } from './sheet';

const cardsByType: Record<DemographyTypeValue, CardsOf> = {
  populationDistribution,
  ageDistribution,
  maritalStatus,
  educationLevel,
  socioeconomicStatus,
  citizenship,
  realEstateDistribution,
  household,
  eCommerceTrends,
  commercialParameters,
};

/** What a demography type shows of a record, from top to bottom. */
export function demographyCards(type: DemographyTypeValue, record: DemographyRecord, reader: Reader): Card[] {
  return cardsByType[type](createSheet(record, reader)).filter((card) => card !== undefined);
}
