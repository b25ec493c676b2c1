import { PriceType } from '@/core/domain/listings';

// biome-ignore format: a table
export const areaStops = [0, 50, 100, 150, 200, 250, 350, 500, 750, 1000, 1500, 2500, 5000, 10_000, 50_000, 100_000];

// biome-ignore format: a table
const rentStops = [0, 250, 500, 750, 1000, 1500, 2000, 3000, 4000, 5000, 7500, 10_000, 25_000, 50_000, 75_000, 100_000];

/** A thousand times the rents, and from there every 25 million up to 500 million. */
const saleStops = [
  ...rentStops.map((rent) => rent * 1000),
  ...Array.from({ length: 16 }, (_, step) => 125_000_000 + step * 25_000_000),
];

/** In lira. */
export const priceStops = (type: number | undefined) => (type === PriceType.Rent ? rentStops : saleStops);

export const listingAgeScale = { min: 0, max: 365, increment: 5 };
