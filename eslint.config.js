/*
 * Sets the lint rules for the app, the design system, the end-to-end tests and the translations,
 * as a list of blocks that each apply to the files they name. Rules from packages stand beside the
 * project's own, which are gathered in `house` and switched on block by block. A file can match
 * several blocks: a component in `app` gets the general TypeScript rules, the Angular ones and the
 * restrictions on storage. When two matching blocks configure the same rule, the later options
 * replace the earlier ones and aren't merged with them.
 */
import angular from 'angular-eslint';
import perfectionist from 'eslint-plugin-perfectionist';
import { defineConfig } from 'eslint/config';
import tseslint from 'typescript-eslint';
import { companyDetails, plainText } from './tools/eslint/company.js';
import { knownElements } from './tools/eslint/elements.js';
import { knownEvents } from './tools/eslint/events.js';
import { layers } from './tools/eslint/layers.js';
import { knownTexts } from './tools/eslint/texts.js';

/** The order of the members in an element's class: properties and events, then state, methods, and rendering at the end. */
const decorated = (groupName) => ({ groupName, decoratorNamePattern: `^${groupName}$` });
/**
 * `customGroups` says how to recognize a member, and `groups` gives the order. Within a group,
 * members may stand in any order, because the type is `unsorted`. The dot in `^render.` asks for
 * at least one more character, so `renderTitle` belongs to the parts, while `render` itself comes
 * last. Properties and events follow each other without blank lines, methods have one between
 * them, and so do neighbouring groups.
 */
const elementMembers = {
  type: 'unsorted',
  customGroups: [
    ...['Prop', 'Event', 'State', 'Element', 'Method', 'Watch'].map(decorated),
    { groupName: 'life', elementNamePattern: '^(connectedCallback|component[A-Z]\\w+|disconnectedCallback)$' },
    { groupName: 'parts', selector: 'method', elementNamePattern: '^render.' },
    { groupName: 'render', elementNamePattern: '^render$' },
  ],
  groups: [
    ...['Prop', 'Event', 'State', 'Element', 'property'].map((group) => ({ group, newlinesInside: 0 })),
    ...['life', 'Watch', 'Method', ['function-property', 'get-method', 'method'], 'parts', 'render'].map((group) => ({
      group,
      newlinesInside: 1,
    })),
  ],
  newlinesBetween: 1,
};

/**
 * A plugin of the project's own rules. Its name comes from the key in `plugins: { house }`, so
 * `layers` is switched on as `house/layers`. Registering the plugin reports nothing by itself: a
 * rule only runs in the blocks that give it a severity.
 */
const house = {
  rules: {
    'company-details': companyDetails,
    layers,
    'known-elements': knownElements,
    'known-events': knownEvents,
    'known-texts': knownTexts,
  },
};

/**
 * Shared by two rules, as the browser's storage can be reached in two ways: through the globals,
 * and through the app's own session storage service.
 */
const KEPT_FOR_A_CUSTOMER = 'Use CustomerStorageService, so that the next customer who logs in in this tab cannot see the data.';

/**
 * The first entry has only `ignores`, so it excludes these paths from all blocks; next to `files`,
 * `ignores` only narrows its own block. The processor hands templates written inside components on
 * as HTML files with paths such as `x.component.ts/….html`, so they get the template rules too.
 * The block for `company-details` leaves these out, as it already reads the TypeScript file around
 * them. `no-floating-promises` needs type information, so its blocks name a `project` that must
 * include the checked files.
 */
export default defineConfig(
  { ignores: ['dist', '.angular', 'android', 'ios', 'design-system/.stencil', '**/components.d.ts'] },
  {
    files: ['**/*.ts', '**/*.tsx'],
    extends: [tseslint.configs.recommended],
    rules: { '@typescript-eslint/no-unused-vars': ['error', { argsIgnorePattern: '^_', varsIgnorePattern: '^(h|Fragment)$' }] },
  },
  {
    files: ['design-system/src/*/*/*.tsx'],
    plugins: { perfectionist },
    rules: { 'perfectionist/sort-classes': ['error', elementMembers] },
  },
  {
    files: ['app/**/*.ts'],
    extends: [angular.configs.tsRecommended],
    processor: angular.processInlineTemplates,
    languageOptions: { parserOptions: { project: 'tsconfig.spec.json' } },
    plugins: { house },
    rules: {
      '@typescript-eslint/no-floating-promises': 'error',
      '@angular-eslint/prefer-standalone': 'off',
      '@angular-eslint/component-selector': ['error', { type: 'element', prefix: ['ecl', 'app'], style: 'kebab-case' }],
    },
  },
  {
    files: ['app/**/*.ts'],
    ignores: ['**/*.spec.ts'],
    plugins: { house },
    rules: {
      'house/layers': 'error',
      'no-restricted-syntax': [
        'error',
        {
          selector: 'VariableDeclarator[id.type=ObjectPattern][init.name=/^(AppConstants|AreaConstants)$/]',
          message: 'Write AppConstants.X: destructuring would load the whole module at the start of the app.',
        },
        {
          selector: "ImportDeclaration[source.value='@ngxs/store'] > ImportSpecifier[imported.name='Selector']",
          message: 'Write static readonly x = select(…), with selectorOf(TOKEN) of app/core/state/selector-of, or createSelector([…], …).',
        },
        {
          selector: "ImportExpression:not(CallExpression[callee.name='later'] ImportExpression)",
          message:
            'Write later(() => import(…)), from app/core/platform/later: it reloads the page if a new release has replaced the file.',
        },
        {
          // The named states hold no customer's data, or clear them otherwise.
          selector:
            'ClassDeclaration[id.name!=/^(Footer|Loader|LoginData|Logs|ProfileMenu|References|SideMenu|StickyBox|User)State$/]:has(Decorator Property[key.name=defaults], Decorator > CallExpression[callee.name=State][typeArguments]):not(:has(Decorator Identifier[name=ClearCustomerData]))',
          message:
            'Handle ClearCustomerData, or the next customer in the phone app finds the data of this state. If it never holds any, add it to the names in this rule.',
        },
      ],
    },
  },
  {
    files: ['app/**/*.ts'],
    ignores: ['**/*.spec.ts', 'app/core/tracking/**', 'app/core/i18n/**'],
    plugins: { house },
    rules: { 'house/known-events': 'error', 'house/known-texts': 'error' },
  },
  {
    files: ['app/**/*.ts'],
    // What these files store belongs to the tab, or to the login itself, not to a customer.
    ignores: ['**/*.spec.ts', 'app/core/**', 'app/authentication/**', 'app/shell/inactivity.service.ts', 'app/shell/way-back.service.ts'],
    rules: {
      'no-restricted-globals': ['error', ...['sessionStorage', 'localStorage'].map((name) => ({ name, message: KEPT_FOR_A_CUSTOMER }))],
      'no-restricted-imports': ['error', { paths: [{ name: 'app/core/storage/session-storage.service', message: KEPT_FOR_A_CUSTOMER }] }],
    },
  },
  {
    files: ['e2e/*.ts'],
    languageOptions: { parserOptions: { project: 'tsconfig.tools.json' } },
    rules: { '@typescript-eslint/no-floating-promises': 'error' },
  },
  {
    files: ['e2e/**/*.ts'],
    ignores: ['e2e/customer.ts'],
    rules: {
      'no-restricted-syntax': [
        'error',
        {
          selector:
            'CallExpression[callee.property.name=/^(fill|pressSequentially)$/], CallExpression[callee.object.property.name=keyboard][callee.property.name=type]',
          message: 'Write type(field, text), from customer.ts: it types key by key like a customer, as fields react to each key.',
        },
      ],
    },
  },
  {
    files: ['app/**/*.html'],
    extends: [angular.configs.templateRecommended, angular.configs.templateAccessibility],
    plugins: { house },
    rules: { 'house/known-elements': 'error', 'house/known-events': 'error', 'house/known-texts': 'error' },
  },
  {
    files: ['app/**/*.ts', 'app/**/*.html'],
    ignores: ['**/*.spec.ts', '**/*.ts/*.html'],
    plugins: { house },
    rules: { 'house/company-details': 'error' },
  },
  {
    files: ['assets/i18n/*.json'],
    plugins: { house },
    languageOptions: { parser: plainText },
    rules: { 'house/company-details': 'error' },
  },
);
