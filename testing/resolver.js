const { existsSync } = require('node:fs');
const resolveWorklets = require('react-native-worklets/jest/resolver.js');

const PLATFORM_FILE = /([\\/]src[\\/]platform[\\/].+?)(?<!\.web)\.tsx?$/;
const NODE_PACKAGES = /^(ws|socket\.io|engine\.io|@?hono|pdf-lib|fflate)/;

/** Unit tests run on the simulated device: each module of `platform/` resolves to its browser file. */
module.exports = (request, options) => {
  const conditions = NODE_PACKAGES.test(request) ? ['require', 'node', 'default'] : options.conditions;
  const path = resolveWorklets(request, { ...options, conditions });
  if (!PLATFORM_FILE.test(path)) return path;
  return ['.web.ts', '.web.tsx'].map((ending) => path.replace(PLATFORM_FILE, `$1${ending}`)).find(existsSync) ?? path;
};
