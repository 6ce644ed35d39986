/*
 * Builds the request URLs for the details of single contracts and hands them to one of two
 * back-end clients, which return Observables. General contracts and savings go through `oapi`;
 * provident cover, retirement and annuities go through `apigee`. Methods mostly pair a form, which
 * determines the type of the answer, with a URL template and the values for its placeholders. The
 * braces matter: `{x}`, `{/x}`, `{{x}}` and `{_x}` encode the same contract number differently, so
 * a template can't be copied from one endpoint to another unchecked. The four paged provident
 * lists share `getPage`, and nothing is kept between calls.
 */
import { Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { DemoAware } from 'app/core/demo/demo-aware';
import { backEnd } from 'app/core/http/back-end';
import type { Form, Read } from 'app/core/http/in-form';
import type { Contract } from 'app/customer/api/customer-records';
import { HABITATION_FAMILIES, ProductFamily } from '../rules/product-family';
import type { PrevoyanceFilterType, PrevoyancePaymentFilterType } from '../rules/provident-codes';
import * as details from './contract-detail-records';
import * as provident from './provident-records';
import * as retirement from './retirement-records';
import * as savings from './savings-records';

/**
 * Passed to the decorators as plain text, so renaming the class doesn't change it.
 */
const SERVICE = 'ContractDetailsApiService';
const CONTRACTS = '/oapi-eci-ws/api/user/contrats';
/**
 * `{/number}` keeps the slashes of a number as path separators and encodes what lies between them:
 * "12/A 3/4" becomes `12/A%203/4`. A ".." segment becomes `%252E%252E`, because URL parsers treat
 * `%2E%2E` like ".." and would drop the segment before it.
 */
const WZ_SAVINGS = '/oapi-eci-ws/api/epargneWz/contrats/{/number}';
/**
 * The version follows the number here, so the methods append their resource after `/v1`.
 */
const RETIREMENT = '/vunret/api/user/contrats/retraite/{/number}/v1';
const PREVOYANCE = '/vuna/prevoyance-sante/v1/private/contrat';
/**
 * Paths for a company's contract and for an employee's membership. The company's contract number is encoded; in the membership number, the
 * first slash is replaced with "_".
 */
const COMPANY_PREVOYANCE = `${PREVOYANCE}/{number}`;
/**
 * Only the first slash is replaced: "12/A 3/4" becomes `12_A%203/4`, where the second slash still
 * separates segments. `{number}` above would give `12%2FA%203%2F4`, a single segment.
 */
const EMPLOYEE_PREVOYANCE = `${PREVOYANCE}/{_number}`;

const HOME_FAMILY: string = ProductFamily.HABITATION;
/**
 * Derived from the shared list, so a family added to `HABITATION_FAMILIES` is requested as `pro`
 * without a change here. The home family is taken out because it has its own path. Typed as
 * strings so that `includes` accepts the caller's plain string.
 */
const PROFESSIONAL_FAMILIES: readonly string[] = [
  ProductFamily.BIENS_PROFESSIONNELS,
  ...HABITATION_FAMILIES.filter((family) => family !== HOME_FAMILY),
];

/**
 * Sent whole as `elementsAttendus` with every request for savings details.
 */
const WZ_SECTIONS = [
  'contractants',
  'caracteristiques',
  'epargneAtteinte',
  'versements',
  'rachats',
  'assures',
  'indicateurs',
  'infoVLP',
  'optionPrevoyance',
  'listeMouvements',
  'listeAvenants',
  'listeEtatsSituation',
  'listeIFU',
];

/** A filter needs both members: an incomplete one isn't sent. */
export interface PrevoyanceFilter<Type = PrevoyanceFilterType> {
  type: Type;
  /**
   * Callers may pass any case: `getPage` turns it into capitals. An empty text counts as no
   * filter.
   */
  value: string;
}

/**
 * Requests the data of single contracts that the customer's global view doesn't contain. Callers pass contract numbers as they are: the
 * URLs encode them.
 */
@Injectable({ providedIn: 'root' })
export class ContractDetailsApiService {
  /**
   * The argument names the environment setting whose value starts the URL: with `oapiUrl` set to
   * "o", requests go to `o/oapi-eci-ws/…`. The templates therefore begin with a slash.
   */
  private readonly oapi = backEnd('oapiUrl');
  private readonly apigee = backEnd('apigeeUrl');

  @DemoAware(SERVICE, 'getContractSummary')
  getContractSummary(number: string): Observable<details.ContractSummary> {
    // The double braces encode the number twice: "12/A 3/4" becomes `12%252FA%25203%252F4`. After
    // one decoding, the slash is still `%2F` and doesn't split the path.
    return this.oapi.get(details.CONTRACT_SUMMARY, `${CONTRACTS}/{{number}}/reduit`, { number });
  }

  /** Returns the details of a home, professional or motor contract. */
  @DemoAware(SERVICE, 'getDetailsContrat')
  getDetailsContrat(number: string, family: string): Observable<details.ContractDetailAnswer> {
    // Unknown families fall through to `auto` instead of failing: "habitation" gives `mrh`,
    // "habitation-multirisques-immeuble" gives `pro` and "caravaning" gives `auto`. A new family
    // that isn't a motor one needs its own case here.
    const kind = family === HOME_FAMILY ? 'mrh' : PROFESSIONAL_FAMILIES.includes(family) ? 'pro' : 'auto';
    return this.oapi.get(details.CONTRACT_DETAIL, `${CONTRACTS}/${kind}/{/number}/details`, { number });
  }

  @DemoAware(SERVICE, 'getPetDetailsContrat')
  getPetDetailsContrat(number: string, company = ''): Observable<details.PetsContractDetail> {
    return this.oapi.get(details.PETS_CONTRACT_DETAIL, `${CONTRACTS}/animal/{company}/{/number}/details`, { company, number });
  }

  // Savings

  @DemoAware(SERVICE, 'getWzSavingsContractDetails')
  getWzSavingsContractDetails(number: string, { codeCie, codePtf }: Contract): Observable<savings.WzSavingsContractDetails> {
    // The company and portfolio codes come from the customer's contract record, where both are
    // optional, so either may be undefined here. The context is passed apart from the number,
    // which only fills the URL.
    const contexte = { asynchrone: false, codeCompagnie: codeCie, codePortefeuille: codePtf, elementsAttendus: WZ_SECTIONS };
    return this.oapi.ask(savings.WZ_SAVINGS_CONTRACT_DETAILS, `${WZ_SAVINGS}/details`, { contexte }, { number });
  }

  @DemoAware(SERVICE, 'getRv3100SavingsContractDetails')
  getRv3100SavingsContractDetails(
    number: string,
    { codeCie = '', systemeOrigine = '', csd = '', categorieFamille }: Contract,
  ): Observable<savings.Rv3100SavingsContractDetails> {
    // The defaults replace undefined members, and the last expression also covers a category that
    // is null, so no placeholder is left without a value. The keys must match the template's
    // placeholders. A contract with company 60, origin 02, csd 121 and family "retraite" gives
    // `/60/02/121/retraite/1/details`.
    const values = { codeCie, systemeOrigine, csd, family: categorieFamille?.familleProduit ?? '', number };
    return this.oapi.get(
      savings.RV3100_SAVINGS_CONTRACT_DETAILS,
      `${CONTRACTS}/epargne/v2/{codeCie}/{systemeOrigine}/{csd}/{family}/{/number}/details`,
      values,
    );
  }

  @DemoAware(SERVICE, 'getWZTransactions')
  getWZTransactions(
    number: string,
    codePortefeuille?: string,
    statut?: string,
    codeCompagnie?: string,
  ): Observable<savings.WzTransactions> {
    // The three codes are optional and are handed over as they come, without defaults. `statut`
    // and `codeCompagnie` are neighbouring strings, so swapped arguments would still compile.
    return this.oapi.ask(
      savings.WZ_TRANSACTIONS,
      `${WZ_SAVINGS}/transactions`,
      { contexte: { codePortefeuille, statut, codeCompagnie } },
      { number },
    );
  }

  @DemoAware(SERVICE, 'getGefToken')
  getGefToken(): Observable<savings.GefToken> {
    return this.oapi.get(savings.GEF_TOKEN, '/oapi-eci-ws/api/common/jeton/gef2');
  }

  // Provident cover: insurance for death, disability and incapacity for work

  @DemoAware(SERVICE, 'getPrevoyancePayments')
  getPrevoyancePayments(
    number: string,
    page: number,
    filter?: PrevoyanceFilter<PrevoyancePaymentFilterType>,
  ): Observable<provident.PrevoyancePaymentsPage> {
    return this.getPage(provident.PREVOYANCE_PAYMENTS_PAGE, `${COMPANY_PREVOYANCE}/reglements`, number, page, filter);
  }

  @DemoAware(SERVICE, 'getPrevoyanceFiles')
  getPrevoyanceFiles(number: string, page: number, filter?: PrevoyanceFilter): Observable<provident.PrevoyanceFilesPage> {
    return this.getPage(provident.PREVOYANCE_FILES_PAGE, `${COMPANY_PREVOYANCE}/dossiers`, number, page, filter);
  }

  getPrevoyancePaymentDocument(number: string, file: string, payment: string): Observable<Blob> {
    // Returns the PDF as a Blob, so there is no form to read it with. `number` must be the
    // company's contract number; the employee variant below encodes a membership number
    // differently.
    return this.apigee.getFile(`${COMPANY_PREVOYANCE}/dossier/{file}/decompte/{payment}/pdf`, { number, file, payment });
  }

  @DemoAware(SERVICE, 'getPrevoyanceContractDetails')
  getPrevoyanceEmployeeContractDetails(number: string): Observable<provident.PrevoyanceEmployeeContractDetails> {
    // The name given to the decorator differs from the method's; the two are independent texts.
    return this.apigee.get(provident.PREVOYANCE_EMPLOYEE_CONTRACT_DETAILS, `${EMPLOYEE_PREVOYANCE}/details`, { number });
  }

  @DemoAware(SERVICE, 'getPrevoyanceEmployeePayments')
  getPrevoyanceEmployeePayments(
    number: string,
    page: number,
    filter?: PrevoyanceFilter<PrevoyancePaymentFilterType>,
  ): Observable<provident.PrevoyancePaymentsPage> {
    return this.getPage(provident.PREVOYANCE_PAYMENTS_PAGE, `${EMPLOYEE_PREVOYANCE}/reglements`, number, page, filter);
  }

  @DemoAware(SERVICE, 'getPrevoyanceEmployeeFiles')
  getPrevoyanceEmployeeFiles(number: string, page: number, filter?: PrevoyanceFilter): Observable<provident.PrevoyanceFilesPage> {
    return this.getPage(provident.PREVOYANCE_FILES_PAGE, `${EMPLOYEE_PREVOYANCE}/dossiers`, number, page, filter);
  }

  getPrevoyanceEmployeePaymentDocument(number: string, file: string, payment: string): Observable<Blob> {
    return this.apigee.getFile(`${EMPLOYEE_PREVOYANCE}/dossier/{file}/decompte/{payment}/pdf`, { number, file, payment });
  }

  /**
   * Requests one page of ten rows for the company and employee lists alike. The type of the answer
   * follows from the form, so payments and files can share this method. `path` must come without a
   * query string, since one is appended here, and its placeholder must be for `number`.
   */
  private getPage<const F extends Form>(
    form: F,
    path: string,
    number: string,
    page: number,
    filter?: PrevoyanceFilter<string>,
  ): Observable<Read<F>> {
    // Holds the filter's value, an empty text or undefined, not a boolean. Spreading either of the
    // last two below adds no members.
    const isFiltered = filter?.type && filter.value;
    const values = { number, page, ...(isFiltered && { type: filter.type, value: filter.value.toUpperCase() }) };
    // The value goes in through a placeholder so that it gets encoded: "dupont é" with type "N"
    // ends as `&typeDeFiltre=N&valeurDuFiltre=DUPONT%20%C3%89`. Without a complete filter, the URL
    // stops after `numPage`.
    const query = isFiltered ? '&typeDeFiltre={type}&valeurDuFiltre={value}' : '';
    return this.apigee.get(form, `${path}?nbLignePage=10&numPage={page}${query}`, values);
  }

  // Retirement

  @DemoAware(SERVICE, 'getRetirementGeneralContractDetails')
  getRetirementGeneralContractDetails(number: string): Observable<retirement.RetirementGeneralContractDetails> {
    return this.apigee.get(retirement.RETIREMENT_GENERAL_CONTRACT_DETAILS, `${RETIREMENT}/infos-generales`, { number });
  }

  @DemoAware(SERVICE, 'getRetirementSavingsDistributionDetails')
  getRetirementSavingsDistributionDetails(number: string): Observable<retirement.RetirementSavingsDistribution> {
    return this.apigee.get(retirement.RETIREMENT_SAVINGS_DISTRIBUTION, `${RETIREMENT}/repartion-epargne`, { number });
  }

  @DemoAware(SERVICE, 'getRetirementPensionProjectionDetails')
  getRetirementPensionProjectionDetails(number: string): Observable<retirement.RetirementPensionProjection> {
    return this.apigee.get(retirement.RETIREMENT_PENSION_PROJECTION, `${RETIREMENT}/projection-rente`, { number });
  }

  @DemoAware(SERVICE, 'getRetirementOperationsDetails')
  getRetirementOperationsDetails(number: string): Observable<retirement.RetirementOperationsList> {
    return this.apigee.get(retirement.RETIREMENT_OPERATIONS_LIST, `${RETIREMENT}/liste-operations`, { number });
  }

  @DemoAware(SERVICE, 'getRetirementFundsDetails')
  getRetirementFundsDetails(number: string): Observable<retirement.RetirementFundsList> {
    return this.apigee.get(retirement.RETIREMENT_FUNDS_LIST, `${RETIREMENT}/liste-fonds`, { number });
  }

  /** Returns whether an exceptional deposit is allowed, or the reason why not. */
  @DemoAware('ExceptionalDepositService', 'getEligibility')
  getEligibility(number: string): Observable<retirement.ExceptionalDepositEligibility> {
    return this.apigee.get(retirement.EXCEPTIONAL_DEPOSIT_ELIGIBILITY, `${RETIREMENT}/versement-exceptionnel/eligibilite`, { number });
  }

  @DemoAware(SERVICE, 'getAnnuityDetails')
  getAnnuityDetails(number: string, company: string): Observable<retirement.AnnuityDetail> {
    // Doesn't build on `RETIREMENT`: here the version comes first and the paying company precedes
    // the number, as in `/v1/60/R1/infos-genrales`.
    return this.apigee.get(retirement.ANNUITY_DETAIL, '/vunrent/api/private/rente/v1/{company}/{/number}/infos-genrales', {
      company,
      number,
    });
  }
}
