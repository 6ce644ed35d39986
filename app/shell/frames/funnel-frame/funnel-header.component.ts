import { CUSTOM_ELEMENTS_SCHEMA, Component, inject, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { FooterFacadeService } from '../../page-layout/footer.facade';
import { WayBackService } from '../../way-back.service';

/** The bar above a request in steps on large windows: what it is about, and the way out. */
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
  /** The logo leads one page back, not home. */
  readonly hasLogoBack = input(false);
  readonly hasCancel = input(true);
  readonly cancelClicked = output<void>();

  protected readonly footer = inject(FooterFacadeService);
  protected readonly wayBack = inject(WayBackService);
}
