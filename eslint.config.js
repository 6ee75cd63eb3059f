/**
 * Sets up the lint in layers, so that each part of the app is told which wrapper to use in place
 * of a raw import or a risky piece of syntax. `app` holds the bans for the whole app, `views` adds
 * those for anything that draws, and `components` and `screens` each build on `views`. `restrict`
 * turns such a set into two ESLint rules, and the list at the end ties the sets to folders. Its
 * order matters, because a later entry that matches a file overrides an earlier one.
 */
const expo = require('eslint-config-expo/flat');
const { defineConfig } = require('eslint/config');

const watchedStores = require('./tools/lint/watchedStores');

/**
 * React Native's export on the left, the app's own module on the right. Each pair becomes one ban
 * whose message names the module: importing `Alert` from react-native answers "Use
 * @/platform/alert." A new wrapper needs just a line here.
 */
const facilities = {
  Alert: '@/platform/alert',
  BackHandler: '@/platform/hardwareBack',
  I18nManager: '@/platform/direction',
  Linking: '@/platform/links',
  Platform: '@/platform/device',
  Share: '@/platform/share',
  StatusBar: '@/platform/statusBar',
};

/**
 * Bans only the names given, so the rest of react-native stays importable. Type-only imports pass
 * too, as they bring no component into the running code.
 */
const fromReactNative = (importNames, message) => ({
  name: 'react-native',
  importNames,
  message,
  allowTypeImports: true,
});

// What no file may use but the one that wraps it.
const app = {
  paths: [
    ...Object.entries(facilities).map(([name, module]) => fromReactNative([name], `Use ${module}.`)),
    fromReactNative(['Text'], "Use the kit's Text: this one loses the Arabic typeface."),
    fromReactNative(
      ['TextInput'],
      "Use the kit's Input: this one loses the Arabic typeface and hands on Arabic digits.",
    ),
    fromReactNative(['Modal'], "Use the kit's Dialog, Sheet or Overlay."),
    fromReactNative(
      ['Button', 'TouchableHighlight', 'TouchableNativeFeedback', 'TouchableOpacity', 'TouchableWithoutFeedback'],
      "Use the kit's Touchable, or one of its buttons.",
    ),
    { name: 'axios', message: 'Use Api of @/services/api.' },
    {
      name: '@react-navigation/native',
      importNames: ['useNavigation', 'useRoute', 'Link'],
      message: 'Use useNav and ScreenProps of @/services/navigation; for the focus, useIsInFront.',
    },
  ],
  patterns: [],
  syntax: [
    {
      selector: 'ImportSpecifier[imported.name="useEffectEvent"]',
      message: 'It goes stale inside observer and memo: use @/platform/useEvent.',
    },
    {
      selector: 'CallExpression[callee.name="alert"][arguments.length<3]',
      message: "Android writes this button in the phone's language: use tell of @/services/tell.",
    },
    {
      selector: 'Property[key.name=/^(margin|padding)(Left|Right)$/]',
      message: 'Say Start or End, so that Arabic is mirrored.',
    },
    {
      selector: 'JSXOpeningElement[name.name=/^(Switch|ActivityIndicator)$/] > JSXAttribute[name.name="aria-label"]',
      message: 'Phones ignore aria-label on this component: say accessibilityLabel.',
    },
  ],
};

/**
 * Returns a new set and leaves `base` as it was, since `views` serves as the base of two others.
 * The base's bans must be carried along: ESLint doesn't merge a rule's options across entries, so
 * a set with only its additions would silently drop the rest.
 */
const extend = (base, { paths = [], patterns = [], syntax = [] }) => ({
  paths: [...base.paths, ...paths],
  patterns: [...base.patterns, ...patterns],
  syntax: [...base.syntax, ...syntax],
});

// Judged by the name, since a rule that knows the types would make the lint many times slower.
const TEXT_OR_NUMBER =
  '/^(?!(is|has|can|may|show|with|no)[A-Z_])(id|.*(_id|Id))$|^(?!(is|has|can|may|show|with|no)[A-Z_]).*(' +
  'length count total price amount name title text label description message note address url code phone email'
    .split(' ')
    .map((word) => `(^|_)${word}|${word[0].toUpperCase()}${word.slice(1)}`)
    .join('|') +
  ')$/';
/**
 * Only an `&&` that is a child of an element or fragment, where its left side may itself be drawn.
 * One inside an attribute doesn't match.
 */
const CHILD = ':matches(JSXElement, JSXFragment) > JSXExpressionContainer > LogicalExpression[operator="&&"]';
/**
 * The three forms are a plain name, a property, and a property behind `?.`: `count`, `order.count`
 * and `order?.count`. By the name pattern `itemCount` and `item_id` match, but `hasPrice` doesn't
 * because of its prefix, nor `discount`, where "count" starts no word. `!!count` and `count > 0`
 * pass, being neither a name nor a property.
 */
const LEAKS = `:matches([name=${TEXT_OR_NUMBER}], [property.name=${TEXT_OR_NUMBER}], [expression.property.name=${TEXT_OR_NUMBER}])`;

/**
 * The import patterns catch the alias and relative paths alike. For stores, `@/stores/cart` and
 * `../stores/cart` are refused, while `@/stores` itself and anything under `@/stores/support/`
 * pass.
 */
const views = extend(app, {
  patterns: [
    { regex: '/platform/animation$', message: "Use the kit's Animation: this one plays on under another screen." },
    { regex: '/platform/video$', message: "Use the kit's Video: this one plays on under another screen." },
    {
      regex: '^(@|[./]+)/stores/(?!support/)',
      message: "Take the store from '@/stores', and change its state through its own actions.",
    },
  ],
  syntax: [
    {
      selector: 'Literal[value=/^#([0-9a-f]{3,4}|[0-9a-f]{6}|[0-9a-f]{8})$/i]',
      message: 'Use Colors; a new colour gets a name in app/theme/colors.ts.',
    },
    {
      selector: 'Property[key.name="textAlign"] Literal[value=/^(left|right)$/]',
      message:
        "Phones mirror this in Arabic and browsers don't. Use direction.textStart or .textEnd of @/platform/direction; for an input of digits, field.digits.",
    },
    {
      selector: 'JSXMemberExpression[object.name="Animated"][property.name="Text"]',
      message: "It loses the Arabic typeface: put the kit's Text into an Animated.View.",
    },
    {
      selector: `${CHILD} > .left${LEAKS}, ${CHILD} > LogicalExpression.left[operator="&&"] > ${LEAKS}`,
      message: "An empty text or a 0 outside Text crashes a phone: write '!!value &&' or compare it.",
    },
    {
      selector: 'Property[key.name="screen"][value.value="LoginModal"]',
      message: 'Use askToLogIn of @/services/destinations.',
    },
    {
      selector:
        'CallExpression:matches([callee.name="open"], [callee.property.name="open"]) Property[key.name="screen"][value.value="Activity"]',
      message: 'Use openActivity of @/services/destinations.',
    },
  ],
});

/**
 * The reverse of the rule for screens: the index is refused and single files are allowed, since a
 * component that the index exports would otherwise import itself in a circle.
 */
const components = extend(views, {
  patterns: [{ regex: '^@/components$', message: "Import the component's own file, and the theme from '@/theme'." }],
});

/**
 * Here the index is the way in and single component files are refused. Of the theme, only
 * `settings`, `countries` and `game` can be imported directly; `@/theme` and `@/theme/colors`
 * can't. `Pressable` is banned in this set alone, so components may still build on it.
 */
const screens = extend(views, {
  paths: [fromReactNative(['Pressable'], "Use Touchable of '@/components', or TapArea around one.")],
  patterns: [
    {
      regex: '^(@|[./]+)/components/',
      message: "Import it from '@/components'; a missing name gets a line in app/components/index.ts.",
    },
    {
      regex: '^(@|[./]+)/theme($|/(?!settings$|countries$|game$))',
      message: "Screens take the theme from '@/components', and the settings from '@/theme/settings'.",
    },
  ],
});

/**
 * Import bans go in as one object, syntax bans as separate arguments, as the two rules expect.
 * Both are set together, so an entry replaces both lists of an earlier one.
 */
const restrict = ({ paths, patterns, syntax }) => ({
  'no-restricted-imports': ['error', { paths, patterns }],
  'no-restricted-syntax': ['error', ...syntax],
});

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
      'no-restricted-globals': [
        'error',
        ...['fetch', 'XMLHttpRequest'].map((name) => ({ name, message: 'Use Api of @/services/api.' })),
      ],
      ...restrict(app),
    },
  },
  { files: ['app/navigation/**/*.{ts,tsx}'], rules: restrict(views) },
  { files: ['app/components/**/*.{ts,tsx}'], ignores: ['**/*.test.*'], rules: restrict(components) },
  { files: ['app/screens/**/*.{ts,tsx}'], ignores: ['**/*.test.*'], rules: restrict(screens) },
  {
    files: ['app/{components,navigation,screens}/**/*.{ts,tsx}'],
    plugins: { own: { rules: { 'watched-stores': watchedStores } } },
    rules: { 'own/watched-stores': 'error' },
  },
  {
    // The wrappers that the messages above name.
    files: [
      'app/components/{kit/{Animation,Text,Video}.tsx,forms/Input.tsx,useHoldBack.ts}',
      'app/services/api/http.ts',
    ],
    rules: { 'no-restricted-imports': 'off' },
  },
]);
