import type { Page, Request } from '@playwright/test';
import { stage } from '../simulator/http/staged-answers.ts';
import { confirmRepetitions, expect, logIn, setOffline, test, type } from './customer.ts';
import { expectWhole } from './whole.ts';

const CONTRACT = '/contrats/retraite-individuelle/448%2F310%2F2295';
const FUNNEL = '/retraite-individuelle/versement-exceptionnel/448%2F310%2F2295';
const RECORDING = 'POST /apigee/vunret/api/user/contrats/retraite/{numero}/v1/versement-exceptionnel/enregistrement';
const CODE = 'POST /apigee/vunsec/api/private/securite/v1/envoi-sms-otp';

/** Only finds visible buttons, as previous pages stay in the document. */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).filter({ visible: true }).first();
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true }).filter({ visible: true });
const shareOf = (page: Page, fund: string) => page.getByRole('group', { name: fund }).getByRole('textbox');

async function begin(page: Page) {
  await page.goto(CONTRACT);
  await openFunnel(page);
  await expect(page.getByText('06 39 98 12 04')).toBeVisible();
}

async function openFunnel(page: Page) {
  await page.locator('lx-quick-action-bar').getByText('Faire un versement exceptionnel').click();
  await expect(button(page, 'Démarrer')).toBeVisible();
}

async function typeAmount(page: Page, amount: string) {
  await type(page.getByLabel('Saisissez le montant du versement'), amount);
  await page.getByRole('radio', { name: 'Ne pas déduire' }).check();
  await button(page, 'Étape suivante').click();
  await expect(heading(page, 'Répartition')).toBeVisible();
}

async function agree(page: Page) {
  for (const text of ['Je reconnais avoir reçu les', 'Je reconnais avoir reçu une']) await page.getByText(text).click();
  await button(page, 'Étape suivante').click();
}

async function typeCode(page: Page, code: string) {
  await type(page.getByRole('textbox').first(), code);
  await button(page, 'Valider').dblclick();
}

/** Goes to the page for the code, with a deposit of 500 € that is divided among the funds like the periodic contribution. */
async function payLikeEveryMonth(page: Page, open = begin) {
  await open(page);
  await button(page, 'Démarrer').click();
  await typeAmount(page, '500');
  await button(page, 'Etape suivante').click();
  await agree(page);
  await button(page, 'Envoyer le code').click();
}

/** Sets the split of the contract and the kinds of funds that the back end allows for it. */
const withContract = (repartitionFonds: object[], repartitionUCEuro = 'EURO_UC') =>
  stage(
    { call: 'GET /apigee/vunret/api/user/contrats/retraite/{numero}/v1/infos-generales', body: { repartitionFonds } },
    {
      call: 'GET /apigee/vunret/api/user/contrats/retraite/{numero}/v1/versement-exceptionnel/eligibilite',
      body: { eligible: true, reglesRepartitions: { modeGestion: "Programme d'investissement libre", repartitionUCEuro } },
    },
  );

const isRecording = (request: Request) => request.method() === 'POST' && request.url().includes('/enregistrement');

test('a customer pays in 1,500 € with a new split: the exact amounts are sent, once, and only with the right code', async ({ page }) => {
  const sent: Request[] = [];
  page.on('request', (request) => isRecording(request) && sent.push(request));
  await begin(page);
  await button(page, 'Démarrer').click();
  const amount = page.getByLabel('Saisissez le montant du versement');
  await type(amount, '1 910,01');
  await expect(page.getByText('veuillez saisir un montant inférieur à 1910€')).toBeVisible();
  await expect(button(page, 'Étape suivante')).toBeDisabled();
  await typeAmount(page, '1500');

  await page.getByRole('radio', { name: 'Selon une nouvelle répartition' }).check();
  await type(page.getByLabel('Fonds en unités de compte'), '99,9');
  await expect(page.getByLabel('Fonds Euro')).toHaveValue('0,1');
  // Like the browser's translator, replaces texts with elements.
  await page.getByText(/^Soit/).evaluateAll((notes) => {
    for (const { firstChild, textContent } of notes)
      firstChild!.replaceWith(Object.assign(document.createElement('font'), { textContent }));
  });
  await type(page.getByLabel('Fonds en unités de compte'), '33,33');
  await expect(page.getByLabel('Fonds Euro')).toHaveValue('66,67');
  await expect(page.getByText('Soit 1 000,05 €')).toBeVisible();
  // The new split is kept after a look at the previous step.
  await page.goBack();
  await expect(heading(page, 'Répartition')).toBeHidden();
  await page.goForward();
  await expect(page.getByLabel('Fonds en unités de compte')).toHaveValue('33,33');
  await button(page, 'Etape suivante').click();

  await expect(page.getByText('499,95 €', { exact: true })).toBeVisible();
  await button(page, 'Ajouter un fonds').click();
  await page.getByRole('checkbox', { name: 'Avenir Monétaire' }).check();
  const search = page.getByPlaceholder('Rechercher par nom ou code ISIN');
  await type(search, 'obli');
  await page.getByRole('option', { name: 'Avenir Obligations' }).click();
  await expect(page.getByRole('checkbox', { name: 'Avenir Monétaire' })).toBeChecked();
  await expect(page.getByText('Avenir Petites Entreprises')).toBeHidden();
  await search.press('ControlOrMeta+a');
  await search.press('Backspace');
  await expect(page.getByText('Avenir Petites Entreprises')).toBeVisible();
  await button(page, 'Valider').click();
  await type(shareOf(page, 'Avenir Actions Monde'), '33,33');
  await type(shareOf(page, 'Avenir Diversifié'), '33,33');
  await type(shareOf(page, 'Avenir Monétaire'), '33,33');
  await expect(page.getByText('0,01 %')).toBeVisible();
  await expect(button(page, 'Etape suivante')).toBeDisabled();
  await type(shareOf(page, 'Avenir Monétaire'), '33,34');
  await button(page, 'Etape suivante').click();

  await expect(page.getByText('1 500 €')).toBeVisible();
  await agree(page);
  await expect(button(page, 'Envoyer le code')).toBeVisible();
  // Without a connection, the page stays open, and the code can be requested later.
  await setOffline(page, true);
  await button(page, 'Envoyer le code').click();
  await expect(page.getByText('problème de connexion réseau')).toBeVisible();
  await setOffline(page, false);
  await button(page, 'Envoyer le code').click();
  await typeCode(page, '111111');
  // The message is shown below the bar with the steps.
  const message = await page.getByRole('alert').filter({ hasText: 'Code de sécurité invalide' }).boundingBox();
  const steps = await page.locator('lx-progress-bar-3').boundingBox();
  expect(message!.y).toBeGreaterThanOrEqual(steps!.y + steps!.height);
  // A new code needs empty boxes: otherwise, it could be mixed up with the old one.
  await page.getByText('Renvoyer le code', { exact: true }).click();
  await page.locator('ion-modal', { hasText: 'Code envoyé' }).getByRole('button', { name: 'Fermer' }).click();
  await expect(button(page, 'Valider')).toBeDisabled();
  // Without a connection, the typed code stays in its field and can be sent later, also if a new one was asked for.
  await setOffline(page, true);
  await typeCode(page, '123456');
  await expect(page.getByText('problème de connexion réseau')).toBeVisible();
  await page.getByText('Renvoyer le code', { exact: true }).click();
  await expect(page.getByText('problème de connexion réseau')).toBeVisible();
  await setOffline(page, false);
  await button(page, 'Valider').dblclick();
  await expect(heading(page, 'Votre demande est prise en compte.')).toBeVisible();
  await expectWhole(page);

  expect(sent).toHaveLength(2);
  const { montantBrut, repartitionFonds } = sent[1].postDataJSON() as {
    montantBrut: number;
    repartitionFonds: { nomFonds: string; montantInvesti: number; pourcentageRepartition: number }[];
  };
  expect([montantBrut, ...repartitionFonds.map(({ nomFonds, montantInvesti }) => `${nomFonds} ${montantInvesti}`)]).toEqual([
    1500,
    'Fonds en euros Retraite 1000.05',
    'Avenir Actions Monde 166.65',
    'Avenir Diversifié 166.65',
    'Avenir Monétaire 166.65',
  ]);
  expect(repartitionFonds.reduce((sum, { pourcentageRepartition }) => sum + pourcentageRepartition, 0)).toBeCloseTo(100, 9);

  // The outcome is still there after a reload, and the next deposit has to wait.
  await page.reload();
  await button(page, 'Revenir au contrat').click();
  await expect(page).toHaveURL(new RegExp(CONTRACT));
  await page.locator('lx-quick-action-bar').getByText('Faire un versement exceptionnel').click();
  await expect(page.locator('ecl-modal')).toContainText('Celui-ci est en cours de traitement');
});

test('the back and forward buttons lead through the steps one by one, and skip no check', async ({ page }) => {
  await payLikeEveryMonth(page);
  const steps = ['etape-5/auth/saisie-code', 'etape-5/auth/envoi-code', 'etape-4', 'etape-2', 'etape-1'].map((step) => `${FUNNEL}/${step}`);
  for (const step of steps) {
    await expect(page).toHaveURL(step);
    await page.goBack();
  }
  await expect(page).toHaveURL(new RegExp(CONTRACT));
  for (const step of [...steps].reverse()) {
    await page.goForward();
    await expect(page).toHaveURL(step);
  }

  // After a change of the amount, the customer has to see the summary again.
  for (const step of steps.slice(1)) {
    await page.goBack();
    await expect(page).toHaveURL(step);
  }
  await type(page.getByLabel('Saisissez le montant du versement'), '700');
  await page.getByRole('radio', { name: 'Ne pas déduire' }).check();
  for (const step of [steps[3], steps[2]]) {
    await page.goForward();
    await expect(page).toHaveURL(step);
  }
  await expect(page.getByText('Soit 420 €')).toBeVisible();
  await expect(button(page, 'Étape suivante')).toBeDisabled();
  await page.goForward();
  await expect(page).toHaveURL(new RegExp(CONTRACT));
  await page.goBack();
  await expect(page).toHaveURL(steps[2]);

  // After a change of the split, the customer has to see the summary again, too.
  await agree(page);
  await expect(page).toHaveURL(steps[1]);
  for (const step of [steps[2], steps[3]]) {
    await page.goBack();
    await expect(page).toHaveURL(step);
  }
  await page.getByRole('radio', { name: 'Selon une nouvelle répartition' }).check();
  for (const step of [steps[2], new RegExp(CONTRACT)]) {
    await page.goForward();
    await expect(page).toHaveURL(step);
  }
  await page.goBack();
  await expect(page).toHaveURL(steps[2]);

  await page.reload();
  await expect(page).toHaveURL('/accueil');
});

test('if the answer is lost, the deposit is neither shown as refused nor sent again', async ({ page, context }) => {
  await payLikeEveryMonth(page);
  await context.setExtraHTTPHeaders(stage({ call: RECORDING, isBroken: true }));
  await typeCode(page, '123456');
  await expect(page.getByText('Ne renouvelez pas votre versement tout de suite')).toBeVisible();
  await expect(page).toHaveURL(new RegExp(CONTRACT));
  await button(page, 'Retour').click();
  await expect(page).toHaveURL('/contrats');
});

test('if the code cannot be sent, going back leads to the deposit again, until another one is begun', async ({ page, context }) => {
  await context.setExtraHTTPHeaders(stage({ call: CODE, status: 500 }));
  await payLikeEveryMonth(page);
  await expect(page).toHaveURL(new RegExp(CONTRACT));
  await page.goBack();
  await expect(button(page, 'Envoyer le code')).toBeVisible();
  await page.goForward();
  await expect(page).toHaveURL(new RegExp(CONTRACT));
  await openFunnel(page);
  await page.goBack();
  await expect(page).toHaveURL(new RegExp(CONTRACT));
  // Passes the steps of the first deposit.
  await page.goBack();
  await expect(page).toHaveURL(new RegExp(CONTRACT));
});

test.describe('an expired session', () => {
  test.use({ login: '' });

  test('does not lose the outcome of a deposit, which is shown after the login', async ({ page, context }) => {
    await confirmRepetitions(page);
    await page.goto('/connexion');
    await logIn(page);
    await expect(page).toHaveURL('/accueil');
    for (const [staged, outcome] of [
      [stage({ call: RECORDING, status: 401 }), 'Votre compte bancaire ne sera pas débité'],
      [stage({ call: RECORDING, isBroken: true }), 'Ne renouvelez pas votre versement tout de suite'],
      [{}, 'Votre demande est prise en compte.'],
    ] as const) {
      await payLikeEveryMonth(page);
      await context.setExtraHTTPHeaders(staged);
      await type(page.getByRole('textbox').first(), '123456');
      await page.evaluate(() => sessionStorage.setItem('id_token_expires_at', '0'));
      await button(page, 'Valider').click();
      await expect(page).toHaveURL(/redirection/);
      await context.setExtraHTTPHeaders({});
      await logIn(page);
      await expect(page).not.toHaveURL(/connexion/);
      await expect(page.getByText(outcome)).toBeVisible();
    }
  });
});

test('a deposit that was sent in one tab is not sent again in another', async ({ page, context }) => {
  const sent: Request[] = [];
  context.on('request', (request) => isRecording(request) && sent.push(request));
  const other = await context.newPage();
  await other.goto('/manifest.webmanifest');
  await other.evaluate((entries) => Object.assign(sessionStorage, entries), await page.evaluate(() => ({ ...sessionStorage })));
  for (const tab of [other, page]) await payLikeEveryMonth(tab);
  await typeCode(page, '123456');
  await expect(heading(page, 'Votre demande est prise en compte.')).toBeVisible();
  await typeCode(other, '123456');
  await expect(other).toHaveURL(new RegExp(CONTRACT));
  await expect(other.locator('ecl-modal')).toContainText('Celui-ci est en cours de traitement');
  expect(sent).toHaveLength(1);
});

test('a slow deposit is sent once: until the answer, the back button stays on the page with the code', async ({ page, context }) => {
  await payLikeEveryMonth(page);
  await context.setExtraHTTPHeaders(stage({ call: RECORDING, delay: 5000 }));
  let sent = 0;
  page.on('request', (request) => isRecording(request) && sent++);
  await typeCode(page, '123456');
  await expect.poll(() => sent).toBe(1);
  await page.goBack();
  await expect(page).toHaveURL(`${FUNNEL}/etape-5/auth/saisie-code`);
  await expect(heading(page, 'Votre demande est prise en compte.')).toBeVisible();
  expect(sent).toBe(1);
  await page.goBack();
  await expect(page).toHaveURL(new RegExp(CONTRACT));
});

const inEuros = { nomFonds: 'Fonds en euros Retraite', numeroFonds: 1 };

test.describe('a contract with only the euro fund', () => {
  test.use({ extraHTTPHeaders: withContract([{ ...inEuros, pourcentageRepartition: 100 }], 'EURO') });

  test('needs no choice of a split and no consent', async ({ page }) => {
    await page.goto(CONTRACT);
    await page.locator('lx-quick-action-bar').getByText('Faire un versement exceptionnel').click();
    await button(page, 'Démarrer').click();
    await type(page.getByLabel('Saisissez le montant du versement'), '2500,50');
    await button(page, 'Étape suivante').click();
    await expect(page.getByText('Soit 2 500,5 €')).toBeVisible();
    await button(page, 'Étape suivante').click();
    await expect(button(page, 'Envoyer le code')).toBeVisible();
  });
});

test.describe('a contract with equal shares that were rounded up', () => {
  const funds = Array.from({ length: 6 }, (_, at) => ({ nomFonds: `Fonds ${at}`, numeroFonds: 40 + at, pourcentageRepartition: 16.67 }));
  test.use({ extraHTTPHeaders: withContract(funds) });

  test('accepts a deposit, and divides it equally among the funds', async ({ page }) => {
    await begin(page);
    await button(page, 'Démarrer').click();
    await type(page.getByLabel('Saisissez le montant du versement'), '600');
    await button(page, 'Étape suivante').click();
    await button(page, 'Etape suivante').click();
    await expect(page.getByText('Soit 100 €')).toHaveCount(6);
  });
});

const property = { codeISINFonds: 'FR0013473667', nomFonds: 'Pierre Avenir', numeroFonds: 30, pourcentageRepartition: 100 };

for (const [contract, split, reason] of [
  ['whose only fund is excluded', [property], 'certains fonds sont exclus'],
  [
    'whose only fund beside the euros is excluded',
    [
      { ...inEuros, pourcentageRepartition: 40 },
      { ...property, pourcentageRepartition: 60 },
    ],
    'certains fonds sont exclus',
  ],
  ['without a split', [], "n'indique pas la répartition de vos cotisations"],
] as const) {
  test.describe(`a contract ${contract}`, () => {
    test.use({ extraHTTPHeaders: withContract([...split]) });

    test('shows why the deposit cannot continue', async ({ page }) => {
      await page.goto(CONTRACT);
      await page.locator('lx-quick-action-bar').getByText('Faire un versement exceptionnel').click();
      await button(page, 'Démarrer').click();
      await type(page.getByLabel('Saisissez le montant du versement'), '500');
      await button(page, 'Étape suivante').click();
      await button(page, 'Etape suivante').click();
      await expect(page.getByText('Versement brut total')).toBeVisible();
      await expectWhole(page);
      for (const consent of await page.getByText('Je reconnais avoir reçu').all()) await consent.click();
      await button(page, 'Étape suivante').click();
      await expect(page.getByRole('alert').filter({ hasText: reason })).toBeVisible();
      await expect(page).toHaveURL(`${FUNNEL}/etape-4`);
    });
  });
}

test('a refused deposit ends on an error page, and going back leads to the contract', async ({ page, context }) => {
  // Without the list of funds, no deposit can be started.
  await context.setExtraHTTPHeaders(stage({ call: 'GET /apigee/vunret/{a}/liste-fonds', status: 500 }));
  await page.goto(CONTRACT);
  await page.locator('lx-quick-action-bar').getByText('Faire un versement exceptionnel').click();
  await expect(page.getByText("L'accès au versement exceptionnel est temporairement indisponible")).toBeVisible();
  await context.setExtraHTTPHeaders({});

  await payLikeEveryMonth(page);
  await context.setExtraHTTPHeaders(stage({ call: RECORDING, status: 500 }));
  await typeCode(page, '123456');
  await expect(page.getByText('Votre compte bancaire ne sera pas débité')).toBeVisible();
  await expectWhole(page);
  await button(page, 'contacter votre intermédiaire').click();
  await expect(page).toHaveURL('/contact?sujet=biens');
  await page.goBack();
  await page.goBack();
  await expect(page).toHaveURL(new RegExp(CONTRACT));

  // The last pages don't open for a deposit that was never sent.
  for (const end of ['erreur', 'etape-6']) {
    await page.goto(`${FUNNEL}/${end}`);
    await expect(page).toHaveURL(new RegExp(CONTRACT));
  }
});

for (const width of [390, 1280]) {
  test(`every step of a deposit is complete and accessible at ${width} px`, async ({ page }) => {
    await page.setViewportSize({ width, height: 844 });
    await begin(page);
    await expectWhole(page);
    await button(page, 'Démarrer').click();
    await type(page.getByLabel('Saisissez le montant du versement'), '50');
    await expectWhole(page);
    await typeAmount(page, '1500');
    await page.getByRole('radio', { name: 'Selon une nouvelle répartition' }).check();
    await expectWhole(page);
    await button(page, 'Etape suivante').click();
    await type(shareOf(page, 'Avenir Diversifié'), '100');
    await expectWhole(page);
    await button(page, 'Ajouter un fonds').click();
    await expect(page.getByRole('checkbox', { name: 'Avenir Monétaire' })).toBeVisible();
    await expectWhole(page);
    await button(page, 'Valider').click();
    await button(page, 'Etape suivante').click();
    await expect(heading(page, 'Récapitulatif de votre versement')).toBeVisible();
    await expectWhole(page);
  });
}

test.describe('in the demo', () => {
  test.use({ login: '' });

  test('a deposit ends with an error, as only the back end can record one', async ({ page }) => {
    await page.goto('/connexion');
    await logIn(page, 'DEMO2026', 'x');
    await page.getByRole('navigation').getByText('Mes contrats').click();
    await expect(page.getByRole('heading', { name: 'Mes contrats', level: 1 })).toBeVisible();
    await page.getByRole('main').getByText('4483102295').click();
    await payLikeEveryMonth(page, openFunnel);
    await typeCode(page, '123456');
    await expect(heading(page, 'Une erreur est survenue')).toBeVisible();
  });
});
