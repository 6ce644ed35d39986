/*
 * Builds the whole page from one `HealthService` record. The record's `base`, `media` and
 * `tracking` values serve as prefixes for the translation and analytics keys, and the child
 * components turn these keys into texts and events. The frame draws the top of the page, the first
 * section takes the media, and the last one holds the row for questions. A tap on that row reports
 * the event and hands a mailto address to `OutsideService`.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { translator } from 'app/core/i18n/translator';
import { OutsideService } from 'app/core/platform/outside.service';
import { TrackEventClickDirective } from 'app/core/tracking/track-event.directives';
import type { HealthService } from '../../rules/health-services';
import { PresentationFilesComponent } from '../presentation-files/presentation-files.component';
import { type ServiceAccess, ServiceFrameComponent } from '../service-frame/service-frame.component';
import { ServiceSectionComponent } from '../service-section/service-section.component';
import { ServiceTextComponent } from '../service-text/service-text.component';
import { YoutubeVideoComponent } from '../youtube-video/youtube-video.component';

/** Page of a health service. Below the projected content, it shows a video, files and an e-mail address for questions. */
@Component({
  selector: 'ecl-health-service',
  imports: [
    PresentationFilesComponent,
    ServiceFrameComponent,
    ServiceSectionComponent,
    ServiceTextComponent,
    TrackEventClickDirective,
    TranslatePipe,
    YoutubeVideoComponent,
  ],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  host: { '[style.display]': "'contents'" },
  template: `
    <ecl-service-frame [heading]="service().base + '.title'" [subtitle]="subtitle()" [picture]="service().picture" [access]="access()">
      <ng-content />
      <ecl-service-section [title]="service().media + '.title' | translate">
        <ecl-service-text [base]="service().media" [texts]="['text']" />
        <ecl-youtube-video [idVideo]="service().video" [trackIdPlay]="service().tracking + '.video'" />
        <ecl-presentation-files [files]="service().files" />
      </ecl-service-section>
      <ecl-service-section>
        <lx-list-item-grey-title-1
          class="rows"
          icon="products/g02-message"
          [componentText]="address()"
          [subtitle]="service().base + '.question.title' | translate"
          [iconLeftActive]="true"
          [padding]="true"
          [trackEventClick]="service().tracking + '.email'"
          (checkEvent)="sendEmail()"
        />
      </ecl-service-section>
    </ecl-service-frame>
  `,
})
export class HealthServiceComponent {
  private readonly outside = inject(OutsideService);
  private readonly text = translator();

  /**
   * The template reads it without a fallback, so the parent has to bind it.
   */
  readonly service = input.required<HealthService>();
  /** Translation key. */
  readonly subtitle = input<string>();
  /**
   * Passed to the frame unchanged. Without it, the frame shows no access button.
   */
  readonly access = input<ServiceAccess>();

  /**
   * The translation itself is the e-mail address. With a `base` of "sleep", the key is
   * "sleep.question.email", and its text is both shown in the row and used by `sendEmail`, so the
   * two can't differ.
   */
  protected readonly address = computed(() => this.text(`${this.service().base}.question.email`));

  protected sendEmail(): void {
    this.outside.open(`mailto:${this.address()}`);
  }
}
