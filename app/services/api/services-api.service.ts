import { Injectable } from '@angular/core';
import { Observable, map } from 'rxjs';
import { DemoAware } from 'app/core/demo/demo-aware';
import { backEnd } from 'app/core/http/back-end';
import { Read, inForm } from 'app/core/http/in-form';

/** A member of the wellness programme. */
const MEMBER = {
  /** A `PulsariaStatus`; anything else is "not activated". */
  codeStatut: 'number',
  /** "DD/MM/YYYY" */
  dateDebutPulsaria: 'text',
  statutAffilie: 'text',
  statutEntreprise: 'any',
  identifiantAffilie: 'text',
} as const;
export type PulsariaUserInfo = Read<typeof MEMBER>;

const PROGRAMME = '/oapi-ws/api/private/pulsaria/v1/affilie';

@Injectable({ providedIn: 'root' })
export class ServicesApiService {
  private readonly oapi = backEnd('oapiUrl');

  getPulsariaAffiliatedUserInfo(): Observable<PulsariaUserInfo> {
    // The code is a text also where the demo has recorded it.
    return this.getAnswer().pipe(map(inForm(MEMBER)));
  }

  /** Gives the address at which the member goes on. */
  @DemoAware('ServicesApiService', 'activatePulsaria')
  activatePulsaria(): Observable<{ activationUrl: string }> {
    return this.oapi.get({ 'activationUrl!': 'text' }, `${PROGRAMME}/activation`);
  }

  @DemoAware('ServicesApiService', 'getPulsariaAffiliatedUserInfo', -1)
  private getAnswer(): Observable<unknown> {
    return this.oapi.get('any', PROGRAMME);
  }
}
