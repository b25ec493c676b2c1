import { post, refuse } from '../server';

/** What each screen reports beside its name. */
const subjects: Record<string, string> = { map: 'geoInfo', valuation: 'valuationId', agent: 'agentId' };

export const visitRoutes = [
  post('apiV3Url', '/userhistories', ({ body }) => {
    const screen = body.text('screenName');
    // Not `fingerPrint`: the first visits are reported before the visitor id is known.
    body.require('url', subjects[screen] ?? refuse(400, `There is no screen ${screen}.`));
  }),
];
