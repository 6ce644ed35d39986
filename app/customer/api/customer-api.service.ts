/*
 * Turns reads and changes of the customer's personal data into requests to one back end and passes
 * the answers on as observables. Each read hands over a form, such as `VISION_CLIENT`, which also
 * gives the result its type. Each change posts a body without a form, so its result stays
 * `unknown`. Nothing is kept between calls: after a change, the caller must read the data again or
 * update its own copy.
 */
import { Injectable } from '@angular/core';
import { Observable } from 'rxjs';
import { DemoAware } from 'app/core/demo/demo-aware';
import { backEnd } from 'app/core/http/back-end';
import { VISION_CLIENT, VisionClient } from './customer-records';
import {
  BANK_DETAILS,
  BankDetails,
  COMPANY_HEALTH_BANK_DETAILS,
  CONTACT_INFORMATION,
  DEMATERIALIZATION_STATUS,
  POSTAL_ADDRESS,
  CompanyHealthBankDetails,
  ContactInformation,
  ContactPreferencesUpdateRequest,
  DematerializationStatus,
  PostalAddress,
} from './personal-data-records';

/**
 * Shared by the `DemoAware` decorators below, so that they all give the same service name.
 */
const SERVICE = 'CustomerApiService';
const PERSONAL_DATA = '/oapi-ws/api/private/donnees-personnelles';

/** Reads and changes the customer's personal data. */
@Injectable({ providedIn: 'root' })
export class CustomerApiService {
  private readonly oapi = backEnd('oapiUrl');

  @DemoAware(SERVICE, 'getVisionClient')
  getVisionClient(): Observable<VisionClient> {
    return this.oapi.get(VISION_CLIENT, '/oapi-eci-ws/api/user/me/v2/visionClient');
  }

  @DemoAware(SERVICE, 'getContactInformation')
  getContactInformation(): Observable<ContactInformation> {
    return this.oapi.get(CONTACT_INFORMATION, `${PERSONAL_DATA}/v3/coordonnees`);
  }

  @DemoAware(SERVICE, 'updateLandline', -1)
  updateLandline(telephoneFixe: string): Observable<unknown> {
    return this.oapi.post(`${PERSONAL_DATA}/v1/telephone-fixe`, { telephoneFixe });
  }

  /**
   * The body is posted as it comes, so the caller must already have put the flags inside
   * `consentements`. The updates of single values build that outer object themselves.
   */
  @DemoAware(SERVICE, 'updateContactPreferences', -1)
  updateContactPreferences(preferences: ContactPreferencesUpdateRequest): Observable<unknown> {
    return this.oapi.post(`${PERSONAL_DATA}/v1/consentements`, preferences);
  }

  @DemoAware(SERVICE, 'getDematerializationStatus')
  getDematerializationStatus(): Observable<DematerializationStatus> {
    return this.oapi.get(DEMATERIALIZATION_STATUS, `${PERSONAL_DATA}/v1/dematerialisation`);
  }

  @DemoAware(SERVICE, 'updateDematerialization', -1)
  updateDematerializationStatus(status: DematerializationStatus): Observable<unknown> {
    // Replaces no single flag: a caller that changes one of them must send the others with their
    // current values.
    return this.oapi.post(`${PERSONAL_DATA}/v1/dematerialisation`, status);
  }

  @DemoAware(SERVICE, 'getAddress')
  getAddress(): Observable<{ adressePostale?: PostalAddress }> {
    // The answer wraps the address in an object. Its key has no "!", so the address may be missing
    // and callers must expect undefined.
    return this.oapi.get({ adressePostale: POSTAL_ADDRESS }, `${PERSONAL_DATA}/v1/adresse-postale`);
  }

  @DemoAware(SERVICE, 'updateAddress', -1)
  updateAddress(adressePostale: PostalAddress): Observable<unknown> {
    return this.oapi.post(`${PERSONAL_DATA}/v1/adresse-postale`, { adressePostale });
  }

  @DemoAware(SERVICE, 'updateMaritalStatus', -1)
  updateMaritalStatus(situationMaritale: string): Observable<unknown> {
    return this.oapi.post(`${PERSONAL_DATA}/v1/situation-maritale`, { situationMaritale });
  }

  @DemoAware(SERVICE, 'updateHousingQuality', -1)
  updateHousingQuality(qualiteOccupant: string): Observable<unknown> {
    return this.oapi.post(`${PERSONAL_DATA}/v1/qualite-occupant`, { qualiteOccupant });
  }

  @DemoAware(SERVICE, 'updateProfession', -1)
  updateProfession(profession: string): Observable<unknown> {
    return this.oapi.post(`${PERSONAL_DATA}/v1/profession`, { profession });
  }

  @DemoAware(SERVICE, 'updateHomeIncome', -1)
  updateHomeIncome(trancheRevenu: string): Observable<unknown> {
    return this.oapi.post(`${PERSONAL_DATA}/v1/tranche-revenu`, { trancheRevenu });
  }

  @DemoAware(SERVICE, 'updateChildrenCount', -1)
  updateChildrenCount(count: number | string): Observable<unknown> {
    // The count may come as a text from an input field. `Number` turns "2" into 2, but an empty
    // text into 0 and a text such as "two" into NaN, so check the input before the call.
    return this.oapi.post(`${PERSONAL_DATA}/v1/nombre-enfant`, { nbEnfant: Number(count) });
  }

  @DemoAware(SERVICE, 'getIbans')
  getIbans(): Observable<BankDetails> {
    return this.oapi.get(BANK_DETAILS, '/oapi-eci-ws/api/user/coordonnees-bancaires/v2/consulte-iban');
  }

  /** Returns the bank details of a company's health contract. */
  @DemoAware(SERVICE, 'getBankDetails')
  getBankDetails(contractNumber: string): Observable<CompanyHealthBankDetails> {
    return this.oapi.get(
      COMPANY_HEALTH_BANK_DETAILS,
      '/oapi-eci-ws/api/user/contrats/collectif/sante/{/contractNumber}/coordonneesbancaires',
      { contractNumber },
    );
  }
}
