import { Injectable, inject } from '@angular/core';
import { Action, State, StateContext, StateToken, createSelector } from '@ngxs/store';
import { Observable, map, tap } from 'rxjs';
import { documentOpener } from 'app/core/files/document-opener';
import { ClearCustomerData } from 'app/core/state/clear-customer-data';
import { WithLoads, forgotten, loadStatus, loading } from 'app/core/state/loading';
import { selectorOf } from 'app/core/state/selector-of';
import { ContractDetailsApiService, PrevoyanceFilter } from '../api/contract-details-api.service';
import type {
  PrevoyanceEmployeeContractDetails,
  PrevoyanceFile,
  PrevoyanceFilesPage,
  PrevoyancePaymentsPage,
} from '../api/provident-records';
import { PrevoyanceFilterType } from '../rules/provident-codes';
import { AuthenticationServiceClearContractState } from './contract.actions';
import * as Actions from './prevoyance.actions';

/** Loaded pages of the lists, by contract or membership, filter and page number. The page seen last is at the end. */
interface Pages {
  paymentsByPages: Record<string, PrevoyancePaymentsPage>;
  filesByPages: Record<string, PrevoyanceFilesPage>;
  /** Pages of the lists that only contain the payments of one claim file. */
  payments: Record<string, PrevoyancePaymentsPage>;
}

interface PrevoyanceStateModel extends Pages, WithLoads {
  /** Key of each list's current page, by list and number of the contract or file. */
  shown: Record<string, string>;
  /** Claim files by contract and number; null for one that doesn't exist. */
  files: Record<string, PrevoyanceFile | null>;
  contractDetails: Record<string, PrevoyanceEmployeeContractDetails>;
}

type Context = StateContext<PrevoyanceStateModel>;

const PREVOYANCE = new StateToken<PrevoyanceStateModel>('prevoyance');
const select = selectorOf(PREVOYANCE);

const defaults: PrevoyanceStateModel = { paymentsByPages: {}, filesByPages: {}, payments: {}, shown: {}, files: {}, contractDetails: {} };

/** Number of pages that are kept for each kind of list, as a company may have hundreds. */
const HELD_PAGES = 20;

const listOf = (pages: keyof Pages, number: string) => `${pages}/${number}`;

/** Returns the key of a claim file. It contains the contract's number, as two contracts may have files with the same number. */
const fileKey = (contract: string, file: string) => JSON.stringify([contract, file]);

const shownPage =
  <List extends keyof Pages>(pages: List) =>
  (number: string) =>
    createSelector(
      [PREVOYANCE],
      (state: PrevoyanceStateModel) => state[pages][state.shown[listOf(pages, number)]] as Pages[List][string] | undefined,
    );

/** Claim files and payments of provident contracts (cover for death, incapacity and disability), loaded page by page. */
@State<PrevoyanceStateModel>({ name: PREVOYANCE, defaults })
@Injectable()
export class PrevoyanceState {
  private readonly api = inject(ContractDetailsApiService);
  private readonly load = loading<PrevoyanceStateModel>('prevoyance.state');
  private readonly openDocument = documentOpener('prevoyance.state');
  /** The page of each list that was requested last. A late answer with another page must not replace it. */
  private readonly wanted = new Map<string, string>();

  static readonly currentPaymentsPage = shownPage('paymentsByPages');
  static readonly currentFilesPage = shownPage('filesByPages');
  static readonly paymentsByFileNumber = (contract: string, file: string) => shownPage('payments')(fileKey(contract, file));

  static readonly fileByNumber = (contract: string, file: string) => select(({ files }) => files[fileKey(contract, file)] ?? undefined);

  static readonly fileStatus = (contract: string, file: string) => select((state) => loadStatus(state, ['files', fileKey(contract, file)]));

  static readonly prevoyanceContractDetails = (contract: string) =>
    createSelector(
      [PREVOYANCE],
      ({ contractDetails }: PrevoyanceStateModel): PrevoyanceEmployeeContractDetails | undefined => contractDetails[contract],
    );

  static readonly contractDetailsStatus = (contract: string) => select((state) => loadStatus(state, ['contractDetails', contract]));

  @Action([ClearCustomerData, AuthenticationServiceClearContractState])
  clearState({ setState }: Context) {
    setState(defaults);
  }

  @Action(Actions.LoadPrevoyancePaymentsPage)
  loadPaymentsPage(context: Context, { payload }: Actions.LoadPrevoyancePaymentsPage) {
    const { contractNumber, page, filterType: type, filterValue: value } = payload;
    const filter = type && value ? { type, value } : undefined;
    const request = () => this.api.getPrevoyancePayments(contractNumber, page, filter);
    return this.loadPage(context, 'paymentsByPages', contractNumber, page, request, { filter });
  }

  @Action(Actions.LoadPrevoyanceFilesPage)
  loadFilesPage(context: Context, { payload }: Actions.LoadPrevoyanceFilesPage) {
    const { contractNumber, page, filterType: type, filterValue: value } = payload;
    const filter = type && value ? { type, value } : undefined;
    const request = () => this.api.getPrevoyanceFiles(contractNumber, page, filter);
    return this.loadPage(context, 'filesByPages', contractNumber, page, request, { filter });
  }

  @Action(Actions.LoadPrevoyanceFile)
  loadFile(context: Context, { payload: { contractNumber, fileNumber } }: Actions.LoadPrevoyanceFile) {
    return this.findFile(context, [contractNumber, fileNumber], (filter) => this.api.getPrevoyanceFiles(contractNumber, 1, filter));
  }

  @Action(Actions.LoadPrevoyanceFilePayments)
  loadPayments(context: Context, { payload: { contractNumber, fileNumber, page } }: Actions.LoadPrevoyanceFilePayments) {
    const request = () => this.api.getPrevoyancePayments(contractNumber, page, byFile(fileNumber));
    return this.loadPage(context, 'payments', fileKey(contractNumber, fileNumber), page, request);
  }

  @Action(Actions.OpenPrevoyanceReceipt)
  openReceipt(_: Context, { payload: { contractNumber, fileNumber, paymentId } }: Actions.OpenPrevoyanceReceipt) {
    return this.openDocument(this.api.getPrevoyancePaymentDocument(contractNumber, fileNumber, paymentId), `${paymentId}.pdf`);
  }

  @Action(Actions.LoadPrevoyanceEmployeeContractDetails)
  getPrevoyanceV2ContractDetails(context: Context, { contractNumber }: Actions.LoadPrevoyanceEmployeeContractDetails) {
    const request = () => this.api.getPrevoyanceEmployeeContractDetails(contractNumber);
    return this.load(context, ['contractDetails', contractNumber], request, { again: true, failureText: true });
  }

  /** Covers the screen with the loader. The tab for the files can't show one, as it only appears once the files are loaded. */
  @Action(Actions.LoadPrevoyanceEmployeeFilesPage)
  loadEmployeeFilesPage(context: Context, { payload: { adhesionNumber, page } }: Actions.LoadPrevoyanceEmployeeFilesPage) {
    const request = () => this.api.getPrevoyanceEmployeeFiles(adhesionNumber, page);
    const failureText = 'contract.prevoyance.employee.error.technical.message';
    return this.loadPage(context, 'filesByPages', adhesionNumber, page, request, { failureText, withLoader: true });
  }

  @Action(Actions.LoadPrevoyanceEmployeeFile)
  loadEmployeeFile(context: Context, { payload: { adhesionNumber, fileNumber } }: Actions.LoadPrevoyanceEmployeeFile) {
    return this.findFile(context, [adhesionNumber, fileNumber], (filter) => this.api.getPrevoyanceEmployeeFiles(adhesionNumber, 1, filter));
  }

  @Action(Actions.LoadPrevoyanceEmployeeFilePayments)
  loadEmployeePayments(context: Context, { payload }: Actions.LoadPrevoyanceEmployeeFilePayments) {
    const { adhesionNumber, fileNumber, page } = payload;
    const request = () => this.api.getPrevoyanceEmployeePayments(adhesionNumber, page, byFile(fileNumber));
    const options = { failureText: 'contract.prevoyance.employee.payments.load.error' };
    return this.loadPage(context, 'payments', fileKey(adhesionNumber, fileNumber), page, request, options);
  }

  @Action(Actions.OpenPrevoyanceEmployeeReceipt)
  openEmployeeReceipt(_: Context, { payload: { adhesionNumber, fileNumber, paymentId } }: Actions.OpenPrevoyanceEmployeeReceipt) {
    return this.openDocument(this.api.getPrevoyanceEmployeePaymentDocument(adhesionNumber, fileNumber, paymentId), `${paymentId}.pdf`);
  }

  private findFile(
    context: Context,
    [contract, number]: [string, string],
    request: (filter: PrevoyanceFilter) => Observable<PrevoyanceFilesPage>,
  ): Observable<unknown> {
    const find = () => request(byFile(number)).pipe(map(({ dossiers }) => dossiers?.[0] ?? null));
    return this.load(context, ['files', fileKey(contract, number)], find, { failureText: true });
  }

  /** Loads a page of a list. The previous page stays the current one meanwhile, unless the filter has changed. */
  private loadPage<List extends keyof Pages>(
    context: Context,
    pages: List,
    number: string,
    page: number,
    request: () => Observable<Pages[List][string]>,
    { filter, ...options }: { filter?: PrevoyanceFilter<string>; failureText?: string; withLoader?: boolean } = {},
  ): Observable<unknown> {
    const { getState, patchState } = context;
    const list = listOf(pages, number);
    const filtered = JSON.stringify([number, filter?.type, filter?.value]);
    const key = `${filtered}/${page}`;
    this.wanted.set(list, key);
    if (!getState().shown[list]?.startsWith(filtered)) patchState({ shown: { ...getState().shown, [list]: '' } });
    return this.load(context, [pages, key], request, { rethrow: true, failureText: true, ...options }).pipe(
      tap({ complete: () => this.wanted.get(list) === key && this.show(context, pages, list, key) }),
    );
  }

  /** Makes the page the current one of its list. Keeps only the `HELD_PAGES` pages of this kind that were seen last. */
  private show({ getState, setState }: Context, pages: keyof Pages, list: string, key: string): void {
    const state = getState();
    const page = state[pages][key] as object | undefined;
    if (!page) return;
    const others = Object.entries(state[pages]).filter(([other]) => other !== key);
    const held = others
      .slice(0, 1 - HELD_PAGES)
      .reduce<PrevoyanceStateModel>((rest, [old]) => ({ ...rest, ...forgotten(rest, [pages, old]) }), state);
    const seen = [...others.slice(1 - HELD_PAGES), [key, page]];
    setState({ ...held, [pages]: Object.fromEntries(seen), shown: { ...state.shown, [list]: key } });
  }
}

const byFile = (number: string): PrevoyanceFilter => ({ type: PrevoyanceFilterType.FILE, value: number });
