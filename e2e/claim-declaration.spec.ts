import { AxeBuilder } from '@axe-core/playwright';
import type { Page } from '@playwright/test';
import { stage } from '../simulator/http/staged-answers.ts';
import { expect, test } from './customer.ts';

const PIXEL = 'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==';
const photo = (name: string) => ({ name, mimeType: 'image/png', buffer: Buffer.from(PIXEL, 'base64') });

const section = (page: Page, name: string) => expect(page.getByRole('heading', { name, exact: true, level: 1 })).toBeVisible();
const goOn = (page: Page) => page.getByRole('button', { name: 'Continuer' }).click();

/** From the claims to the first question. */
async function declare(page: Page, event: string) {
  await page.goto('/sinistres');
  await page.getByRole('button', { name: 'Déclarer un sinistre' }).click();
  await page.getByRole('button', { name: 'Auto' }).click();
  await section(page, 'Sélectionnez le bien assuré concerné');
  await page.getByRole('button', { name: 'Formule Tous Risques' }).first().click();
  await section(page, 'Confirmez vos informations');
  await goOn(page);
  await section(page, 'Sélectionnez le type de sinistre');
  await page.getByRole('button', { name: event }).click();
  await goOn(page);
  await section(page, 'Circonstances');
}

async function tellWhenAndWhere(page: Page) {
  await page.getByRole('textbox', { name: 'jour' }).click();
  await page.keyboard.type('20122026');
  await page.getByRole('combobox').fill('12 rue des tilleuls');
  await page.getByRole('option').first().click();
}

async function choosePhotos(page: Page, ...names: string[]) {
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Photos du véhicule' }).click();
  await (await chooser).setFiles(names.map(photo));
}

test('a collision is declared with two photos', async ({ page }) => {
  await declare(page, 'Accident');
  await tellWhenAndWhere(page);
  await goOn(page);
  await section(page, 'Véhicule');
  await page.getByRole('radio', { name: 'Non' }).check();
  await goOn(page);
  await section(page, 'Conducteur');
  await page.getByRole('radio', { name: 'Une autre personne' }).check();
  await page.getByLabel('Son nom').fill('Léa Martin');
  await goOn(page);
  await section(page, 'Tiers');
  await page.getByRole('radio', { name: 'Oui' }).check();
  await page.getByRole('combobox').fill('alp');
  await page.getByRole('option', { name: 'ALPES MUTUELLE' }).click();
  await goOn(page);
  await section(page, 'Dommages');
  await page.getByRole('checkbox', { name: 'Avant' }).check();
  await page.getByRole('checkbox', { name: 'Toit' }).check();
  await goOn(page);
  await section(page, 'Réparations');
  await page.getByRole('button', { name: 'Garage du Pont Neuf' }).click();
  await goOn(page);
  await section(page, 'Justificatifs');
  await choosePhotos(page, 'avant.png', 'arriere.png');
  await expect(page.getByText('arriere.png')).toBeVisible();
  expect((await new AxeBuilder({ page }).analyze()).violations).toEqual([]);
  const sent = page.waitForRequest(/parcoursIndemnisation/);
  await goOn(page);
  const answers = (await sent).postData()!;
  for (const answer of ['2026-12-20', 'Léa Martin', '|ALPES MUTUELLE', 'Toit', 'Garage du Pont Neuf', 'avant.png|', 'arriere.png|']) {
    expect(answers).toContain(answer);
  }

  await section(page, 'Récapitulatif');
  for (const text of ['20/12/2026', 'Léa Martin', 'ALPES MUTUELLE', 'avant.png', 'arriere.png'])
    await expect(page.getByText(text)).toBeVisible();
  await page.getByText('Je certifie que les informations').click();
  await page.getByRole('button', { name: 'Finaliser ma déclaration' }).click();
  await section(page, 'Votre déclaration de sinistre a bien été prise en compte.');
});

test('what was typed outlives the way back and a reload', async ({ page }) => {
  await declare(page, 'Incendie');
  await tellWhenAndWhere(page);
  await goOn(page);
  await section(page, 'Dommages');
  const story = page.getByLabel('Que s’est-il passé');
  await story.fill('Le moteur a pris feu.');
  await page.goBack();
  await section(page, 'Circonstances');
  await expect(page.getByRole('textbox', { name: 'jour' })).toHaveValue('20');
  await page.reload();
  await section(page, 'Circonstances');
  await goOn(page);
  await section(page, 'Dommages');
  await expect(story).toHaveValue('Le moteur a pris feu.');
  await story.fill('Le moteur a pris feu en roulant.');
  await page.reload();
  await expect(story).toHaveValue('Le moteur a pris feu en roulant.');
});

test.describe('a file that does not arrive', () => {
  test.use({ extraHTTPHeaders: stage({ call: 'POST /oapi/oapi-ws/api/orbox/v1/upload', status: 500 }) });

  test('is kept with the answers', async ({ page }) => {
    await declare(page, 'Incendie');
    await tellWhenAndWhere(page);
    await goOn(page);
    await section(page, 'Dommages');
    await page.getByRole('radio', { name: 'Oui' }).check();
    await goOn(page);
    await section(page, 'Justificatifs');
    await choosePhotos(page, 'toit.png');
    await goOn(page);
    await expect(page.getByRole('heading', { name: 'Un problème technique' })).toBeVisible();
    await page.getByRole('button', { name: 'Retour' }).last().click();
    await expect(page.getByText('toit.png')).toBeVisible();
  });
});
