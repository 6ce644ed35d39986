import { Component, inject } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { SafeHtmlPipe } from 'app/core/formats/safe-html.pipe';
import { TRACK_EVENT_DIRECTIVES } from 'app/core/tracking/track-event.directives';
import { PRESENTATION_FILES, VIDEOS } from '../../rules/service-media';
import { type ServiceAccess, ServiceFrameComponent } from '../../widgets/service-frame/service-frame.component';
import { ServiceMediaComponent } from '../../widgets/service-media/service-media.component';
import { ServiceSectionComponent } from '../../widgets/service-section/service-section.component';
import { ServiceTextComponent } from '../../widgets/service-text/service-text.component';

/** The presentation's pieces of text, by their number, and the links between them. */
const PIECES = {
  individual: [1, 2, 'phone', 3, 'portal', 4, 5, 'portal', 6, 7, 8, 'portal'],
  company: [1, 2, 3, 'phone', 4, 'portal', 5, 6, 'portal', 7, 8, 'portal'],
};

/** Doctors by phone and on a portal: for customers themselves, or for a company's employees. */
@Component({
  selector: 'ecl-teleconsultation-page',
  imports: [
    SafeHtmlPipe,
    ServiceFrameComponent,
    ServiceMediaComponent,
    ServiceSectionComponent,
    ServiceTextComponent,
    TRACK_EVENT_DIRECTIVES,
    TranslatePipe,
  ],
  template: `
    <ecl-service-frame
      picture="teleconsultation_carousel"
      [service]="audience + '-teleconsultation'"
      [heading]="base + '.title'"
      [subtitle]="base + '.subtitle'"
      [access]="access"
    >
      <ecl-service-section [title]="base + '.section1.title' | translate">
        <ecl-service-text [base]="base" [texts]="audience === 'individual' ? ['section1.text'] : []">
          <p>
            @for (piece of pieces; track $index) {
              @switch (piece) {
                @case ('phone') {
                  <a [href]="'tel:' + phone" [trackEventClick]="tracking + '.phone'">{{ phone }}</a>
                }
                @case ('portal') {
                  <a target="_blank" rel="noopener" [href]="portal" [trackEventClick]="tracking + '.quelvia.link'">{{
                    base + '.quelvia.label' | translate
                  }}</a>
                }
                @default {
                  <span [innerHTML]="base + '.section2.text.part' + piece | translate | safeHtml"></span>
                }
              }
              {{ ' ' }}
            }
          </p>
        </ecl-service-text>
      </ecl-service-section>
      <ecl-service-media [base]="base" [section]="mediaSection" [tracking]="tracking" [video]="video" [files]="files" />
    </ecl-service-frame>
  `,
})
export class TeleconsultationPage {
  private readonly translate = inject(TranslateService);

  protected readonly audience = inject(ActivatedRoute).snapshot.data['audience'] as keyof typeof PIECES;
  protected readonly base = `services.teleconsultation.page.${this.audience}`;
  protected readonly tracking = `services.teleconsultation-${this.audience}`;
  protected readonly pieces = PIECES[this.audience];
  protected readonly phone = this.translate.instant(`${this.base}.quelvia.phone`) as string;
  protected readonly portal = this.translate.instant(`${this.base}.quelvia.url`) as string;
  protected readonly access: ServiceAccess | undefined =
    this.audience === 'individual'
      ? { text: `${this.base}.button.quelvia`, address: this.portal, tracking: `${this.tracking}.quelvia.button` }
      : undefined;
  protected readonly mediaSection = this.audience === 'individual' ? 'section3' : 'section2';
  protected readonly video = VIDEOS.teleconsultation;
  protected readonly files = PRESENTATION_FILES.teleconsultation(`${this.base}.${this.mediaSection}`, this.tracking);
}
