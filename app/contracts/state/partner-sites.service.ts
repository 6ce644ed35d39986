import { Injectable, inject } from '@angular/core';
import { catchError, finalize, tap } from 'rxjs';
import { AuthenticationService } from 'app/authentication/state/authentication.service';
import { DeviceService } from 'app/core/device/device.service';
import { WindowService } from 'app/core/device/window.service';
import { EnvironmentService } from 'app/core/environment/environment.service';
import { formPoster } from 'app/core/platform/post-form';
import { failureReporter } from 'app/core/state/report-failure';
import { showingLoader } from 'app/core/state/with-loader';
import { ContractDetailsApiService } from '../api/contract-details-api.service';

/** Sites of the insurer that open with the customer already known. */
@Injectable({ providedIn: 'root' })
export class PartnerSitesService {
  private readonly api = inject(ContractDetailsApiService);
  private readonly authentication = inject(AuthenticationService);
  private readonly environment = inject(EnvironmentService).environment;
  private readonly device = inject(DeviceService);
  private readonly postForm = formPoster();
  private readonly window = inject(WindowService).window;
  private readonly withLoader = showingLoader();
  private readonly reportFailure = failureReporter('partner-sites');

  /** Where companies manage their employees and their wellness programme. */
  openCompanyArea(): void {
    this.postForm(this.environment.eceUrl, '_system', { method: 'submitToken' });
  }

  /**
   * Where some savings contracts are managed. `redirect`: "etatsituation", "rechfonds", or "transaction" with its code and, for
   * scheduled payments, a type ("CREATION", "MODIFICATION" or "SUSPENSION").
   */
  openSavingsSite(contractNumber: string, redirect: string, transaction = '', type = ''): void {
    const acces = this.authentication.getToken() ?? '';
    this.postForm(this.environment.wzUrl, '_blank', { acces, numcontrat: contractNumber, redirect, transaction, type });
  }

  /** Where the performance of funds is followed. Each visit has a token of its own. */
  openFundTracking(): void {
    // A browser lets a page open a tab only at the tap. The site gets no hold on this page.
    const name = `funds-${Date.now()}`;
    const opened = this.device.isApp() ? null : this.window.open('', name);
    let isPosted = false;
    this.withLoader(this.api.getGefToken())
      .pipe(
        tap(({ urlIvo, jetonId, transactionId = '' }) => {
          const access = { jetonId, transitionId: transactionId };
          // The site reads its fields in this order.
          this.postForm(urlIvo, name, { appelant: 'espClient', ...access, appliIvo: 'SuiviDesFonds', siteCode: 'cnx', donneesXML: '' });
          // Only now: Safari finds no tab by its name that this page has let go of.
          if (opened) opened.opener = null;
          isPosted = true;
        }),
        catchError(this.reportFailure('1', 'The site for funds gives no access')),
        finalize(() => !isPosted && opened?.close()),
      )
      .subscribe();
  }
}
