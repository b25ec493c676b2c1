// One line for each group of endpoints.
export { currencyRoutes } from './currency';
export { sessionRoutes } from './session';
export { versionRoutes } from './version';
