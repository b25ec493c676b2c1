require('tsx/cjs');
const { existsSync } = require('node:fs');
const { join } = require('node:path');
const { linkedSdks } = require('./config/linkedSdks');
const { settingsFromVariables } = require('./src/core/settings/schema');

// Gradle and CocoaPods also ask for this file when started from an IDE, where Expo has not loaded the settings.
const envFile = join(__dirname, '.env');
if (!process.env.EXPO_NO_DOTENV && existsSync(envFile)) process.loadEnvFile(envFile);

/** An SDK without its keys is left out of the native app, so that it cannot fail at launch. */
const platformsWithout = (systems) =>
  Object.fromEntries(Object.entries(systems).flatMap(([system, isLinked]) => (isLinked ? [] : [[system, null]])));

module.exports = {
  dependencies: Object.fromEntries(
    Object.entries(linkedSdks(settingsFromVariables(process.env))).map(([name, systems]) => [
      name,
      { platforms: platformsWithout(systems) },
    ]),
  ),
};
