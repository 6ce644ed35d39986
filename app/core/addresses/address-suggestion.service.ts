import { HttpClient } from '@angular/common/http';
import { Injectable, inject } from '@angular/core';
import { Observable, map } from 'rxjs';
import { DemoAware } from 'app/core/demo/demo-aware';
import { backEnd } from 'app/core/http/back-end';
import { Read, inForm } from 'app/core/http/in-form';
import { AddressSuggestion, getAddressNormalized } from '../formats/string-utils';

const ADDRESS_SUGGESTION_ENDPOINT = '/refpostal/rest/v1/recherche?callback=callBackFunc&adresse={address}';
const ADDRESS_VALIDATION_ENDPOINT = '/refpostal/v4/valideradresse';

/** An address in the postal reference: street line, complement, postcode and town. */
const REFERENCE_ADDRESS = { 'ad3!': 'text', ad4: 'text', 'codePostal!': 'text', 'localite!': 'text' } as const;
type ReferenceAddress = Read<typeof REFERENCE_ADDRESS>;

export type SuggestedAddress = AddressSuggestion & ReferenceAddress;

export interface AddressValidationRequest {
  validerAdresseDemandeElt: { ligne4: string; codePostal: string; libelleLocalite: string };
}

/** `normalisation` is "O" if the typed address can stay as it is. */
const ADDRESS_VALIDATION = { validerAdresseRetourElt: { normalisation: 'text' } } as const;
export type AddressValidation = Read<typeof ADDRESS_VALIDATION>;

/** Suggests French postal addresses while the customer types, and checks the chosen one. */
@Injectable({ providedIn: 'root' })
export class AddressSuggestionService {
  private readonly http = inject(HttpClient);
  private readonly apigee = backEnd('apigeeUrl');

  @DemoAware('AddressSuggestionApiService', 'searchAddress', -1)
  searchAddress(text: string): Observable<SuggestedAddress[]> {
    const url = this.apigee.url(ADDRESS_SUGGESTION_ENDPOINT, { address: getAddressNormalized(text) });
    return this.http.get(url, { responseType: 'text' }).pipe(map(readSuggestions));
  }

  @DemoAware('AddressSuggestionApiService', 'validateAddress', -1)
  validateAddress(request: AddressValidationRequest): Observable<AddressValidation> {
    return this.apigee.ask(ADDRESS_VALIDATION, ADDRESS_VALIDATION_ENDPOINT, request);
  }
}

/** Reads the suggestions from the answer, a script that passes them to `callBackFunc`. */
function readSuggestions(script: string): SuggestedAddress[] {
  const { adrList = [] } = inForm({ adrList: [REFERENCE_ADDRESS] })(JSON.parse(script.slice('callBackFunc('.length, -1)));
  return adrList.map(({ ad3, ad4, codePostal, localite }) => ({
    city: localite,
    postalCode: codePostal,
    street: ad3,
    ad3,
    ad4,
    codePostal,
    localite,
  }));
}
