import { buildSettings } from '@/platform/buildSettings';
import { completeSettings } from './schema';

/** On phones, the settings are fixed and checked when the app is built. Never show or log secrets, such as API keys. */
export const settings = completeSettings(buildSettings.read());
