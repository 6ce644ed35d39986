/*
 * Checks which services customers are offered and whom they can contact. Small builders make a
 * customer view with a profile, contracts, employer data and a network, with defaults that pass
 * the common conditions, so that a case only states what matters to it. Each service case runs one
 * rule on one view, while the contact cases run two rules on the same customer and intermediary to
 * show how the two answers combine.
 */
import type {
  AffiliateData,
  ClientReferent,
  Contract,
  GeneralCustomerData,
  Intermediary,
  VisionClient,
} from 'app/customer/api/customer-records';
import * as rules from './service-eligibility';

/**
 * Active by default, as the service rules ignore contracts that aren't. The digital protection
 * cases also rely on the origin system "10", which they don't set themselves.
 */
const contract = (familleProduit: string, rest: Partial<Contract> = {}) =>
  ({ numero: '1', actif: true, systemeOrigine: '10', categorieFamille: { familleProduit }, ...rest }) as Contract;

const view = (
  profil: string,
  listeContrats: Contract[] = [],
  donneesAffilie?: AffiliateData,
  rest: Partial<VisionClient> & { reseau?: string } = {},
): VisionClient => {
  // The network is AGENT unless a case names another, which is why the risk prevention case passes
  // without one and the CGPI case has to set it.
  const infosGeneralesClient: GeneralCustomerData = { profil, reseau: { code: '', libelle: rest.reseau ?? 'AGENT' } };
  return { clientReferent: { infosGeneralesClient, donneesAffilie }, listeContrats, ...rest };
};

const health = [contract('sante-salarie')];
/**
 * One case passes the code with a space at its end, "256A ", and still has to match.
 */
const cyber = (csd: string, dateEffet: string) => [contract('protection-numerique', { codeCie: '01', csd, dateEffet })];
const member: AffiliateData = { idsRceEntreprisesAffilie: ['1'], statutPulsariaEntreprise: 2, statutPulsariaAffilie: 3 };
/**
 * Fails both conditions of the programme: there is no employer and the company's status isn't an
 * accepted one.
 */
const noMember: AffiliateData = { idsRceEntreprisesAffilie: [], statutPulsariaEntreprise: 1, statutPulsariaAffilie: 1 };

describe('customers are offered', () => {
  // Some cases come in pairs that differ in one condition. Delegated management refuses the white
  // card but not teleconsultation. A protection contract from 12/09/2022 is accepted and one from
  // the day before isn't, while digital prevention passes with an empty date because it checks
  // none.
  it.each<[string, (view: VisionClient) => boolean, VisionClient, boolean]>([
    ['teleconsultation', rules.isTeleconsultationIndividualEligible, view('PART', health, { gestionDeleguee: true }), true],
    ['no individual teleconsultation as a company', rules.isTeleconsultationIndividualEligible, view('PE', health), false],
    ['teleconsultation for staff', rules.isTeleconsultationCompanyEligible, view('PE', health), true],
    ['the white card', rules.isWhiteCardIndividualEligible, view('PRO', health), true],
    ['no white card under delegation', rules.isWhiteCardIndividualEligible, view('PART', health, { gestionDeleguee: true }), false],
    ['no white card without health contract', rules.isWhiteCardCompanyEligible, view('PE', [contract('habitation')]), false],
    ['risk prevention', rules.isTogetherRiskwellEligible, view('PART', [contract('habitation')]), true],
    ['no risk prevention in other networks', rules.isTogetherRiskwellEligible, view('PART', health, undefined, { reseau: 'CGPI' }), false],
    ['digital protection', rules.isCyberProtectionEligible, view('PART', cyber('256A ', '12092022')), true],
    ['no digital protection for an older contract', rules.isCyberProtectionEligible, view('PART', cyber('256B', '11092022')), false],
    ['digital prevention', rules.isCyberPreventionEligible, view('PE', cyber('263A', '')), true],
    ['the wellness programme', rules.isPulsariaAffiliateEligible, view('PART', [], member), true],
    ['no wellness programme without an employer', rules.isPulsariaAffiliateEligible, view('PART', [], noMember), false],
    ['the wellness programme for companies', rules.isPulsariaCompanyEligible, view('ENT', [], { eligiblePulsariaEntreprise: true }), true],
  ])('%s', (_, isEligible, given, shouldBe) => expect(isEligible(given)).toBe(shouldBe));

  it('the wellness programme if another record of the same person has it', () => {
    // The customer's own record isn't eligible and the first duplicate has no employer data, so
    // the search must get past both to reach the status 3 of the second duplicate.
    const given = view('PART', [], noMember, { listeClientsDoublons: [{}, { donneesAffilie: member }] });
    expect(rules.isPulsariaAffiliateEligible(given)).toBe(true);
    expect(rules.getPulsariaAffiliateActivationStatus(given)).toBe(3);
    // The status 1 of a record that isn't eligible must not be returned.
    expect(rules.getPulsariaAffiliateActivationStatus(view('PART', [], noMember))).toBeUndefined();
  });
});

describe('customers can contact', () => {
  const intermediary = (libelle: string, rest: Partial<Intermediary> = {}): Intermediary => ({
    codeIntermediaire: '1',
    reseau: { code: '', libelle },
    bureau: {},
    ...rest,
  });
  // Both flags are an explicit false, because the contact rules treat a missing flag as unknown
  // and not as false.
  const customer = (reseau: string, rest: Partial<ClientReferent> = {}): ClientReferent => ({
    infosGeneralesClient: { reseau: { code: '', libelle: reseau } },
    donneesAffilie: { flagAffilieUES: false, gestionDeleguee: false },
    ...rest,
  });
  // The mobile number is enough to reach the adviser, so the intermediary needs no email here.
  const adviser = { conseillerCommercial: { nom: 'Roy', telephoneMobile: '06' } };

  // The two booleans are the expected answers for the intermediary and for the customer service.
  // They aren't opposites: a salaried adviser gives both, and an unknown affiliation gives
  // neither.
  it.each<[string, ClientReferent, Intermediary, boolean, boolean]>([
    ['an office', customer('AGENT'), intermediary('AGENT'), true, false],
    ['an adviser, and the customer service', customer('SALARIE', adviser), intermediary('SALARIE'), true, true],
    ['only the customer service if the adviser is unknown', customer('SALARIE'), intermediary('SALARIE'), false, true],
    ['only the customer service without a network', customer(''), intermediary('', { bureau: undefined }), false, true],
    ['no office if the affiliation is unknown', customer('AGENT', { donneesAffilie: undefined }), intermediary('AGENT'), false, false],
  ])('%s', (_, given, first, hasIntermediary, hasCustomerService) => {
    const contacts = [rules.hasContractEligibleForContact(health, given, first), rules.hasContactServiceClient(given, first)];
    expect(contacts).toEqual([hasIntermediary, hasCustomerService]);
  });
});
