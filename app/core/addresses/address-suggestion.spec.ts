/*
 * Checks `searchAddress` against a fake back end: how the typed text ends up in the URL, and how
 * the script that comes back is turned into suggestions.
 */
import { HttpTestingController } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { firstValueFrom } from 'rxjs';
import { testApp } from 'app/testing/test-app';
import { AddressSuggestionService } from './address-suggestion.service';

describe('AddressSuggestionService', () => {
  const ADDRESS = { ad3: '3 RUE DE L EGLISE', ad4: '', codePostal: '75000', localite: 'PARIS' };

  // In the second case, a raw `&` would start another `callback` parameter and a raw `#` would cut
  // off the URL.
  it.each([
    ["3 rue de l'Église", '3%20RUE%20DE%20L%20EGLISE', [ADDRESS]],
    ['a&callback=b#c', 'A%26CALLBACK%3DB%23C', []],
  ])('encodes "%s" in the URL and reads the answer', async (text, sent, found) => {
    testApp({ environment: { apigeeUrl: 'https://apigee.example' } });
    // `firstValueFrom` subscribes at once, which sends the request. Awaiting it here would hang,
    // as the answer is only flushed below.
    const suggestions = firstValueFrom(TestBed.inject(AddressSuggestionService).searchAddress(text));
    TestBed.inject(HttpTestingController)
      .expectOne(`https://apigee.example/refpostal/rest/v1/recherche?callback=callBackFunc&adresse=${sent}`)
      .flush(`callBackFunc(${JSON.stringify({ adrList: found })})`);
    expect(await suggestions).toEqual(found.map((address) => ({ ...address, street: address.ad3, postalCode: '75000', city: 'PARIS' })));
  });
});
