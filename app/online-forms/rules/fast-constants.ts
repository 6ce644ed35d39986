/** ID of the section that asks for the branch and the form. Customers don't see it. */
export const FAST_BRANCH_RUBRIC_ID = 'R1F1P1';
export const FAST_BRANCH_QUESTION_ID = '2bfed46825026802231498874ef52f4b3c9015db07e3d152afe7b204fa8acc68';
export const FAST_FORM_QUESTION_ID = '64d51be6998c7d9071f9556b6da585e4c18fc4a74a1c3ff5e200ee705e9b7ebf';

export const BYTES_PER_MO = 1048576;
export const FAST_DEFAULT_ATTACHMENT_SIZE_LIMIT_MO = 30;

export const FAST_YES_NO_VALUES = { yes: 'oui', no: 'non' } as const;
export const FAST_TRUE_FALSE_VALUES = { true: 'Vrai', false: 'Faux' } as const;

/** Type of the reference if a request is made from a contract's page. */
export const FAST_CONTRACT_REFERENCE_TYPE = 'CONTRAT';

/**
 * Questions whose answer tells what the request refers to. If several are answered, the highest `priority` number wins. A request from a
 * contract's page already refers to the contract, which counts like an answer to `numcontrat`.
 */
export const FAST_REFERENCE_TYPE_PRIORITIES = [
  { attribut: 'numrentier', reference: 'RENTIER', priority: 0 },
  { attribut: 'numcontrat', reference: FAST_CONTRACT_REFERENCE_TYPE, priority: 1 },
  { attribut: 'numsinistre', reference: 'SINISTRE', priority: 2 },
  { attribut: 'numdevis', reference: 'SUSPENS', priority: 3 },
  { attribut: 'numticket', reference: 'TICKET', priority: 4 },
];
