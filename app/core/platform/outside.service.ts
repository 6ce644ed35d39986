import { Injectable, inject } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';
import { WindowService } from 'app/core/device/window.service';

/** Ways out of the app: the phone's own programs, or another tab of the web browser. */
@Injectable({ providedIn: 'root' })
export class OutsideService {
  private readonly translate = inject(TranslateService);
  private readonly window = inject(WindowService).window;

  open(address: string): void {
    this.window.open(address, '_system', 'noopener');
  }

  /** Opens the mail program with a translated "mailto:" address, whose placeholders take the values, each encoded. */
  mailTo(key: string, values: Record<string, string> = {}): void {
    const encoded = Object.fromEntries(Object.entries(values).map(([name, value]) => [name, encodeURIComponent(value)]));
    this.open(this.translate.instant(key, encoded) as string);
  }
}
