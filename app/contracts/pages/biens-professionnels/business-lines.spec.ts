/*
 * Checks the lines shown for a professional contract: its holder, a site and further activities.
 * Two helpers reduce keys and lines to short texts, so the expectations do not depend on full
 * translation keys.
 */
import { explainedBy, furtherActivityLines, holderLines, siteLines } from './business-lines';

/**
 * Keeps the last part of the key and appends the values: "a.b.activity" with a value of 2 gives
 * "activity 2".
 */
const translate = (key: string, values?: object) => [key.split('.').at(-1), ...Object.values(values ?? {})].join(' ');
/**
 * Lines without a value are dropped. Non-breaking spaces, which French number formats contain,
 * become plain ones so that amounts can be compared.
 */
const shown = (lines: { label: string; value: string | undefined }[]) =>
  lines.filter(({ value }) => value).map(({ label, value }) => `${label.split('.').at(-1)}: ${value?.replace(/[\u00a0\u202f]/g, ' ')}`);

/**
 * Knows a single code, so "1" below tests an unknown legal form.
 */
const forms = new Map([['5710', 'SAS']]);

it.each([
  [{ profil: 'PRO', prenom: 'Eva', nom: 'Roy' }, ['subscriber: Eva Roy', 'label: -']],
  [{ profil: 'PE', raisonSociale: '', situationPro: { formeJuridique: '5710' } }, ['company: -', 'legalForm: SAS', 'label: -']],
  [{ profil: 'PE', raisonSociale: 'A', situationPro: { formeJuridique: '1' } }, ['company: A', 'legalForm: -', 'label: -']],
  [{ profil: 'ENT', raisonSociale: 'A' }, ['label: -']],
])('shows the contract holder %j', (customer, expected) => expect(shown(holderLines(customer, forms, '-'))).toEqual(expected));

it('shows "-" for unknown data of a site, and precious goods only if there are some', () => {
  const explained = explainedBy(() => undefined);
  const site = { adresseComplete: 'A', superficie: 0, grandeChambreFrigorifique: true, stockageProduitsDangereux: true };
  expect(shown(siteLines(site, explained, translate))).toEqual([
    'label: A',
    'label: -',
    'value: -',
    'quality: -',
    'protection: -',
    'background: -',
    'particularity: products chamber',
  ]);
  // Adds only the value of the goods to the same site, so the extra line can come from nothing
  // else.
  const jeweller = { ...site, valeurMarchandisesPrecieuses: 12000 };
  expect(shown(siteLines(jeweller, explained, translate))).toContain('goods: 12 000,00 €');
});

it('shows further activities only if there are some', () => {
  const detail = { informationGenerale: { contract: { numero: '1' } } };
  // Compares the raw result, as the helper would also hide lines that exist without a value.
  expect(furtherActivityLines(detail, translate)).toEqual([]);
  expect(shown(furtherActivityLines({ ...detail, monActivite: { activiteSecondaire2: 'Pose' } }, translate))).toEqual(['activity 2: Pose']);
});
