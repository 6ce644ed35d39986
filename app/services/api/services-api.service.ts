import { Injectable } from '@angular/core';
import { Observable, map } from 'rxjs';
import { DemoAware } from 'app/core/demo/demo-aware';
import { backEnd } from 'app/core/http/back-end';
import { inForm } from 'app/core/http/in-form';

/** A member of the wellness programme. */
export interface PulsariaUserInfo {
  /** A `PulsariaStatus`; anything else is "not activated". */
  codeStatut: number;
  /** "DD/MM/YYYY" */
  dateDebutPulsaria?: string;
  statutAffilie?: string;
  statutEntreprise?: unknown;
  identifiantAffilie?: string;
}

type PulsariaAnswer = Omit<PulsariaUserInfo, 'codeStatut'> & { codeStatut?: string };

const PROGRAMME = '/oapi-ws/api/private/pulsaria/v1/affilie';

@Injectable({ providedIn: 'root' })
export class ServicesApiService {
  private readonly oapi = backEnd('oapiUrl');

  getPulsariaAffiliatedUserInfo(): Observable<PulsariaUserInfo> {
    return this.getAnswer().pipe(
      map(({ codeStatut = '', dateDebutPulsaria, statutAffilie, statutEntreprise, identifiantAffilie }) => ({
        codeStatut: parseInt(codeStatut, 10),
        dateDebutPulsaria,
        statutAffilie,
        statutEntreprise,
        identifiantAffilie,
      })),
    );
  }

  /** Gives the address at which the member goes on. */
  activatePulsaria(): Observable<{ activationUrl: string }> {
    return this.oapi.get(`${PROGRAMME}/activation`);
  }

  @DemoAware('ServicesApiService', 'getPulsariaAffiliatedUserInfo', -1)
  private getAnswer(): Observable<PulsariaAnswer> {
    return this.oapi.get(PROGRAMME).pipe(map(inForm({ codeStatut: 'text' })));
  }
}
