const [unit] = require('../jest.config').projects;

/** `*.bench.ts` runs under Node, without its JIT, on the simulated device, like a unit test. */
module.exports = {
  ...unit,
  displayName: 'bench',
  rootDir: '..',
  testMatch: ['<rootDir>/bench/**/*.bench.ts', '!**/*.{browser,phone}.bench.ts'],
  testTimeout: 300_000,
};
