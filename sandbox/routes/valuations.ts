/*
 * Serves the results of valuations, the history and comparables behind them, the choice of a
 * preferred result, and the period for automatic revaluation. Sales and rent are chosen
 * separately: a selection changes the flags and figures of one kind and leaves the other as it
 * was.
 */
import type { ValuationHistoryAnswer } from '@/core/records/valuation';
import { listingById, priceHistoryOf } from '../data/listings';
import { comparablesOf } from '../data/methodComparables';
import { ownProperty, propertiesOf, requiredProperty } from '../data/properties';
import { get, post, refuse } from '../server';

/** Monthly, yearly, quarterly, half-yearly and never. */
const PERIODS = [20, 30, 40, 50, 60];
const NEVER = 60;

export const valuationRoutes = [
  get('apiUrl', '/valuation', ({ query, state }) => {
    const { valuations, history } = requiredProperty(state, query.number('propertyid'));
    if (!query.optionalFlag('history')) return valuations;
    // The runs are copied to give them a `Date` beside `CreateDate`, so the stored history stays
    // unchanged.
    return { History: history.map((run) => ({ ...run, Date: run.CreateDate })) } satisfies ValuationHistoryAnswer;
  }),

  // One path for a listing's price history and for a method's comparables.
  get('apiUrl', '/comparables', (call) => {
    // The presence of `TavorinId` alone decides the kind of answer. An unknown listing gets an
    // empty history, while an unknown valuation below is refused.
    if (call.query.has('TavorinId')) {
      const listing = listingById(call.query.number('TavorinId'));
      return { History: listing ? priceHistoryOf(listing) : [] };
    }
    const property = ownProperty(call, call.query.number('propertyid'));
    const result = property.valuations.find(({ ValuationId }) => ValuationId === call.query.number('valuationid'));
    return { Comparables: comparablesOf(property, result ?? refuse(404, 'There is no such valuation.')) };
  }),

  post('apiUrl', '/selectvaluation', ({ query, body, state, user }) => {
    const [id, isSales] = [body.number('valuationid'), body.flag('isSales')];
    if (query.number('valuationId') !== id) refuse(400, 'The query and the body name different valuations.');

    // The request names a valuation but no property, so the user's properties are searched until
    // one holds it.
    for (const { valuations, history } of propertiesOf(state, user().id)) {
      const chosen = valuations.find(({ ValuationId }) => ValuationId === id);
      if (!chosen) continue;
      // A result without quality control for the asked kind cannot be selected. This returns
      // before the flags are touched, so the earlier choice stands.
      if (!(isSales ? chosen.QualityControl : chosen.QualityControlRent)) return { Succsessful: false };
      // Sets the flag on the chosen result and clears it on its siblings, so one per kind is
      // selected.
      for (const result of valuations) result[isSales ? 'IsSelected' : 'IsSelectedRent'] = result === chosen;
      const { Value, ValueMin, ValueMax, RentValue, RentValueMin, RentValueMax } = chosen;
      const figures = isSales ? { Value, ValueMin, ValueMax } : { RentValue, RentValueMin, RentValueMax };
      // The latest run takes over the chosen figures, keeping the history in step with the
      // selection. Without runs they go into a throwaway object.
      Object.assign(history.at(-1) ?? {}, figures);
      return { Succsessful: true };
    }
    return refuse(404, 'There is no such valuation.');
  }),

  post('apiUrl', '/valuation/CreateAutoValuationInfo', (call) => {
    const { record } = ownProperty(call, call.body.number('propertyId'));
    const period = call.body.number('valuationPeriod');
    if (!PERIODS.includes(period)) refuse(400, 'There is no such period.');
    // Stopping the automatic valuation needs no category or count, but the other periods do.
    if (period !== NEVER) call.body.require('category', 'valuationPeriodCount');
    record.ValuationPeriod = period;
  }),
];
