// One line for each group of endpoints.

export { addressCheckRoutes } from './addressChecks';
export { blogRoutes } from './blog';
export { cadastreRoutes } from './cadastre';
export { chatHistoryRoutes } from './chatHistory';
export { contentHostRoutes } from './contentHost';
export { currencyRoutes } from './currency';
export { favoriteRoutes } from './favorites';
export { geoRoutes } from './geo';
export { homesAtPointRoutes } from './homesAtPoint';
export { legalNoticeRoutes } from './legalNotices';
export { listingRoutes } from './listings';
export { mapImageryRoutes } from './mapImagery';
export { notificationRoutes } from './notifications';
export { pageRoutes } from './pages';
export { phoneSignInRoutes } from './phoneSignIn';
export { pictureRoutes } from './pictures';
export { pointFactRoutes } from './pointFacts';
export { roomTypeRoutes } from './roomTypes';
export { sessionRoutes } from './session';
export { signInRoutes } from './signIn';
export { signUpRoutes } from './signUp';
export { thematicRoutes } from './thematic';
export { turkeyGeocoderRoutes } from './turkeyGeocoder';
export { valuationQueueRoutes } from './valuationQueue';
export { versionRoutes } from './version';
export { visitRoutes } from './visits';
