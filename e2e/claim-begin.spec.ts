/*
 * Follows the declaration of a claim from the choice of the contract or vehicle to the
 * confirmation, with the failures, corrections and detours a customer may meet. `chooseFamily`,
 * `goOn` and `section` carry the tests from step to step; waiting for the title of a section keeps
 * the next action from hitting the previous page. Staged failures last until the headers are
 * emptied, so they are set just before the call in question and removed before the next try. The
 * content of the requests shows whether the typed answers survived.
 */
import { stage } from '../simulator/http/staged-answers.ts';
import { chooseFamily, goOn, section } from './claim-steps.ts';
import { expect, test, type } from './customer.ts';
import { expectWhole } from './whole.ts';

test('a tenant declares water damage, although the engine fails at first', async ({ page, context }) => {
  // Several questions are answered with `Oui` or `Non`, so a radio button has to be searched
  // within its own question.
  const answers = (question: string) => page.getByRole('radiogroup', { name: question });
  await page.goto('/sinistres');
  await chooseFamily(page, 'Habitation');
  await page.getByRole('button', { name: '12 RUE DES TILLEULS' }).click();
  await section(page, 'Confirmez vos informations');

  // The answer about the home brings more questions, and the date must be complete.
  await page.getByRole('radio', { name: 'Locataire', exact: true }).check();
  await answers('Location meublée').getByRole('radio', { name: 'Non' }).check();
  await answers('Congé donné').getByRole('radio', { name: 'Oui' }).check();
  // These four digits fill only the day and the month. Without a year, the customer can't go on.
  await type(page.getByRole('textbox', { name: 'jour' }), '3002');
  await expect(page.getByRole('button', { name: 'Continuer' })).toBeDisabled();
  await expectWhole(page);
  await type(page.getByRole('textbox', { name: 'jour' }), '15012027');

  const engine = 'POST /apigee/kemo-api/parcoursIndemnisation';
  await context.setExtraHTTPHeaders(stage({ call: engine, status: 500 }));
  await goOn(page);
  await section(page, 'Un problème technique est survenu, veuillez réessayer ultérieurement.');
  await context.setExtraHTTPHeaders({});
  // Waits from before going back, so that the repeated request is caught. The failed one went out
  // earlier and isn't taken for it.
  const post = page.waitForRequest(/parcoursIndemnisation/);
  await page.goBack();
  await goOn(page);
  // The answers given before the failure must still be there, without being typed again. The date
  // typed as `15012027` is sent as `2027-01-15`.
  expect((await post).postDataJSON().parcoursIndemnisation).toMatchObject({
    qualiteAssure: 'LOCATAIRE',
    locationMeuble: 'NON',
    congeDonne: 'OUI',
    dateConge: '2027-01-15',
  });
  await section(page, 'Sélectionnez le type de sinistre');
  await expectWhole(page);

  await context.setExtraHTTPHeaders(stage({ call: engine, status: 500 }));
  await page.getByRole('button', { name: 'Dégât des eaux' }).click();
  // This time the failure is shown while the types of claim remain on the page, so the customer
  // can simply choose again without going back.
  await expect(page.getByText('Un problème technique')).toBeVisible();
  await context.setExtraHTTPHeaders({});
  await page.getByRole('button', { name: 'Dégât des eaux' }).click();
  await section(page, 'Déclarer un sinistre');
  await context.setExtraHTTPHeaders(stage({ call: engine, status: 500 }));
  await goOn(page);
  await section(page, 'Un problème technique est survenu, veuillez réessayer ultérieurement.');
  await context.setExtraHTTPHeaders({});
  await page.goBack();
  await goOn(page);
  await section(page, 'Circonstances');

  // Corrections on an earlier step are used. While one of them is incomplete, the browser's "forward" button doesn't lead on.
  const steps = (count: number) => page.evaluate((by) => history.go(by), count);
  // Three steps back from `Circonstances` lead past `Déclarer un sinistre` and the types of claim
  // to the first step. This only works if the pages with the failures left no entries of their
  // own.
  await steps(-3);
  await section(page, 'Confirmez vos informations');
  const email = page.getByRole('textbox', { name: 'Email' });
  // An address without a domain is incomplete, which has to block the forward button below.
  await type(email, 'autre@');
  await answers('Congé donné').getByRole('radio', { name: 'Non' }).check();
  await page.goForward();
  await section(page, 'Confirmez vos informations');
  await type(email, 'autre@courriel.example');
  await goOn(page);
  await section(page, 'Sélectionnez le type de sinistre');
  await page.getByRole('button', { name: 'Retour', exact: true }).first().click();
  await section(page, 'Confirmez vos informations');
  // The button `Retour` has opened the first step as a new entry, so the browser's back button
  // leads to the types of claim again.
  await page.goBack();
  await page.getByRole('button', { name: 'Dégât des eaux' }).click();
  // Recognises the request by the corrected address in its body. Requests without a body give
  // `null`, which counts as no match.
  const corrected = page.waitForRequest((request) => request.postData()?.includes('autre@courriel.example') ?? false);
  await goOn(page);
  // Both corrections have to arrive, and `majEmail` says that the address differs from the known
  // one.
  expect((await corrected).postDataJSON().parcoursIndemnisation).toMatchObject({ congeDonne: 'NON', majEmail: 'OUI' });
  await section(page, 'Circonstances');
  await type(page.getByRole('textbox', { name: 'jour' }), '20122026');
  await page.getByRole('radio', { name: 'Une canalisation' }).check();
  await goOn(page);
  await section(page, 'Lieu');
  // An address that is typed to its end needn't be chosen from the list.
  await type(page.getByRole('combobox'), '14 rue du Lavoir, 37000 Tours');
  const floor = page.getByLabel('À quel étage ?');
  // A floor is a whole number, so `1,5` becomes `1` by the time the field loses the focus. The
  // summary further down must show the same.
  await type(floor, '1,5');
  await floor.blur();
  await expect(floor).toHaveValue('1');
  await goOn(page);
  await section(page, 'Tiers');
  await page.getByRole('radio', { name: 'Non' }).check();
  await goOn(page);
  await section(page, 'Dommages');
  await page.getByRole('checkbox', { name: 'Cuisine' }).check();
  await type(page.getByRole('textbox', { name: 'De quoi' }), 'Un tapis');
  await goOn(page);
  await section(page, 'Justificatifs');
  await goOn(page);
  await section(page, 'Récapitulatif');
  // The address appears in capitals and without its comma. `exact` matters for the floor, as a
  // plain `1` would also be found within longer texts.
  for (const typed of ['14 RUE DU LAVOIR 37000 TOURS', '1', 'Un tapis']) await expect(page.getByText(typed, { exact: true })).toBeVisible();
  await page.getByText('Je certifie que les informations').click();
  await page.getByRole('button', { name: 'Finaliser ma déclaration' }).click();
  await section(page, 'Votre déclaration de sinistre a bien été prise en compte.');

  // Going two steps back at once doesn't lead into the declaration, which has already been sent.
  await page.getByRole('button', { name: 'Quitter' }).click();
  await expect(page).toHaveURL('/accueil');
  await page.evaluate(() => history.go(-2));
  await expect(page).toHaveURL('/sinistres');
});

test('after leaving a declaration, the customer can start a new one for another contract', async ({ page }) => {
  await page.goto('/sinistres');
  await chooseFamily(page, 'Auto');
  // Former steps stay in the document with their own fields, so only the visible one may be used.
  const email = page.getByRole('textbox', { name: 'Email' }).filter({ visible: true });
  await page.getByRole('button', { name: 'Formule Deux-Roues' }).click();
  await type(email, 'moto@courriel.example');
  // All contracts are offered again. For the same one, what was typed is still there.
  await page.getByRole('button', { name: 'Retour' }).click();
  await expect(page.getByRole('button', { name: 'Formule Tous Risques' })).toBeVisible();
  await page.getByRole('button', { name: 'Formule Deux-Roues' }).click();
  await expect(email).toHaveValue('moto@courriel.example');
  await page.getByRole('button', { name: 'Retour' }).click();
  await page.getByRole('button', { name: 'Formule Tous Risques' }).click();
  // What was typed for the motorcycle must not be carried over to the car, which starts with the
  // customer's known address.
  await expect(email).toHaveValue('camille.aubertin@courriel.example');
  await type(email, 'autre@courriel.example');
  await goOn(page);
  await section(page, 'Sélectionnez le type de sinistre');
  // The second click of a double click was meant for the previous page and must have no effect.
  await page.getByRole('button', { name: 'Incendie' }).hover();
  // Presses the button with a click count of 2 and no first click before it, as when a double
  // click began on the page before. The mouse acts where it is, hence the `hover`.
  await page.mouse.down({ clickCount: 2 });
  await page.mouse.up({ clickCount: 2 });
  await page.reload();
  // The types of claim must still be offered after the reload, as the stray press has chosen
  // nothing.
  await page.getByRole('button', { name: 'Incendie' }).click();
  await goOn(page);
  await section(page, 'Circonstances');
  await page.getByRole('button', { name: 'Quitter' }).click();
  await page.getByRole('button', { name: 'Annuler et quitter' }).click();
  await expect(page).toHaveURL('/accueil');

  await chooseFamily(page, 'Auto');
  await page.getByRole('button', { name: 'Formule Deux-Roues' }).click();
  // Before, the address typed for this contract was kept on returning to it. Now that a
  // declaration has been cancelled, the known address is back.
  await expect(page.getByRole('textbox', { name: 'Email' })).toHaveValue('camille.aubertin@courriel.example');
  await goOn(page);
  // Checks the method as well, so that another kind of call to the same address isn't taken for
  // the one that sends the choice.
  const post = page.waitForRequest((request) => request.method() === 'POST' && request.url().includes('parcoursIndemnisation'));
  await page.getByRole('button', { name: 'Incendie' }).click();
  // The new declaration has to be about the motorcycle, with nothing left of the car chosen in the
  // cancelled one.
  expect((await post).postDataJSON().parcoursIndemnisation).toMatchObject({
    numeroContratAssure: '0048815273',
    bienAssure: 'vehiculeDeuxRoues',
  });
  await goOn(page);
  await section(page, 'Circonstances');

  // Going back doesn't lead into the first declaration, which was about the car.
  await page.evaluate(() => history.go(-6));
  await expect(page).toHaveURL('/sinistres');
});

test.describe('a contract with several vehicles', () => {
  test.use({ login: 'toutes-familles' });

  test('lets the customer choose one of them for the declaration', async ({ page }) => {
    let answer = () => {};
    // Keeps the details of the contract waiting until `answer` is called, which happens only after
    // the click on the contract.
    const held = new Promise<void>((resolve) => (answer = resolve));
    await page.route(/09001\/details/, (route) => held.then(() => route.continue()));
    await page.goto('/sinistres/declaration-sinistre/bien?famille=AUTO&contrat=0070%2F09001');
    // The customer can choose the contract before its details are loaded.
    await page.getByRole('button', { name: 'CINQ VÉHICULES' }).click();
    answer();
    // The vehicles can be listed only once the details have arrived, so the list has to appear
    // without another click.
    await expect(page.getByRole('button', { name: 'DA393MK - RENAULT' })).toBeVisible();
    await page.getByRole('button', { name: 'BW618HR - CITROEN' }).click();
    await section(page, 'Confirmez vos informations');
    await goOn(page);
    const post = page.waitForRequest(/parcoursIndemnisation/);
    await page.getByRole('button', { name: 'Incendie' }).click();
    // The list shows the registration number as `BW618HR`, but the request contains it with
    // hyphens.
    expect((await post).postDataJSON().parcoursIndemnisation).toMatchObject({ immatriculationAssure: 'BW-618-HR' });
  });

  test('lets the customer choose as soon as its details are loaded', async ({ page, context }) => {
    await context.setExtraHTTPHeaders(stage({ call: 'GET /oapi/oapi-eci-ws/api/user/contrats/auto/{number}/details', status: 500 }));
    await page.goto('/sinistres/declaration-sinistre/bien?famille=AUTO&contrat=0070%2F09001');
    await page.getByRole('button', { name: 'CINQ VÉHICULES' }).click();
    // Without the details there are no vehicles to offer, so the customer gets to this step
    // without having chosen one.
    await section(page, 'Confirmez vos informations');
    await context.setExtraHTTPHeaders({});
    // Going on now finds the details and asks for the vehicle first. After the choice, the
    // customer is back at the same step.
    await goOn(page);
    await page.getByRole('button', { name: 'BW618HR - CITROEN' }).click();
    await section(page, 'Confirmez vos informations');
  });
});
