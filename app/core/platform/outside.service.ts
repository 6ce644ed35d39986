import { Injectable, inject } from '@angular/core';
import { WindowService } from 'app/core/device/window.service';
import { EnvironmentService } from 'app/core/environment/environment.service';
import { apiUrl } from 'app/core/http/api-url';
import { translator } from 'app/core/i18n/translator';

/** Ways out of the app: the phone's own programs, or another tab of the web browser. */
@Injectable({ providedIn: 'root' })
export class OutsideService {
  private readonly environment = inject(EnvironmentService);
  private readonly text = translator();
  private readonly window = inject(WindowService).window;

  open(address: string): void {
    this.window.open(address, '_system', 'noopener');
  }

  /** What a fund invests in, and at what risk: a PDF. */
  openFactsheet(isin: string): void {
    this.open(apiUrl(this.environment.environment.fundDocumentsUrl, '/VEZIR/{isin}.pdf', { isin }));
  }

  /** Opens the mail program with a translated "mailto:" address, whose placeholders take the values, each encoded. */
  mailTo(key: string, values: Record<string, string> = {}): void {
    const encoded = Object.fromEntries(Object.entries(values).map(([name, value]) => [name, encodeURIComponent(value)]));
    this.open(this.text(key, encoded));
  }
}
