import { defineStore, get, refuse } from '../server';

/** The newest versions in the stores. One above the app's own forces an update. */
export const storeVersionsStore = defineStore(() => ({ AndroidLabel: '1.0.0', IOSLabel: '1.0.0' }));

export const versionRoutes = [
  get('apiUrl', '/Version/Mobile', ({ query, state }) => {
    if (!['android', 'ios'].includes(query.text('os'))) refuse(400, 'The system must be android or ios.');
    return state(storeVersionsStore);
  }),

  get('apiUrl', '/version', () => ({ Version: { ServerTime: new Date().toISOString().slice(0, -1) } })),
];
