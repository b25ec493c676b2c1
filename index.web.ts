import { treatMouseAsFinger } from './src/platform/simulator/finger';

treatMouseAsFinger();

// Browsers only: beside the app, the build holds the gallery in which the kit is tested.
if (location.pathname === '/gallery') require('./e2e/gallery/entry');
else require('./index.ts');
