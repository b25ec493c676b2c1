const resolveWorklets = require('react-native-worklets/jest/resolver.js');

const NODE_PACKAGES = /^(ws|socket\.io|engine\.io|@?hono|pdf-lib)/;

/** Resolves as React Native does, except for the packages that the sandbox needs in their Node form. */
module.exports = (request, options) => {
  const conditions = NODE_PACKAGES.test(request) ? ['require', 'node', 'default'] : options.conditions;
  return resolveWorklets(request, { ...options, conditions });
};
