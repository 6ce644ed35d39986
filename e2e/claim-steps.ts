import type { Page } from '@playwright/test';
import { expect, type } from './customer.ts';

/** A valid picture. */
export const PIXEL = 'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==';
const photo = (name: string) => ({ name, mimeType: 'image/png', buffer: Buffer.from(PIXEL, 'base64') });

export const section = (page: Page, name: string) => expect(page.getByRole('heading', { name, exact: true, level: 1 })).toBeVisible();
export const goOn = (page: Page) => page.getByRole('button', { name: 'Continuer' }).click();

/** Goes from the list of claims, or from the home page, to the contracts that a claim can concern. */
export async function chooseFamily(page: Page, family: string) {
  const begin = page.getByRole('button', { name: 'Déclarer un sinistre' });
  await begin.click();
  await page.locator('ion-modal').getByRole('button', { name: family }).click();
  await section(page, 'Sélectionnez le bien assuré concerné');
  // Waits until the previous page is gone, as it shows contracts, too.
  await expect(begin).toBeHidden();
}

/** Goes from the list of claims to the first question. */
export async function declare(page: Page, event: string) {
  await chooseFamily(page, 'Auto');
  await page.getByRole('button', { name: 'Formule Tous Risques' }).first().click();
  await section(page, 'Confirmez vos informations');
  await goOn(page);
  await section(page, 'Sélectionnez le type de sinistre');
  await page.getByRole('button', { name: event }).click();
  await goOn(page);
  await section(page, 'Circonstances');
}

export async function tellWhenAndWhere(page: Page) {
  await type(page.getByRole('textbox', { name: 'jour' }), '20122026');
  await type(page.getByRole('combobox'), '12 rue des tilleuls');
  await page.getByRole('option').first().click();
}

export async function choosePhotos(page: Page, ...names: string[]) {
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Photos du véhicule' }).click();
  await (await chooser).setFiles(names.map(photo));
}

/** Goes from the list of claims to the confirmation. `check` can test the fullest page on the way. */
export async function declareCollision(page: Page, check?: (page: Page) => Promise<void>) {
  await declare(page, 'Accident');
  await tellWhenAndWhere(page);
  await goOn(page);
  await section(page, 'Véhicule');
  await page.getByRole('radio', { name: 'Non' }).check();
  await goOn(page);
  await section(page, 'Déroulement');
  await expect(page.getByRole('radio', { name: 'Camille Aubertin' })).toBeVisible();
  await page.getByRole('radio', { name: 'Une autre personne' }).check();
  await type(page.getByLabel('Son nom'), 'Léa Martin');
  await goOn(page);
  await section(page, 'Tiers');
  await page.getByRole('radio', { name: 'Oui' }).check();
  const insurer = page.getByRole('combobox', { name: 'Son assureur' });
  await type(insurer, 'alp');
  await page.getByRole('option', { name: 'ALPES MUTUELLE' }).click();
  // After a change in the insurer's name, the customer has to choose an insurer from the list again.
  await insurer.press('Backspace');
  await insurer.blur();
  await expect(page.getByText('Veuillez choisir un assureur dans la liste')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Continuer' })).toBeDisabled();
  // Phone keyboards write accents, and add a space after a suggested word.
  await type(insurer, 'Atlantique Prévoyance ');
  await page.getByRole('option', { name: 'ATLANTIQUE PREVOYANCE' }).click();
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
  await check?.(page);
  const sent = page.waitForRequest(/parcoursIndemnisation/);
  await goOn(page);
  const answers = (await sent).postData()!;
  for (const answer of ['2026-12-20', 'Léa Martin', '|ATLANTIQUE', 'Toit', 'Garage du Pont Neuf', 'avant.png|', 'arriere.png|']) {
    expect(answers).toContain(answer);
  }

  await expect(page.getByRole('heading', { name: 'Récapitulatif', exact: true, level: 1 })).toBeFocused();
  for (const text of ['20/12/2026', 'Léa Martin', 'ATLANTIQUE PREVOYANCE', 'avant.png', 'arriere.png'])
    await expect(page.getByText(text)).toBeVisible();
  await page.getByText('Je certifie que les informations').click();
  await page.getByRole('button', { name: 'Finaliser ma déclaration' }).click();
  await section(page, 'Votre déclaration de sinistre a bien été prise en compte.');
}
