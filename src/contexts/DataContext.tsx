import { type PropsWithChildren, useEffect, useState } from 'react';
import { onForeground, onReconnect } from '@/core/device';
import type { DemographyRecord } from '@/core/records/demography';
import type { ElectionOption } from '@/core/records/election';
import type { InvestmentQuery } from '@/core/records/investmentQuery';
import type { ComparableDetailRecord } from '@/core/records/listing';
import type { TrendRecord } from '@/core/records/trend';
import type { ValuationListFilter } from '@/core/records/valuationListFilter';
import { type CurrencyRates, type RateEntry, toCurrencyRates } from '@/core/reference';
import { createRateReads } from '@/services/currencyRates';
import { createStore, type Store, type WithSetters } from './createStore';
import { createStoreContext } from './createStoreContext';
import { useOnSignOut } from './useOnSignOut';

/** Today's rates and one entry for each past month, for showing a price series in another currency. */
export interface CurrencyData {
  now: RateEntry | null;
  trend: RateEntry[];
}

/** Mostly values that one screen sets and another screen, often the map, reads. */
interface SharedData {
  trendData: TrendRecord | null;
  valuationData: ValuationListFilter | null;
  investmentData: InvestmentQuery | null;
  demographyData: DemographyRecord | null;
  electionData: { Filter: ElectionOption } | null;
  /** The listing that was last found by its web address. Its values prefill a new valuation at its position. */
  comparableData: ComparableDetailRecord | null;
  /** Where the map header's back button leads: "blog|name|title" or "comparableDetail|id|isComparable". */
  urlForBack: string | null;
  lastListingNumber: string | null;
  /** Tries again to load the place that the map opens with. Set only if start-up has failed to load it. */
  retryOpeningPlace: (() => Promise<void>) | null;
  locationWarning: boolean;
  notificationWarning: boolean;
}

export interface DataContextValue extends WithSetters<SharedData> {
  currencyData: CurrencyData;
  /** Today's rates from `currencyData`, by currency. */
  currencies: CurrencyRates | null;
  /** Reads today's rates, unless they have already been read today. Returns whether the day's read succeeded. */
  readTodaysRates(): Promise<boolean>;
  /** Does the same for the rates of the past months. */
  readRateHistory(): Promise<boolean>;
}

function createDataState({ get, set, setter }: Store<DataContextValue>): DataContextValue {
  return {
    currencyData: { now: null, trend: [] },
    currencies: null,
    ...createRateReads(
      (now) => set({ currencyData: { ...get().currencyData, now }, currencies: toCurrencyRates(now) }),
      (trend) => set({ currencyData: { ...get().currencyData, trend } }),
    ),
    trendData: null,
    setTrendData: setter('trendData'),
    valuationData: null,
    setValuationData: setter('valuationData'),
    investmentData: null,
    setInvestmentData: setter('investmentData'),
    demographyData: null,
    setDemographyData: setter('demographyData'),
    electionData: null,
    setElectionData: setter('electionData'),
    comparableData: null,
    setComparableData: setter('comparableData'),
    urlForBack: null,
    setUrlForBack: setter('urlForBack'),
    lastListingNumber: null,
    setLastListingNumber: setter('lastListingNumber'),
    retryOpeningPlace: null,
    setRetryOpeningPlace: setter('retryOpeningPlace'),
    locationWarning: false,
    setLocationWarning: setter('locationWarning'),
    notificationWarning: false,
    setNotificationWarning: setter('notificationWarning'),
  };
}

const [DataContext, useDataContext] = createStoreContext<DataContextValue>('useDataContext', 'DataContextProvider');

export { useDataContext };

export function DataProvider({ children }: PropsWithChildren) {
  const [store] = useState(() => createStore(createDataState));

  useEffect(() => {
    function load() {
      void store.get().readTodaysRates();
      void store.get().readRateHistory();
    }
    const stops = [onReconnect(load), onForeground(load)];
    load();
    return () => {
      for (const stop of stops) stop();
    };
  }, [store]);

  useOnSignOut(() => store.set({ valuationData: null, comparableData: null, lastListingNumber: null }));

  return <DataContext value={store}>{children}</DataContext>;
}
