/**
 * Import rules for the project, each reported as an error when an import fits both its `from` and
 * its `to`. The order of this list carries meaning: each layer but the last gets a generated rule
 * that bars it from the layers after it, so 'stores' may not import 'components', 'screens' or
 * 'navigation', but may import 'services'. Moving a name changes what may import what, and a new
 * folder under app/ has no such rule until it is put in at its rank.
 */
const layers = [
  'types',
  'rules',
  'platform',
  'i18n',
  'theme',
  'services',
  'stores',
  'components',
  'screens',
  'navigation',
];
/**
 * Test files are let off the layer rules and the ban on server and tool imports, so a test may
 * reach into higher layers.
 */
const tests = '\\.test\\.tsx?$';

module.exports = {
  forbidden: [
    {
      name: 'no-cycles',
      comment: "Types count too. Only records may name each other, and the local server's state and its parts.",
      severity: 'error',
      from: { pathNot: '^app/types/' },
      to: { circular: true, viaOnly: { pathNot: '^server/world\\.ts$' } },
    },
    {
      name: 'no-cycles-at-run-time',
      severity: 'error',
      from: { path: '^(app/types|server)/' },
      to: { circular: true, viaOnly: { dependencyTypesNot: ['type-only'] } },
    },
    ...layers.slice(0, -1).map((layer, index) => ({
      name: `${layer}-imports-only-the-layers-before-it`,
      severity: 'error',
      from: { path: `^app/${layer}/`, pathNot: tests },
      to: { path: `^app/(${layers.slice(index + 1).join('|')})/` },
    })),
    {
      name: 'a-state-imports-no-other-store',
      comment: "Any store may read another's state.ts, so that file knows none of them.",
      severity: 'error',
      from: { path: '^app/stores/([^/]+)/state\\.ts$' },
      to: { path: '^app/stores/', pathNot: '^app/stores/($1|support)/' },
    },
    {
      name: 'areas-share-through-components',
      severity: 'error',
      from: { path: '^app/screens/([^/]+)/' },
      to: { path: '^app/screens/[^/]+/', pathNot: '^app/screens/$1/' },
    },
    {
      name: 'the-app-ships-no-server-test-or-tool',
      severity: 'error',
      from: { path: '^app/', pathNot: tests },
      to: { path: '^(server|test|tools|scripts)/' },
    },
    {
      name: 'the-server-judges-by-its-own-rules',
      severity: 'error',
      from: { path: '^server/' },
      to: { path: '^app/(rules|services|stores)/' },
    },
  ],
  options: {
    doNotFollow: { path: 'node_modules' },
    exclude: { path: '^app/assets/' },
    tsPreCompilationDeps: true,
    tsConfig: { fileName: 'tsconfig.json' },
  },
};
