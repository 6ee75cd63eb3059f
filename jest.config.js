const shared = {
  moduleNameMapper: {
    '^@/(.*)$': '<rootDir>/app/$1',
    '^@test/(.*)$': '<rootDir>/test/support/$1',
    // Its name before React Native 0.88, by which other packages still ask for it.
    '^@react-native/assets-registry/registry$': 'react-native/asset-registry',
  },
  resolver: 'react-native-reanimated/jest/resolver',
  modulePathIgnorePatterns: ['<rootDir>/.build/'],
  // Many packages are plain ES modules: everything a test imports is transformed, and cached.
  transformIgnorePatterns: [
    '/node_modules/react-native-reanimated/plugin/',
    '/node_modules/@babel/',
    '/node_modules/jest-expo/',
  ],
};

const phone = (os) => ({
  ...shared,
  displayName: os,
  preset: `jest-expo/${os}`,
  testEnvironment: '<rootDir>/test/support/phoneEnvironment.js',
  // What only one system does is tested in its own folder.
  testMatch: [`<rootDir>/test/phone/{,${os}/}*.test.tsx`],
  setupFiles: ['<rootDir>/test/support/phoneSetup.js'],
});

// Dates are tested as a family in the Emirates has them, wherever the tests run.
process.env.TZ = 'Asia/Dubai';

module.exports = {
  // On a fresh clone a test also pays for compiling the screens that it opens.
  testTimeout: 120_000,
  workerIdleMemoryLimit: '1GB',
  projects: [
    {
      ...shared,
      displayName: 'rules',
      testMatch: ['<rootDir>/{app/rules,server,tools}/**/*.test.ts', '<rootDir>/*.test.ts'],
    },
    {
      ...shared,
      displayName: 'stores',
      preset: 'jest-expo/web',
      testEnvironment: '<rootDir>/test/support/storeEnvironment.js',
      testMatch: ['<rootDir>/app/**/*.test.ts?(x)'],
      testPathIgnorePatterns: ['<rootDir>/app/rules/'],
    },
    phone('android'),
    phone('ios'),
  ],
};
