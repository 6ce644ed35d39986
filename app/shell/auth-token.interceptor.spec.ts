import { HTTP_INTERCEPTORS, HttpClient, provideHttpClient, withInterceptorsFromDi } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { AuthenticationService } from 'app/authentication/state/authentication.service';
import { EnvironmentService } from 'app/core/environment/environment.service';
import { AuthTokenInterceptor } from './auth-token.interceptor';

const environment = {
  oapiUrl: 'https://oapi.example',
  orboxUrl: 'https://box.example',
  vunaUrl: 'https://vuna.example',
  apigeeUrl: 'https://apigee.example',
  apigeeApiKey: 'key',
};

it.each([
  ['https://oapi.example/oapi-eci-ws/api/user/me', 'Bearer token', null],
  ['https://box.example/documents', 'Bearer token', null],
  ['https://apigee.example/vunret/api', 'Bearer token', 'key'],
  ['https://oapi.example/oapi-ws/api/public/connexion/v1/jeton-acces', null, null],
  ['https://oapi.example.evil.example/api', null, null],
  ['https://calendar.example/jours-feries', null, null],
  ['assets/i18n/fr.json', null, null],
])('%s gets the token %s and the key %s', (url, authorization, key) => {
  TestBed.configureTestingModule({
    providers: [
      provideHttpClient(withInterceptorsFromDi()),
      provideHttpClientTesting(),
      { provide: HTTP_INTERCEPTORS, useClass: AuthTokenInterceptor, multi: true },
      { provide: AuthenticationService, useValue: { getToken: () => 'token' } },
      { provide: EnvironmentService, useValue: { environment } },
    ],
  });
  TestBed.inject(HttpClient).get(url).subscribe();
  const { headers } = TestBed.inject(HttpTestingController).expectOne(url).request;
  expect([headers.get('Authorization'), headers.get('apikey')]).toEqual([authorization, key]);
});
