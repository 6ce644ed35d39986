/*
 * Asks for the proposals that belong to one savings contract. The company, the portfolio and the
 * contract's number are sent together in `contexte`, and the answer is read in the form
 * `PROPOSITION_LIST`.
 */
import { Injectable, inject } from '@angular/core';
import { Observable } from 'rxjs';
import { DemoAware } from 'app/core/demo/demo-aware';
import { EnvironmentService } from 'app/core/environment/environment.service';
import { backEnd } from 'app/core/http/back-end';
import { PROPOSITION_LIST, PropositionList } from './proposition-records';

/** Requests the proposals of advisers for savings contracts. */
@Injectable({ providedIn: 'root' })
export class PropositionApiService {
  private readonly apigee = backEnd('apigeeUrl');
  private readonly environment = inject(EnvironmentService);

  @DemoAware('PropositionApiService', 'getListProposition')
  getListProposition(codeCompagnie: string, codePortefeuille: string, numContrat: string): Observable<PropositionList> {
    // Read at each call, not when the service is created, and passed on to fill `{sfePath}` in the
    // path.
    const { sfePath } = this.environment.environment;
    return this.apigee.ask(
      PROPOSITION_LIST,
      '/{sfePath}/v2.0/propositions',
      { contexte: { codeCompagnie, codePortefeuille, numContrat } },
      { sfePath },
    );
  }
}
