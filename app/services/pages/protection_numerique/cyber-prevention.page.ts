/*
 * Collects media, contact rows and links for the template, and reports the page view to tracking
 * as soon as the page is constructed. URLs, labels and contact details come from translations, so
 * they can differ by language. The fields built during construction keep the values found then,
 * whereas openLink looks up its URL at the time of the call.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { translator } from 'app/core/i18n/translator';
import { WindowService } from 'app/core/device/window.service';
import { SafeHtmlPipe } from 'app/core/formats/safe-html.pipe';
import { OutsideService } from 'app/core/platform/outside.service';
import { TRACK_EVENT_DIRECTIVES } from 'app/core/tracking/track-event.directives';
import { TrackingService } from 'app/core/tracking/tracking.service';
import { buildListItemWithUrl } from 'app/design-system/list-item-helper';
import { ContactRowComponent } from 'app/shell/blocks/contact-row/contact-row.component';
import { PHISHING_FILE, SECURITY_AUDIT_FILE, VIDEOS } from '../../rules/service-media';
import { type ServiceAccess, ServiceFrameComponent } from '../../widgets/service-frame/service-frame.component';
import { PresentationFilesComponent } from '../../widgets/presentation-files/presentation-files.component';
import { ServiceSectionComponent } from '../../widgets/service-section/service-section.component';
import { ServiceTextComponent } from '../../widgets/service-text/service-text.component';
import { YoutubeVideoComponent } from '../../widgets/youtube-video/youtube-video.component';

/** Page for companies about the prevention of digital incidents and the help after one. */
@Component({
  selector: 'ecl-cyber-prevention-page',
  imports: [
    ContactRowComponent,
    PresentationFilesComponent,
    SafeHtmlPipe,
    ServiceFrameComponent,
    ServiceSectionComponent,
    ServiceTextComponent,
    TRACK_EVENT_DIRECTIVES,
    TranslatePipe,
    YoutubeVideoComponent,
  ],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  templateUrl: './cyber-prevention.page.html',
})
export class CyberPreventionPage {
  private readonly outside = inject(OutsideService);
  /**
   * Has to be initialised before access and the contact blocks, because their initialisers reach
   * it through text().
   */
  private readonly translate = translator();

  protected readonly section2 = 'services.cyber.prevention.page.section2';
  protected readonly section3 = 'services.cyber.prevention.page.section3';
  protected readonly videos = VIDEOS;
  protected readonly auditFiles = [SECURITY_AUDIT_FILE];
  protected readonly phishingFiles = [PHISHING_FILE];
  /**
   * The address is translated here, but text remains a key for the frame to resolve.
   */
  protected readonly access: ServiceAccess = {
    text: 'services.cyber.prevention.page.button',
    address: this.text('url'),
    tracking: 'services.cyber.prevention.scan.button',
  };

  /**
   * The two telephone blocks differ in their first row only. Both take the second row from
   * 'tel.label' and 'tel.url', so a change to those translations affects both.
   */
  protected readonly telAssistanceBlocks = this.contact('tel.text', 'tel');
  protected readonly telAssistance2Blocks = this.contact('tel.text2', 'tel');
  protected readonly mailAssistance2Blocks = this.contact('tel.text3', 'email');

  /** Links to material for the training of a company's employees. */
  protected readonly resources = [
    { number: 2, tracking: 'services.cyber.prevention.mooc.link' },
    { number: 3, tracking: 'services.cyber.prevention.policy.link' },
    { number: 4, tracking: 'services.cyber.prevention.files.link' },
  ];

  /**
   * Sends one page view per instance; showing the same instance again does not run this. The
   * services are injected here because inject() needs the injection context that construction
   * provides.
   */
  constructor() {
    const { href, pathname, search } = inject(WindowService).window.location;
    // The page_uri value joins path and query, so '/a' and '?b=1' give '/a?b=1', and without a
    // query it is the path alone. A fragment appears in page_url but not in page_uri.
    inject(TrackingService).sendTrackRouteForData({
      product_name: 'orvantis_protection_numerique',
      product_category: 'protection_numerique',
      page_name: 'services_orvantis_protection_numerique',
      page_cat1: 'services',
      page_cat2: 'protection_numerique',
      page_url: href,
      page_uri: pathname + search,
    });
  }

  protected openLink(): void {
    this.outside.open(this.text('section2.link.url'));
  }

  /**
   * Returns two rows in display order: an explanation with an empty URL, then the contact itself
   * with its URL. The first argument is looked up below 'section2', the second directly below the
   * page prefix. For example, 'tel.text3' with 'email' reads 'section2.tel.text3', 'email.label'
   * and 'email.url'.
   */
  private contact(text: string, way: 'tel' | 'email') {
    return [
      buildListItemWithUrl(this.text(`section2.${text}`), '', false),
      buildListItemWithUrl(this.text(`${way}.label`), this.text(`${way}.url`), true),
    ];
  }

  /**
   * Adds the page prefix, so callers pass just the rest of the key: 'url' becomes
   * 'services.cyber.prevention.page.url'.
   */
  private text(name: string): string {
    return this.translate(`services.cyber.prevention.page.${name}`);
  }
}
