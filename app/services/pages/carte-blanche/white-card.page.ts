/*
 * Builds one page for several audiences. The audience in the route data picks a service
 * description, and its base and tracking prefixes supply the keys for the first section and the
 * access button. The access object is used twice: the surrounding service widget receives it
 * whole, and the link inside the section for individuals takes its address from it. That link sits
 * between two translated parts rendered as HTML, so the three keys form one sentence.
 */
import { Component, inject } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import { TranslatePipe } from '@ngx-translate/core';
import { EnvironmentService } from 'app/core/environment/environment.service';
import { SafeHtmlPipe } from 'app/core/formats/safe-html.pipe';
import { TRACK_EVENT_DIRECTIVES } from 'app/core/tracking/track-event.directives';
import { type Audience, healthService } from '../../rules/health-services';
import { HealthServiceComponent } from '../../widgets/health-service/health-service.component';
import type { ServiceAccess } from '../../widgets/service-frame/service-frame.component';
import { ServiceSectionComponent } from '../../widgets/service-section/service-section.component';
import { ServiceTextComponent } from '../../widgets/service-text/service-text.component';

/** Page about the health professionals who are partners of the insurer. */
@Component({
  selector: 'ecl-white-card-page',
  imports: [HealthServiceComponent, SafeHtmlPipe, ServiceSectionComponent, ServiceTextComponent, TRACK_EVENT_DIRECTIVES, TranslatePipe],
  template: `
    <ecl-health-service [service]="service" [access]="access">
      <ecl-service-section [title]="service.base + '.section1.title' | translate">
        <ecl-service-text [base]="service.base" [texts]="['section1.text']" />
      </ecl-service-section>
      @if (service.audience === 'individual') {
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
    </ecl-health-service>
  `,
})
export class WhiteCardPage {
  /**
   * The route must carry 'audience' in its data, because the cast checks nothing at run time. The
   * snapshot is read once, so a later change of the data does not reach an existing page.
   */
  protected readonly service = healthService('healthNetwork', inject(ActivatedRoute).snapshot.data['audience'] as Audience);
  /**
   * Has to come after service, whose prefixes it reads during construction. The address is the
   * same for each audience.
   */
  protected readonly access: ServiceAccess = {
    text: `${this.service.base}.button.service`,
    address: inject(EnvironmentService).environment.healthNetworkSignOnUrl,
    tracking: `${this.service.tracking}.service.button`,
  };
}
