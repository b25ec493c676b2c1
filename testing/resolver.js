const { existsSync } = require('node:fs');
const resolvePackage = require('./packageResolver');

const PLATFORM_FILE = /([\\/]src[\\/]platform[\\/].+?)(?<!\.web)\.tsx?$/;

/** Unit tests run on the simulated device: each module of `platform/` resolves to its browser file. */
module.exports = (request, options) => {
  const path = resolvePackage(request, options);
  if (!PLATFORM_FILE.test(path)) return path;
  return ['.web.ts', '.web.tsx'].map((ending) => path.replace(PLATFORM_FILE, `$1${ending}`)).find(existsSync) ?? path;
};
