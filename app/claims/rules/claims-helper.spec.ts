/*
 * Checks how claim records are turned into what the customer sees: status, progress steps, contact
 * details and links. The last tests cover the data that is added to the document for the claims
 * engine. They share one minimal document, which works only because the filling functions return
 * copies.
 */
import type { ClientReferent, Contract } from 'app/customer/api/customer-records';
import type { ClaimWorkflowDetail } from '../api/claim-records';
import type { ClaimsPathPayload } from '../api/claims-path-records';
import * as ClaimsHelper from './claims-helper';
import { fillContractInfosInPayload, fillCustomerInfosInPayload } from './claims-path';

describe('claims', () => {
  // The status "6" is in neither list, so such a claim is neither active nor closed.
  it.each([
    ['D', true, false],
    ['B', false, true],
    ['6', false, false],
  ])('with the status %s are active: %s, closed: %s', (statut, isActive, isClosed) => {
    expect([ClaimsHelper.isActiveClaim({ statut }), ClaimsHelper.isClosedClaim({ statut })]).toEqual([isActive, isClosed]);
  });

  const workflow = (...statuses: string[]): ClaimWorkflowDetail => ({
    workflow: { step: statuses.map((status, at) => ({ label: `${at + 1}`, order: at + 1, status })) },
  });

  // The active step with the highest order is the current one: with 1 and 2 active, step 1 is
  // completed and step 3 uncompleted. If none is active, the first step is current.
  it.each([
    [workflow('ACTIVE', 'ACTIVE', 'INACTIVE'), ['completed', 'current', 'uncompleted']],
    [workflow('INACTIVE', 'INACTIVE'), ['current', 'uncompleted']],
    [{}, []],
  ])('show which steps are completed: %j', (detail, statuses) => {
    expect(ClaimsHelper.buildClaimStep(detail).map(({ status }) => status)).toEqual(statuses);
  });

  it('group the details of a step by the time of their record', () => {
    // The records of the times "a" and "b" alternate, so grouping can't rely on neighbours. A date
    // without a value is shown as "-", as for an appointment that isn't fixed yet, while a text
    // without a value ("Garage") is left out.
    const attribute = [
      { label: 'Le', type: 'Date' as const, value: '2026-11-30T00:00:00', timestamp: 'a' },
      { label: 'Montant', type: 'String' as const, value: '120 €', timestamp: 'b' },
      { label: 'Par', type: 'String' as const, value: 'Léa', timestamp: 'a' },
      { label: 'Rendez-vous', type: 'Date' as const, timestamp: 'b' },
      { label: 'Garage', type: 'String' as const, timestamp: 'b' },
    ];
    // Both events have the same attributes. The one that isn't reached must add nothing, or there
    // would be four substeps instead of two.
    const stepEventList = [
      { label: 'Expertise', status: 'TERMINATED' as const, attribute },
      { label: 'Règlement', status: 'NOT_REACHED' as const, attribute },
    ];
    const [{ substeps }] = ClaimsHelper.buildClaimStep({ workflow: { step: [{ label: '', order: 1, status: 'ACTIVE', stepEventList }] } });
    expect(substeps?.map((step) => step.claimDescriptionText)).toEqual([
      'Le : 30/11/2026 ● Par : Léa',
      'Montant : 120 € ● Rendez-vous : -',
    ]);
  });

  // Only the values 0 and 1 of Pouvregint give a contact. Without a site the value is undefined,
  // which equals neither.
  it.each([
    [{ Pouvregint: 1, Telsite: '01' }, { Telsite: '01' }],
    [{ Pouvregint: 2, Telsite: '01' }, undefined],
    [undefined, undefined],
  ])('have the handling site as contact only if it deals with customers itself: %j', (Sortie, contact) => {
    const answer = { calculPouvoirsIntermediaireV2Response: { calculPouvoirsIntermediaireV2Result: { Sortie } } };
    // The contact also has a Mailsite key that is undefined here; toEqual ignores such keys.
    expect(ClaimsHelper.getContactInformationForNonAdjusterCustomer(answer)).toEqual(contact);
  });

  // If the searched text doesn't occur, the insertion goes to the very start, as the second row
  // shows.
  it.each([
    ['a href="b" href="c"', 'a href="b" target="_blank" href="c"'],
    ['none', ' target="_blank"none'],
  ])('open the last link of a text in a new window: %s', (text, changed) => {
    expect(ClaimsHelper.insertBeforeLastOccurrence(text, ' href', ' target="_blank"')).toBe(changed);
  });

  const payload = { __DecisionID__: '1', parcoursIndemnisation: { elements: [] } } as unknown as ClaimsPathPayload;
  // Has data for a home and for a vehicle at once, so that each row can show that those of the
  // other family are left out.
  const declaration = {
    product: { numero: 'A/1', codeCie: '01', csd: '259F' } as Contract,
    customer: { email: 'a@b.example', majEmail: true, quality: 'LOCATAIRE', rentFurnished: 'Non' },
    vehicle: { type: 'caravane', immatriculation: 'AA-123-AA' },
  };

  it.each([
    ['MRH', { qualiteAssure: 'LOCATAIRE', locationMeuble: 'NON' }],
    ['AUTO', { bienAssure: 'caravane', immatriculationAssure: 'AA-123-AA' }],
  ])('send the engine only the data of their own family: %s', (family, own) => {
    const { parcoursIndemnisation } = fillContractInfosInPayload(payload, declaration, family);
    // The JSON round trip drops undefined members, such as the phone number that the declaration
    // lacks. The date is checked by its form only, as it changes with the day of the run.
    expect(JSON.parse(JSON.stringify(parcoursIndemnisation))).toEqual({
      elements: [],
      ciecodc: '01',
      catdetx: '259F',
      numeroContratAssure: 'A/1',
      emailAssure: 'a@b.example',
      majEmail: 'OUI',
      majTelephone: 'NON',
      dateDuJour: expect.stringMatching(/^\d{4}-\d\d-\d\d$/),
      ...own,
    });
    // Both rows use the same payload, so a change made in place would leak from one into the
    // other.
    expect(payload.parcoursIndemnisation).toEqual({ elements: [] });
  });

  it('send the engine the name of the insured person even without an address', () => {
    const customer: ClientReferent = { infosGeneralesClient: { nom: 'Roy', civiliteCient: '02' } };
    const sent = JSON.parse(JSON.stringify(fillCustomerInfosInPayload(payload, customer).parcoursIndemnisation));
    // The address is built even if the profile has none. Its members are then all undefined, which
    // leaves an empty object in the JSON.
    expect(sent).toEqual({ elements: [], nomAssure: 'Roy', civiliteAssure: '02', adresseAssure: {} });
  });
});
