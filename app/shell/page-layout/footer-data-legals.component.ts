import { Component, inject, input, signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { LARGE_SCREEN_MIN_WIDTH } from 'app/core/app-constants';
import { WindowService } from 'app/core/device/window.service';
import { NoticeComponent } from '../notice/notice.component';
import { SharedModule } from '../shared.module';
import { PUBLIC_PAGES } from './public-pages';

/** The footer's notice on the use of personal data and on how to refuse sales calls. */
@Component({
  selector: 'ecl-footer-data-legals',
  imports: [NoticeComponent, SharedModule],
  styleUrl: './data-legals.component.scss',
  host: { '[class.light]': 'light()' },
  templateUrl: './footer-data-legals.component.html',
})
export class FooterDataLegalsComponent {
  /** Shows white text, for a coloured background. */
  readonly light = input(false);
  readonly hasAccessToAccount = input(false);

  protected readonly pages = PUBLIC_PAGES;
  protected readonly isOpen = signal(false);
  protected readonly isLargeScreen = toSignal(inject(WindowService).isGreaterThan(LARGE_SCREEN_MIN_WIDTH));

  protected trackId(link: string): string {
    return `footer.${this.hasAccessToAccount() ? 'connected' : 'notConnected'}.dataProtection.${link}`;
  }
}
