import type { Page } from '@playwright/test';
import { stage } from '../simulator/http/staged-answers.ts';
import { expect, test, type } from './customer.ts';
import { expectWhole } from './whole.ts';

const FILE = 'PUT /apigee/vuccl/api/v1/dossiers-clients/{client}';
const KNOWN = 'GET /apigee/vuccl/api/v1/dossiers-clients/1000246813';
const CONTRACT = '/contrats/epargne/9101%2F552%2F0837/detail';

const knownSituation = (situationProfessionnelle: object) =>
  stage({
    call: KNOWN,
    body: { numeroClient: '1000246813', situationProfessionnelle, actualisation: { dateDerniereActualisation: '2025-03-14' } },
  });

test.use({
  login: 'dossier-a-actualiser',
  extraHTTPHeaders: knownSituation({
    activite: 'RETRAITE',
    tns: true,
    pcs: { code: '2;21;211f;' },
    codeNAF: { code: '16.23Z' },
    raisonSociale: 'Menuiserie Aubertin',
  }),
});

const tap = (page: Page, name: string) => page.getByRole('button', { name }).first().click();
const submit = (page: Page) => page.getByRole('button', { name: 'Valider' });

async function choose(page: Page, field: RegExp, choice: string) {
  await page.getByRole('combobox', { name: field }).click();
  await page.getByRole('option', { name: choice, exact: true }).click();
}

/** Goes from the list of contracts to the first question. The file already says that the customer is retired. */
async function begin(page: Page) {
  await page.goto('/contrats');
  await page.getByText('9101/552/0837').first().click();
  await tap(page, 'Démarrer');
  await expect(page.getByRole('heading', { name: 'Votre identité' })).toBeVisible();
  await tap(page, 'Étape suivante');
  await expect(page.getByRole('combobox', { name: /Votre statut/ })).toContainText('Retraité');
}

async function fillSituation(page: Page) {
  await choose(page, /Niveau 1/, 'Anciens cadres et professions intermédiaires');
  await choose(page, /Niveau 2/, 'Anciennes professions intermédiaires');
  await type(page.locator('lx-input-date input').first(), '01072025');
  await choose(page, /revenus de votre foyer/, 'Plus de 300 000 €');
  await type(page.getByLabel('Précisez le montant'), '350000,50');
}

async function fillPatrimony(page: Page) {
  await choose(page, /Tranche de patrimoine/, 'De 100 000 € à 300 000 €');
  await page.getByText('Héritage ou donation').click();
  await page.getByText('Immobilier').click();
  await page.getByRole('slider').press('End');
}

async function fillAll(page: Page) {
  await begin(page);
  await fillSituation(page);
  await tap(page, 'Étape suivante');
  await fillPatrimony(page);
  await tap(page, 'Étape suivante');
  await page.getByText("Je confirme l'exactitude").click();
}

test('a retired customer updates the file, which is sent once, and gets to the savings contract', async ({ page }) => {
  const sent: unknown[] = [];
  page.on('request', (request) => request.method() === 'PUT' && sent.push(request.postDataJSON()));
  await fillAll(page);

  // The answers are kept however the customer leaves a step, but the confirmation must be ticked again.
  await page.goBack();
  await expect(page.getByText('100 %', { exact: true })).toBeVisible();
  await page.getByText('Immobilier').click();
  await page.goForward();
  await expect(submit(page)).toBeDisabled();
  await page.getByText("Je confirme l'exactitude").click();
  await submit(page).click();

  // A step that is no longer complete opens instead of the confirmation.
  await expect(page).toHaveURL(/patrimoine/);
  expect(sent).toEqual([]);
  await page.getByText('Immobilier').click();
  await page.getByRole('slider').press('End');
  await tap(page, 'Étape suivante');
  await page.getByText("Je confirme l'exactitude").click();
  await submit(page).dblclick();

  await expect(page.getByRole('heading', { name: "Merci d'avoir mis à jour" })).toBeVisible();
  expect(sent).toEqual([
    {
      numeroClient: '1000246813',
      situationProfessionnelle: {
        tns: true,
        codeNAF: { code: '16.23Z' },
        pcs: { code: '7;74;7500;' },
        siret: null,
        raisonSociale: 'Menuiserie Aubertin',
        dateFinActivite: '2025-07-01',
        trancheRevenusFoyer: { code: '07' },
        precisionRevenusFoyer: 350000,
      },
      patrimoine: {
        trancheEstimationFoyer: { code: '02' },
        repartition: [{ nature: { code: '01' }, taux: 100 }],
        precisionAutreNature: null,
        origine: [{ code: '02' }],
        precisionAutreOrigine: null,
      },
    },
  ]);
  await tap(page, 'Accéder à mon contrat');
  await expect(page).toHaveURL(CONTRACT);
  await page.goBack();
  await expect(page).toHaveURL('/contrats');
});

test('an update that fails is not confirmed, and can be sent again', async ({ page, context }) => {
  await fillAll(page);
  for (const status of [500, 504]) {
    await context.setExtraHTTPHeaders(stage({ call: FILE, status }));
    const answer = page.waitForResponse((response) => response.status() === status);
    await submit(page).click();
    await answer;
    await expect(page.getByText('Un problème technique est survenu')).toBeVisible();
    await expect(page).toHaveURL(/complements/);
  }
  await context.setExtraHTTPHeaders({});
  await submit(page).click();
  await expect(page).toHaveURL(/merci/);
  await expect(page.getByText('Un problème technique est survenu')).toBeHidden({ timeout: 2000 });
});

test('if the file cannot be loaded, a message is shown and the customer can try again', async ({ page, context }) => {
  await context.setExtraHTTPHeaders(stage({ call: KNOWN, status: 500 }));
  await page.goto(CONTRACT);
  await tap(page, 'Démarrer');
  await expect(page.getByText('Un problème technique est survenu')).toBeVisible();
  await expect(page).toHaveURL(/reglementaires\/accueil/);
  await context.setExtraHTTPHeaders({});
  await tap(page, 'Démarrer');
  await expect(page.getByRole('heading', { name: 'Votre identité' })).toBeVisible();
});

test('if codes in the file are no longer offered, the customer has to choose again', async ({ page, context }) => {
  const outdated = { activite: 'EN_ACTIVITE', tns: true, pcs: { code: '2;21;old;' }, codeNAF: { code: 'old' } };
  await context.setExtraHTTPHeaders(knownSituation(outdated));
  await page.goto(CONTRACT);
  await tap(page, 'Démarrer');
  await tap(page, 'Étape suivante');
  await type(page.getByLabel('Numéro de SIRET'), '73282932000074');
  await type(page.getByLabel("Nom de l'entreprise"), 'Menuiserie Aubertin');
  await choose(page, /revenus de votre foyer/, 'De 30 001 € à 45 000 €');
  const next = page.getByRole('button', { name: 'Étape suivante' });
  await choose(page, /Niveau 2/, 'Artisans du travail du bois');
  await expect(next).toBeDisabled();
  await choose(page, /NAF/, '16.23Z - Fabrication de charpentes et d’autres menuiseries');
  await expect(next).toBeEnabled();
});

test('reloading a step leads home, and the contract leads to the update again', async ({ page }) => {
  await begin(page);
  await page.reload();
  await expect(page).toHaveURL('/accueil');
  await page.goto(CONTRACT);
  await expect(page.getByRole('button', { name: 'Démarrer' })).toBeVisible();
});

for (const width of [390, 1280]) {
  test(`every step of the update is complete and accessible at ${width} px`, async ({ page }) => {
    await page.setViewportSize({ width, height: 844 });
    await page.goto(CONTRACT);
    await expect(page.getByRole('button', { name: 'Démarrer' })).toBeVisible();
    await expectWhole(page);
    await tap(page, 'Démarrer');
    await expect(page.getByRole('heading', { name: 'Votre identité' })).toBeVisible();
    await expectWhole(page);
    await tap(page, 'Étape suivante');
    await fillSituation(page);
    await expectWhole(page);
    await tap(page, 'Étape suivante');
    await fillPatrimony(page);
    await page.getByText('Autre origine').click();
    await expectWhole(page);
    await page.getByText('Autre origine').click();
    await tap(page, 'Étape suivante');
    await expect(page.getByRole('radio', { name: 'Oui' })).toHaveCount(2);
    for (const answer of await page.getByRole('radio', { name: 'Oui' }).all()) await answer.click();
    await expectWhole(page);
    for (const answer of await page.getByRole('radio', { name: 'Non' }).all()) await answer.click();
    await page.getByText("Je confirme l'exactitude").click();
    await submit(page).click();
    await expect(page.getByRole('heading', { name: "Merci d'avoir mis à jour" })).toBeVisible();
    await expectWhole(page);

    // The update was the first page of the visit, so going back leads to the contracts.
    await page.goBack();
    await expect(page).toHaveURL('/contrats');
  });
}
