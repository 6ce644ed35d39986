import { Injectable } from '@angular/core';
import { Observable, map } from 'rxjs';
import { DemoAware } from 'app/core/demo/demo-aware';
import { backEnd } from 'app/core/http/back-end';
import { inForm } from 'app/core/http/in-form';
import { HABITATION_FAMILIES, ProductFamily } from '../rules/product-family';
import type { PrevoyanceFilterType, PrevoyancePaymentFilterType } from '../rules/provident-codes';
import type { ContractDetail, ContractSummary, PetsContractDetail } from './contract-detail-records';
import type { Contract } from './customer-records';
import type { PrevoyanceEmployeeContractDetails, PrevoyanceFilesPage, PrevoyancePaymentsPage } from './provident-records';
import type * as Retirement from './retirement-records';
import type { GefToken, Rv3100SavingsContractDetails, WzSavingsContractDetails, WzTransaction } from './savings-records';

const SERVICE = 'ContractDetailsApiService';
const CONTRACTS = '/oapi-eci-ws/api/user/contrats';
const WZ_SAVINGS = '/oapi-eci-ws/api/epargneWz/contrats/{/number}';
const RETIREMENT = '/vunret/api/user/contrats/retraite/{/number}/v1';
const PREVOYANCE = '/vuna/prevoyance-sante/v1/private/contrat';
/** A company's contract is encoded; the number of an employee's membership has "_" for its first slash. */
const COMPANY_PREVOYANCE = `${PREVOYANCE}/{number}`;
const EMPLOYEE_PREVOYANCE = `${PREVOYANCE}/{_number}`;

const HOME_FAMILY: string = ProductFamily.HABITATION;
const PROFESSIONAL_FAMILIES: readonly string[] = [
  ProductFamily.BIENS_PROFESSIONNELS,
  ...HABITATION_FAMILIES.filter((family) => family !== HOME_FAMILY),
];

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

/** A deposit is split by these numbers: as texts, they would not add up. */
const FUND_SHARES = { repartitionFonds: [{ numeroFonds: 'number', pourcentageRepartition: 'number' }] } as const;
const FUNDS = { listeFonds: [{ libelle: 'text', codeIsin: 'text', codeFamille: 'text', numeroFonds: 'number' }] } as const;
const ELIGIBILITY = {
  eligible: 'flag',
  reglesCotisations: { montantRestantPossibleAnneeFiscale: 'number' },
  reglesRepartitions: {},
} as const;

/** Both or none: the back end ignores one without the other. */
export interface PrevoyanceFilter<Type = PrevoyanceFilterType> {
  type: Type;
  value: string;
}

/** What the back ends know of a single contract, beyond the customer's global view. Contract numbers are given as they are. */
@Injectable({ providedIn: 'root' })
export class ContractDetailsApiService {
  private readonly oapi = backEnd('oapiUrl');
  private readonly apigee = backEnd('apigeeUrl');

  @DemoAware(SERVICE, 'getContractSummary')
  getContractSummary(number: string): Observable<ContractSummary> {
    return this.oapi.get(`${CONTRACTS}/{{number}}/reduit`, { number });
  }

  /** Of a home, a professional or a motor contract. */
  @DemoAware(SERVICE, 'getDetailsContrat')
  getDetailsContrat(number: string, family: string): Observable<ContractDetail> {
    const kind = family === HOME_FAMILY ? 'mrh' : PROFESSIONAL_FAMILIES.includes(family) ? 'pro' : 'auto';
    return this.oapi.get(`${CONTRACTS}/${kind}/{/number}/details`, { number });
  }

  @DemoAware(SERVICE, 'getPetDetailsContrat')
  getPetDetailsContrat(number: string, company = ''): Observable<PetsContractDetail> {
    return this.oapi.get(`${CONTRACTS}/animal/{company}/{/number}/details`, { company, number });
  }

  // Savings

  @DemoAware(SERVICE, 'getWzSavingsContractDetails')
  getWzSavingsContractDetails(number: string, { codeCie, codePtf }: Contract): Observable<WzSavingsContractDetails> {
    const contexte = { asynchrone: false, codeCompagnie: codeCie, codePortefeuille: codePtf, elementsAttendus: WZ_SECTIONS };
    return this.oapi.ask(`${WZ_SAVINGS}/details`, { contexte }, { number });
  }

  @DemoAware(SERVICE, 'getRv3100SavingsContractDetails')
  getRv3100SavingsContractDetails(
    number: string,
    { codeCie = '', systemeOrigine, csd = '', categorieFamille }: Contract,
  ): Observable<Rv3100SavingsContractDetails> {
    const values = { codeCie, systemeOrigine, csd, family: categorieFamille?.familleProduit ?? '', number };
    return this.oapi.get(`${CONTRACTS}/epargne/v2/{codeCie}/{systemeOrigine}/{csd}/{family}/{/number}/details`, values);
  }

  @DemoAware(SERVICE, 'getWZTransactions')
  getWZTransactions(
    number: string,
    codePortefeuille?: string,
    statut?: string,
    codeCompagnie?: string,
  ): Observable<{ habilitationTransactions?: { transactions?: WzTransaction[] | null } | null }> {
    return this.oapi.ask(`${WZ_SAVINGS}/transactions`, { contexte: { codePortefeuille, statut, codeCompagnie } }, { number });
  }

  @DemoAware(SERVICE, 'getGefToken')
  getGefToken(): Observable<GefToken> {
    return this.oapi.get('/oapi-eci-ws/api/common/jeton/gef2');
  }

  // Provident cover

  @DemoAware(SERVICE, 'getPrevoyancePayments')
  getPrevoyancePayments(
    number: string,
    page: number,
    filter?: PrevoyanceFilter<PrevoyancePaymentFilterType>,
  ): Observable<PrevoyancePaymentsPage> {
    return this.getPage(`${COMPANY_PREVOYANCE}/reglements`, number, page, filter);
  }

  @DemoAware(SERVICE, 'getPrevoyanceFiles')
  getPrevoyanceFiles(number: string, page: number, filter?: PrevoyanceFilter): Observable<PrevoyanceFilesPage> {
    return this.getPage(`${COMPANY_PREVOYANCE}/dossiers`, number, page, filter);
  }

  getPrevoyancePaymentDocument(number: string, file: string, payment: string): Observable<Blob> {
    return this.apigee.getFile(`${COMPANY_PREVOYANCE}/dossier/{file}/decompte/{payment}/pdf`, { number, file, payment });
  }

  @DemoAware(SERVICE, 'getPrevoyanceContractDetails')
  getPrevoyanceEmployeeContractDetails(number: string): Observable<PrevoyanceEmployeeContractDetails> {
    return this.apigee.get(`${EMPLOYEE_PREVOYANCE}/details`, { number });
  }

  @DemoAware(SERVICE, 'getPrevoyanceEmployeePayments')
  getPrevoyanceEmployeePayments(
    number: string,
    page: number,
    filter?: PrevoyanceFilter<PrevoyancePaymentFilterType>,
  ): Observable<PrevoyancePaymentsPage> {
    return this.getPage(`${EMPLOYEE_PREVOYANCE}/reglements`, number, page, filter);
  }

  @DemoAware(SERVICE, 'getPrevoyanceEmployeeFiles')
  getPrevoyanceEmployeeFiles(number: string, page: number, filter?: PrevoyanceFilter): Observable<PrevoyanceFilesPage> {
    return this.getPage(`${EMPLOYEE_PREVOYANCE}/dossiers`, number, page, filter);
  }

  getPrevoyanceEmployeePaymentDocument(number: string, file: string, payment: string): Observable<Blob> {
    return this.apigee.getFile(`${EMPLOYEE_PREVOYANCE}/dossier/{file}/decompte/{payment}/pdf`, { number, file, payment });
  }

  private getPage<Page>(path: string, number: string, page: number, filter?: PrevoyanceFilter<string>): Observable<Page> {
    const isFiltered = filter?.type && filter.value;
    const values = { number, page, ...(isFiltered && { type: filter.type, value: filter.value.toUpperCase() }) };
    const query = isFiltered ? '&typeDeFiltre={type}&valeurDuFiltre={value}' : '';
    return this.apigee.get(`${path}?nbLignePage=10&numPage={page}${query}`, values);
  }

  // Retirement

  @DemoAware(SERVICE, 'getRetirementGeneralContractDetails')
  getRetirementGeneralContractDetails(number: string): Observable<Retirement.RetirementGeneralContractDetails> {
    return this.apigee.get(`${RETIREMENT}/infos-generales`, { number }).pipe(map(inForm(FUND_SHARES)));
  }

  @DemoAware(SERVICE, 'getRetirementSavingsDistributionDetails')
  getRetirementSavingsDistributionDetails(number: string): Observable<Retirement.RetirementSavingsDistribution> {
    return this.apigee.get(`${RETIREMENT}/repartion-epargne`, { number });
  }

  @DemoAware(SERVICE, 'getRetirementPensionProjectionDetails')
  getRetirementPensionProjectionDetails(number: string): Observable<Retirement.RetirementPensionProjection> {
    return this.apigee.get(`${RETIREMENT}/projection-rente`, { number });
  }

  @DemoAware(SERVICE, 'getRetirementOperationsDetails')
  getRetirementOperationsDetails(number: string): Observable<Retirement.RetirementOperationsList> {
    return this.apigee.get(`${RETIREMENT}/liste-operations`, { number });
  }

  @DemoAware(SERVICE, 'getRetirementFundsDetails')
  getRetirementFundsDetails(number: string): Observable<Retirement.RetirementFundsList> {
    return this.apigee.get(`${RETIREMENT}/liste-fonds`, { number }).pipe(map(inForm(FUNDS)));
  }

  /** Whether an exceptional deposit may be made; a refusal tells why. */
  @DemoAware('ExceptionalDepositService', 'getEligibility')
  getEligibility(number: string): Observable<Retirement.ExceptionalDepositEligibility> {
    return this.apigee.get(`${RETIREMENT}/versement-exceptionnel/eligibilite`, { number }).pipe(map(inForm(ELIGIBILITY)));
  }

  @DemoAware(SERVICE, 'getAnnuityDetails')
  getAnnuityDetails(number: string, company: string): Observable<Retirement.AnnuityDetail> {
    return this.apigee.get('/vunrent/api/private/rente/v1/{company}/{/number}/infos-genrales', { company, number });
  }
}
