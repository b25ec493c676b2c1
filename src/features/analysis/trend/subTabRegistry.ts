/*
 * Maps the value of each sub-tab to the component that draws it, all taking the same trend and
 * selection.
 */
import type { ComponentType } from 'react';
import { Averages } from './Averages';
import { TrendChart } from './chart/TrendChart';
import { Investment } from './investment/Investment';
import { RealizedTransactions } from './realized/RealizedTransactions';
import { Breakdowns, PriceChange, Stock } from './tables/TrendTables';
import type { SubTabProps } from './trendFilter';
import type { TrendSubTabValue } from './trendOptions';

/**
 * `Record` makes the compiler reject a `TrendSubTabValue` without a component here.
 */
export const subTabRegistry: Record<TrendSubTabValue, ComponentType<SubTabProps>> = {
  trend: TrendChart,
  investment: Investment,
  averages: Averages,
  priceChange: PriceChange,
  breakdowns: Breakdowns,
  realizedTrans: RealizedTransactions,
  stock: Stock,
};
