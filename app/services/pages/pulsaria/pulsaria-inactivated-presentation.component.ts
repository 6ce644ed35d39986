/*
 * Presents the programme from top to bottom: introduction, how to join, partners, and a video with
 * a mail contact. It takes no input and has no methods; the fields are worked out once at
 * construction and the template combines them with fixed keys and paths. Links to the programme's
 * website share one configured address, to which the template adds the path.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { EnvironmentService } from 'app/core/environment/environment.service';
import { translator } from 'app/core/i18n/translator';
import { TRACK_EVENT_DIRECTIVES } from 'app/core/tracking/track-event.directives';
import { VIDEOS } from '../../rules/service-media';
import { ServiceSectionComponent } from '../../widgets/service-section/service-section.component';
import { ServiceTextComponent } from '../../widgets/service-text/service-text.component';
import { YoutubeVideoComponent } from '../../widgets/youtube-video/youtube-video.component';

/** Presents the wellness programme to customers who may join. */
@Component({
  selector: 'ecl-pulsaria-inactivated-presentation',
  imports: [ServiceSectionComponent, ServiceTextComponent, TRACK_EVENT_DIRECTIVES, TranslatePipe, YoutubeVideoComponent],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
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
    <h2>{{ 'services.pulsaria.page.inactivated.section.partner.title' | translate }}</h2>
    <p>{{ 'services.pulsaria.page.inactivated.section.partner.text' | translate }}</p>
    <ul>
      @for (partner of partners; track partner.picture) {
        <li class="sheet"><img [src]="'assets/img/pulsaria/partner-' + partner.picture + '.svg'" [alt]="partner.name" /></li>
      }
      <li class="sheet">
        <a target="_blank" rel="noopener" [href]="site + '/fr/fr/partenaires/'">
          <img src="assets/img/pulsaria/btn-en-savoir-plus.png" alt="En savoir plus" />
        </a>
      </li>
    </ul>
    <ecl-service-section [title]="'services.pulsaria.page.inactivated.section.discover.title' | translate">
      <ecl-youtube-video
        trackIdPlay="services.pulsaria.presentation.inactivated.video"
        [caption]="base + '.discover.text'"
        [idVideo]="video"
      />
      <div class="rows">
        <a trackEventClick="services.pulsaria.presentation.inactivated.mail" [href]="'mailto:' + mail">
          <lx-list-item-black-title-2
            icon="assets/img/icons/products/g02-message.svg"
            [componentText]="mail"
            [iconLeftActive]="true"
            [padding]="true"
          />
        </a>
      </div>
    </ecl-service-section>
  `,
})
export class PulsariaInactivatedPresentationComponent {
  /**
   * The template appends '/fr' and '/fr/fr/partenaires/', so the value should not end in a slash.
   */
  protected readonly site = inject(EnvironmentService).environment.pulsariaWebsite;
  /**
   * Used for the section texts, the video caption and the mail key. The headings repeat this
   * prefix in full, so a rename has to cover them too.
   */
  protected readonly base = 'services.pulsaria.page.inactivated.section';
  /**
   * Each name yields its image file name, while the original spelling stays as the alternative
   * text. 'Vélo' is lowercased to 'vélo', then becomes 'velo', which loads 'partner-velo.svg'.
   * Lowercasing first means a capital 'É' is covered as well. No other accent or space is
   * replaced, so a new name containing one needs a further rule or a file named to match. The
   * picture is also the track key, so two names must not reduce to the same one.
   */
  protected readonly partners = ['Sport', 'Nutrition', 'Sommeil', 'Vélo', 'Cinéma', 'Lecture', 'Voyages'].map((name) => ({
    name,
    picture: name.toLowerCase().replaceAll('é', 'e'),
  }));
  protected readonly video = VIDEOS.programme;
  /**
   * The first call creates the translate function and the second looks up the key at once, so base
   * must already be set. The result is both shown and placed after 'mailto:', which requires a
   * plain mail address in the translation.
   */
  protected readonly mail = translator()(`${this.base}.needHelp.email`);
}
