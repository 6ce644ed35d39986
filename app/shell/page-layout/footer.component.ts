import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, inject, input, output, signal } from '@angular/core';
import { DeviceService } from 'app/core/device/device.service';
import { EnvironmentService } from 'app/core/environment/environment.service';
import { SharedModule } from '../shared.module';
import { FooterDataLegalsComponent } from './footer-data-legals.component';
import { FooterLinksComponent } from './footer-links.component';
import { MOBILE_APP_STORES, SOCIAL_NETWORKS } from './footer-marks';
import { FooterNavItem, FooterNavItemId } from './footer.actions';
import { FooterData } from './footer.state';

const MARKS_DELAY_MS = 1000;

/**
 * Whether the links to social networks and app stores are shown. On the first page, they come a second later, so that they don't delay what
 * the customer is waiting for; after that, they are there at once.
 */
const areMarksDue = signal(false);

/** The web site's footer; the phone app has none. */
@Component({
  selector: 'ecl-app-footer',
  imports: [FooterDataLegalsComponent, FooterLinksComponent, SharedModule],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './footer.component.scss',
  templateUrl: './footer.component.html',
})
export class FooterComponent {
  readonly transparent = input(false);
  readonly showLegals = input(true);
  readonly isFlow = input(false);
  readonly hiddenNavItemIds = input<FooterNavItemId[]>([]);
  readonly footerData = input.required<FooterData>();

  readonly logoClickEvent = output<void>();
  readonly navItemClickEvent = output<FooterNavItem>();

  protected readonly isApp = inject(DeviceService).isApp();
  protected readonly environment = inject(EnvironmentService).environment;
  protected readonly areMarksDue = areMarksDue.asReadonly();
  protected readonly socialNetworks = SOCIAL_NETWORKS;
  protected readonly mobileAppStores = MOBILE_APP_STORES;
  protected readonly navItems = computed(() =>
    this.footerData().navItems.filter(({ id, hidden }) => !hidden && !this.hiddenNavItemIds().includes(id)),
  );

  constructor() {
    if (!areMarksDue()) setTimeout(() => areMarksDue.set(true), MARKS_DELAY_MS);
  }
}
