/*
 * Pins down the exact URLs that the contract details service requests, encoding included. Each row
 * of the table holds a title, a call on the service and the URL expected from it; one shared test
 * body runs them all. The base URLs are shortened to "o" and "a", so the first letter of an
 * expected URL also tells which back end was chosen. Answers are never supplied, so the reading of
 * responses isn't covered here.
 */
import { HttpTestingController } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { Observable } from 'rxjs';
import type { Contract } from 'app/customer/api/customer-records';
import { testApp } from 'app/testing/test-app';
import { ContractDetailsApiService } from './contract-details-api.service';

/**
 * Two slashes and a space tell the encodings apart: one slash alone wouldn't show that `{_number}`
 * replaces just the first.
 */
const NUMBER = '12/A 3/4';
const contract: Contract = {
  numero: NUMBER,
  actif: true,
  systemeOrigine: '02',
  codeCie: '60',
  csd: '121',
  categorieFamille: { familleProduit: 'retraite' },
};

describe('the requested URL for', () => {
  it.each<[string, (api: ContractDetailsApiService) => Observable<unknown>, string]>([
    ['a summary', (api) => api.getContractSummary(NUMBER), 'o/oapi-eci-ws/api/user/contrats/12%252FA%25203%252F4/reduit'],
    ['a home', (api) => api.getDetailsContrat('1', 'habitation'), 'o/oapi-eci-ws/api/user/contrats/mrh/1/details'],
    [
      'a building',
      (api) => api.getDetailsContrat('1', 'habitation-multirisques-immeuble'),
      'o/oapi-eci-ws/api/user/contrats/pro/1/details',
    ],
    ['a shop', (api) => api.getDetailsContrat('1', 'biens-professionnels'), 'o/oapi-eci-ws/api/user/contrats/pro/1/details'],
    ['anything else', (api) => api.getDetailsContrat('1', 'caravaning'), 'o/oapi-eci-ws/api/user/contrats/auto/1/details'],
    [
      'older savings',
      (api) => api.getRv3100SavingsContractDetails('1', contract),
      'o/oapi-eci-ws/api/user/contrats/epargne/v2/60/02/121/retraite/1/details',
    ],
    [
      "a company's claim files",
      (api) => api.getPrevoyanceFiles(NUMBER, 2, { type: 'N', value: 'dupont é' }),
      'a/vuna/prevoyance-sante/v1/private/contrat/12%2FA%203%2F4/dossiers?nbLignePage=10&numPage=2&typeDeFiltre=N&valeurDuFiltre=DUPONT%20%C3%89',
    ],
    [
      "an employee's claim files",
      (api) => api.getPrevoyanceEmployeeFiles(NUMBER, 1, { type: 'N', value: '' }),
      'a/vuna/prevoyance-sante/v1/private/contrat/12_A%203/4/dossiers?nbLignePage=10&numPage=1',
    ],
    ['funds', (api) => api.getRetirementFundsDetails(NUMBER), 'a/vunret/api/user/contrats/retraite/12/A%203/4/v1/liste-fonds'],
    [
      'a number that contains a path',
      (api) => api.getRetirementFundsDetails('1/../2'),
      'a/vunret/api/user/contrats/retraite/1/%252E%252E/2/v1/liste-fonds',
    ],
    ['an annuity', (api) => api.getAnnuityDetails('R1', '60'), 'a/vunrent/api/private/rente/v1/60/R1/infos-genrales'],
  ])('%s', (_, call, url) => {
    // The app must be set up before anything is injected, as the service takes its base URLs from
    // this environment.
    testApp({ environment: { oapiUrl: 'o', apigeeUrl: 'a' } });
    // Angular's HTTP Observables are cold: without the subscription, no request would be sent.
    call(TestBed.inject(ContractDetailsApiService)).subscribe();
    // Fails when no request or more than one matches. The text is compared with the full URL,
    // query included, so the order of parameters counts.
    TestBed.inject(HttpTestingController).expectOne(url);
  });
});
