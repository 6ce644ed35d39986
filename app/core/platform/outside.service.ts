import { Injectable, inject } from '@angular/core';
import { WindowService } from 'app/core/device/window.service';
import { EnvironmentService } from 'app/core/environment/environment.service';
import { apiUrl } from 'app/core/http/api-url';
import { translator } from 'app/core/i18n/translator';

/** Leads out of the app: to the phone's other apps, or to another tab of the browser. */
@Injectable({ providedIn: 'root' })
export class OutsideService {
  private readonly environment = inject(EnvironmentService);
  private readonly text = translator();
  private readonly window = inject(WindowService).window;

  open(address: string): void {
    this.window.open(address, '_system', 'noopener');
  }

  /** Opens a fund's fact sheet, a PDF about its investments and its risk. */
  openFactsheet(isin: string): void {
    this.open(apiUrl(this.environment.environment.fundDocumentsUrl, '/VEZIR/{isin}.pdf', { isin }));
  }

  /** Opens the mail program with a translated "mailto:" link. Its placeholders are filled with the encoded values. */
  mailTo(key: string, values: Record<string, string> = {}): void {
    const encoded = Object.fromEntries(Object.entries(values).map(([name, value]) => [name, encodeURIComponent(value)]));
    this.open(this.text(key, encoded));
  }
}
