import type { BankDetails, ContractBankDetails } from 'app/customer/api/personal-data-records';

export interface AffectedContracts {
  eligibleContracts: ContractBankDetails[];
  nonEligibleContracts: ContractBankDetails[];
}

const isPending = ({ coordonneesBancaires = [] }: ContractBankDetails): boolean =>
  coordonneesBancaires.some(({ statutAffectation }) => statutAffectation?.enAttente === true);

/** The contracts that take a new account here, and those that ask for a form. One whose change is under way is neither. */
export function affectedContracts({ contrats = [] }: BankDetails): AffectedContracts {
  const isEligible = ({ contratEligibiliteModification }: ContractBankDetails) => contratEligibiliteModification !== 'NON_ELIGIBLE';
  return {
    eligibleContracts: contrats.filter((contract) => isEligible(contract) && !isPending(contract)),
    nonEligibleContracts: contrats.filter((contract) => !isEligible(contract)),
  };
}

/** The parts of a name with a dot between them, which stays with what follows. */
export const joined = (...parts: (string | undefined)[]): string => parts.filter(Boolean).join(' ●\u00a0');

const PLATE = /^\w\w-\d{3}-\w\w$/;

/** What names a contract. Its number and a vehicle's plate stay in one piece. */
export const contractLabel = ({ categorieFamille, numContrat, precisionContrat }: ContractBankDetails): string =>
  joined(
    `Contrat ${categorieFamille?.familleProduit ?? ''}`.trim(),
    numContrat?.replaceAll(' ', '\u00a0'),
    precisionContrat?.replace(PLATE, (plate) => plate.replaceAll('-', '-\u2060')),
  );

/** A French account; blanks may stand between its groups. */
export const FRENCH_IBAN_REGEX = /FR[a-zA-Z0-9]{2}\s?([a-zA-Z0-9]{4}\s?){2}([a-zA-Z0-9]{4}\s?)([a-zA-Z0-9]{4}\s?){2}([a-zA-Z0-9]{3})\s?/;
