/*
 * Checks how the records of two back ends become one common form of a savings contract, and what
 * is then shown or offered from it. The cases about lines build a sparse record, convert it with
 * the function of its back end and compare the visible values, keyed by the last part of their
 * labels. The site actions are different: they are computed from the raw record of the first back
 * end, without the common form.
 */
import type { Contract } from 'app/customer/api/customer-records';
import type { Rv3100SavingsContractDetails, WzSavingsContractDetails } from '../api/savings-records';
import { readAmount, rv3100SavingsContract, savingsFundShares, savingsLines, savingsSiteActs, wzSavingsContract } from './savings-contract';

/**
 * Looks up the last part of a key, so "contract.savings.item.adhesionDuration.years" gives "#
 * ans". A key that isn't listed comes back unchanged.
 */
const translate = (key: string) => ({ year: '# an', years: '# ans', default: 'Non souscrite' })[key.split('.').at(-1)!] ?? key;
const contractOf = (familleProduit: string) => ({ categorieFamille: { familleProduit } }) as Contract;
/**
 * The fields of a case are spread last, so they could replace numContrat. Sections that a case
 * leaves out are undefined, which the conversion has to accept.
 */
const wz = (contrat: object) => ({ contrat: { numContrat: '1', ...contrat } }) as WzSavingsContractDetails;

/** Returns the values of the visible lines, each under the last part of its label. */
const shown = (family: string, savings: ReturnType<typeof wzSavingsContract>) =>
  Object.fromEntries(
    savingsLines(contractOf(family), savings, translate)
      .flatMap(({ label, value, beside }) => [{ label, value }, ...(beside ? [beside] : [])])
      .filter(({ value }) => value)
      .map(({ label, value }) => [label.split('.').at(-1), value!.replace(/\s/g, ' ')]),
  );

describe('a savings contract', () => {
  it.each([
    ['12 345,67', 12345.67],
    ['1\u202f894,36', 1894.36],
    [25.5, 25.5],
    ['-', undefined],
    ['0', undefined],
    [0, undefined],
    [null, undefined],
  ])('reads %o as an amount', (text, amount) => expect(readAmount(text)).toBe(amount));

  // A null duration counts as 0 years, and then no date is computed even though the start date is
  // known.
  it.each([
    ['none without a duration', null, undefined],
    ['the start date plus the duration', 8, '22/11/2024'],
  ])('has a term date: %s', (_, dureeAdhesion, termDate) => {
    const record = wz({ caracteristiques: { dateEffetAdhesion: '22112016', dureeAdhesion } });
    // The family has to be another one than savings, because savingsLines hides the term date for
    // savings contracts.
    expect(shown('retraite', wzSavingsContract(record, translate))['termDate']).toBe(termDate);
  });

  it('leaves out unknown values and amounts of 0', () => {
    const record = wz({
      epargneAtteinte: { montantEpargneAtteinte: 25349.2 },
      rachats: { montantTotalRachete: 0 },
      caracteristiques: { dureeAdhesionLibelle: '1', dateEffetFiscale: '22112016' },
      contractants: { coContractant: { nom: 'AUBERTIN', prenom: 'Mathieu' } },
      optionPrevoyance: { libelleOptionPrevoyance: null },
    });
    // Compares the whole object, so a line for the redeemed amount of 0 would fail here. The
    // duration "1" picks the singular text.
    expect(shown('epargne', wzSavingsContract(record, translate))).toEqual({
      reachedAmount: '25 349,20 €',
      coSubscriber: 'Mathieu AUBERTIN',
      taxationEffectiveDate: '22/11/2016',
      duration: '1 an',
      pensionOption: 'Non souscrite',
    });
  });

  it('has the same form with the data of the other back end', () => {
    const record = {
      disclaimer: 'message_contrat_prev_epargne',
      epargne: { epargneCumul: { montantTotalRetraitsBrut: 10 } },
      informationsGenerales: { dateTerme: null, dureeAdhesion: '35 ans', dateEffetAdhesion: '01092010', fiscalite: 'Assurance vie' },
      assure: null,
    } as unknown as Rv3100SavingsContractDetails;
    // The 10 withdrawn isn't expected below, as redemptions are shown for savings contracts only.
    // "35 ans" isn't a number and so is passed on as it is.
    const savings = rv3100SavingsContract(record);
    expect([savings.hasInsurance, shown('retraite', savings)]).toEqual([
      true,
      { taxation: 'Assurance vie', effectiveDate: '01/09/2010', adhesionDuration: '35 ans' },
    ]);
  });

  // In the first case the sum is 4228.19, of which 1894.36 is 44.8 %. The reached amount of 0 must
  // not be the divisor.
  it.each([
    ['as parts of their sum, even if the contract has reached 0 €', ['1894,36', '2333,83'], [44.8, 55.2]],
    ['none if no fund has an amount', ['-', '0'], [undefined, undefined]],
    ['0 % for a fund without an amount', ['100', '-'], [100, 0]],
  ])('shows the shares of its funds: %s', (_, amounts, shares) => {
    const record = {
      epargne: { epargneAtteinte: { montantEpargneAtteinte: 0 }, repartitions: amounts.map((montant) => ({ montant })) },
    };
    // Keeps an undefined percentage as it is, since calling toFixed on it would throw.
    const percents = savingsFundShares(rv3100SavingsContract(record)).map(({ percent }) => percent && Number(percent.toFixed(2)));
    expect(percents).toEqual(shares);
  });

  // CHGADR is here to be dropped, as no rule handles it. The brackets show where the received text
  // is used as the label.
  const transactions = ['ARBITR', 'MEPVLP', 'CHGADR', 'DEMATCOU'].map((code) => ({ code, libelle: `(${code})` }));
  it.each([
    [
      'a scheduled payment',
      { indicateurs: { existenceVersementProgramme: true } },
      false,
      ['(ARBITR)', 'edition', 'suspension', 'activation'],
    ],
    [
      'a suspended scheduled payment',
      { indicateurs: { existenceVersementProgramme: true }, infoVLP: { suspendu: true } },
      true,
      ['(ARBITR)', 'creation', 'deactivation'],
    ],
    ['an unknown choice about paperless letters', {}, undefined, []],
  ])('offers the actions of its site with %s', (_, contrat, isPaperless, expected) => {
    const acts = savingsSiteActs(wz(contrat), transactions, isPaperless).map(({ label }) => label.split('.').at(-1));
    // The search for funds comes first, then the actions in the order of the transactions.
    expect(acts).toEqual(['funds', ...expected]);
  });
});
