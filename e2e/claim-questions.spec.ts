/*
 * Tests the questionnaire with replies written here, so that any mix of questions can be shown
 * without going through a whole claim. `askAlways()` wraps the questions in a claims document,
 * answers the requests to the engine with it and then opens the page. Some tests add a second
 * route on top, which Playwright asks before the older one, to change or delay a reply.
 * `QUESTIONS` serves both the test of scrolling and the one of completeness, as it is long and
 * varied.
 */
import type { Page } from '@playwright/test';
import { SITE } from '../simulator/addresses.ts';
import { type ClaimsDocument, type Question, type Rubric, rubric } from '../simulator/claims/document.ts';
import { ask, repeatable } from '../simulator/claims/script.ts';
import { expect, test } from './customer.ts';
import { screen, takeUp } from './declarations.ts';
import { expectWhole } from './whole.ts';

const choices = ['Un vélo', 'Un vase'];
const advice = { infos: 'De près|De <strong>loin</strong>', infosBulle: 'f40-light-bulb' };

/** One question of each kind. */
const QUESTIONS = [
  ask('sous_titre', 'A', 'Les circonstances', { infos: 'Pour aller plus vite.' }),
  ask('non_modifiable', 'B', 'Appelez l’assistance.'),
  ask('lien', 'C', 'Ne se voit pas'),
  ask('saisir_une_date', 'D', 'Le jour'),
  ask('heure', 'E', 'L’heure'),
  ask('email', 'F', 'Son e-mail'),
  ask('saisir_un_telephone', 'G', 'Son téléphone'),
  ask('saisir_un_departement', 'H', 'Le département', { texteObservation: '69' }),
  ask('saisir_une_chaine', 'I', 'Son nom', { infosBulle: 'Le nom <b>entier</b>.' }),
  ask('saisir_un_nombre', 'J', 'L’étage'),
  ask('saisir_une_annee', 'K', 'L’année d’achat'),
  ask('saisir_un_decimal', 'L', 'Le prix'),
  ask('saisir_une_adresse', 'M', 'L’adresse'),
  ask('choisir_un_assureur', 'N', 'L’assureur'),
  ask('grand_texte', 'O', 'Le récit'),
  ask('oui_non', 'P', 'Est-ce grave ?'),
  ask('choix_unique', 'Q', 'Un bien', { choices }),
  ask('choix_multiple', 'R', 'Des biens', { choices }),
  ask('fichier', 'S', 'Une facture', { infos: 'Au format PDF' }),
  ask('fichier_multiple', 'T', 'Des photos'),
  ask('composant_front', 'U', 'CONSIGNES_INONDATION'),
  ask('texte_riche', 'V', 'Des photos nettes suffisent', advice),
  ...repeatable('X', 'Bien volé', 'Ajouter un bien', [ask('saisir_une_chaine', 'X', 'Le bien')]),
  ask('rechercher_carrossier', 'Y', 'Trouver un garage'),
  ask('rechercher_carrossier_v2', 'Z', 'Choisissez un garage agréé'),
  ask('reponse_garage', 'Z_1', 'Ne se voit pas non plus'),
];

const active = (id: string, children: Rubric[], questions: Question[] = []) => ({ ...rubric(id, id, children, questions), actif: true });

/**
 * The browser refuses a reply from another origin without these headers. As cookies are allowed,
 * it also insists on the exact origin instead of an asterisk.
 */
const HEADERS = { 'Access-Control-Allow-Origin': SITE, 'Access-Control-Allow-Credentials': 'true' };

/** Makes the claims engine always reply with these questions, whatever the customer answers. */
async function askAlways(page: Page, questions: Question[]) {
  // As long as `complet` is false, the questionnaire doesn't end, and the same section comes again
  // after "Continuer".
  const questionnaire = { complet: false, compteurAppel: 1, modePrecedent: false };
  // The two outer levels only hold the section. Its name, "Questions", is the title that the tests
  // look for.
  const rubriques = [active('R', [active('F', [active('Questions', [], questions)])])];
  const document = { parcoursIndemnisation: { elements: [] }, questionnaire: { ...questionnaire, rubriques } };
  // Has to be in place before `takeUp()` opens the page, or the first requests would reach the
  // simulator.
  await page.route('**/parcoursIndemnisation*', (route) => route.fulfill({ json: document, headers: HEADERS }));
  await takeUp(page, 'MRH', 'DDEMRH', document);
}

test('a customer who cannot declare anything online finds a contact', async ({ page }) => {
  // The question about the type of claim has null instead of a list of replies, so nothing can be
  // chosen. Only the notice and the link remain.
  await askAlways(page, [
    { ...ask('choix_unique', 'ID_EVENEMENT', 'Quel est le type de sinistre ?'), reponses: null as never },
    ask('non_modifiable', 'A', 'Ce contrat ne se déclare pas en ligne.'),
    ask('lien', 'B', 'Qui contacter ?'),
  ]);
  await page.goto('/sinistres/declaration-sinistre/bien/evenement?famille=MRH&contrat=0041729380');
  await page.getByRole('link', { name: 'Qui contacter ?' }).click();
  await expect(page.getByRole('heading', { name: 'Votre contact sinistre' })).toBeVisible();
});

test('an answer is kept when the engine changes the choices afterwards', async ({ page }) => {
  await askAlways(page, [ask('choix_unique', 'A', 'Où ?', { choices: ['Ici', 'Là'] })]);
  const choice = page.getByRole('radio', { name: 'Ici' });
  await expect(choice).toBeVisible();
  // Takes over from the route in `askAlways()`. It sends back the customer's own document, with
  // the chosen answer in it, and adds one more choice.
  await page.route('**/parcoursIndemnisation*', (route) => {
    const document = route.request().postDataJSON() as ClaimsDocument;
    screen(document).questions[0].reponses.push({ idReponse: 'Ailleurs', libelle: 'Ailleurs', infos: null, infosBulle: null });
    return route.fulfill({ json: document, headers: HEADERS });
  });
  await choice.check();
  // This has to come before the check of the answer. Until the new choice is visible, the page may
  // not have handled the reply, and "Ici" would be checked anyway.
  await expect(page.getByRole('radio', { name: 'Ailleurs' })).toBeVisible();
  await expect(choice).toBeChecked();
});

test('a finished section stays where it is until the engine has replied', async ({ page }) => {
  // The window is too small for all the questions, so it makes a difference where the page is
  // scrolled to.
  await page.setViewportSize({ width: 390, height: 844 });
  await askAlways(page, QUESTIONS);
  const goOn = page.getByRole('button', { name: 'Continuer' });
  await expect(goOn).toBeEnabled();
  let reply = () => {};
  // The function given to a promise runs at once, so `reply` is already the real one when it is
  // called below.
  const wait = new Promise<void>((resolve) => (reply = resolve));
  // Holds the reply back until `reply()` is called. `fallback()` then hands the request to the
  // route of `askAlways()`, whereas `continue()` would send it to the network.
  await page.route('**/parcoursIndemnisation*', (route) => wait.then(() => route.fallback()));
  const sent = page.waitForRequest('**/parcoursIndemnisation*');
  await goOn.click();
  await sent;
  // The request has left but has no reply yet. A page that scrolled up right after the click would
  // fail here.
  await expect(goOn).toBeInViewport();
  reply();
  // The engine may ask for the same section once more, such as for a second person. It begins at its top, too.
  await expect(page.getByRole('heading', { name: 'Questions', exact: true })).toBeFocused();
  await expect(page.getByRole('heading', { name: 'Questions', exact: true })).toBeInViewport();
});

for (const width of [390, 1280]) {
  test(`all kinds of questions about a claim are complete and accessible at ${width} px`, async ({ page }) => {
    await page.setViewportSize({ width, height: 844 });
    await askAlways(page, QUESTIONS);
    // Waits for the garages, so that the page is examined with them.
    await expect(page.getByRole('button', { name: 'Garage du Pont Neuf' })).toBeVisible();
    await expectWhole(page);
    const add = page.getByRole('button', { name: 'Ajouter un bien' });
    await add.focus();
    // While the key is held down, the browser repeats it.
    for (let time = 0; time < 3; time++) await page.keyboard.down('Enter');
    await page.keyboard.up('Enter');
    // Three key events without a release are one long press, so one block becomes two and not
    // four.
    await expect(page.getByLabel('Le bien')).toHaveCount(2);
    await expect(page.getByRole('heading', { name: 'Bien volé' }).last()).toBeFocused();
    // `press()` fails if several buttons match, so only one of the two blocks may offer to be
    // removed.
    await page.getByRole('button', { name: 'Supprimer Bien volé' }).press('Enter');
    await expect(page.getByLabel('Le bien')).toHaveCount(1);
    // The button that had the focus is gone together with its block.
    await expect(add).toBeFocused();
  });
}
