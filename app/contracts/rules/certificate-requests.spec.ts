/*
 * Checks which certificates a customer may request for a contract, and the structure of the
 * request that is sent for one. Small builders supply a contract and a customer, and the tests
 * vary the product, company, network or answers. Two helpers reduce the nested request to its
 * sections and to plain key-value pairs, so that expectations stay readable.
 */
import type { EaiField, EaiRubric } from 'app/core/requests/eai-request';
import type { ClientReferent, Contract } from 'app/customer/api/customer-records';
import { ModalRPA, RpaInvolvedPerson, buildEaiRequest, certificatesOf, isRPAEligibleNetwork } from './certificate-requests';

/**
 * The company code defaults to '01'; the case about another company overrides it with '76'.
 */
const contract = (familleProduit: string, csd: string, codeCie = '01'): Contract => ({
  numero: 'A/1',
  actif: true,
  systemeOrigine: '10',
  codeCie,
  codePtf: '001',
  csd,
  categorieFamille: { familleProduit },
});
/**
 * Has a mobile number but no email address, which the request tests below rely on.
 */
const customer: ClientReferent = {
  infosGeneralesClient: { nom: 'Roy', prenom: 'Léa', reseau: { code: 'CR01', libelle: 'AGENT' } },
  contactPerso: { telPortable: '0600000000' },
};
const home = contract('habitation', '229K');

describe('certificates', () => {
  // The last column lists the expected certificates by name, separated by spaces. The product code
  // with a trailing space must still be recognised.
  it.each([
    ['a home contract', home, 'AGENT', true, 'ATTESTATION_RC TELETRAVAIL ASSISTANCE_MATERNELLE VOYAGE_VILLEGIATURE SALLE_FETE'],
    ['accident cover whose product code is padded', contract('accidents-vie', '230D '), 'SALARIE', true, 'GAV'],
    ['no contract of another company', contract('habitation', '229K', '76'), 'AGENT', true, ''],
    ['no other product', contract('habitation', '230D'), 'AGENT', true, ''],
    ['no customer without a mobile number', home, 'AGENT', false, ''],
    ['no customer of another network', home, 'DIRECT', true, ''],
  ])('are offered for %s', (_, given, reseau, hasMobile, names) => {
    const offered = certificatesOf(given, isRPAEligibleNetwork({ reseau }), hasMobile);
    // An empty column splits into one empty name, which matches no certificate; flatMap then drops
    // it and the expected list is empty.
    expect(offered).toEqual(names.split(' ').flatMap((name) => ModalRPA[name as keyof typeof ModalRPA] ?? []));
  });

  // Takes the sections from the first child of the root, where the request nests them.
  const sectionsOf = ({ rubriques = [] }: EaiRubric) => rubriques[0].rubriques!;
  // Skips fields without a key, so these are not covered by the expectations.
  const answers = (fields: EaiField[] = []) => Object.fromEntries(fields.filter(({ cle }) => cle).map(({ cle, valeur }) => [cle, valeur]));

  it("are requested with the customer's data, the contract and the answers", () => {
    const form = { startDate: '01/02/2027', endDate: '08/02/2027', address: '1 rue A', postalCode: '75001', city: 'Paris' };
    const request = buildEaiRequest(customer, undefined, home, form, ModalRPA.VOYAGE_VILLEGIATURE);
    // The round trip through JSON leaves plain data without undefined properties, as it would be
    // serialised.
    expect(JSON.parse(JSON.stringify(request.intermediaire))).toEqual({ reseau: 'AGENT', codeCompagnie: '01', codePortefeuille: '001' });
    expect(request.client).toMatchObject({ nom: 'Roy', reference: 'A/1', typeReference: 'CONTRAT', mail: undefined });
    // The sections are taken by position, so their order is part of what is checked.
    const [asked, asker, questions, more] = sectionsOf(request.rubrique);
    expect([asked, asker, questions, more].map(({ id }) => id)).toEqual(['R1F1P1', 'B06', 'B06A01', 'R1F1P2']);
    expect(answers(asked.champs)).toEqual({ LibelleBranche: ['Multirisque Habitation'] });
    // The missing email address appears as a null inside the list of values, not as an absent
    // field.
    expect(answers(asker.champs)).toEqual({ numContrat: ['A/1'], nom: ['Roy'], prenom: ['Léa'], email: [null], tel: ['0600000000'] });
    expect(answers(questions.champs)).toEqual({
      nom: ['Roy'],
      prenom: ['Léa'],
      date_debut: ['01/02/2027'],
      date_fin: ['08/02/2027'],
      adresse: ['1 rue A'],
      code_postal: ['75001'],
      ville: ['Paris'],
    });
  });

  // For children, the name 'x' given in the form must not reach the answers, while empty
  // children's names are kept as empty strings. For a third party, the name and surname are sent
  // instead.
  it.each([
    [
      { involvedPerson: RpaInvolvedPerson.CHILDREN, children: ['Tom Roy', '', ''], name: 'x' },
      { typePerson: ['Mon enfant'], children1: ['Tom Roy'], children2: [''], children3: [''] },
    ],
    [
      { involvedPerson: RpaInvolvedPerson.THIRD_PARTY, name: 'Bel', surname: 'Ana' },
      { typePerson: ['Un tiers'], name: ['Bel'], surname: ['Ana'] },
    ],
  ])('of liability name the persons concerned: %j', (form, given) => {
    const { rubrique } = buildEaiRequest(customer, undefined, home, form, ModalRPA.ATTESTATION_RC);
    // Index 2 is the section of questions, the same position as in the test above.
    expect(answers(sectionsOf(rubrique)[2].champs)).toEqual({ nom: ['Roy'], prenom: ['Léa'], ...given });
  });
});
