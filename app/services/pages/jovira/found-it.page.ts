/*
 * Prepares the texts and links that the page's template shows. Most are translated while the
 * fields are initialised, so they keep the language of that moment for the life of the page. The
 * contact URL is the exception, as it is looked up at each click.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { translator } from 'app/core/i18n/translator';
import { OutsideService } from 'app/core/platform/outside.service';
import { SafeHtmlPipe } from 'app/core/formats/safe-html.pipe';
import { TRACK_EVENT_DIRECTIVES } from 'app/core/tracking/track-event.directives';
import { type ServiceAccess, ServiceFrameComponent } from '../../widgets/service-frame/service-frame.component';
import { ServiceSectionComponent } from '../../widgets/service-section/service-section.component';
import { ServiceTextComponent } from '../../widgets/service-text/service-text.component';
import { BulletListComponent } from './bullet-list.component';

/** Page about a service that helps to find a vehicle and to sell the old one. */
@Component({
  selector: 'ecl-found-it-page',
  imports: [
    BulletListComponent,
    SafeHtmlPipe,
    ServiceFrameComponent,
    ServiceSectionComponent,
    ServiceTextComponent,
    TRACK_EVENT_DIRECTIVES,
    TranslatePipe,
  ],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  templateUrl: './found-it.page.html',
})
export class FoundItPage {
  private readonly outside = inject(OutsideService);
  /**
   * Must stay above the fields that call text(), since initialisers run from top to bottom and
   * text() needs this function.
   */
  private readonly translate = translator();

  protected readonly base = 'services.found_it.page';
  protected readonly phone = this.text('phone');
  /**
   * Mixes two kinds of value: text is still a translation key, while address is already the
   * translated URL.
   */
  protected readonly access: ServiceAccess = {
    text: 'services.found_it.page.jovira.button',
    address: this.text('link.url'),
    tracking: 'services.found_it.jovira.button',
  };

  /**
   * Three translations make two bullets. Parts 2 and 3 are joined without a separator, so a space
   * between them has to be in the translations.
   */
  protected readonly goodToKnowBulletPoints = [
    this.text('section1.block.part1'),
    this.text('section1.block.part2') + this.text('section1.block.part3'),
  ];
  protected readonly bestOfferBulletPoints = [this.text('section2.text.part3'), this.text('section2.text.part4')];
  protected readonly goodToKnowBlock = [this.text('section2.block.text')];
  /**
   * Numbers 3 to 6 are the endings of the keys: 3 becomes
   * 'services.found_it.page.section3.text.part3'.
   */
  protected readonly energeticTransitionBulletPoints = [3, 4, 5, 6].map((part) => this.text(`section3.text.part${part}`));

  protected navigateToContactUs(): void {
    this.outside.open(this.text('contact.url'));
  }

  private text(name: string): string {
    return this.translate(`services.found_it.page.${name}`);
  }
}
