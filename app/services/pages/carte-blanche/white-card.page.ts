import { Component, inject } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import { TranslatePipe } from '@ngx-translate/core';
import { EnvironmentService } from 'app/core/environment/environment.service';
import { SafeHtmlPipe } from 'app/core/formats/safe-html.pipe';
import { TRACK_EVENT_DIRECTIVES } from 'app/core/tracking/track-event.directives';
import { PRESENTATION_FILES, VIDEOS } from '../../rules/service-media';
import { type ServiceAccess, ServiceFrameComponent } from '../../widgets/service-frame/service-frame.component';
import { ServiceMediaComponent } from '../../widgets/service-media/service-media.component';
import { ServiceSectionComponent } from '../../widgets/service-section/service-section.component';
import { ServiceTextComponent } from '../../widgets/service-text/service-text.component';

/** The network of health professionals: for customers themselves, or for a company's employees. */
@Component({
  selector: 'ecl-white-card-page',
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
    <ecl-service-frame picture="white_card_carousel" [service]="audience + '-white-card'" [heading]="base + '.title'" [access]="access">
      <ecl-service-section [title]="base + '.section1.title' | translate">
        <ecl-service-text [base]="base" [texts]="['section1.text']" />
      </ecl-service-section>
      @if (audience === 'individual') {
        <ecl-service-section [title]="'services.whiteCard.page.individual.section2.title' | translate">
          <ecl-service-text>
            <p>
              <span [innerHTML]="'services.whiteCard.page.individual.section2.text.part1' | translate | safeHtml"></span>
              <a target="_blank" rel="noopener" trackEventClick="services.white-card-individual.service.link" [href]="access.address">{{
                'services.whiteCard.page.individual.section2.text.part2' | translate
              }}</a><span [innerHTML]="'services.whiteCard.page.individual.section2.text.part3' | translate | safeHtml"></span>
            </p>
          </ecl-service-text>
        </ecl-service-section>
      }
      <ecl-service-media [base]="base" [section]="mediaSection" [tracking]="tracking" [video]="video" [files]="files" />
    </ecl-service-frame>
  `,
})
export class WhiteCardPage {
  protected readonly audience = inject(ActivatedRoute).snapshot.data['audience'] as 'individual' | 'company';
  protected readonly base = `services.whiteCard.page.${this.audience}`;
  protected readonly tracking = `services.white-card-${this.audience}`;
  protected readonly access: ServiceAccess = {
    text: `${this.base}.button.service`,
    address: inject(EnvironmentService).environment.healthNetworkSignOnUrl,
    tracking: `${this.tracking}.service.button`,
  };
  protected readonly mediaSection = this.audience === 'individual' ? 'section3' : 'section2';
  protected readonly video = VIDEOS.healthNetwork;
  protected readonly files = PRESENTATION_FILES.healthNetwork(`${this.base}.${this.mediaSection}`, this.tracking);
}
