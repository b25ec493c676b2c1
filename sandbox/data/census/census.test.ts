/*
 * Checks one city in each of three countries: its counties' populations must add up to its own,
 * and their census figures must be text or numbers not below zero.
 */
import { childrenOf, Level, placeByNames } from '../../geography';
import { censusOf } from './figures';
import { populationOf, total } from './population';

test.each([
  ['Türkiye', 'İstanbul'],
  ['España', 'Madrid'],
  ['Portugal', 'Lisboa'],
])('the counties of %s, %s add up to it and have sound figures', (...names) => {
  const city = placeByNames(...names);
  if (city?.level !== Level.City) throw new Error('There is no such city.');
  const counties = childrenOf(city);

  // Counties are rounded one by one, so the ratio may be off by less than 0.0005.
  expect(total(counties.map(populationOf)) / populationOf(city)).toBeCloseTo(1, 3);
  const figures = counties.flatMap((county) => Object.entries(censusOf(county)));
  // The negated comparison also catches NaN, which `< 0` would let through.
  expect(figures.filter(([, value]) => typeof value !== 'string' && !(Number(value) >= 0))).toEqual([]);
});
