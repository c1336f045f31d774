const preset = require('jest-expo/web/jest-preset');

const babel = preset.transform['\\.[jt]sx?$'];
// Packages that ship plain CommonJS; all others go through Babel (React Native packages, ES modules).
const plain = [
  '@testing-library',
  'aria-query',
  'axios',
  'dom-accessibility-api',
  'graphql',
  'i18next',
  'immer',
  'markdown-it',
  'pretty-format',
  'react',
  'react-dom',
  'react-i18next',
  'react-native-web',
  'react-redux',
  'rxjs',
  'jest-[a-z-]+',
  '@jest',
  '@babel',
];

module.exports = {
  ...preset,
  // Tests resolve `platform/x.ts` to its variant `platform/x.fake.ts`. A default haste platform would prefer `.web`.
  haste: {},
  moduleFileExtensions: ['fake.ts', 'fake.tsx', ...preset.moduleFileExtensions],
  moduleNameMapper: {
    // Metro finds "x@3x.png" for "x.png", but Jest doesn't.
    '^@/(.*)\\.png$': '<rootDir>/$1@3x.png',
    // Babel's preset imports its ES modules, which would be a quarter of all that a cold run compiles.
    '^react-native-web/dist/(?!cjs/)(.*)': 'react-native-web/dist/cjs/$1',
    ...preset.moduleNameMapper,
  },
  transform: { '\\.mjs$': babel, ...preset.transform },
  transformIgnorePatterns: [`/node_modules/(${plain.join('|')})/`],
  testEnvironment: '<rootDir>/testing/jest/environment.js',
  setupFiles: [...preset.setupFiles, '<rootDir>/testing/jest/setup.js'],
  setupFilesAfterEnv: ['<rootDir>/testing/jest/setupAfterEnv.js'],
  testMatch: ['<rootDir>/**/*.test.ts?(x)'],
  testPathIgnorePatterns: ['/node_modules/', '<rootDir>/e2e/', '<rootDir>/dist/'],
  modulePathIgnorePatterns: ['<rootDir>/dist/'],
  // On a busy machine, compiling for a file's first test can take seconds.
  testTimeout: 30_000,
};
