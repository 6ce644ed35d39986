import { Injectable } from '@angular/core';
import { Observable, map } from 'rxjs';
import { DemoAware } from 'app/core/demo/demo-aware';
import { backEnd } from 'app/core/http/back-end';
import { Read, inForm } from 'app/core/http/in-form';

/** A member of the wellness programme. */
const MEMBER = {
  /** A `PulsariaStatus`. Any other value means "not activated". */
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
    // Converts the status code, which is a text in the saved demo data.
    return this.getAnswer().pipe(map(inForm(MEMBER)));
  }

  /** Activates the membership, and returns the URL where the member continues. */
  @DemoAware('ServicesApiService', 'activatePulsaria')
  activatePulsaria(): Observable<{ activationUrl: string }> {
    return this.oapi.get({ 'activationUrl!': 'text' }, `${PROGRAMME}/activation`);
  }

  @DemoAware('ServicesApiService', 'getPulsariaAffiliatedUserInfo', -1)
  private getAnswer(): Observable<unknown> {
    return this.oapi.get('any', PROGRAMME);
  }
}
