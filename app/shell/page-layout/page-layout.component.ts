import { AsyncPipe } from '@angular/common';
import { Component, inject, input, output } from '@angular/core';
import { DeviceService } from 'app/core/device/device.service';
import { FooterNavItemId } from './footer.actions';
import { FooterComponent } from './footer.component';
import { FooterFacadeService } from './footer.facade';

/** Layout of a page: its content, a block marked `beforeFooter`, and the web site's footer. */
@Component({
  selector: 'ecl-page-layout',
  imports: [AsyncPipe, FooterComponent],
  styleUrl: './page-layout.component.scss',
  host: { '[class.page-layout--app]': 'isApp', '(scroll)': 'tellScroll($event)' },
  template: `
    <div class="content"><ng-content /></div>
    <ng-content select="[beforeFooter]" />
    <ecl-app-footer
      [transparent]="transparentFooter()"
      [showLegals]="showLegals()"
      [isFlow]="isFlow()"
      [hiddenNavItemIds]="hiddenNavItemIds()"
      [footerData]="(footer.footerData$ | async)!"
      (logoClickEvent)="footer.logoClick()"
      (navItemClickEvent)="footer.navItemClick($event)"
    />
  `,
})
export class PageLayoutComponent {
  /** Can be set by the pages, but has no effect. */
  readonly disableSwipeSideMenu = input(false);
  /** Shows the footer without a background of its own. */
  readonly transparentFooter = input(false);
  /** Shows the data-protection notice. */
  readonly showLegals = input(true);
  /** For the steps of a request: the footer only shows the notice and the logo. */
  readonly isFlow = input(false);
  readonly hiddenNavItemIds = input<FooterNavItemId[]>([]);

  readonly screenScrolled = output<number>();

  protected readonly footer = inject(FooterFacadeService);
  protected readonly isApp = inject(DeviceService).isApp();

  protected tellScroll({ target }: Event): void {
    this.screenScrolled.emit((target as HTMLElement).scrollTop);
  }
}
