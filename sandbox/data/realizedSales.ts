import type { Place } from '../geography';
import { seeded } from './random';

/** How busy each year from 2014 on was, and how freely the banks lent. */
const activity = [0.82, 0.91, 0.95, 1, 0.97, 0.95, 1.06, 1.05, 1.05, 0.87];
const lending = [0.33, 0.34, 0.33, 0.34, 0.2, 0.25, 0.38, 0.2, 0.19, 0.14];

const FLATS_SOLD_PER_RESIDENT = 0.016;

/** The land registry's sales from 2014 to 2023, as the demography answer names them. */
export function realizedSales(place: Place, population: number): Record<string, number> {
  const random = seeded('realized sales', place.level, place.id);
  const flats = population * FLATS_SOLD_PER_RESIDENT * random.between(0.6, 1.5);
  const buildings = flats * random.between(0.25, 0.6);

  return Object.fromEntries(
    activity.flatMap((busy, index) => {
      const onLoan = lending[index] ?? 0;
      const sales = {
        ATMorgaged: (buildings * onLoan) / 4,
        AT: buildings,
        BBMortgaged: flats * onLoan,
        BB: flats * (1 - onLoan),
      };
      return Object.entries(sales).map(([kind, count]) => [
        `Total_${kind}_Sale_${2014 + index}`,
        Math.round(count * busy * random.between(0.93, 1.07)),
      ]);
    }),
  );
}
