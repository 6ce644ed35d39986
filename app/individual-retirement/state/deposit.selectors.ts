import { StateToken, createSelector } from '@ngxs/store';
import { contractByNumber, retirementEuroFunds } from 'app/contracts/state/contract.selectors';
import { selectorOf } from 'app/core/state/selector-of';
import type { Contract } from 'app/customer/api/customer-records';
import type { DepositEligibility, DepositFundAllocation, ExceptionalDeposit, RetirementEuroFund } from '../api/deposit-records';
import {
  DEDUCTION_METHOD_PRODUCT_CODES,
  ManagementMode,
  type RepartitionMethod,
  RepartitionUcEuro,
  YES_NO_DEDUCTION_PRODUCT_CODE,
  isManagedProfile as isManaged,
} from '../rules/deposit-codes';

/** How the customer splits the deposit between the funds, as entered in the form. */
export interface ChosenSplit {
  repartitionMethod: RepartitionMethod;
  fondUc: string;
  fondEuro: string;
}

export interface ExceptionalDepositStateModel {
  eligibility: DepositEligibility;
  /** The deposit as it will be sent. */
  deposit: ExceptionalDeposit;
  /** Percentage of the deposit that goes to the funds other than the euro fund. */
  repartitionUc: number;
  contractNumber: string;
  /** Whether the customer has confirmed the bank account and the phone number. */
  isChecked: boolean;
  /** Whether the customer has agreed to the deposit in its current version. */
  isAgreed: boolean;
  /** The customer's answers on the page that splits the deposit between the funds, submitted or not. */
  chosenSplit?: ChosenSplit;
  /** Outcome of the last deposit that was sent. */
  outcome?: 'recorded' | 'refused';
}

export const DEPOSIT = new StateToken<ExceptionalDepositStateModel>('deposit');
const select = selectorOf(DEPOSIT);

const field = <Name extends keyof ExceptionalDepositStateModel>(name: Name) =>
  select((state): ExceptionalDepositStateModel[Name] => state[name]);

export const currentContractNumber = field('contractNumber');
export const eligibility = field('eligibility');
export const deposit = field('deposit');
export const repartitionUc = field('repartitionUc');
export const isChecked = field('isChecked');
export const isAgreed = field('isAgreed');
export const chosenSplit = field('chosenSplit');
export const outcome = field('outcome');

/** Amount that can still be paid in this tax year. Undefined if the contract has no limit. */
export const montantRestantPossibleAnneeFiscale = createSelector(
  [eligibility],
  ({ reglesCotisations }: DepositEligibility) => reglesCotisations?.montantRestantPossibleAnneeFiscale,
);

const managementMode = createSelector([eligibility], ({ reglesRepartitions }: DepositEligibility) => reglesRepartitions?.modeGestion);
export const isManagedProfile = createSelector([managementMode], isManaged);
export const isSecuredProfile = createSelector([managementMode], (mode: string | undefined) => mode === ManagementMode.SECURE);
export const isFreeProfile = createSelector([managementMode], (mode: string | undefined) => mode === ManagementMode.LIBRE);

export const isOnlyEURORepartition = createSelector(
  [eligibility],
  ({ reglesRepartitions }: DepositEligibility) => reglesRepartitions?.repartitionUCEuro === RepartitionUcEuro.EURO,
);

export const repartitionsFonds = createSelector([deposit], ({ repartitionFonds }: ExceptionalDeposit) => repartitionFonds);

/** A list with the contract's euro fund. Empty if there is none. */
export const repartitionsFondsEuro = createSelector(
  [retirementEuroFunds, currentContractNumber],
  (euroFunds: RetirementEuroFund[], number: string): DepositFundAllocation[] =>
    euroFunds
      .filter(({ contractNumber }) => contractNumber === number)
      .slice(0, 1)
      .map(({ fund }) => fund),
);

export const repartitionsFondsUC = createSelector(
  [repartitionsFonds, repartitionsFondsEuro],
  (lines: DepositFundAllocation[], [euroFund]: DepositFundAllocation[]) =>
    euroFund ? lines.filter(({ numeroFonds }) => numeroFonds !== euroFund.numeroFonds) : lines,
);

export const hasFundUC = createSelector([repartitionsFondsUC], (lines: DepositFundAllocation[]) => lines.length > 0);

/** Whether a deposit on the contract can be deducted from the taxable income and the contract's product is one of `products`. */
const isDeductible =
  (...products: string[]) =>
  (number: string) =>
    createSelector(
      [eligibility, contractByNumber(number)],
      ({ fiscaliteDTO }: DepositEligibility, contract: Contract | undefined) =>
        !!fiscaliteDTO?.eligibiliteDeductionRevenus && products.includes(contract?.codeProduit ?? ''),
    );

export const isEligibleDeduction = isDeductible(YES_NO_DEDUCTION_PRODUCT_CODE, ...DEDUCTION_METHOD_PRODUCT_CODES);
export const isEligibleDeductionCodeContrat467 = isDeductible(YES_NO_DEDUCTION_PRODUCT_CODE);
export const isEligibleDeductionCodeContrat448or428 = isDeductible(...DEDUCTION_METHOD_PRODUCT_CODES);
