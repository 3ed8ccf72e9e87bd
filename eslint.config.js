/*
 * Sets the lint rules for code and templates, and keeps imports between folders running in one
 * direction. The helpers turn folder names into patterns, and `restricted` applies each pattern
 * twice: to import statements and, as a syntax selector, to `import()`. Where several entries
 * match a file, the later one's options for a rule replace the earlier one's instead of joining
 * them. So each folder's entry carries its whole list of patterns, and the order of the entries
 * matters.
 */
import angular from 'angular-eslint';
import baseline from 'eslint-plugin-baseline-js';
import tseslint from 'typescript-eslint';

/** What `import` and `import()` may not name. */
const restricted = (...patterns) => ({
  'no-restricted-imports': ['error', { patterns }],
  'no-restricted-syntax': [
    'error',
    ...patterns.map(({ regex, message }) => ({
      selector: `ImportExpression[source.value=/${regex.replaceAll('/', '\\x2F')}/]`,
      message,
    })),
  ],
});

const signalForms = {
  regex: '^@angular/forms(/|$)',
  message: 'Forms are signals here. One page that uses this package puts 6 kB into the start of all.',
};
/** Imports point downwards only: shell and features, ui, core, device. */
const mayNotImport = (folder, ...above) => ({
  files: [`src/app/${folder}/**/*.ts`],
  rules: restricted(signalForms, ...above),
});
const layer = (name) => ({
  regex: `(^@|/)${name}/`,
  message: `This folder stands below ${name}/.`,
});
const plugins = {
  regex: '^@(capacitor|capacitor-community|capawesome)/',
  message: 'Device plugins are reached through device/ only.',
};
const pages = {
  regex: '^(@features|\\.\\.)/.*\\.page$',
  message: 'A page opens another by navigating, or as a modal by its name.',
};
const radios = {
  regex: '^@ionic/angular/ion-radio-group$',
  message: 'Into the RadioGroup of ui/forms/, the tab key also finds its way when the entries come later.',
};

/** The rooms of core/, each of which uses those after it only. */
const rooms = [
  'pages',
  'actions',
  'campaigns',
  'orders',
  'velto',
  'shop',
  'account',
  'files',
  'forms',
  'backend',
  'overlays',
  'navigation',
  'user',
  'client',
  'data',
];
/**
 * Each room gets one such pattern for every name before its own in `rooms`: `campaigns`, the
 * third, may import neither `pages` nor `actions`. Moving a name in the list changes what is
 * allowed.
 */
const roomAbove = (room) => ({
  regex: `^(@core|\\.\\.)/${room}/`,
  message: `This room stands below core/${room}/.`,
});
/** The rooms of the stand-in back-end, likewise. */
const backendRooms = ['http', 'demo', 'handlers', 'shop', 'wire', 'client', 'pictures'];
/**
 * `http` has nothing above it and gets no entry. The index therefore counts from `demo`, and
 * `index + 1` makes up for that: `demo`, at 0, is barred from `http`, and `handlers`, at 1, from
 * `http` and `demo`.
 */
const backendRoomAbove = (room) => ({
  regex: `^\\.\\./(\\.\\./)?${room}/`,
  message: `This room stands below backend/${room}.`,
});
/**
 * Repeated in the entry of each room, because that entry replaces the one for `core` as a whole.
 */
const aboveCore = [plugins, layer('ui'), layer('features'), layer('shell')];

/**
 * The last entry must stay last to undo the ban on `import()` for the two tables. It turns off the
 * syntax rule only, so a plain import of a page is still an error there.
 */
export default tseslint.config(
  { ignores: ['www/', '.angular/', 'node_modules/', 'test-results/'] },
  {
    files: ['**/*.ts'],
    extends: [...tseslint.configs.recommended, ...angular.configs.tsRecommended],
    processor: angular.processInlineTemplates,
    rules: {
      '@angular-eslint/component-class-suffix': 'off',
      '@angular-eslint/prefer-on-push-component-change-detection': 'off',
      'no-console': ['error', { allow: ['warn', 'error', 'info'] }],
      eqeqeq: 'error',
      '@typescript-eslint/no-unused-vars': ['error', { argsIgnorePattern: '^_' }],
    },
  },
  {
    files: ['**/*.html'],
    extends: [...angular.configs.templateRecommended, ...angular.configs.templateAccessibility],
    rules: {
      'no-restricted-syntax': [
        'error',
        {
          selector: 'Element[name="img"] > BoundAttribute[name="src"]',
          message: 'With [appPicture], a picture that is lost with the network comes back with it.',
        },
      ],
    },
  },
  {
    // The phones of .browserslistrc know what was common in 2022. Newer syntax is rewritten by the build.
    files: ['src/**/*.ts'],
    ignores: ['**/*.spec.ts'],
    languageOptions: { parserOptions: { project: 'tsconfig.app.json' } },
    plugins: { 'baseline-js': baseline },
    rules: {
      'baseline-js/use-baseline': [
        'error',
        {
          available: 2022,
          includeWebApis: { preset: 'type-aware' },
          includeJsBuiltins: { preset: 'type-aware' },
          // It means window.open(), too.
          ignoreFeatures: ['window'],
        },
      ],
    },
  },
  mayNotImport('device', layer('core'), layer('ui'), layer('features'), layer('shell')),
  mayNotImport('core', ...aboveCore),
  ...rooms.map((room, index) =>
    mayNotImport(`core/${room}`, ...aboveCore, ...rooms.slice(0, index).map(roomAbove)),
  ),
  ...backendRooms.slice(1).map((room, index) => ({
    files: [`backend/${room}/**/*.ts`],
    rules: restricted(...backendRooms.slice(0, index + 1).map(backendRoomAbove)),
  })),
  mayNotImport('ui', plugins, layer('features'), layer('shell')),
  mayNotImport('features', plugins, pages, radios, layer('shell')),
  mayNotImport('shell', plugins, pages),
  // The tables by which pages and windows are loaded when they are opened.
  { files: ['src/app/shell/{routes,modal-table}.ts'], rules: { 'no-restricted-syntax': 'off' } },
);
