import { AsyncPipe } from '@angular/common';
import { Component, inject, input, output } from '@angular/core';
import { DeviceService } from 'app/core/device/device.service';
import { FooterNavItemId } from './footer.actions';
import { FooterComponent } from './footer.component';
import { FooterFacadeService } from './footer.facade';

/** What a page's content lies in: the content, a block marked `beforeFooter`, and the web site's footer. */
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
  /** Accepted from the pages, without effect. */
  readonly disableSwipeSideMenu = input(false);
  /** The footer lies on the page's own ground. */
  readonly transparentFooter = input(false);
  /** Shows the data-protection notice. */
  readonly showLegals = input(true);
  /** The steps of a request: notice and logo alone. */
  readonly isFlow = input(false);
  readonly hiddenNavItemIds = input<FooterNavItemId[]>([]);

  readonly screenScrolled = output<number>();

  protected readonly footer = inject(FooterFacadeService);
  protected readonly isApp = inject(DeviceService).isApp();

  protected tellScroll({ target }: Event): void {
    this.screenScrolled.emit((target as HTMLElement).scrollTop);
  }
}
