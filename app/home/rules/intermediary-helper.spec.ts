/*
 * Checks how an intermediary's record becomes the contact details that customers see, and the
 * small rules about phone numbers, advisers and staff. Most cases start from the same complete
 * record and vary its network, opening hours or address. As the office data is always filled in,
 * the networks answered by the insurer also show that this data is ignored.
 */
import type { ClientReferent, Contract, Intermediary } from 'app/customer/api/customer-records';
import { COLLABORATOR_SERVICE_PHONE, HEALTH_RELATIONS_PHONE, REMOTE_CENTRE_EMAIL, REMOTE_CENTRE_PHONE } from './contact-points';
import * as IntermediaryHelper from './intermediary-helper';

const day = { heureOuverture1: '09:00', heureFermeture1: '12:00', heureOuverture2: '14:00', heureFermeture2: '18:00' };
const week = { lundi: day, mardi: day, mercredi: day, jeudi: day, vendredi: day };

/**
 * The helper picks its behaviour by the label of the network, so `code` has no influence on the
 * results.
 */
const intermediary = (network: string, horaires: object = week): Intermediary => ({
  codeIntermediaire: '1',
  email: 'conseiller@a.example',
  reseau: { code: 'X', libelle: network },
  bureau: {
    nom: 'Agence',
    telephone1: '0199000001',
    email: 'agence@a.example',
    adresse: { ligne2: 'A', ligne4: 'B', ligne5: 'C', ligne6: 'F' },
    horaires,
  },
});
const customer: ClientReferent = { conseillerCommercial: { prenom: 'Léa', nom: 'Roy', telephoneMobile: '0600000000' } };
/**
 * The translator only strips the prefix of the key, so "intermediary.name.PMC" is expected as
 * "name.PMC".
 */
const contactOf = (given: Intermediary) =>
  IntermediaryHelper.intermediaryContact(given, customer, (key) => key.replace('intermediary.', ''));

describe("a customer's intermediary", () => {
  // The last column sums up four results: whether the office is shown, the kind of opening hours,
  // whether a callback is offered and how many help texts there are. An unknown network gets a
  // general name and nothing else. For SALARIE, the name and phone come from the customer's
  // adviser and the e-mail from the intermediary itself, not from the office.
  it.each([
    ['AGENT', 'Agence', '0199000001', 'agence@a.example', 'office daily callback 2'],
    ['AGENT HALVERY', 'Agence', '0199000001', 'agence@a.example', 'office daily - 2'],
    ['COURTIER', 'Agence', '0199000001', 'agence@a.example', 'office - - 2'],
    ['SALARIE', 'Léa Roy', '0600000000', 'conseiller@a.example', '- - - 1'],
    ['COLLABORATEUR', 'name.orvantisCo', COLLABORATOR_SERVICE_PHONE, expect.any(String), '- grouped callback 2'],
    ['DIRECT', 'name.PMC', REMOTE_CENTRE_PHONE, null, '- grouped callback 2'],
    ['PMC_IARD', 'name.PMC', REMOTE_CENTRE_PHONE, REMOTE_CENTRE_EMAIL, '- grouped callback 2'],
    ['INCONNU', 'name.orvantis', undefined, null, '- - - 0'],
  ])('of the network %s is %s', (network, name, phone, email, rest) => {
    const contact = contactOf(intermediary(network));
    const hours = contact.weekSplittedHours ? 'daily' : contact.weekGroupedHours ? 'grouped' : '-';
    // The flag for showing hours must agree with the rows that are really there.
    expect(contact).toMatchObject({ name, email, displayOpeningHours: hours !== '-' });
    expect(contact.phone).toBe(phone);
    const found = [
      contact.displayLocation ? 'office' : '-',
      hours,
      contact.hasCallback ? 'callback' : '-',
      contact.sideContentHelps.length,
    ];
    expect(found.join(' ')).toBe(rest);
  });

  it('has an address made of the lines that are filled', () => {
    expect(contactOf(intermediary('AGENT')).address).toEqual({ line1: 'A', line2: 'B', line3: 'B - C' });
  });

  it.each([
    ['AGENT', '97200', 'America/Martinique'],
    ['AGENT', '69003', 'Europe/Paris'],
    ['DIRECT', '97200', 'Europe/Paris'],
  ])('of the network %s with the postcode %s has the time zone %s', (network, ligne4, timeZone) => {
    const given = intermediary(network);
    // The street line holds a number that looks like a postcode. The lines are searched from last
    // to first, "VILLE 97200 12 route 69003", so 97200 is found first and its digits 972 give
    // Martinique. For DIRECT the office's address isn't considered, which leaves Paris.
    given.bureau!.adresse = { ligne3: '12 route 69003', ligne4, ligne5: 'VILLE' };
    expect(contactOf(given).timeZone).toBe(timeZone);
  });

  // A closed Saturday loses its row but still produces a weekend entry, while a Saturday missing
  // from the record produces neither. Without any day the rows are undefined, not an empty list.
  it.each([
    ['no Saturday', week, 5, undefined],
    ['closed on Saturday', { ...week, samedi: { heureOuverture1: 'ND' } }, 5, 'weekend'],
    ['open on Saturday', { ...week, samedi: day }, 6, 'sunday'],
    ['no hours at all', {}, undefined, undefined],
  ])('has opening hours: %s', (_, hours, days, weekend) => {
    const { weekSplittedHours, weekendHours } = contactOf(intermediary('AGENT', hours));
    expect([weekSplittedHours?.length, weekendHours?.weekenddays]).toEqual([days, weekend]);
  });

  it('tells if an opening time is not available', () => {
    const { weekSplittedHours } = contactOf(intermediary('LFA', { lundi: { heureOuverture1: 'ND', heureFermeture1: null } }));
    // Only the marker "ND" is translated; null and missing times pass through unchanged.
    expect(weekSplittedHours).toEqual([{ weekdays: 'monday', time1: 'notAvailable', time2: null, time3: undefined, time4: undefined }]);
  });

  // For COURTIER the affiliation makes no difference. AGENT gives null because its customers call
  // the office, for which the insurer has no number of its own.
  it.each([
    ['AGENT', false, null],
    ['SALARIE', true, HEALTH_RELATIONS_PHONE],
    ['COURTIER', false, HEALTH_RELATIONS_PHONE],
    ['DIRECT', false, REMOTE_CENTRE_PHONE],
  ])("of the network %s comes with the insurer's own phone number, if there is one", (network, isAffiliated, phone) => {
    expect(IntermediaryHelper.getPhone(network, isAffiliated)).toBe(phone);
  });

  it('is an adviser if there is a mobile phone number or an e-mail address', () => {
    // The adviser's `numeroTelephone` is always set, and so is the office's e-mail address, yet
    // the last case is false: neither of them counts.
    const has = (telephoneMobile?: string, email?: string) =>
      IntermediaryHelper.hasCounselor([{ ...intermediary('SALARIE'), email }], {
        conseillerCommercial: { numeroTelephone: '01', telephoneMobile },
      });
    expect([has('06'), has(undefined, 'a@b.example'), has()]).toEqual([true, true, false]);
  });

  it("the customer counts as the group's staff only if all contracts come from the employer", () => {
    const contracts = ['1', '15'].map((contractType) => ({ systemeOrigine: '04', contractType }) as Contract);
    const staff = { donneesAffilie: { flagAffilieUES: true } };
    expect(IntermediaryHelper.isUESAffiliated(staff, contracts)).toBe(true);
    // The staff flag is still set here; a single contract from elsewhere is enough to turn the
    // answer to false.
    expect(IntermediaryHelper.isUESAffiliated(staff, [...contracts, { systemeOrigine: '10' } as Contract])).toBe(false);
  });
});
