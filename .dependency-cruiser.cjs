/**
 * Layer rules: imports go down only (app → navigation → features → entities → shared), a slice is entered through its
 * index, and there are no import cycles.
 */
const slice = (layer) => `^src/${layer}/([^/]+)/`;

module.exports = {
  forbidden: [
    {
      name: 'no-cycle',
      severity: 'error',
      comment:
        'An import cycle makes the order of evaluation a matter of luck: move what both need into a leaf.',
      from: {},
      to: { circular: true, viaOnly: { dependencyTypesNot: ['type-only'] } },
    },
    {
      name: 'shared-imports-shared',
      severity: 'error',
      comment:
        'shared is the ground floor: let it declare what it needs and have the upper layer register it.',
      from: { path: '^src/shared/' },
      to: { path: '^src/(app|navigation|features|entities)/', pathNot: '^src/navigation/routes/' },
    },
    {
      name: 'entities-import-down',
      severity: 'error',
      comment: 'An entity knows no feature, screen or navigator; route names are a leaf and allowed.',
      from: { path: '^src/entities/' },
      to: { path: '^src/(app|navigation|features)/', pathNot: '^src/navigation/routes/' },
    },
    {
      name: 'features-import-down',
      severity: 'error',
      comment: 'A feature reaches navigation through route names and the navigation reference only.',
      from: { path: '^src/features/' },
      to: { path: '^src/(app|navigation)/', pathNot: '^src/navigation/routes/' },
    },
    {
      name: 'navigation-imports-down',
      severity: 'error',
      comment: 'Navigators know features, never the application shell.',
      from: { path: '^src/navigation/' },
      to: { path: '^src/app/' },
    },
    {
      name: 'routes-is-a-leaf',
      severity: 'error',
      comment: 'Everyone may import the route names, so they may import nothing above shared/lib.',
      from: { path: '^src/navigation/routes/' },
      to: { path: '^src/', pathNot: '^src/(navigation/routes|shared/lib)/' },
    },
    {
      name: 'feature-through-index',
      severity: 'error',
      comment: 'Import a feature through its index.ts: what it does not offer there is its own business.',
      from: { path: '^src/', pathNot: slice('features') },
      to: { path: slice('features'), pathNot: '^src/features/[^/]+/index\\.ts$' },
    },
    {
      name: 'feature-through-index-of-neighbour',
      severity: 'error',
      comment: 'Import a neighbour feature through its index.ts.',
      from: { path: slice('features') },
      to: { path: slice('features'), pathNot: ['^src/features/$1/', '^src/features/[^/]+/index\\.ts$'] },
    },
    {
      name: 'entity-through-index',
      severity: 'error',
      comment: 'Import an entity through its index.ts.',
      from: { path: '^src/', pathNot: slice('entities') },
      to: { path: slice('entities'), pathNot: '^src/entities/[^/]+/index\\.ts$' },
    },
    {
      name: 'entity-through-index-of-neighbour',
      severity: 'error',
      comment: 'Import a neighbour entity through its index.ts.',
      from: { path: slice('entities') },
      to: { path: slice('entities'), pathNot: ['^src/entities/$1/', '^src/entities/[^/]+/index\\.ts$'] },
    },
    {
      name: 'kit-through-index',
      severity: 'error',
      comment:
        'Take components, colours and icons from @/shared/ui; only pictures have a folder of their own.',
      from: { path: '^src/(app|navigation|features|entities)/', pathNot: '^src/features/gallery/' },
      to: { path: '^src/shared/ui/', pathNot: '^src/shared/ui/(index\\.ts$|images/)' },
    },
    {
      name: 'stores-say-whose-they-are',
      severity: 'error',
      comment:
        'Take createPlayerStore from @/shared/session, which forgets the player when his session ends, or createAppStore for what has nothing to do with him.',
      from: { path: '^src/(app|features|entities)/', pathNot: '\\.test\\.tsx?$' },
      to: { path: 'node_modules/zustand/', dependencyTypesNot: ['type-only'] },
    },
    {
      name: 'native-libraries-behind-the-seam',
      severity: 'error',
      comment:
        'Device libraries are used in src/shared/platform only, so that the browser has its own version.',
      from: { path: '^src/', pathNot: '^src/shared/platform/' },
      to: {
        path: [
          'node_modules/(@react-native-firebase|@sentry|@appmetrica|@react-native-community)/',
          'node_modules/(react-native-(notify-kit|mmkv|keychain|device-info|blob-util|appsflyer|freshchat-sdk|ota-hot-update|localize|webview)|expo-(media-library|clipboard|video|tracking-transparency))/',
        ],
      },
    },
    {
      name: 'texts-through-the-translator',
      severity: 'error',
      comment:
        'Take useTranslation and t from @/shared/i18n: loading it starts the translation, and without that a text is its key.',
      from: { path: '^src/', pathNot: ['^src/shared/i18n/', '\\.test\\.tsx?$'] },
      to: { path: 'node_modules/(react-)?i18next/', dependencyTypesNot: ['type-only'] },
    },
    {
      name: 'stacks-return-to-open-screens',
      severity: 'error',
      comment:
        'Take createStackNavigator from src/navigation/stacks: its stacks never open a screen a second time.',
      from: { path: '^src/', pathNot: '^src/navigation/stacks/createStackNavigator' },
      to: { path: 'node_modules/@react-navigation/native-stack/', dependencyTypesNot: ['type-only'] },
    },
    {
      name: 'application-not-from-workbench',
      severity: 'error',
      comment:
        'The sandbox, the end-to-end tests and the tools are a workbench: the application never needs them.',
      from: { path: '^(src/|index\\.ts)', pathNot: '\\.test\\.tsx?$' },
      to: { path: '^(sandbox|e2e|tools)/' },
    },
  ],
  options: {
    doNotFollow: { path: 'node_modules' },
    exclude: { path: '/generated/' },
    tsPreCompilationDeps: true,
    tsConfig: { fileName: 'tsconfig.json' },
    enhancedResolveOptions: {
      exportsFields: ['exports'],
      conditionNames: ['react-native', 'import', 'require', 'default'],
      extensions: ['.ts', '.tsx', '.js', '.json'],
    },
    moduleSystems: ['es6', 'cjs'],
  },
};
