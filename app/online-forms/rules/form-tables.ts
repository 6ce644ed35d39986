/*
 * Holds constant tables that tell which online forms a contract has and which branch of the rules
 * service contains them. Branches and cancellations are looked up by product family, but forms by
 * plain text, as some keys are a family followed by suffixes. The compiler therefore can't catch a
 * misspelled key there, and the lookup gives undefined. A family can be in one table and not in
 * another: `caravaning` has an entry for forms, but no branch. Families can also share a branch,
 * such as B05 for `auto-moto` and `auto-moto-pro`, so a branch doesn't identify a family.
 */
import type { ProductFamily } from 'app/contracts/rules/product-family';

/** Branches of the rules service that contain the forms of each product family. */
export const FAST_BRANCH_ID_BY_PRODUCT_FAMILY: Partial<Record<ProductFamily, string>> = {
  'auto-moto': 'B05',
  'auto-moto-pro': 'B05',
  emprunteur: 'B03',
  epargne: 'B09',
  'accidents-vie': 'B07',
  habitation: 'B06',
  'prevoyance-entreprise': 'B02',
  prevoyance: 'B01',
  'prevoyance-salarie': 'B02',
  'retraite-collective': 'B11',
  'retraite-individuelle': 'B08',
  retraite: 'B08',
  sante: 'B04',
  'sante-salarie': 'B04',
  'sante-entreprise': 'B10',
  multirisques: 'B14',
  'protection-juridique': 'B16',
  'protection-juridique-pro': 'B16',
  'assurance-chiens-chats': 'B22',
  'assurance-animaux-compagnie': 'B22',
  plaisance: 'B19',
  rentes: 'B15',
};

/** Translation keys of form titles, in the order shown. Each page decides where to show its sections. */
export interface FormSections {
  /** Forms to manage the contract. */
  management?: readonly string[];
  /** Forms to request documents. */
  documents?: readonly string[];
  /**
   * Used by `auto-moto`, `auto-moto-pro` and `habitation`, with one form each. As with the other
   * sections, a family without such forms has no list at all, so readers must allow for undefined.
   */
  guaranties?: readonly string[];
  /**
   * Filled only for `sante`, with seven forms. `sante-salarie` and `sante-entreprise` leave it
   * out.
   */
  recipients?: readonly string[];
  /**
   * Filled only for `sante` too, with the forms for hospital care and the birth bonus.
   */
  benefits?: readonly string[];
  /**
   * Holds a single form, the card reissue of `sante`, but is still a list, so the same code can go
   * through any section.
   */
  thirdPartyCard?: readonly string[];
}

/**
 * Comes right after the family and before an affiliation suffix: `prevoyance-salarie`, this suffix
 * and `-active-affiliation` give `prevoyance-salarie-under-direct-management-active-affiliation`.
 * In another order, the key isn't in the table. `prevoyance-entreprise` takes a management suffix
 * alone and has no entry without one.
 */
export const UNDER_DIRECT_MANAGEMENT_SUFFIX = '-under-direct-management';
/**
 * For `prevoyance-entreprise`, this kind has five management forms instead of seven, without the
 * declaration and the extension of an incapacity. For `prevoyance-salarie` with a terminated
 * affiliation, the first two forms have keys under `forms.employeePrevoyance` here, but under
 * `forms.companyPrevoyance` with direct management, so the two entries can't be merged.
 */
export const UNDER_DELEGATED_MANAGEMENT_SUFFIX = '-under-delegated-management';
/**
 * Only `prevoyance-salarie` has keys with an affiliation, and only behind a management suffix.
 * With this one, both kinds of management lead to the same five forms.
 */
export const ACTIVE_AFFILIATION_SUFFIX = '-active-affiliation';
/**
 * Leads to seven forms: the extension of an incapacity and the declaration of an invalidity, then
 * the five for an active affiliation. A key that lacks its suffixes still finds the entry
 * `prevoyance-salarie`, but that one has six forms and another order.
 */
export const TERMINATED_AFFILIATION_SUFFIX = '-terminated-affiliation';
/**
 * Completes `retraite-individuelle`, which has a branch under its plain name, but forms only under
 * a name with one of these two suffixes. This one leads to a separate list instead of
 * `RETIREMENT_FORMS`.
 */
export const FAST_CSD_OVERLOADED_SUFFIX = '-csd-surcharge';
/**
 * The words are in another order than in `-csd-surcharge`, and the key
 * `retraite-individuelle-non-surcharge-csd` is written the same way. If the order is changed here,
 * it must be changed in the table too, or the lookup gives undefined.
 */
export const FAST_CSD_NOT_OVERLOADED_SUFFIX = '-non-surcharge-csd';

/**
 * Both `auto-moto` and `auto-moto-pro` hold this same array, so a form added here appears for
 * both. Like the other shared lists, it must stand above the table, which reads it while the
 * module loads.
 */
const AUTO_DOCUMENTS = ['forms.autoMoto.name.attestationRequest', 'forms.autoMoto.name.schedule', 'forms.autoMoto.name.contractCopy'];
/**
 * Shared by `protection-juridique` and `protection-juridique-pro`, whose entries differ only in
 * management: the first also offers a cancellation. A document for just one of them needs a list
 * of its own.
 */
const LEGAL_PROTECTION_DOCUMENTS = [
  'forms.legalProtection.name.apDuplicateRequest',
  'forms.legalProtection.name.abDuplicateRequest',
  'forms.legalProtection.name.apInfoRequest',
  'forms.legalProtection.name.abInfoRequest',
];
/**
 * The entries for an active affiliation use this array itself, while those for a terminated one
 * copy it behind two more forms. A change here therefore reaches all four entries with a
 * management suffix. It doesn't reach plain `prevoyance-salarie`, which repeats four of these keys
 * in another order and takes its tax upload from `forms.companyPrevoyance`.
 */
const ACTIVE_EMPLOYEE_FORMS = [
  'forms.employeePrevoyance.name.disabilityPensionExtensionWithProfessionalActivity',
  'forms.employeePrevoyance.name.disabilityPensionExtensionWithoutProfessionalActivity',
  'forms.employeePrevoyance.name.medicalCertificate',
  'forms.employeePrevoyance.name.taxUpload',
  'forms.employeePrevoyance.name.professionalSituationChange',
];
/**
 * Used for `retraite` and for `retraite-individuelle-non-surcharge-csd`. The entry with
 * `-csd-surcharge` repeats the banking, prolongement and copy forms, so a change to one of those
 * keys must be made there as well. As this constant has no declared type, a misspelled section
 * name next to a correct one wouldn't be reported when it is put into the table.
 */
const RETIREMENT_FORMS = {
  management: [
    'forms.retirement.name.bankingInfo',
    'forms.retirement.name.prolongement',
    'forms.retirement.name.annuityEstimation',
    'forms.retirement.name.annuityContract',
  ],
  documents: ['forms.retirement.name.madelinAttestation', 'forms.retirement.name.contractsDocumentsCopy'],
};
/**
 * Used for both pet families, which also share branch B22. The cancellation key is repeated in the
 * table of cancellation forms, so both places must change together.
 */
const PET_FORMS = { management: ['forms.pets.death.declaration', 'forms.pets.name.contract.cancellation'] };

/**
 * Forms offered on a contract's page, by product family. Some families have several entries, with suffixes for their kinds of contracts.
 */
export const FAST_FORMS_BY_PRODUCT_FAMILY: Partial<Record<string, FormSections>> = {
  'auto-moto': {
    management: [
      'forms.autoMoto.name.contributionPayback',
      'forms.autoMoto.name.paymentModalities',
      'forms.autoMoto.name.contract.cancellation',
    ],
    documents: AUTO_DOCUMENTS,
    guaranties: ['forms.autoMoto.name.usageGuaranty'],
  },
  'auto-moto-pro': {
    management: ['forms.autoMoto.name.contributionPayback', 'forms.autoMoto.name.paymentSchedule'],
    documents: AUTO_DOCUMENTS,
    guaranties: ['forms.autoMoto.name.usageGuaranty'],
  },
  caravaning: {},
  habitation: {
    management: [
      'forms.habitation.name.paymentSchedule',
      'forms.habitation.name.reinstatementRequest',
      'forms.habitation.name.contract.cancellation',
      'forms.habitation.rc.name.contract.cancellation',
    ],
    documents: ['forms.habitation.name.attestationRequest', 'forms.habitation.name.contractsDocumentsCopy'],
    guaranties: ['forms.habitation.name.guaranty'],
  },
  sante: {
    management: ['forms.health.name.bankingInfo', 'forms.health.name.guarantyRetention', 'forms.health.name.contract.cancellation'],
    recipients: [
      'forms.health.name.add.recipient',
      'forms.health.name.remove.recipient',
      'forms.health.name.recipientRights',
      'forms.health.name.noemieLinkCreation',
      'forms.health.name.noemieLinkDeletion',
      'forms.health.name.changeSocialSecurity',
      'forms.health.name.civilStatus',
    ],
    benefits: ['forms.health.name.hospitalCare', 'forms.health.name.birthBonus'],
    thirdPartyCard: ['forms.health.name.cardReissue'],
    documents: ['forms.health.name.documentRequest', 'forms.health.name.calculationEdition'],
  },
  'sante-salarie': { management: ['forms.health.name.status', 'forms.health.name.guarantyRetention'] },
  'sante-entreprise': {
    management: [
      'forms.company.health.name.mainDueDateExclude.contract.cancellation',
      'forms.company.health.name.atDueDateExclude.contract.cancellation',
      'forms.company.health.name.infraAnnual.contract.cancellation',
    ],
    documents: ['forms.company.health.name.contractsDocumentsCopy'],
  },
  'accidents-vie': {
    management: [
      'forms.lifeAccidents.name.invalidity',
      'forms.lifeAccidents.name.death',
      'forms.lifeAccidents.name.paymentSchedule',
      'forms.lifeAccidents.name.contract.cancellation',
    ],
    documents: ['forms.lifeAccidents.name.attestationRequest', 'forms.lifeAccidents.name.contractsDocumentsCopy'],
  },
  prevoyance: {
    management: [
      'forms.prevoyance.name.workArrestExtension',
      'forms.prevoyance.name.paymentModalities',
      'forms.prevoyance.name.guaranty',
      'forms.prevoyance.name.bankingInfo',
      'forms.prevoyance.name.taxNotices',
      'forms.prevoyance.name.workArrest',
      'forms.prevoyance.name.contract.cancellation',
    ],
    documents: ['forms.prevoyance.name.contractsDocumentsCopy', 'forms.prevoyance.name.madelinAttestation'],
  },
  'prevoyance-salarie': {
    management: [
      'forms.companyPrevoyance.name.incapacityExtension',
      'forms.employeePrevoyance.name.medicalCertificate',
      'forms.employeePrevoyance.name.disabilityPensionExtensionWithProfessionalActivity',
      'forms.employeePrevoyance.name.disabilityPensionExtensionWithoutProfessionalActivity',
      'forms.employeePrevoyance.name.professionalSituationChange',
      'forms.companyPrevoyance.name.taxUpload',
    ],
  },
  'prevoyance-salarie-under-direct-management-active-affiliation': { management: ACTIVE_EMPLOYEE_FORMS },
  'prevoyance-salarie-under-direct-management-terminated-affiliation': {
    management: [
      'forms.companyPrevoyance.name.incapacityExtension',
      'forms.companyPrevoyance.name.invalidityDeclaration',
      ...ACTIVE_EMPLOYEE_FORMS,
    ],
  },
  'prevoyance-salarie-under-delegated-management-active-affiliation': { management: ACTIVE_EMPLOYEE_FORMS },
  'prevoyance-salarie-under-delegated-management-terminated-affiliation': {
    management: [
      'forms.employeePrevoyance.name.incapacityExtension',
      'forms.employeePrevoyance.name.invalidityDeclaration',
      ...ACTIVE_EMPLOYEE_FORMS,
    ],
  },
  'prevoyance-entreprise-under-direct-management': {
    management: [
      'forms.companyPrevoyance.name.incapacityDeclaration',
      'forms.companyPrevoyance.name.invalidityDeclaration',
      'forms.companyPrevoyance.name.deathDeclaration',
      'forms.companyPrevoyance.name.incapacityExtension',
      'forms.companyPrevoyance.name.bankDetailChange',
      'forms.companyPrevoyance.name.mainDueDateExclude.contract.cancellation',
      'forms.companyPrevoyance.name.atDueDate.contract.cancellation',
    ],
    documents: ['forms.companyPrevoyance.name.contractsDocumentsCopy'],
  },
  'prevoyance-entreprise-under-delegated-management': {
    management: [
      'forms.companyPrevoyance.name.invalidityDeclaration',
      'forms.companyPrevoyance.name.deathDeclaration',
      'forms.companyPrevoyance.name.bankDetailChange',
      'forms.companyPrevoyance.name.mainDueDateExclude.contract.cancellation',
      'forms.companyPrevoyance.name.atDueDate.contract.cancellation',
    ],
    documents: ['forms.companyPrevoyance.name.contractsDocumentsCopy'],
  },
  emprunteur: {
    management: ['forms.emprunteur.name.paymentSchedule', 'forms.emprunteur.name.payback', 'forms.emprunteur.name.contract.cancellation'],
    documents: ['forms.emprunteur.name.contractsDocumentsCopy'],
  },
  'protection-juridique': {
    management: ['forms.legalProtection.name.claim.declaration', 'forms.legalProtection.name.contract.cancellation'],
    documents: LEGAL_PROTECTION_DOCUMENTS,
  },
  'protection-juridique-pro': { management: ['forms.legalProtection.name.claim.declaration'], documents: LEGAL_PROTECTION_DOCUMENTS },
  retraite: RETIREMENT_FORMS,
  'retraite-individuelle-non-surcharge-csd': RETIREMENT_FORMS,
  'retraite-individuelle-csd-surcharge': {
    management: [
      'forms.retirement.name.bankingInfo',
      'forms.retirement.name.prolongement',
      'forms.retirement.name.annuityOrCapitalPaymentPerPacte',
      'forms.retirement.name.annuityOrCapitalEstimationPaymentPerPacte',
    ],
    documents: ['forms.retirement.name.perCertificateOnRequest', 'forms.retirement.name.contractsDocumentsCopy'],
  },
  'retraite-collective': {
    management: [
      'forms.collective.retirement.name.civilStatus',
      'forms.collective.retirement.name.estimatePensionForLiquidationWithinSixMonthsArticle83',
      'forms.collective.retirement.name.annuityOfAContractArticle83',
      'forms.collective.retirement.name.exceptionalAffiliateBuyBack',
    ],
  },
  epargne: {
    management: [
      'forms.savings.name.civilStatus',
      'forms.savings.name.bankingInfo',
      'forms.savings.name.scheduleModification',
      'forms.savings.name.arbitration',
    ],
  },
  multirisques: { management: ['forms.multirisks.name.invoicesUpload'] },
  'assurance-chiens-chats': PET_FORMS,
  'assurance-animaux-compagnie': PET_FORMS,
  plaisance: { management: ['forms.plaisance.name.contract.cancellation'] },
  rentes: {
    management: ['forms.annuity.name.proofOfLifeDeposit', 'forms.annuity.name.taxUpload', 'forms.annuity.name.requestTaxDeclaration'],
    documents: ['forms.annuity.name.attestationRequest'],
  },
};

/** Product families whose contracts can be cancelled online, in the order shown, with the name of the link and the forms. */
export const FAST_CANCELLATION_FORMS_BY_PRODUCT_FAMILY: Partial<Record<ProductFamily, { linkName: string; forms: readonly string[] }>> = {
  'auto-moto': { linkName: 'cancel.contract.autoMoto.link.name', forms: ['forms.autoMoto.name.contract.cancellation'] },
  emprunteur: { linkName: 'cancel.contract.emprunteur.link.name', forms: ['forms.emprunteur.name.contract.cancellation'] },
  'accidents-vie': { linkName: 'cancel.contract.lifeAccidents.link.name', forms: ['forms.lifeAccidents.name.contract.cancellation'] },
  habitation: {
    linkName: 'cancel.contract.habitation.link.name',
    forms: ['forms.habitation.name.contract.cancellation', 'forms.habitation.rc.name.contract.cancellation'],
  },
  'prevoyance-entreprise': {
    linkName: 'cancel.contract.companyPrevoyance.link.name',
    forms: [
      'forms.companyPrevoyance.name.mainDueDateExclude.contract.cancellation',
      'forms.companyPrevoyance.name.atDueDate.contract.cancellation',
    ],
  },
  prevoyance: { linkName: 'cancel.contract.prevoyance.link.name', forms: ['forms.prevoyance.name.contract.cancellation'] },
  sante: { linkName: 'cancel.contract.health.link.name', forms: ['forms.health.name.contract.cancellation'] },
  'sante-entreprise': {
    linkName: 'cancel.contract.company.health.link.name',
    forms: [
      'forms.company.health.name.mainDueDateExclude.contract.cancellation',
      'forms.company.health.name.atDueDateExclude.contract.cancellation',
      'forms.company.health.name.infraAnnual.contract.cancellation',
    ],
  },
  'protection-juridique': {
    linkName: 'cancel.contract.legalProtection.link.name',
    forms: ['forms.legalProtection.name.contract.cancellation'],
  },
  'assurance-animaux-compagnie': { linkName: 'cancel.contract.pets.link.name', forms: ['forms.pets.name.contract.cancellation'] },
  plaisance: { linkName: 'cancel.contract.plaisance.link.name', forms: ['forms.plaisance.name.contract.cancellation'] },
};

/** Retirement products that have their own forms, by company. */
export const FAST_OVERLOADED_RETIREMENT_CSD_BY_COMPANY = {
  '32': { eligibleOriginSystem: '02', eligibleCsdList: ['428', '448'] },
  '60': { eligibleOriginSystem: '02', eligibleCsdList: ['428', '448', '467'] },
};
