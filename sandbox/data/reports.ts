/*
 * Keeps the ordered valuation reports and derives their status from the clock. An order turns the
 * property and its current results into finished text at once; no job runs afterwards, and a
 * report merely counts as being prepared until enough time has passed. Samples are built the same
 * way, with an order time in the past. Setting up this store reads the properties store, so that
 * one must not read this one while it is set up.
 */
import type { ReportRecord } from '@/core/records/valuation';
import { placeFields } from '../geography';
import type { PdfContent } from '../media/pdf';
import { defineStore, type ReadState } from '../server';
import { convert } from './currencyRates';
import { propertiesStore, type StoredProperty } from './properties';
import { DAY, serverTime } from './time';

export const ReportStatus = { Preparing: 10, Failed: 40, Ready: 100 } as const;

export interface StoredReport {
  id: number;
  propertyId: number;
  userId: string;
  /** In milliseconds since 1970. */
  orderedAt: number;
  hasFailed?: boolean;
  /** The property and its value as they were at the order. */
  content: PdfContent;
}

interface Order {
  isRent: boolean;
  /** The valuation's own by default. */
  currency?: number;
  /** The optional parts that were asked for. */
  sections: string[];
}

const FIRST_ID = 90_001;
const currencyCodes: Record<number, string> = { 1: 'TRY', 2: 'USD', 3: 'EUR', 4: 'GBP' };

// biome-ignore format: a table
const samples: [property: string, daysOld: number, hasFailed?: boolean][] = [
  ['Moda Flat', 60], ['Moda Flat', 1.6, true], ['Moda Flat', 1.5], ['Corner Shop', 8], ['Bahariye Flat', 0.5],
  ['Levent Villa', 2], ['Ankara Home', 6], ['Evim', 88], ['Evim', 2],
];

export const reportsStore = defineStore((state) => {
  const reports = samples.flatMap(([name, daysOld, hasFailed], index): StoredReport[] => {
    // Searches all owners' properties, and the first one with the name wins. A sample whose
    // property isn't found is left out, but its id stays reserved.
    const property = state(propertiesStore).properties.find(({ record }) => record.Name === name);
    const order = { isRent: false, sections: ['Comparables', 'TrendGraph'] };
    return property ? [{ ...newReport(FIRST_ID + index, property, order, daysOld), hasFailed }] : [];
  });
  // Counts all nine samples, found or not, so the first new report gets 90010.
  return { reports, nextId: FIRST_ID + samples.length, preparationMs: 4000 };
});

export const reportsOf = (state: ReadState, propertyId: number) =>
  state(reportsStore).reports.filter((report) => report.propertyId === propertyId);

/**
 * The property should have been valued before: without results the report's table of values stays
 * empty for good.
 */
export function addReport(state: ReadState, property: StoredProperty, order: Order): StoredReport {
  const store = state(reportsStore);
  const report = newReport(store.nextId++, property, order, 0);
  store.reports.push(report);
  return report;
}

export function statusOf(state: ReadState, { orderedAt, hasFailed }: StoredReport): number {
  // This check comes first, so a failing report also passes through `Preparing`. With 4000 ms, a
  // report is still being prepared after 3999 ms and is settled at 4000.
  if (Date.now() - orderedAt < state(reportsStore).preparationMs) return ReportStatus.Preparing;
  return hasFailed ? ReportStatus.Failed : ReportStatus.Ready;
}

export function reportRow(state: ReadState, report: StoredReport): ReportRecord {
  return {
    TasinmazDegeriId: report.id,
    Status: statusOf(state, report),
    Name: 'detailed_report',
    CreateDate: serverTime(report.orderedAt),
  };
}

function newReport(id: number, property: StoredProperty, order: Order, daysOld: number): StoredReport {
  const { Id, CreatorId } = property.record;
  // Fractions of a day work too: 1.5 puts the order 36 hours back.
  const orderedAt = Date.now() - daysOld * DAY;
  return { id, propertyId: Id, userId: CreatorId ?? '', orderedAt, content: contentOf(id, property, order) };
}

function contentOf(id: number, { record, place, valuations }: StoredProperty, order: Order): PdfContent {
  const { DistrictName = '', CountyName = '', CityName = '' } = placeFields(place);
  // Amounts become text here, so a later valuation can't alter a report that was already ordered.
  // Each is converted from its own result's currency and rounded only after that.
  const results = valuations.map((result): [string, string] => {
    const { Description, Value, RentValue, CurrencyId, IsSelected, IsSelectedRent } = result;
    const currency = order.currency ?? CurrencyId;
    const amount = Math.round(convert(order.isRent ? RentValue : Value, CurrencyId, currency));
    const mark = (order.isRent ? IsSelectedRent : IsSelected) ? ' (selected)' : '';
    return [Description, `${amount.toLocaleString('en-US')} ${currencyCodes[currency]}${mark}`];
  });

  return {
    title: `Valuation report ${id}`,
    subtitle: record.Name ?? '',
    sections: [
      {
        heading: 'Property',
        rows: [
          ['District', DistrictName],
          ['County and city', `${CountyName}, ${CityName}`],
        ],
      },
      { heading: order.isRent ? 'Monthly rent' : 'Sale value', rows: results },
      { heading: 'Further sections', rows: order.sections.map((section) => [section, 'ordered']) },
    ],
  };
}
