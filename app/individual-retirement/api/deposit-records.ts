import type { ExceptionalDepositEligibility } from 'app/contracts/api/retirement-records';
import type { DeductionMethod } from '../rules/deposit-codes';

/** The deposit as it is sent. */
export interface ExceptionalDeposit {
  /** Gross, in euros. */
  montantBrut: number;
  deduction?: 'yes' | 'no';
  deductionMethod?: DeductionMethod;
  /** Follows from the choice of deduction; empty where there is none. */
  compartimentFiscal?: { deductibiliteFiscal?: string; compartimentFiscal?: string };
  repartitionFonds: DepositFundAllocation[];
  /** The split of the periodic contribution. */
  cotisationPeriodique: DepositFundAllocation[];
}

/** What goes to a fund. */
export interface DepositFundAllocation {
  codeISINFonds?: string | null;
  nomFonds?: string;
  codeFamille?: string;
  numeroFonds?: number;
  /** Of the whole deposit. */
  pourcentageRepartition?: number;
  montantInvesti?: number;
  /** An online deposit doesn't go there. */
  exclusion?: boolean;
}

/** The euro fund of a contract. */
export interface RetirementEuroFund {
  contractNumber: string;
  fund: DepositFundAllocation;
}

/** Whether and how a deposit may be made, with the account that pays it. */
export type DepositEligibility = ExceptionalDepositEligibility & {
  coordonneesBancaires?: { nomTitulaireCompte?: string; domiciliation?: string; iban?: string };
};

/** What the deposit starts from. */
export interface ExceptionalDepositAggregatedInfo {
  eligibility: DepositEligibility;
  repartitionFonds?: DepositFundAllocation[];
  contractNumber?: string;
}
