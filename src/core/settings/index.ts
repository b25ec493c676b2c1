import { buildSettings } from '@/platform/buildSettings';
import { completeSettings } from './schema';

/** The settings are fixed and checked when the app is built. Those that are keys are never shown or logged. */
export const settings = completeSettings(buildSettings.read());
