import type { BankDetails, ContractBankDetails } from 'app/customer/api/personal-data-records';

export interface AffectedContracts {
  eligibleContracts: ContractBankDetails[];
  nonEligibleContracts: ContractBankDetails[];
}

const isPending = ({ coordonneesBancaires = [] }: ContractBankDetails): boolean =>
  coordonneesBancaires.some(({ statutAffectation }) => statutAffectation?.enAttente === true);

/** Returns the annuities that are paid to an account, as entries for the list of contracts. */
const paidAnnuities = ({ rentes = [] }: BankDetails): ContractBankDetails[] =>
  rentes
    .filter(({ coordonneesBancaires }) => coordonneesBancaires?.length)
    .map(({ numRente, precisionRente }) => ({
      numContrat: numRente,
      categorieFamille: { familleProduit: 'de rente' },
      precisionContrat: precisionRente,
    }));

/**
 * Returns the contracts whose account can be changed here, and those that need a form, such as annuities. An eligible contract with a
 * pending change is in neither list.
 */
export function affectedContracts(details: BankDetails): AffectedContracts {
  const { contrats = [] } = details;
  const isEligible = ({ contratEligibiliteModification }: ContractBankDetails) => contratEligibiliteModification !== 'NON_ELIGIBLE';
  return {
    eligibleContracts: contrats.filter((contract) => isEligible(contract) && !isPending(contract)),
    nonEligibleContracts: [...contrats.filter((contract) => !isEligible(contract)), ...paidAnnuities(details)],
  };
}

/** Joins the parts of a name with dots. Between two parts, a line can only break before the dot. */
export const joined = (...parts: (string | undefined)[]): string => parts.filter(Boolean).join(' ●\u00a0');

const PLATE = /^\w\w-\d{3}-\w\w$/;

/** Returns the name of a contract. Its number and a license plate never break across lines, and a house number stays with its street. */
export const contractLabel = ({ categorieFamille, numContrat, precisionContrat }: ContractBankDetails): string =>
  joined(
    `Contrat ${categorieFamille?.familleProduit ?? ''}`.trim(),
    numContrat?.replaceAll(' ', '\u00a0'),
    precisionContrat?.replace(PLATE, (plate) => plate.replaceAll('-', '-\u2060')).replace(/^(\d+) /, '$1\u00a0'),
  );

/** A French IBAN, with or without spaces between its groups. */
export const FRENCH_IBAN_REGEX = /FR[a-zA-Z0-9]{2}\s?([a-zA-Z0-9]{4}\s?){2}([a-zA-Z0-9]{4}\s?)([a-zA-Z0-9]{4}\s?){2}([a-zA-Z0-9]{3})\s?/;
