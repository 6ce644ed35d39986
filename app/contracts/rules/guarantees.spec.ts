/*
 * Checks the texts for a vehicle's excess and cover, and the content and order of the guarantee
 * list for home and vehicle contracts. The text tests compare whole strings, so spaces and the
 * place of each part count too. The list tests go through guaranteesOf and shorten each guarantee
 * to its sign and label, which shows order and state at once. All of them use the small translator
 * below.
 */
import type { ContractDetail, ContractGuarantee, ContractVehicle, GuaranteeFranchise } from '../api/contract-detail-records';
import { excessText, guaranteesOf, vehicleValueText } from './guarantees';

/**
 * Holds only the keys whose wording matters to a result. `Partial` makes a lookup possibly
 * undefined, which the fallback in `translate` relies on.
 */
const texts: Partial<Record<string, string>> = {
  'auto.util.non': 'non',
  'auto.util.percent': '%',
  'auto.remorque.franchise.pourcentage1': '% des dommages (Min',
  'auto.remorque.franchise.pourcentage2': ' - Max',
  'auto.remorque.franchise.pourcentage3': ')',
};
/**
 * Unknown keys come back unchanged, so the cases can use plain text such as 'Franchise de' as a
 * key.
 */
const translate = (key: string) => texts[key] ?? key;

const [CAR, TWO_WHEELS, TRAILER] = ['vehiculeQuatreRoues', 'vehiculeDeuxRoues', 'remorque'];
/**
 * For two-wheelers and trailers the value is a fraction, 0.1 for 10 %, whereas the car case below
 * passes 10 for the same text.
 */
const share: GuaranteeFranchise = { type: 'POURCENTAGE', valeur: 0.1, minMontant: 150, maxMontant: 800 };

describe('the excess', () => {
  // Trailers drop the introductory text, and a share without a minimum loses both limits. The case
  // 0.07 guards the rounding: 100 * 0.07 is 7.000000000000001 in floating point, but must read "7
  // %".
  it.each<[string, GuaranteeFranchise, string]>([
    [CAR, { type: 'EURO', valeur: 75, preTextValeur: 'Franchise de' }, 'Franchise de 75 €'],
    [TRAILER, { type: 'EURO', valeur: 300, preTextValeur: 'Franchise de' }, '300 €'],
    [CAR, { type: 'CHAINE', valeur: 'Sans franchise', bonusFidelite: 'Bonus' }, 'Sans franchise Bonus'],
    [CAR, { type: 'EURO', valeur: 150, postTextValeur: 'au lieu de', postValeur: 300 }, '150 € au lieu de 300 €'],
    [CAR, { type: 'POURCENTAGE', valeur: 10 }, '10 %'],
    [TWO_WHEELS, share, '10 % des dommages (Min 150 € - Max 800 €)'],
    [TRAILER, { ...share, minMontant: undefined }, '10 %'],
    [TRAILER, { type: 'POURCENTAGE', valeur: 0.07 }, '7 %'],
    [TRAILER, { type: 'POURCENTAGE', valeur: 0.125 }, '12.5 %'],
  ])('of %s with %j reads "%s"', (type, excess, text) => {
    expect(excessText(excess, type, translate)).toBe(text);
  });
});

// An end date may come in two notations and is shown for cars only. A BOOLEAN guarantee has no
// limit to show.
it.each<[string, ContractGuarantee, string]>([
  [CAR, { type: 'DATE', valeur: '2027-06-30', preTextValeur: "Jusqu'au" }, "Jusqu'au 06/2027"],
  [CAR, { type: 'DATE', valeur: '30062027', preTextValeur: "Jusqu'au" }, "Jusqu'au 06/2027"],
  [TWO_WHEELS, { type: 'DATE', valeur: '30062027' }, ''],
  [CAR, { type: 'EURO', valeur: '1000000', preTextValeur: "Jusqu'à" }, "Jusqu'à 1000000 €"],
  [CAR, { type: 'BOOLEAN', valeur: 'true' }, ''],
])('the cover of %s with %j reads "%s"', (type, guarantee, text) => {
  expect(vehicleValueText(guarantee, type, translate)).toBe(text);
});

describe('the guarantees of a contract', () => {
  // Only completes the record's type; guaranteesOf doesn't read it.
  const informationGenerale = { contract: { numero: '1' } };
  const yes = (libelle: string): ContractGuarantee => ({ libelle, type: 'BOOLEAN', valeur: 'true' });
  const no = (libelle: string): ContractGuarantee => ({ libelle, type: 'BOOLEAN', valeur: 'false' });
  /** "+" marks a guarantee in force, "-" one that isn't included. */
  const list = (contractType: string, detail: Partial<ContractDetail>, vehicle?: ContractVehicle & { type: string }) =>
    guaranteesOf(contractType, { informationGenerale, ...detail }, vehicle, translate).map(
      ({ libelle, isActive }) => (isActive ? '+' : '-') + libelle,
    );

  it('are listed by group, with those not included last', () => {
    // Fire comes before water, and school before legal, in the order of the groups; both move to
    // the end because they are refused.
    const detailContratFuePavra = {
      garanties: { garantiesPersonnelles: [yes('person')], garantiesDeMesBiens: [no('fire'), yes('water')], services: [yes('help')] },
      modeIndemnisation: { franchises: [yes('excess')] },
      extensionsGaranties: { services: [yes('legal')], garantiesScolaires: [no('school')] },
    };
    const expected = ['+water', '+person', '+help', '+excess', '+legal', '-fire', '-school'];
    expect(list('HABITATION', { detailContratFuePavra })).toEqual(expected);
    expect(list('DOMICILE', { detailContratFuePavra })).toEqual(expected);
    // This type reads another record, detailContratCasavel, so the data given here is ignored.
    expect(list('CASAVEL', { detailContratFuePavra })).toEqual([]);
  });

  it('are grouped by their codes in the older home product', () => {
    const coded = (codeGarantie: string, souscrite?: boolean) => ({ libelle: codeGarantie, codeGarantie, souscrite });
    // 'other' belongs to no known group of codes and is left out. HR57 has no `souscrite` and
    // counts as not taken out. The excess is marked as taken out, yet follows `valeurNeuf`, which
    // isn't.
    const detailContratCasavel = {
      garanties: [coded('HC57', true), coded('HI57', true), coded('HR57'), coded('other', true)],
      franchises: [coded('excess', true)],
      valeurNeuf: coded('new', false),
    };
    expect(list('CASAVEL', { detailContratCasavel })).toEqual(['+HI57', '+HC57', '-HR57', '-new', '-excess']);
  });

  // An accessory amount of 0 means not insured for a car, but '0' with type EURO still counts as a
  // limit for a motorbike.
  it.each<[string, ContractVehicle & { type: string }, string[]]>([
    ['a car, except in the current product', { type: CAR, contrat: 'NEW_AUTO', montantContenu: 800 }, []],
    [
      'a car in another product',
      { type: CAR, montantAccessoire: 0, montantContenu: 2000 },
      ['+auto_tooltip_4r_informations_3_title', '-auto.vehicule.amenagementInterieur4Roues', '-auto_tooltip_4r_informations_2_title'],
    ],
    [
      'a motorbike',
      {
        type: TWO_WHEELS,
        montantAccessoiresPerso: { type: 'EURO', valeur: '0' },
        montantAccessoireSecurite: { valeur: 'auto.util.non' },
      },
      ['+auto_tooltip_2r_2_title', '-auto_tooltip_2r_3_title'],
    ],
    ['a trailer', { type: TRAILER }, [1, 2, 3, 4].map((at) => `+auto_tooltip_caravane_${at}_title`)],
  ])('include the accessories and contents of %s', (_, vehicle, lines) => {
    expect(list('auto-moto', {}, vehicle)).toEqual(lines);
  });
});
