import { buildSettings } from '@/platform/buildSettings';
import { completeSettings } from './schema';

/** Fixed when the app is built, and checked then. Keys are never shown or logged. */
export const settings = completeSettings(buildSettings.read());
