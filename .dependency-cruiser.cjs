// Imports point down this list, never up, and never in a circle.
const LAYERS = [
  'app',
  'features',
  'components',
  'kit',
  'core',
  'services',
  'foundation',
  'platform',
];

/**
 * Slicing off the first layer shifts the index by one, so `slice(0, index + 1)` holds exactly the
 * layers above this one. For `components` the index is 1 and the refused path
 * `^(app|features|testing|sandbox)/`. `app` gets no such rule, as nothing stands above it.
 */
const upward = LAYERS.slice(1).map((layer, index) => ({
  name: `${layer}-imports-upward`,
  severity: 'error',
  from: { path: `^${layer}/`, pathNot: '\\.test\\.tsx?$' },
  to: {
    path: `^(${LAYERS.slice(0, index + 1).join('|')}|testing|sandbox)/`,
    dependencyTypesNot: ['type-only'],
  },
}));

// In the rule between features, `$1` is the folder caught by `from`: a file in `features/orders`
// may import all of its own folder, but from `features/chat` only `selectors.ts`, `actions.ts` or
// `types.ts` at its top. The `kit` rule has no exception for type-only imports, unlike the upward
// rules.
module.exports = {
  forbidden: [
    {
      name: 'no-circle',
      severity: 'error',
      from: {},
      to: { circular: true, viaOnly: { dependencyTypesNot: ['type-only'] } },
    },
    { name: 'no-missing-file', severity: 'error', from: {}, to: { couldNotResolve: true } },
    {
      name: 'kit-reads-only-its-own-tokens',
      severity: 'error',
      from: { path: '^kit/', pathNot: '\\.test\\.tsx?$' },
      to: { path: '^(core|services|foundation)/' },
    },
    {
      name: 'sandbox-runs-alone',
      severity: 'error',
      from: { path: '^sandbox/', pathNot: '\\.test\\.ts$' },
      to: { path: `^(${LAYERS.join('|')}|testing)/`, dependencyTypesNot: ['type-only'] },
    },
    {
      name: 'features-use-each-others-selectors-and-actions-only',
      severity: 'error',
      from: { path: '^features/([^/]+)/', pathNot: '\\.test\\.tsx?$' },
      to: { path: '^features/', pathNot: '^features/($1/|[^/]+/(selectors|actions|types)\\.ts$)' },
    },
    ...upward,
  ],
  options: {
    doNotFollow: { path: 'node_modules' },
    exclude: { path: '^(node_modules|dist|android|ios|\\.expo)/' },
    tsPreCompilationDeps: true,
    tsConfig: { fileName: 'tsconfig.json' },
    enhancedResolveOptions: {
      conditionNames: ['react-native', 'import', 'require', 'default'],
      exportsFields: ['exports'],
      extensions: ['.ts', '.tsx', '.native.ts', '.native.tsx', '.js', '.cjs', '.json'],
    },
  },
};
