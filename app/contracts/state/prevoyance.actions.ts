/*
 * Describes the requests that pages can make about provident contracts: lists by page, a single
 * claim file, its payments, and receipts. Each class carries its input to the state's handler, and
 * NGXS finds that handler by the static `type`, so these texts must stay distinct. The classes for
 * companies and for employees mirror each other, but name the contract's number differently.
 */
import type { PrevoyanceFilterType, PrevoyancePaymentFilterType } from '../rules/provident-codes';

// Provident contracts of companies, for death, incapacity and disability. Pages are counted from 1.

interface ListPage<FilterType> {
  contractNumber: string;
  page: number;
  /**
   * The filter applies only if both its type and its value are set. With one of them missing, the
   * whole list is loaded.
   */
  filterType?: FilterType;
  filterValue?: string;
}

export class LoadPrevoyancePaymentsPage {
  static readonly type = '[PrevoyanceContractPage] Load payments page';

  constructor(readonly payload: ListPage<PrevoyancePaymentFilterType>) {}
}

export class LoadPrevoyanceFilesPage {
  static readonly type = '[PrevoyanceContractPage] Load files page';

  constructor(readonly payload: ListPage<PrevoyanceFilterType>) {}
}

/**
 * The file is looked up by its number in the list of files, and the first match is taken.
 */
export class LoadPrevoyanceFile {
  static readonly type = '[PrevoyanceFilePage] Load file';

  constructor(readonly payload: { contractNumber: string; fileNumber: string }) {}
}

export class LoadPrevoyanceFilePayments {
  static readonly type = '[PrevoyanceFilePage] Load payments';

  /**
   * The payments are kept by contract and file together, so both numbers are needed to read them
   * back.
   */
  constructor(readonly payload: { contractNumber: string; fileNumber: string; page: number }) {}
}

/** `paymentId` is the payment's `codeReglementDetail`. */
export class OpenPrevoyanceReceipt {
  static readonly type = '[PaymentDetailsComponent] Open Receipt';

  /**
   * `paymentId` also becomes the name of the document, followed by ".pdf".
   */
  constructor(readonly payload: { contractNumber: string; fileNumber: string; paymentId: string }) {}
}

// Memberships of employees. `contractNumber` and `adhesionNumber` both mean the membership's number, not that of the employer's contract.

export class LoadPrevoyanceEmployeeContractDetails {
  static readonly type = '[PrevoyanceContractPage] Load employee contract details';

  constructor(readonly contractNumber: string) {}
}

export class LoadPrevoyanceEmployeeFilesPage {
  static readonly type = '[PrevoyanceContractPage] Load employee files page';

  /**
   * The list can't be filtered, unlike that of a company. Its pages are stored with those of
   * companies, under the membership's number.
   */
  constructor(readonly payload: { adhesionNumber: string; page: number }) {}
}

export class LoadPrevoyanceEmployeeFile {
  static readonly type = '[PrevoyanceEmployeeFilePage] Load employee file';

  constructor(readonly payload: { adhesionNumber: string; fileNumber: string }) {}
}

export class LoadPrevoyanceEmployeeFilePayments {
  static readonly type = '[PrevoyanceEmployeeFilePage] Load employee payments';

  constructor(readonly payload: { adhesionNumber: string; fileNumber: string; page: number }) {}
}

export class OpenPrevoyanceEmployeeReceipt {
  static readonly type = '[EmployeePaymentDetailsComponent] Open employee receipt';

  constructor(readonly payload: { adhesionNumber: string; fileNumber: string; paymentId: string }) {}
}
