/*
 * Checks how contract details turn into lines of guarantees, both for the sites and for the themes
 * of the business itself. Small builders fill in just the members a case needs, and the results
 * are cut down to label, state and value before they are compared.
 */
import type { ContractDetail, GoodsProActivity, GuaranteeTooltip } from '../api/contract-detail-records';
import { activityGuarantees, siteGuarantees } from './goods-pro-guarantees';

/**
 * Returns unknown keys unchanged, so expected texts contain the keys themselves.
 */
const translate = (key: string) => ({ 'atelio.operating.loss.duration.unit': 'mois' })[key] ?? key;
/**
 * The id becomes the line's label; a row with neither label nor id is dropped.
 */
const tooltip = (id: string): GuaranteeTooltip => ({ id, displayed: true });
const business = (activity: GoodsProActivity, mesLocaux: ContractDetail['mesLocaux'] = {}): ContractDetail => ({
  informationGenerale: { contract: { numero: '1' } },
  monActivite: activity,
  mesLocaux,
});
/**
 * `theme` is a position in the returned array: 0 is sustainability, 1 legal, 3 the excesses.
 */
const shown = (detail: ContractDetail, theme: number) =>
  activityGuarantees(detail, translate)[theme].guarantees.map(({ label, isActive, value }) => [label, isActive, value]);

it('lists the guarantees of each site that has an address, with the refused ones last', () => {
  const garanties = [
    { libelle: 'cold', type: 'BOOLEAN', valeur: 'false' },
    { libelle: 'fire', type: 'EURO', valeur: '104943.00' },
    { libelle: 'water', type: 'EURO', valeur: '0.00' },
  ] as const;
  // The first site has no address and disappears; the last keeps its title with an empty list.
  const sites = [{ garanties: [...garanties] }, { adresseComplete: 'B', garanties: [...garanties] }, { adresseComplete: 'C' }];
  expect(
    siteGuarantees(business({}, { sites }), translate).map(({ title, guarantees }) => [
      title,
      ...guarantees.map(({ label, isActive, value }) => [label, isActive, value]),
    ]),
  ).toEqual([['B', ['fire', true, '104943.00 €'], ['water', true, '0.00 €'], ['cold', false, '']], ['C']]);
});

// The text needs both an amount and a duration. An amount of 0 still counts as cover, but leaves
// the text empty.
it.each([
  [{ valeurPerteExploitation: 196768, dureePerteExploitation: 12 }, ['loss', true, '196768 € - 12 mois']],
  [{ valeurPerteExploitation: 196768 }, ['loss', true, '']],
  [{}, ['loss', false, '']],
  [{ valeurPerteExploitation: 0 }, ['loss', true, '']],
])('shows the cover %j for loss of business as %j', (held, expected) => {
  const perenniteActivite = { ...held, valeurPerteExploitationTooltip: tooltip('loss') };
  expect(shown(business({ activitePrincipale: 'a', perenniteActivite }), 0)).toEqual([expected]);
});

it('shows the names of the insured persons', () => {
  const insured = (...names: string[]) => ({
    responsabiliteCivileEtProfessionnelle: names,
    afficherResponsabiliteCivileEtProTooltip: tooltip('liability'),
  });
  expect(shown(business({ activitePrincipale: 'a', tranquiliteJuridique: insured('Eva', 'Leo') }), 1)).toEqual([
    ['liability', true, 'mrc.page.guarantees.insured.person Eva,Leo'],
  ]);
  // An empty list makes the line inactive without removing it.
  expect(shown(business({ activitePrincipale: 'a', tranquiliteJuridique: insured() }), 1)).toEqual([
    ['liability', false, 'mrc.page.guarantees.nobody.insured'],
  ]);
});

it('shows the excesses, and nothing without a main activity', () => {
  const mesFranchises = {
    franchisesGenerales: 0,
    franchisesTechniqueBDG: 100,
  };
  // The general excess gets a line even at 0, while technical ones that aren't set get none.
  expect(shown(business({ activitePrincipale: 'a' }, { mesFranchises }), 3)).toEqual([
    ['mrc.page.guarantees.general.franchise', true, '0 €'],
    ['mrc.page.guarantees.bdg.technical.franchise', true, '100 €'],
  ]);
  expect(activityGuarantees(business({}, { mesFranchises }), translate)).toEqual([]);
});
