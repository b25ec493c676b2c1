const esmPackages = [
  '(jest-)?react-native',
  '@react-native',
  'expo',
  '@expo',
  '@react-navigation',
  '@shopify',
  '@gorhom',
  '@bugsnag',
  '@dengage-tech',
  '@fingerprintjs',
  '@noble',
  'd3-',
  'delaunator',
  'robust-predicates',
  'internmap',
  'supercluster',
  'kdbush',
  'marked',
  'github-slugger',
  'standard-navigation',
];

const shared = {
  resolver: '<rootDir>/testing/resolver.js',
  modulePathIgnorePatterns: ['<rootDir>/(build|android|ios)/'],
  moduleNameMapper: {
    '^@/(.*)$': '<rootDir>/src/$1',
    '^@sandbox/(.*)$': '<rootDir>/sandbox/$1',
    '^@testing/(.*)$': '<rootDir>/testing/$1',
  },
  transformIgnorePatterns: [`/node_modules/(?!(${esmPackages.join('|')}))`],
};

/** As in a build, React Compiler runs on the app's own files and on nothing else. */
const transformFor = (platform) => ({
  '^(?!.*node_modules).*/src/.*(?<!\\.test)\\.tsx?$': [
    'babel-jest',
    { caller: { name: 'metro', bundler: 'metro', platform, supportsReactCompiler: true } },
  ],
  '\\.mjs$': 'babel-jest',
});

/** `*.phone.test.ts` runs on the phone files of `platform/`, with only the native libraries mocked. */
const phoneProject = (system) => ({
  ...shared,
  displayName: system,
  preset: `jest-expo/${system}`,
  transform: transformFor(system),
  resolver: '<rootDir>/testing/packageResolver.js',
  testEnvironment: '<rootDir>/testing/environment.js',
  testMatch: ['**/*.phone.test.ts'],
  setupFiles: ['<rootDir>/testing/setup.ts', '<rootDir>/testing/phone/setup.ts'],
});

module.exports = {
  testTimeout: 30_000,
  projects: [
    {
      ...shared,
      displayName: 'unit',
      preset: 'jest-expo/ios',
      transform: transformFor('ios'),
      testEnvironment: '<rootDir>/testing/environment.js',
      testMatch: ['**/*.test.ts', '!**/*.phone.test.ts'],
      setupFiles: ['<rootDir>/testing/setup.ts'],
    },
    phoneProject('ios'),
    phoneProject('android'),
  ],
};
