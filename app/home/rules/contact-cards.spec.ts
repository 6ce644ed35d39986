/*
 * Checks which contact cards a customer gets, in which order, and when a card offers a call back.
 * Small builders make customer records that differ only in what matters to a case: contracts,
 * annuities, network and intermediary. The real eligibility rules run on these records, so a
 * change in those rules can also make these tests fail.
 */
import type { VisionClient } from 'app/customer/api/customer-records';
import { contactCards } from './contact-cards';

const contract = (familleProduit: string, systemeOrigine = '01') => ({
  numero: '1',
  actif: true,
  systemeOrigine,
  categorieFamille: { familleProduit },
});
const HEALTH = contract('sante');
const CAR = contract('auto-moto');
const COMPANY_HEALTH = { ...contract('sante-entreprise', '04'), contractType: '1' };
/**
 * Differs from the running contract only by its end date. `actif` stays true, so these cases
 * depend on the date.
 */
const ENDED_COMPANY_HEALTH = { ...COMPANY_HEALTH, dateResiliation: '31122020' };
const agent = {
  codeIntermediaire: '0069031',
  reseau: { code: 'CR01', libelle: 'AGENT' },
  flagDemandeDeRappel: true,
  bureau: { nom: 'Agence', telephone1: '0199000001' },
};
/**
 * Has no phone number, no email address and no call back, so the card fails `canBeReached`.
 */
const unreachable = { ...agent, flagDemandeDeRappel: false, bureau: { nom: 'Agence' } };

/**
 * `change` is spread last, so it could also replace the whole `clientReferent`. Without a network,
 * the general information is left empty.
 */
const view = (network: string | undefined, change: Partial<VisionClient>): VisionClient => ({
  clientReferent: {
    infosGeneralesClient: network ? { reseau: { code: 'X', libelle: network } } : {},
    donneesAffilie: { flagAffilieUES: false, gestionDeleguee: false },
  },
  ...change,
});
/**
 * Has an intermediary in the records, yet the expected lists for staff never contain "Agence".
 */
const staff: VisionClient = {
  clientReferent: {
    infosGeneralesClient: { reseau: { code: 'X', libelle: 'COLLABORATEUR' } },
    donneesAffilie: { flagAffilieUES: true, gestionDeleguee: false },
  },
  listeIntermediaires: [agent],
};
const names = (given: VisionClient) => contactCards(given, (key) => key.replace('intermediary.name.', '')).map(({ name }) => name);

describe('the contacts of a customer', () => {
  // Take the unreachable intermediary with a car and a health contract. The car means that health
  // isn't everything, so the customer service steps in. The customer's own health contract puts
  // the health centre first, and "Agence" comes last. With the health contract alone, the health
  // centre is enough: no customer service is added, and "Agence" keeps the first place. An annuity
  // can be an empty object because `contactCards` itself only looks at whether the list has
  // entries.
  it.each<[string, VisionClient, string[]]>([
    ['a private person', view('AGENT', { listeContrats: [CAR], listeIntermediaires: [agent] }), ['Agence']],
    ['with a health contract', view('AGENT', { listeContrats: [CAR, HEALTH], listeIntermediaires: [agent] }), ['Agence', 'orvantisHealth']],
    [
      'with a health contract of the employer',
      view('AGENT', { listeContrats: [CAR, COMPANY_HEALTH], listeIntermediaires: [agent] }),
      ['orvantisHealth', 'Agence'],
    ],
    [
      'after the end of a health contract of the employer',
      view('AGENT', { listeContrats: [CAR, ENDED_COMPANY_HEALTH], listeIntermediaires: [agent] }),
      ['Agence', 'orvantisHealth'],
    ],
    [
      'after its end, with an annuity',
      view('AGENT', { listeContrats: [ENDED_COMPANY_HEALTH], listeIntermediaires: [agent], listeRentes: [{} as never] }),
      ['Agence', 'serviceRelationClient', 'orvantisHealth'],
    ],
    [
      'after its end, with nothing else',
      view('AGENT', { listeContrats: [ENDED_COMPANY_HEALTH], listeIntermediaires: [agent] }),
      ['orvantisHealth', 'Agence'],
    ],
    [
      "after its end, of the insurer's staff",
      { ...staff, listeContrats: [CAR, ENDED_COMPANY_HEALTH] },
      ['serviceRelationClient', 'orvantisHealth'],
    ],
    ['a collaborator without an intermediary', view('COLLABORATEUR', { listeContrats: [CAR] }), ['serviceRelationClient']],
    [
      'with an annuity',
      view('AGENT', { listeContrats: [], listeIntermediaires: [agent], listeRentes: [{} as never] }),
      ['serviceRelationClient'],
    ],
    ['without a network', view(undefined, {}), ['serviceRelationClient']],
    ["of the insurer's staff, with a car", { ...staff, listeContrats: [CAR, HEALTH] }, ['orvantisHealth', 'serviceRelationClient']],
    ["of the insurer's staff, with health contracts alone", { ...staff, listeContrats: [HEALTH, COMPANY_HEALTH] }, ['orvantisHealth']],
    [
      "with an intermediary who can't be reached",
      view('AGENT', { listeContrats: [CAR, HEALTH], listeIntermediaires: [unreachable] }),
      ['orvantisHealth', 'serviceRelationClient', 'Agence'],
    ],
    [
      "with health contracts alone and an intermediary who can't be reached",
      view('AGENT', { listeContrats: [HEALTH], listeIntermediaires: [unreachable] }),
      ['Agence', 'orvantisHealth'],
    ],
    [
      'whom nobody else can help',
      {
        clientReferent: { ...view('AGENT', {}).clientReferent, donneesAffilie: { flagAffilieUES: false, gestionDeleguee: true } },
        listeContrats: [HEALTH],
        listeIntermediaires: [unreachable],
      },
      ['serviceRelationClient', 'Agence'],
    ],
    ['without contracts', view('AGENT', { listeContrats: [], listeIntermediaires: [agent] }), ['serviceRelationClient']],
  ])('are in the right order: %s', (_, given, found) => {
    // Compares the whole list, so an extra card fails the test just as a wrong order does.
    expect(names(given)).toEqual(found);
  });

  it('only begin with the health centre for a question about insured goods if nothing else is insured', () => {
    // The car rules out "only health", and the question is about goods, so the intermediary stays
    // ahead of the health centre. `String` serves as a translator that returns each key unchanged.
    const company = view('COURTIER', { listeContrats: [CAR, COMPANY_HEALTH], listeIntermediaires: [agent] });
    expect(contactCards(company, String, true)[0].name).toBe('Agence');
    // There is no intermediary here, so the customer service takes the first place.
    const employee = view('SALARIE', { listeContrats: [CAR, COMPANY_HEALTH] });
    expect(contactCards(employee, String, true)[0].name).toBe('intermediary.name.serviceRelationClient');
    // With nothing but health insured, the question about goods makes no difference, and the
    // employer's contract puts the health centre first.
    const onlyHealth = view('COURTIER', { listeContrats: [COMPANY_HEALTH], listeIntermediaires: [agent] });
    expect(contactCards(onlyHealth, String, true)[0].name).toBe('intermediary.name.orvantisHealth');
  });

  // Both conditions must hold. The second row fails through the intermediary's own flag, the third
  // through the network although the flag is set.
  it.each([
    ['AGENT', true, true],
    ['AGENT', false, false],
    ['AGENT HALVERY', true, false],
  ])("offer a call back depending on the network %s and on the intermediary's choice: %s", (libelle, flagDemandeDeRappel, hasCallback) => {
    // Changes the network of the intermediary, while the customer's own network remains "AGENT".
    const intermediary = { ...agent, flagDemandeDeRappel, reseau: { code: 'X', libelle } };
    // The first card is the intermediary's, even without a call back, because the phone number
    // still makes the intermediary reachable and a car contract doesn't bring the health centre
    // forward.
    const [card] = contactCards(view('AGENT', { listeContrats: [CAR], listeIntermediaires: [intermediary] }), String);
    expect(card.hasCallback).toBe(hasCallback);
  });
});
