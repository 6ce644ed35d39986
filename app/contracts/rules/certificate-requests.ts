/*
 * Decides which certificates a contract qualifies for and turns a filled-in form into a request
 * for one. PRODUCTS_BY_FAMILY serves both steps: it limits the offer by product and supplies the
 * branch named in the request. The certificate's key then links a form type with its question
 * builder in QUESTIONS, so the two must change together. buildEaiRequest joins these questions
 * with the general data about customer, contract and intermediary, which buildBaseEaiRequest also
 * returns on its own.
 */
import { asItCame } from 'app/core/http/in-form';
import type { EaiField, EaiRequest, EaiRubric } from 'app/core/requests/eai-request';
import type { ClientReferent, Contract, GeneralCustomerData, Intermediary } from 'app/customer/api/customer-records';
import { NetworkType } from 'app/home/rules/network-types';
import { familyOf } from './contract-helper';
import { productCode } from './matches-product';

/** Certificates that customers can request online. The value is the prefix of the translation keys for the form. */
export const ModalRPA = {
  ASSISTANCE_MATERNELLE: 'contract.documents.rpa.assistance_maternelle',
  VOYAGE_VILLEGIATURE: 'contract.documents.rpa.voyage_villegiature',
  SALLE_FETE: 'contract.documents.rpa.salle_fete',
  ATTESTATION_RC: 'contract.documents.rpa.attestation_RC',
  TELETRAVAIL: 'contract.documents.rpa.teletravail',
  GAV: 'contract.documents.rpa.gav',
} as const;
export type ModalRPA = (typeof ModalRPA)[keyof typeof ModalRPA];

/** The person for whom a liability certificate is issued. */
export const RpaInvolvedPerson = { MYSELF: 'Moi', PARTER: 'Mon conjoint', CHILDREN: 'Mon enfant', THIRD_PARTY: 'Un tiers' } as const;

export const RPA_MAX_CHILDREN_COUNT = 5;
export const RPA_RC_CHILDREN_FIELDS_COUNT = 3;

/** What customers fill in, by certificate. Dates are "DD/MM/YYYY" texts. */
export interface CertificateForms {
  [ModalRPA.ASSISTANCE_MATERNELLE]: { nom?: string; nbChildren?: string };
  [ModalRPA.VOYAGE_VILLEGIATURE]: Place & { startDate?: string; endDate?: string };
  [ModalRPA.SALLE_FETE]: Place & { partyDate?: string };
  /** `children` contains full names. For any other person, `name` and `surname` are filled in. */
  [ModalRPA.ATTESTATION_RC]: { involvedPerson?: string; name?: string; surname?: string; children?: string[] };
  [ModalRPA.TELETRAVAIL]: object;
  [ModalRPA.GAV]: { person1?: string; person2?: string; person3?: string; person4?: string };
}

interface Place {
  address?: string;
  postalCode?: string;
  city?: string;
}

interface CertifiedProducts {
  /** The certificates, in the order in which they are offered. */
  modals: ModalRPA[];
  /**
   * Sent as the answer to "Branche ?", so a change here changes the request and not just a label.
   */
  branch: string;
  /**
   * Compared as whole strings with the result of productCode, so a partial code doesn't match.
   */
  csdList: string[];
}

const PRODUCTS_BY_FAMILY = new Map<string, CertifiedProducts>([
  [
    'habitation',
    {
      modals: [
        ModalRPA.ATTESTATION_RC,
        ModalRPA.TELETRAVAIL,
        ModalRPA.ASSISTANCE_MATERNELLE,
        ModalRPA.VOYAGE_VILLEGIATURE,
        ModalRPA.SALLE_FETE,
      ],
      branch: 'Multirisque Habitation',
      csdList: '259U 259V 259W 259X 259D 259Q 259S 2594 2595 2596 2597 2821 2822 2823 2824 259I 259K 259M 259O 229K'.split(' '),
    },
  ],
  ['accidents-vie', { modals: [ModalRPA.GAV], branch: 'Garantie Accident de la Vie', csdList: '230A 230B 230C 230D 230E 229M'.split(' ') }],
]);

const { EMPLOYEE, AGENT, BROKER, COLLABORATOR } = NetworkType;
/**
 * The element type includes undefined so that includes() accepts a missing reseau. The list itself
 * holds just the four networks, which makes a missing user ineligible.
 */
const ELIGIBLE_NETWORKS: (string | undefined)[] = [EMPLOYEE, AGENT, BROKER, COLLABORATOR];

export const isRPAEligibleNetwork = (userInfo: { reseau?: string } | undefined): boolean => ELIGIBLE_NETWORKS.includes(userInfo?.reseau);

/** Returns the certificates offered for a contract. The customer must belong to an eligible sales network and have a mobile number. */
export function certificatesOf(contract: Contract, isEligibleNetwork: boolean, hasMobile: boolean): ModalRPA[] {
  const products = PRODUCTS_BY_FAMILY.get(familyOf(contract));
  // Becomes undefined instead of false if the family has no entry, which counts as ineligible
  // below. A home contract with product 259V can qualify at company '01' but not at '60'.
  const isEligible = isEligibleNetwork && hasMobile && contract.codeCie === '01' && products?.csdList.includes(productCode(contract));
  // The assertion holds because isEligible can be true only if products was found. The array comes
  // straight from the table, so a caller that sorts or changes it would alter the offer for later
  // contracts.
  return isEligible ? products!.modals : [];
}

export function buildEaiRequest<T extends ModalRPA>(
  customer: ClientReferent,
  intermediary: Intermediary | undefined,
  contract: Contract,
  form: CertificateForms[T],
  modal: T,
): EaiRequest {
  return { ...buildBaseEaiRequest(customer, contract, intermediary), rubrique: buildRubriqueEaiRequest(form, modal, contract, customer) };
}

/** Returns a request about a contract, without its questions. */
export function buildBaseEaiRequest(
  customer: ClientReferent,
  contract: Contract,
  intermediary?: Intermediary,
): Omit<EaiRequest, 'rubrique'> {
  const { infosGeneralesClient: general, contactPerso } = asItCame(customer);
  const product = asItCame(contract);
  const agent = asItCame(intermediary);
  // The intermediary is optional, so its values may be undefined. The network's label falls back
  // to the customer's own, also when the agent's label is an empty text, because || is used rather
  // than ??.
  return {
    client: {
      nom: general?.nom,
      prenom: general?.prenom,
      mail: contactPerso?.mail,
      tel: contactPerso?.telPortable,
      reference: contract.numero,
      typeReference: 'CONTRAT',
      codeProduit: product.codeProduit,
      codeSystemeOrigine: product.systemeOrigine,
      dateNaissance: general?.dateNaissance,
      civilite: general?.civiliteCient,
      raisonSociale: general?.raisonSociale,
      idRce: general?.idRce,
    },
    intermediaire: {
      nom: agent?.bureau?.nom,
      reseau: agent?.reseau?.libelle || general?.reseau?.libelle,
      mail: agent?.email,
      tel: agent?.bureau?.telephone1,
      codeCompagnie: product.codeCie,
      codePortefeuille: product.codePtf,
    },
    options: { odm: true, recapitulatif: { generation: true } },
    codeOrigine: 'eci',
    type: 'FAST',
  };
}

type Answer = string | null | undefined;

/**
 * Builds a required field unless rest says otherwise: rest is spread last and so overrides the
 * defaults. A missing answer becomes null but keeps its place: [undefined] gives [null], while a
 * field without answers keeps an empty list.
 */
const field = (type: string, libelle: string, valeur: Answer[], rest: Partial<EaiField> = {}): EaiField => ({
  libelle,
  type,
  obligatoire: true,
  valeur: valeur.map((answer) => answer ?? null),
  sousType: '',
  ...rest,
});
const text = (libelle: string, cle: string, answer: Answer, rest?: Partial<EaiField>) =>
  field('saisir_une_chaine', libelle, [answer], { cle, ...rest });
const date = (libelle: string, cle: string, answer: Answer) => field('saisir_une_date', libelle, [answer], { cle });
/**
 * Has no key by default, unlike text and date, so a caller that needs one passes cle in rest.
 */
const choice = (libelle: string, answer: Answer, rest?: Partial<EaiField>) => field('choix_unique_liste', libelle, [answer], rest);
const heading = (libelle: string) => field('vide', libelle, [], { obligatoire: false });

/**
 * Nests four groups under R1 and R1F1: type of request, asker, questions of the certificate and
 * optional extras. Just the third group depends on modal.
 */
function buildRubriqueEaiRequest<T extends ModalRPA>(
  form: CertificateForms[T],
  modal: T,
  contract: Contract,
  customer: ClientReferent,
): EaiRubric {
  const { infosGeneralesClient: general = {}, contactPerso } = customer;
  const request = [
    choice('Branche ?', PRODUCTS_BY_FAMILY.get(familyOf(contract))?.branch, { cle: 'LibelleBranche' }),
    choice('Quel type de demande souhaitez vous nous faire parvenir ?', 'Demande attestation', { cle: '' }),
  ];
  const asker = [
    field('alphanumerique', 'Numéro de contrat', [contract.numero], { cle: 'numContrat' }),
    text('Nom du contractant/adhérent', 'nom', general.nom),
    text('Prénom du contractant/adhérent', 'prenom', general.prenom),
    field('non_modifiable', 'Email', [contactPerso?.mail], { cle: 'email' }),
    field('saisir_un_nombre', 'Téléphone', [contactPerso?.telPortable], { cle: 'tel' }),
  ];
  const more = [
    field('grand_texte', 'Commentaires', [], { obligatoire: false }),
    field('fichier', 'Avez-vous un document à nous faire parvenir?', [], { obligatoire: false, sousType: 'Pieces diverses' }),
  ];
  const rubriques = [
    { id: 'R1F1P1', libelle: '', champs: request },
    { id: 'B06', libelle: 'Informations du contrat', champs: asker },
    { id: 'B06A01', libelle: 'Demande', champs: QUESTIONS[modal](form, general) },
    { id: 'R1F1P2', libelle: '', champs: more },
  ];
  return { id: 'R1', libelle: '', rubriques: [{ id: 'R1F1', libelle: '', rubriques }] };
}

/**
 * Repeats the asker's keys nom and prenom in another group, so a key alone doesn't identify an
 * answer within the whole request.
 */
const insured = ({ nom, prenom }: GeneralCustomerData) => [
  text("Nom de l'assuré(e)", 'nom', nom),
  text("Prénom de l'assuré(e)", 'prenom', prenom),
];
/**
 * The argument rest reaches only the field for the delivery mode, not the one for the
 * certificate's type.
 */
const certificate = (name: string, rest?: Partial<EaiField>) => [choice("Type d'attestation", name), choice("Mode d'envoi", 'Mail', rest)];

/**
 * The mapped type demands a builder for each certificate and gives it the matching form, so a new
 * entry in ModalRPA fails to compile until its questions exist here.
 */
const QUESTIONS: { [T in ModalRPA]: (form: CertificateForms[T], customer: GeneralCustomerData) => EaiField[] } = {
  // The form's nom is the assistant's name, hence the key nom_assistant; the key nom is already
  // taken by the insured person.
  [ModalRPA.ASSISTANCE_MATERNELLE]: ({ nom, nbChildren }, customer) => [
    ...insured(customer),
    ...certificate('Attestation Assistance maternelle'),
    text("Nom de l'assistant(e)", 'nom_assistant', nom),
    text("Veuillez indiquer le nombre d'enfants gardés", 'nbChildren', nbChildren),
  ],
  [ModalRPA.VOYAGE_VILLEGIATURE]: ({ startDate, endDate, address, postalCode, city }, customer) => [
    ...insured(customer),
    ...certificate('Attestation Voyage et villégiature'),
    date("Date de début de l'attestation.", 'date_debut', startDate),
    date("Date de fin de l'attestation.", 'date_fin', endDate),
    heading('Adresse complète du lieu de séjour'),
    text('Adresse :', 'adresse', address),
    text('Code Postal:', 'code_postal', postalCode),
    text('Ville :', 'ville', city),
  ],
  [ModalRPA.SALLE_FETE]: ({ partyDate, address, postalCode, city }, customer) => [
    ...insured(customer),
    ...certificate('Attestation Salle des fêtes'),
    date('Date de mise à disposition de la salle', 'date_fete', partyDate),
    heading("Veuillez indiquer l'adresse de la salle"),
    text('Adresse', 'adresse', address),
    text('Code Postal', 'code_postal', postalCode),
    text('Ville', 'ville', city),
  ],
  [ModalRPA.TELETRAVAIL]: (_, customer) => [...insured(customer), ...certificate('Attestation Télétravail')],
  // Whether children is present decides the fields, not involvedPerson. Even an empty list counts
  // as present and yields three child fields with null; without a list, a single name and surname
  // are sent.
  [ModalRPA.ATTESTATION_RC]: ({ involvedPerson, name, surname, children }, customer) => [
    ...insured(customer),
    ...certificate('Attestation RC', { cle: null }),
    choice('Souhaitez-vous une attestation pour :', involvedPerson, { cle: 'typePerson' }),
    ...(children
      ? Array.from({ length: RPA_RC_CHILDREN_FIELDS_COUNT }, (_, at) => {
          // With one name entered, children1 holds it and is required, while children2 and
          // children3 are optional and null.
          const rest = { id: `RC_enfant${at + 1}`, obligatoire: at === 0 };
          return text(`Nom et prénom de l'enfant ${at + 1}`, `children${at + 1}`, children[at], rest);
        })
      : [text('Nom de la personne concernée', 'name', name), text('Prénom de la personne concernée', 'surname', surname)]),
  ],
  // Takes no data from the customer: the four persons come from the form, and their fields are
  // optional. The index picks the ordinal, so 0 gives "1ère" and 1 gives "2ème".
  [ModalRPA.GAV]: ({ person1, person2, person3, person4 }) => [
    ...[person1, person2, person3, person4].map((person, at) =>
      text(`Nom et prénom ${at ? `${at + 1}ème` : '1ère'} personne`, `personne${at + 1}`, person, { obligatoire: false }),
    ),
    ...certificate('Demande attestation'),
  ],
};
