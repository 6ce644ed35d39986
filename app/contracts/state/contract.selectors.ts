/*
 * Derives what screens need about contracts, annuities, retirement funds and bank details. Two
 * sources feed it: the customer's own data, from the customer info state, and the records in the
 * `contracts` slice, which are filed by number. Simple selectors read one field or record, and
 * others combine them, so that the list of contracts leads to the active ones and these to their
 * families. Functions that take a number return a new selector at each call, with a memory of its
 * own. Nothing here loads data: what isn't there yet shows as undefined, false or an empty list.
 */
import { StateToken, createSelector } from '@ngxs/store';
import { WithLoads, loadStatus } from 'app/core/state/loading';
import { selectorOf } from 'app/core/state/selector-of';
import type { Annuity, Contract } from 'app/customer/api/customer-records';
import type { BankAccountEntry, BankDetails } from 'app/customer/api/personal-data-records';
import * as CustomerInfoSelectors from 'app/customer/state/customer-info.selectors';
import { CustomerInfoState } from 'app/customer/state/customer-info.state';
import type { ExceptionalDepositAggregatedInfo, RetirementEuroFund } from 'app/individual-retirement/api/deposit-records';
import { EURO_FUND_FAMILY_CODE } from 'app/individual-retirement/rules/deposit-codes';
import type { ContractDetail, ContractSummary, PetsContractDetail } from '../api/contract-detail-records';
import type {
  AnnuityDetail,
  ExceptionalDepositEligibility,
  RetirementFundsList,
  RetirementGeneralContractDetails,
  RetirementOperationsList,
  RetirementPensionProjection,
  RetirementSavingsDistribution,
} from '../api/retirement-records';
import type { Rv3100SavingsContractDetails, WzSavingsContractDetails, WzTransaction } from '../api/savings-records';
import { WZ_ORIGIN_SYSTEM } from '../rules/contract-codes';
import * as ContractHelper from '../rules/contract-helper';
import { IbanEligibility, MovementType } from '../rules/enumerations';
import { EMERGENCY_FAMILIES } from '../rules/product-family';

/** Data of single contracts and annuities, by their number. */
export interface ContractRecords {
  /**
   * Every record is filed under the number it was requested for. A number without an entry means
   * that nothing is stored for it.
   */
  summaries: Record<string, ContractSummary>;
  details: Record<string, ContractDetail>;
  petsDetails: Record<string, PetsContractDetail>;
  detailsSavingsWz: Record<string, WzSavingsContractDetails>;
  transactionsWz: Record<string, WzTransaction[]>;
  detailsSavingsRv3100: Record<string, Rv3100SavingsContractDetails>;
  retirementGeneralContractDetails: Record<string, RetirementGeneralContractDetails>;
  retirementSavingsDistributionDetails: Record<string, RetirementSavingsDistribution>;
  retirementPensionProjectionDetails: Record<string, RetirementPensionProjection>;
  retirementOperationsDetails: Record<string, RetirementOperationsList>;
  retirementFundsDetails: Record<string, RetirementFundsList>;
  /**
   * Kept apart from the general details because the two are stored independently;
   * `exceptionalDepositAggregatedInfo` joins them.
   */
  retirementContractsEligibility: Record<string, ExceptionalDepositEligibility>;
  /**
   * Filed by annuity number, unlike the records above, which go by contract number.
   */
  annuities: Record<string, AnnuityDetail>;
}

/**
 * `WithLoads` adds the bookkeeping that `loadStatus` reads, so a record and the status of its
 * request live in the same slice.
 */
export interface ContractStateModel extends ContractRecords, WithLoads {
  /**
   * These four flags tell whether the last request for their data failed, whichever contract it was about. A request that isn't sent
   * because the device is offline doesn't change them.
   */
  hasRetirementSavingsDistributionApiError: boolean;
  hasRetirementPensionProjectionApiError: boolean;
  hasRetirementOperationsApiError: boolean;
  hasRetirementFundsApiError: boolean;

  /** The annuity whose page was opened last. */
  annuityNumber: string;
}

/**
 * The name is the key of this slice in the store. Selectors that list the token as their source
 * receive the whole slice.
 */
export const CONTRACTS = new StateToken<ContractStateModel>('contracts');
const select = selectorOf(CONTRACTS);

type Contracts = Contract[];

// The customer's contracts

/** The contracts that customers see, in the order of the list. */
export const contracts = createSelector(
  [CustomerInfoState.contracts, CustomerInfoSelectors.isCollaborator],
  (received: Contracts | undefined, isCollaborator: boolean): Contracts =>
    ContractHelper.sortContracts(ContractHelper.deleteDuplicateHealthContract(received ?? [], isCollaborator)),
);

/**
 * Filtering keeps the order of `contracts`, so the active and inactive lists are sorted as well.
 */
export const activeContracts = createSelector([contracts], (all: Contracts) => all.filter(ContractHelper.isActiveContract));
export const inactiveContracts = createSelector([contracts], (all: Contracts) => all.filter(ContractHelper.isInactiveContract));

/** Groups of contracts, in the order in which they first appear. */
export type ContractGroups = Partial<Record<string, Contracts>>;

/**
 * Starts a group at its first contract, so no group is ever empty. For contracts 1, 2 and 3 of the
 * families A, B and A, the result is A with 1 and 3, then B with 2. The order relies on JavaScript
 * keeping string keys as inserted, which doesn't hold for names that look like whole numbers.
 */
const groupBy = (all: Contracts, nameOf: (contract: Contract) => string): ContractGroups => {
  const groups: ContractGroups = {};
  for (const contract of all) (groups[nameOf(contract)] ??= []).push(contract);
  return groups;
};

/**
 * Builds on `activeContracts`, so a family whose contracts have all ended has no key here.
 * `isEmergencyEligible` depends on that.
 */
export const activeContractsGroupByFamily = createSelector([activeContracts], (active: Contracts) =>
  groupBy(active, ContractHelper.familyOf),
);

/**
 * Groups contracts by `dematFiliere`, the line of business for which the customer chooses between paper and online documents. Leaves out
 * contracts of the savings platform, which has their documents.
 */
const byDematerializationChannel = (selected: typeof activeContracts) =>
  createSelector([selected], (all: Contracts) =>
    groupBy(
      all.filter(({ systemeOrigine }) => systemeOrigine !== WZ_ORIGIN_SYSTEM),
      ({ categorieFamille }) => categorieFamille?.dematFiliere ?? '',
    ),
  );
/**
 * Contracts without a `dematFiliere` aren't dropped but share one fallback group, so consumers
 * must expect a group that names no line of business.
 */
export const activeContractsGrouppedByDematerializationChannel = byDematerializationChannel(activeContracts);
export const inactiveContractsGrouppedByDematerializationChannel = byDematerializationChannel(inactiveContracts);

/**
 * Testing for the key is enough, since `groupBy` creates a group together with its first contract:
 * a family that is present has at least one active contract.
 */
export const isEmergencyEligible = createSelector([activeContractsGroupByFamily], (groups: ContractGroups) =>
  EMERGENCY_FAMILIES.some((family) => family in groups),
);

/** Also finds a contract that the list leaves out, such as a second health contract, as its refunds are shown. */
export const contractByNumber = (number: string) =>
  createSelector(
    [contracts, CustomerInfoSelectors.contractByNumContract(number)],
    (all: Contracts, received: Contract | undefined) => all.find(({ numero }) => numero === number) ?? received,
  );

/**
 * Annuities in the customer's list are matched by `idRente`, whereas the bank details further down
 * use `numRente`.
 */
export const annuityByNumber = (number: string) =>
  createSelector([CustomerInfoSelectors.annuities], (annuities: Annuity[]) => annuities.find(({ idRente }) => idRente === number));

/**
 * Turns a rule about a contract into a selector by number. An unknown number gives false, whatever
 * the rule.
 */
const passes = (test: (contract: Contract) => boolean) => (number: string) =>
  createSelector([contractByNumber(number)], (contract: Contract | undefined) => !!contract && test(contract));
export const isHealthContractAniAffiliated = passes(ContractHelper.isHealthContractAniAffiliated);
/**
 * Not the negation of the selector above: for a number that isn't found, both are false. Callers
 * that need to know whether the contract exists must check that separately.
 */
export const isHealthContractNotAniAffiliated = passes(ContractHelper.isHealthContractNotAniAffiliated);

// Data of single contracts and annuities

const recordOf =
  <Field extends keyof ContractRecords>(field: Field) =>
  (number: string) =>
    createSelector(
      [CONTRACTS],
      (state: ContractStateModel) =>
        (state[field] as Record<string, ContractRecords[Field][string]>)[number] as ContractRecords[Field][string] | undefined,
    );

/** Returns the load status of data about a single contract or annuity. */
const statusOf = (field: keyof ContractRecords) => (number: string) => select((state) => loadStatus(state, [field, number]));

/**
 * The type of each `recordOf` selector includes undefined, because an index into a `Record` would
 * otherwise claim that every number has an entry.
 */
export const contractSummary = recordOf('summaries');
/** The details by contract number. */
export const contractDetails = select(({ details }) => details);
/** Returns the details of a home, professional or motor contract. */
export const contractDetail = recordOf('details');
/**
 * Looks the status up by the same pair of field and number that locates the record, so the
 * requests for two contracts don't affect each other's status.
 */
export const contractDetailStatus = statusOf('details');
export const petsContractDetail = recordOf('petsDetails');
export const savingsWzContractDetail = recordOf('detailsSavingsWz');
export const transactionsWzContract = recordOf('transactionsWz');
export const savingsRv3100ContractDetail = recordOf('detailsSavingsRv3100');
export const retirementGeneralContractDetail = recordOf('retirementGeneralContractDetails');
export const retirementSavingsDistributionDetail = recordOf('retirementSavingsDistributionDetails');
export const retirementPensionProjectionDetail = recordOf('retirementPensionProjectionDetails');
export const retirementOperationsDetail = recordOf('retirementOperationsDetails');
export const retirementFundsDetail = recordOf('retirementFundsDetails');
export const retirementSavingsDistributionStatus = statusOf('retirementSavingsDistributionDetails');
export const retirementPensionProjectionStatus = statusOf('retirementPensionProjectionDetails');
export const retirementOperationsStatus = statusOf('retirementOperationsDetails');
export const retirementFundsStatus = statusOf('retirementFundsDetails');
/**
 * Holds the back end's whole answer, so an entry alone doesn't mean that a deposit is allowed:
 * `eligible` has to be checked.
 */
export const retirementContractEligibility = recordOf('retirementContractsEligibility');
export const annuityDetail = recordOf('annuities');

/**
 * The type parameter keeps the exact type of the chosen field, so a flag is read as a boolean and
 * the annuity number as a string.
 */
const field = <Field extends keyof ContractStateModel>(name: Field) => select((state): ContractStateModel[Field] => state[name]);

export const hasRetirementSavingsDistributionApiError = field('hasRetirementSavingsDistributionApiError');
export const hasRetirementPensionProjectionApiError = field('hasRetirementPensionProjectionApiError');
export const hasRetirementOperationsApiError = field('hasRetirementOperationsApiError');
export const hasRetirementFundsApiError = field('hasRetirementFundsApiError');
export const getAnnuityNumber = field('annuityNumber');

// Exceptional deposits

export const retirementEuroFunds = createSelector([field('retirementFundsDetails')], (lists: ContractRecords['retirementFundsDetails']) =>
  Object.entries(lists).flatMap(([contractNumber, { listeFonds }]): RetirementEuroFund[] => {
    // Takes the first fund of the euro family; further ones of that family are ignored. The list
    // may be absent from a stored record.
    const euroFund = listeFonds?.find(({ codeFamille }) => codeFamille === EURO_FUND_FAMILY_CODE);
    // `flatMap` drops an empty array, so a contract without a euro fund leaves no gap in the
    // result.
    if (!euroFund) return [];
    // The default replaces an absent `codeIsin` by null, so the field is always set in the result.
    const { codeIsin: codeISINFonds = null, codeFamille, libelle: nomFonds, numeroFonds } = euroFund;
    // Share and amount start at 0 because they describe the deposit to come, not what the fund
    // holds now. The contract number goes along so that `retirementEuroFundDetail` can find the
    // fund again.
    return [{ contractNumber, fund: { codeISINFonds, codeFamille, nomFonds, numeroFonds, pourcentageRepartition: 0, montantInvesti: 0 } }];
  }),
);

/**
 * Searches the funds of all loaded contracts. Undefined means either that the funds of this
 * contract aren't stored or that none of them is a euro fund.
 */
export const retirementEuroFundDetail = (number: string) =>
  createSelector([retirementEuroFunds], (funds: RetirementEuroFund[]) => funds.find(({ contractNumber }) => contractNumber === number));

type Eligibility = ExceptionalDepositEligibility;
type GeneralDetails = RetirementGeneralContractDetails;

/** Returns the data with which a deposit begins, or undefined if the back end hasn't allowed one. */
export const exceptionalDepositAggregatedInfo = (number: string) =>
  createSelector(
    [retirementContractEligibility(number), retirementGeneralContractDetail(number)],
    (eligibility: Eligibility | undefined, general: GeneralDetails | undefined): ExceptionalDepositAggregatedInfo | undefined => {
      // Treats an eligibility that was never requested like a refusal. Callers that must tell them
      // apart need `retirementContractEligibility`.
      if (!eligibility?.eligible) return undefined;
      // The general details may not be there yet. The result is still returned then, with both of
      // these fields undefined.
      const { coordonneesBancaires, repartitionFonds } = general ?? {};
      // The bank accounts come after the spread, so those of the general details win over a field
      // of the same name in the eligibility, even when they are undefined.
      return { eligibility: { ...eligibility, coordonneesBancaires }, repartitionFonds };
    },
  );

// Bank details

/** The bank accounts of a contract or annuity, by type of payment. */
export interface BankDetailData {
  /** Whether a change is in progress for all contracts that allow one. */
  affectationsEnCoursSurTousLesContratsEligibles: boolean;
  /**
   * Taken over unchanged from the bank details of the contract or annuity.
   */
  eligibiliteModification?: IbanEligibility;
  debit: BankAccountEntry[];
  reimboursement: BankAccountEntry[];
  /** Accounts to which an annuity is paid. */
  versement?: BankAccountEntry[];
}

/**
 * `MovementType` sorts the accounts: direct debits, refunds and annuity payments.
 */
const { PRELEVEMENT, REMBOURSEMENT, VERSEMENT } = MovementType;

/**
 * An absent list becomes an empty one, which lets `hasContractIbans` add up lengths without
 * checking each list.
 */
const ofType = (accounts: BankAccountEntry[] | undefined, wanted: MovementType) => (accounts ?? []).filter(({ type }) => type === wanted);

/**
 * One flag for the whole customer, not for a single contract. Bank details that aren't loaded yet
 * count as no change in progress.
 */
export const isUpdateIbanDisabled = createSelector(
  [CustomerInfoSelectors.bankDetails],
  (details: BankDetails | undefined) => !!details?.affectationsEnCoursSurTousLesContratsEligibles,
);

/**
 * Undefined while the bank details are absent or when they don't list the contract. A contract
 * that is listed without accounts gives an object with empty lists instead.
 */
export const bankDetailData = (number: string) =>
  createSelector(
    [CustomerInfoSelectors.bankDetails, isUpdateIbanDisabled],
    (details: BankDetails | undefined, affectationsEnCoursSurTousLesContratsEligibles: boolean): BankDetailData | undefined => {
      const contract = details?.contrats?.find(({ numContrat }) => numContrat === number);
      return (
        contract && {
          affectationsEnCoursSurTousLesContratsEligibles,
          eligibiliteModification: contract.contratEligibiliteModification,
          debit: ofType(contract.coordonneesBancaires, PRELEVEMENT),
          reimboursement: ofType(contract.coordonneesBancaires, REMBOURSEMENT),
        }
      );
    },
  );

/**
 * Works like `bankDetailData`, but searches `rentes` and adds `versement`. For a contract that
 * field stays undefined, which is why it is optional in `BankDetailData`.
 */
export const bankDetailDataForRente = (number: string) =>
  createSelector(
    [CustomerInfoSelectors.bankDetails, isUpdateIbanDisabled],
    (details: BankDetails | undefined, affectationsEnCoursSurTousLesContratsEligibles: boolean): BankDetailData | undefined => {
      const annuity = details?.rentes?.find(({ numRente }) => numRente === number);
      return (
        annuity && {
          affectationsEnCoursSurTousLesContratsEligibles,
          eligibiliteModification: annuity.renteEligibleModification,
          debit: ofType(annuity.coordonneesBancaires, PRELEVEMENT),
          reimboursement: ofType(annuity.coordonneesBancaires, REMBOURSEMENT),
          versement: ofType(annuity.coordonneesBancaires, VERSEMENT),
        }
      );
    },
  );

/**
 * One account of either kind is enough: no debit account and one for refunds give 0 + 1 > 0, so
 * true.
 */
export const hasContractIbans = (number: string) =>
  createSelector(
    [bankDetailData(number)],
    (data: BankDetailData | undefined) => !!data && data.debit.length + data.reimboursement.length > 0,
  );

/**
 * Looks at the accounts to which the annuity is paid and ignores the others: an annuity with a
 * debit account but an empty `versement` gives false.
 */
export const hasRenteIbans = (number: string) =>
  createSelector([bankDetailDataForRente(number)], (data: BankDetailData | undefined) => !!data?.versement?.length);
