/*
 * Proves that the lint rules still report what they should. The wrong lines of a file are linted
 * together as one text, under the path where they would stand, because the path decides which
 * configuration applies. Lines can therefore build on earlier ones: the constant TEXTS is declared
 * in one and used in the next. Each line must yield a message from the rule beside it.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { ESLint } from 'eslint';

/** For each rule, a line that breaks it, by the file in which it would stand. */
const WRONG = {
  'app/home/home-page.module.ts': {
    "import 'app/app.module';": 'house/layers',
    "import { Selector } from '@ngxs/store';": 'no-restricted-syntax',
    "import { SessionStorageService } from 'app/core/storage/session-storage.service';": 'no-restricted-imports',
    "import('app/core/platform/later');": 'no-restricted-syntax',
    'const { HOME_ROUTE } = AppConstants;': 'no-restricted-syntax',
    '@State<string>({ defaults: "" }) class VisitState {}': 'no-restricted-syntax',
    'sessionStorage.clear();': 'no-restricted-globals',
    'Promise.resolve();': '@typescript-eslint/no-floating-promises',
    "const TEXTS = 'iban.update', missing = `${TEXTS}.missing`;": 'house/known-texts',
    'tracking.sendTrackEvent(`${TEXTS}.missing`);': 'house/known-events',
    "const phone = '01 23 45 67 89';": 'house/company-details',
    "import { Component } from '@angular/core'; @Component({ selector: 'home-visit' }) class Visit {}":
      '@angular-eslint/component-selector',
    "@Component({ template: '<lx-missing />' }) class OtherVisit {}": 'house/known-elements',
  },
  'app/home/visit.html': {
    '<lx-missing />': 'house/known-elements',
    '<lx-input [missing]="true" />': 'house/known-elements',
    '<lx-input missing="true" />': 'house/known-elements',
    '<lx-input (isMissing)="(true)" />': 'house/known-elements',
    '<p>{{ "iban.missing" | translate }}</p>': 'house/known-texts',
    '<p [title]="texts + \'.missing\'"></p>': 'house/known-texts',
    '<p trackEventClick="iban.missing"></p>': 'house/known-events',
    '<p>01 23 45 67 89</p>': 'house/company-details',
    '<img src="visit.png" />': '@angular-eslint/template/alt-text',
  },
  'assets/i18n/fr.json': { '"01 23 45 67 89"': 'house/company-details' },
  'design-system/src/inputs/lx-input/lx-input.tsx': {
    'class Visit { render() {} @Prop() name; }': 'perfectionist/sort-classes',
  },
  'e2e/start.spec.ts': { "field.fill('Paris');": 'no-restricted-syntax' },
};

test('lint reports a wrong line for each rule', async () => {
  // In a CI job, the rules that need types would otherwise read the file itself.
  const parserOptions = { disallowAutomaticSingleRunInference: true };
  // The override is added to the project's own configuration, so the rules are tested with the
  // settings that lint uses.
  const eslint = new ESLint({ overrideConfig: { files: ['**/*.ts'], languageOptions: { parserOptions } } });
  for (const [filePath, lines] of Object.entries(WRONG)) {
    // Each entry must stay on a single line, as a line break in it would shift the numbers of
    // those that follow.
    const [{ messages }] = await eslint.lintText(Object.keys(lines).join('\n'), { filePath });
    assert.partialDeepStrictEqual(
      messages,
      Object.values(lines).map((ruleId, at) => ({ line: at + 1, ruleId })),
    );
  }
});
