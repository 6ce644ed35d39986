/*
 * Presents medical advice by phone and on a portal, in one component for two audiences. The route
 * supplies the audience, `healthService` turns it into key prefixes, and the other fields are
 * built from those prefixes. The template then walks through the pieces in order and renders each
 * as a translated text, a phone link or a portal link.
 */
import { Component, inject } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import { TranslatePipe } from '@ngx-translate/core';
import { SafeHtmlPipe } from 'app/core/formats/safe-html.pipe';
import { translator } from 'app/core/i18n/translator';
import { TRACK_EVENT_DIRECTIVES } from 'app/core/tracking/track-event.directives';
import { type Audience, healthService } from '../../rules/health-services';
import { HealthServiceComponent } from '../../widgets/health-service/health-service.component';
import type { ServiceAccess } from '../../widgets/service-frame/service-frame.component';
import { ServiceSectionComponent } from '../../widgets/service-section/service-section.component';
import { ServiceTextComponent } from '../../widgets/service-text/service-text.component';

/** The parts of the presentation, in order. Numbers stand for texts, names for links. */
const PIECES = {
  individual: [1, 2, 'phone', 3, 'portal', 4, 5, 'portal', 6, 7, 8, 'portal'],
  company: [1, 2, 3, 'phone', 4, 'portal', 5, 6, 'portal', 7, 8, 'portal'],
};

/** Page about medical advice by phone and on an online portal. */
@Component({
  selector: 'ecl-teleconsultation-page',
  imports: [HealthServiceComponent, SafeHtmlPipe, ServiceSectionComponent, ServiceTextComponent, TRACK_EVENT_DIRECTIVES, TranslatePipe],
  template: `
    <ecl-health-service [service]="service" [subtitle]="service.base + '.subtitle'" [access]="access">
      <ecl-service-section [title]="service.base + '.section1.title' | translate">
        <ecl-service-text [base]="service.base" [texts]="service.audience === 'individual' ? ['section1.text'] : []">
          <p>
            @for (piece of pieces; track $index) {
              @switch (piece) {
                @case ('phone') {
                  <a [href]="'tel:' + phone" [trackEventClick]="service.tracking + '.phone'">{{ phone }}</a>
                }
                @case ('portal') {
                  <a target="_blank" rel="noopener" [href]="portal" [trackEventClick]="service.tracking + '.quelvia.link'">{{
                    service.base + '.quelvia.label' | translate
                  }}</a>
                }
                @default {
                  <span [innerHTML]="service.base + '.section2.text.part' + piece | translate | safeHtml"></span>
                }
              }
              {{ ' ' }}
            }
          </p>
        </ecl-service-text>
      </ecl-service-section>
    </ecl-health-service>
  `,
})
export class TeleconsultationPage {
  /**
   * Has to stay the first field, because the initialisers of `phone` and `portal` call it.
   */
  private readonly text = translator();

  /**
   * The cast is not checked at run time, so each route to this page must set `data.audience` to
   * one of the two values. The snapshot is read once, when the page is created.
   */
  protected readonly service = healthService('teleconsultation', inject(ActivatedRoute).snapshot.data['audience'] as Audience);
  /**
   * For a company, piece 3 becomes the key
   * `services.teleconsultation.page.company.section2.text.part3`. `portal` occurs three times in
   * each list, which is why the template tracks by index and not by value.
   */
  protected readonly pieces = PIECES[this.service.audience];
  /**
   * The number is itself a translation, used both as the visible text and after `tel:` in the
   * link.
   */
  protected readonly phone = this.text(`${this.service.base}.quelvia.phone`);
  /**
   * Needed by the links in the text for both audiences, and by `access` below, so it has to be
   * initialised before that field.
   */
  protected readonly portal = this.text(`${this.service.base}.quelvia.url`);
  /** The button that opens the portal. Only the page for private customers has it, because employees have a separate access. */
  protected readonly access: ServiceAccess | undefined =
    this.service.audience === 'individual'
      ? { text: `${this.service.base}.button.quelvia`, address: this.portal, tracking: `${this.service.tracking}.quelvia.button` }
      : undefined;
}
