import { Component, computed, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { translator } from 'app/core/i18n/translator';
import { buildListItemWithUrl } from 'app/design-system/list-item-helper';
import { ContactRowComponent } from 'app/shell/blocks/contact-row/contact-row.component';
import type { HealthService } from '../../rules/health-services';
import { PresentationFilesComponent } from '../presentation-files/presentation-files.component';
import { type ServiceAccess, ServiceFrameComponent } from '../service-frame/service-frame.component';
import { ServiceSectionComponent } from '../service-section/service-section.component';
import { ServiceTextComponent } from '../service-text/service-text.component';
import { YoutubeVideoComponent } from '../youtube-video/youtube-video.component';

/** The page of a health service: what it encloses tells of the service, then come a video, the presentations, and whom to ask. */
@Component({
  selector: 'ecl-health-service',
  imports: [
    ContactRowComponent,
    PresentationFilesComponent,
    ServiceFrameComponent,
    ServiceSectionComponent,
    ServiceTextComponent,
    TranslatePipe,
    YoutubeVideoComponent,
  ],
  host: { '[style.display]': "'contents'" },
  template: `
    <ecl-service-frame
      [service]="service().card"
      [heading]="service().base + '.title'"
      [subtitle]="subtitle()"
      [picture]="service().picture"
      [access]="access()"
    >
      <ng-content />
      <ecl-service-section [title]="service().media + '.title' | translate">
        <ecl-service-text [base]="service().media" [texts]="['text']" />
        <ecl-youtube-video [idVideo]="service().video" [trackIdPlay]="service().tracking + '.video'" />
        <ecl-presentation-files [files]="service().files" />
      </ecl-service-section>
      <ecl-service-section>
        <ecl-contact-row
          class="rows"
          icon="f05-envelope-tile"
          [heading]="service().base + '.question.title'"
          [texts]="mail()"
          [tracking]="service().tracking + '.email'"
        />
      </ecl-service-section>
    </ecl-service-frame>
  `,
})
export class HealthServiceComponent {
  private readonly text = translator();

  readonly service = input.required<HealthService>();
  /** Translation key. */
  readonly subtitle = input<string>();
  readonly access = input<ServiceAccess>();

  protected readonly mail = computed(() => {
    const address = this.text(`${this.service().base}.question.email`);
    return [buildListItemWithUrl(address, `mailto:${address}`, true)];
  });
}
