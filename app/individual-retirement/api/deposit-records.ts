import type { ExceptionalDepositEligibility } from 'app/contracts/api/retirement-records';
import type { DeductionMethod } from '../rules/deposit-codes';

/** A deposit, as it is sent to the back end. */
export interface ExceptionalDeposit {
  /** Gross amount in euros. */
  montantBrut: number;
  deduction?: 'yes' | 'no';
  deductionMethod?: DeductionMethod;
  /** Tax data that follow from the customer's choice of a deduction. Empty if there is no such choice. */
  compartimentFiscal?: { deductibiliteFiscal?: string; compartimentFiscal?: string };
  repartitionFonds: DepositFundAllocation[];
  /** The split of the periodic contribution between the funds. */
  cotisationPeriodique: DepositFundAllocation[];
}

/** The part of a deposit that goes to a fund. */
export interface DepositFundAllocation {
  codeISINFonds?: string | null;
  nomFonds?: string;
  codeFamille?: string;
  numeroFonds?: number;
  /** Percentage of the whole deposit. */
  pourcentageRepartition?: number;
  montantInvesti?: number;
  /** Whether online deposits exclude this fund. */
  exclusion?: boolean;
}

/** The euro fund of a contract. */
export interface RetirementEuroFund {
  contractNumber: string;
  fund: DepositFundAllocation;
}

/** Whether a deposit is allowed and under which rules, with the account that pays. */
export type DepositEligibility = ExceptionalDepositEligibility & {
  coordonneesBancaires?: { nomTitulaireCompte?: string; domiciliation?: string; iban?: string };
};

/** The data with which a deposit starts. */
export interface ExceptionalDepositAggregatedInfo {
  eligibility: DepositEligibility;
  repartitionFonds?: DepositFundAllocation[];
  contractNumber?: string;
}
