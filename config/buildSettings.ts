import { appSettings, simulatedSdkSettings } from '../sandbox/appSettings';
import { completeSettings, findSettingFaults, type Settings, settingsFromVariables } from '../src/core/settings/schema';
import { SANDBOX_PORT } from './ports';

type Variables = Record<string, string | undefined>;

function sandboxSettings(host: string, variables: Variables) {
  const origin = (offset: number) => `http://${host}:${SANDBOX_PORT + offset}`;
  return {
    ...appSettings({ service: origin(0), site: origin(1), outside: origin(2) }),
    ...(variables.TAVORIN_TARGET === 'browser' && simulatedSdkSettings),
  };
}

/** The settings of the build that is being made. Throws, naming each variable at fault. */
export function readBuildSettings(variables: Variables): Settings {
  const host = variables.TAVORIN_SANDBOX_HOST;
  const settings = completeSettings({
    ...settingsFromVariables(variables),
    ...(host && sandboxSettings(host, variables)),
  });

  // The browser build is never released: its server supplies the settings.
  const isRelease = variables.NODE_ENV === 'production' && variables.TAVORIN_TARGET !== 'browser';
  const faults = findSettingFaults(settings, { isRelease });
  if (faults.length > 0) throw new Error(`Check the build settings (see .env.example): ${faults.join('; ')}.`);
  return settings;
}
