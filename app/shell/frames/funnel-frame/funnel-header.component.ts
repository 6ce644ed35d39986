import { CUSTOM_ELEMENTS_SCHEMA, Component, inject, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { FooterFacadeService } from '../../page-layout/footer.facade';
import { WayBackService } from '../../way-back.service';

/** The header that a funnel (a request in several steps) has on large windows: its title and the button to leave. */
@Component({
  selector: 'ecl-funnel-header',
  imports: [TranslatePipe],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  host: { role: 'banner', '[style.display]': "'contents'" },
  template: `
    <lx-navigation-header
      logo="./assets/img/Orvantis_logo_Horizontal_red.svg"
      desktop-menu-icon-right="./assets/img/icons/close-circle.svg"
      [mobileText]="hasCapitals() ? (header() | translate).toUpperCase() : (header() | translate)"
      [textRight]="('activation.path.form.page.abandon' | translate).toUpperCase()"
      [iconRightPresent]="hasCancel()"
      [isPrimaryPage]="true"
      [isHomepage]="true"
      [isFunnelHeader]="true"
      (logoClicked)="hasLogoBack() ? wayBack.goBack() : footer.logoClick()"
      (rightMobileClicked)="cancelClicked.emit()"
    />
  `,
})
export class FunnelHeaderComponent {
  /** Translation key. */
  readonly header = input.required<string>();
  readonly hasCapitals = input(true);
  /**
   * Whether the logo leads back one page. If not, it opens the home page, or the login if the customer isn't logged in or has no access to
   * the customer area.
   */
  readonly hasLogoBack = input(false);
  readonly hasCancel = input(true);
  readonly cancelClicked = output<void>();

  protected readonly footer = inject(FooterFacadeService);
  protected readonly wayBack = inject(WayBackService);
}
