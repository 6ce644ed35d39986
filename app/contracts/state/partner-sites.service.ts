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

/** Opens sites of the insurer and its partners on which the customer is already logged in. */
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

  /** Opens the site on which companies manage their employees and their wellness programme. */
  openCompanyArea(): void {
    this.postForm(this.environment.eceUrl, '_system', { method: 'submitToken' });
  }

  /**
   * Opens the site on which some savings contracts are managed. `redirect` is "etatsituation", "rechfonds", or "transaction" with its code
   * and, for scheduled payments, a type ("CREATION", "MODIFICATION" or "SUSPENSION").
   */
  openSavingsSite(contractNumber: string, redirect: string, transaction = '', type = ''): void {
    const acces = this.authentication.getToken() ?? '';
    this.postForm(this.environment.wzUrl, '_blank', { acces, numcontrat: contractNumber, redirect, transaction, type });
  }

  /** Opens the site with the performance of the funds. Each visit needs a new token. */
  openFundTracking(): void {
    // Browsers allow a new tab only directly after a click, so it opens before the token is loaded.
    const name = `funds-${Date.now()}`;
    const opened = this.device.isApp() ? null : this.window.open('', name);
    let isPosted = false;
    this.withLoader(this.api.getGefToken())
      .pipe(
        tap(({ urlIvo, jetonId, transactionId = '' }) => {
          const access = { jetonId, transitionId: transactionId };
          // The site reads the fields in this order.
          this.postForm(urlIvo, name, { appelant: 'espClient', ...access, appliIvo: 'SuiviDesFonds', siteCode: 'cnx', donneesXML: '' });
          // Prevents the site from accessing this page. Not earlier, as Safari then wouldn't find the tab by its name.
          if (opened) opened.opener = null;
          isPosted = true;
        }),
        catchError(this.reportFailure('1', 'The site for funds gives no access')),
        finalize(() => !isPosted && opened?.close()),
      )
      .subscribe();
  }
}
