import { treatMouseAsFinger } from './src/platform/simulator/finger';

treatMouseAsFinger();

// Browsers only: beside the app, the build holds the gallery in which the kit is tested, and a way to any screen.
if (location.pathname === '/gallery') {
  require('./e2e/gallery/entry');
} else {
  require('./index.ts');
  require('./e2e/gallery/remoteControl');
}
