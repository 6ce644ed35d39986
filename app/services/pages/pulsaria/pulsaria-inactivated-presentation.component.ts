import { Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { EnvironmentService } from 'app/core/environment/environment.service';
import { translator } from 'app/core/i18n/translator';
import { TRACK_EVENT_DIRECTIVES } from 'app/core/tracking/track-event.directives';
import { buildListItemWithUrl } from 'app/design-system/list-item-helper';
import { ContactRowComponent } from 'app/shell/blocks/contact-row/contact-row.component';
import { VIDEOS } from '../../rules/service-media';
import { ServiceSectionComponent } from '../../widgets/service-section/service-section.component';
import { ServiceTextComponent } from '../../widgets/service-text/service-text.component';
import { YoutubeVideoComponent } from '../../widgets/youtube-video/youtube-video.component';

/** The programme as it is presented to those who may join. */
@Component({
  selector: 'ecl-pulsaria-inactivated-presentation',
  imports: [
    ContactRowComponent,
    ServiceSectionComponent,
    ServiceTextComponent,
    TRACK_EVENT_DIRECTIVES,
    TranslatePipe,
    YoutubeVideoComponent,
  ],
  styleUrl: './pulsaria-inactivated-presentation.component.scss',
  template: `
    <ecl-service-section [title]="'services.pulsaria.page.inactivated.section.presentation.title' | translate">
      <ecl-service-text [base]="base + '.presentation'" [texts]="['text']">
        <p class="center">
          <a
            target="_blank"
            rel="noopener"
            trackEventClick="services.pulsaria.presentation.inactivated.presentation.findOutMore"
            [href]="site + '/fr'"
            >{{ 'services.pulsaria.page.inactivated.section.presentation.findOutMore' | translate }}</a
          >
        </p>
      </ecl-service-text>
    </ecl-service-section>
    <ecl-service-section [title]="'services.pulsaria.page.inactivated.section.howToGet.title' | translate">
      <ecl-service-text [base]="base + '.howToGet'" [texts]="['text']" />
      <img class="rows" src="assets/img/pulsaria/pulsaria-yoga.jpg" alt="" />
    </ecl-service-section>
    <ecl-service-section [title]="'services.pulsaria.page.inactivated.section.partner.title' | translate">
      <ecl-service-text [base]="base + '.partner'" [texts]="['text']">
        <div class="partners">
          @for (partner of partners; track partner.picture) {
            <img [src]="'assets/img/pulsaria/partner-' + partner.picture + '.svg'" [alt]="partner.name" />
          }
        </div>
        <p class="center">
          <a target="_blank" rel="noopener" [href]="site + '/fr/fr/partenaires/'">{{
            'services.pulsaria.page.inactivated.section.presentation.findOutMore' | translate
          }}</a>
        </p>
      </ecl-service-text>
    </ecl-service-section>
    <ecl-service-section [title]="'services.pulsaria.page.inactivated.section.discover.title' | translate">
      <ecl-youtube-video
        trackIdPlay="services.pulsaria.presentation.inactivated.video"
        [caption]="base + '.discover.text'"
        [idVideo]="video"
      />
      <ecl-contact-row class="rows" icon="f05-envelope-tile" tracking="services.pulsaria.presentation.inactivated.mail" [texts]="mail" />
    </ecl-service-section>
  `,
})
export class PulsariaInactivatedPresentationComponent {
  protected readonly site = inject(EnvironmentService).environment.pulsariaWebsite;
  protected readonly base = 'services.pulsaria.page.inactivated.section';
  protected readonly partners = ['Sport', 'Nutrition', 'Sommeil', 'Vélo', 'Cinéma', 'Lecture', 'Voyages'].map((name) => ({
    name,
    picture: name.toLowerCase().replaceAll('é', 'e'),
  }));
  protected readonly video = VIDEOS.programme;

  private readonly address = translator()(`${this.base}.needHelp.email`);
  protected readonly mail = [buildListItemWithUrl(this.address, `mailto:${this.address}`, true)];
}
