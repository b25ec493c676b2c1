import { system } from '@/platform/system';
import { settings } from './settings';

/** The key for the map platform's web services. Each system has its own. */
export const mapPlatformKey = (): string => (system.isAndroid ? settings.gAndroid : settings.giOS);
