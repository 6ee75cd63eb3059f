const expo = require('eslint-config-expo/flat');
const { defineConfig } = require('eslint/config');

const facilities = {
  Alert: '@/platform/alert',
  BackHandler: '@/platform/hardwareBack',
  I18nManager: '@/platform/direction',
  Linking: '@/platform/links',
  Platform: '@/platform/device',
  Share: '@/platform/share',
  StatusBar: '@/platform/statusBar',
};

module.exports = defineConfig([
  { ignores: ['.build/', '.cache/', '.expo/', 'android/', 'ios/', '**/*.scratch.ts', '*.json'] },
  expo,
  {
    rules: {
      // The type check knows imports better, and faster.
      'import/no-unresolved': 'off',
      'import/namespace': 'off',
      'import/named': 'off',
      'import/default': 'off',
      'import/export': 'off',
      'import/no-named-as-default': 'off',
      'import/no-named-as-default-member': 'off',
    },
  },
  {
    files: ['**/*.{ts,tsx}'],
    rules: {
      '@typescript-eslint/no-explicit-any': 'error',
      '@typescript-eslint/no-unused-vars': ['error', { ignoreRestSiblings: true, argsIgnorePattern: '^_' }],
    },
  },
  { files: ['**/*.{js,mjs}'], languageOptions: { globals: { __dirname: 'readonly', __filename: 'readonly' } } },
  // Playwright's fixtures: `use` is no React hook, and the first parameter must be a pattern.
  { files: ['test/**'], rules: { 'react-hooks/rules-of-hooks': 'off', 'no-empty-pattern': 'off' } },
  {
    files: ['app/**/*.{ts,tsx}'],
    ignores: ['app/platform/**', 'app/services/log.ts'],
    rules: {
      'no-console': 'error',
      'no-restricted-imports': [
        'error',
        {
          paths: Object.entries(facilities).map(([name, module]) => ({
            name: 'react-native',
            importNames: [name],
            message: `Use ${module}.`,
          })),
        },
      ],
      'no-restricted-syntax': [
        'error',
        {
          selector: 'ImportSpecifier[imported.name="useEffectEvent"]',
          message: 'It goes stale inside observer and memo: use @/platform/useEvent.',
        },
        {
          selector: 'Property[key.name=/^(margin|padding)(Left|Right)$/]',
          message: 'Say Start or End, so that Arabic is mirrored.',
        },
        {
          selector:
            'JSXOpeningElement[name.name=/^(Switch|ActivityIndicator)$/] > JSXAttribute[name.name="aria-label"]',
          message: 'Phones ignore aria-label on this component: say accessibilityLabel.',
        },
      ],
    },
  },
]);
