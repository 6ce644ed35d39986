/*
 * Picks the legal text by platform and puts it in a common screen between two dividers. Only the
 * chosen component is created, so the tag container that the web text injects isn't requested by
 * this page in the app.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, inject } from '@angular/core';
import { DeviceService } from 'app/core/device/device.service';
import { SCREEN_IMPORTS } from '../../screen-imports';
import { LegalAppContentComponent } from './legal-app-content.component';
import { LegalWebContentComponent } from './legal-web-content.component';

/** The legal notices: one text for the phone app, one for the web site. */
@Component({
  selector: 'ecl-legal-page',
  imports: [LegalAppContentComponent, LegalWebContentComponent, SCREEN_IMPORTS],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  template: `
    <ecl-screen width="text" heading="app.side.menu.legal.link" [hasBack]="true">
      <lx-divider [hrShow]="true" [fullWidth]="true" />
      @if (isApp) {
        <ecl-legal-app-content />
      } @else {
        <ecl-legal-web-content />
      }
      <lx-divider [hrShow]="true" [fullWidth]="true" />
    </ecl-screen>
  `,
})
export class LegalPageComponent {
  /**
   * Read once, when the page is created.
   */
  protected readonly isApp = inject(DeviceService).isApp();
}
