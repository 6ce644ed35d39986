import { CUSTOM_ELEMENTS_SCHEMA, Component, inject, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { FooterFacadeService } from '../../page-layout/footer.facade';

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
      [mobileText]="(header() | translate).toUpperCase()"
      [textRight]="('activation.path.form.page.abandon' | translate).toUpperCase()"
      [iconRightPresent]="hasCancel()"
      [isPrimaryPage]="true"
      [isHomepage]="true"
      [isFunnelHeader]="true"
      (logoClicked)="footer.logoClick()"
      (rightMobileClicked)="cancelClicked.emit()"
    />
  `,
})
export class FunnelHeaderComponent {
  /** Translation key. */
  readonly header = input.required<string>();
  readonly hasCancel = input(true);
  readonly cancelClicked = output<void>();

  protected readonly footer = inject(FooterFacadeService);
}
