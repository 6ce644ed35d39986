/*
 * Shows a member where to get the app, the membership details and the ways to get help. Store
 * badges, links and help contacts are computed once during construction from the device, the
 * environment and the translations. The membership details arrive separately through an input and
 * may change later. Because the template reads that input as a signal, late data replaces the
 * placeholders without further code.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { DeviceService } from 'app/core/device/device.service';
import { EnvironmentService } from 'app/core/environment/environment.service';
import { translator } from 'app/core/i18n/translator';
import { TRACK_EVENT_DIRECTIVES } from 'app/core/tracking/track-event.directives';
import type { PulsariaUserInfo } from '../../api/services-api.service';
import { ServiceSectionComponent } from '../../widgets/service-section/service-section.component';
import { ServiceTextComponent } from '../../widgets/service-text/service-text.component';

/**
 * Common start of the keys built in this class. The template spells out the same prefix in full,
 * so renaming it means changing both places.
 */
const TEXTS = 'services.pulsaria.page.activated.section';

/** The programme's app in the app stores. The operator has to fill in the real URLs. */
const STORES = {
  android: 'https://play.google.com/store/apps/details?id=example.pulsaria.member',
  ios: 'https://apps.apple.com/fr/app/id0000000001',
};

/** Presents the wellness programme to its members. */
@Component({
  selector: 'ecl-pulsaria-activated-presentation',
  imports: [ServiceSectionComponent, ServiceTextComponent, TRACK_EVENT_DIRECTIVES, TranslatePipe],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './pulsaria-activated-presentation.component.scss',
  template: `
    <ecl-service-section [title]="'services.pulsaria.page.activated.section.appDownload.title' | translate">
      <ecl-service-text>
        <div class="stores">
          @for (store of stores; track store.name) {
            <a target="_blank" rel="noopener" [href]="store.address" [trackEventClick]="store.tracking">
              <img [src]="'assets/img/' + store.badge + '.svg'" [alt]="store.name | translate" />
            </a>
          }
        </div>
        @for (link of links; track link.text) {
          <p>
            {{ link.text | translate }}
            <a target="_blank" rel="noopener" [href]="link.address" [trackEventClick]="link.tracking">{{
              'services.pulsaria.page.activated.section.appDownload.byClickingHere' | translate
            }}</a>
          </p>
        }
      </ecl-service-text>
    </ecl-service-section>
    <ecl-service-section [title]="'services.pulsaria.page.activated.section.userInfo.title' | translate">
      <ecl-service-text>
        <p>
          {{ 'services.pulsaria.page.activated.section.userInfo.pulsariaId' | translate
          }}{{ pulsariaUserInfo()?.identifiantAffilie || '-' }}
        </p>
        <p class="light-text">
          {{ 'services.pulsaria.page.activated.section.userInfo.startingDate' | translate
          }}{{ pulsariaUserInfo()?.dateDebutPulsaria || '-' }}
        </p>
      </ecl-service-text>
    </ecl-service-section>
    <ecl-service-section>
      <ecl-service-text base="services.pulsaria.page.activated.section.needHelp" [texts]="['mainText']" />
      <div class="rows">
        <a trackEventClick="services.pulsaria.presentation.activated.mail" [href]="'mailto:' + mail">
          <lx-list-item-black-title-2
            icon="assets/img/icons/products/g02-message.svg"
            [componentText]="mail"
            [iconLeftActive]="true"
            [padding]="true"
          />
        </a>
        <a trackEventClick="services.pulsaria.presentation.activated.phone" [href]="'tel:' + phone">
          <lx-list-item-black-title-2
            icon="assets/img/icons/g12-phone.svg"
            [componentText]="phone"
            [subtitle]="phoneInfo"
            [iconLeftActive]="true"
            [padding]="true"
          />
        </a>
      </div>
    </ecl-service-section>
  `,
})
export class PulsariaActivatedPresentationComponent {
  /**
   * Injected above stores, which queries it while being initialised. On iOS the result is the
   * Apple badge alone, on Android the Google badge alone, and on a device that is neither it is
   * both, with Google first.
   */
  private readonly device = inject(DeviceService);
  /**
   * Paths beginning with a slash are appended to this value, so it should be configured without
   * one at the end.
   */
  private readonly site = inject(EnvironmentService).environment.pulsariaWebsite;
  private readonly text = translator();

  /**
   * May stay undefined, for instance until the parent has an answer. The template then prints '-'
   * for the identifier and the starting date, and does the same for an empty text.
   */
  readonly pulsariaUserInfo = input<PulsariaUserInfo>();

  /** A phone only shows the badge of its own store. */
  protected readonly stores = [
    ...(this.device.isIos() ? [] : [this.store('android', 'google-play-badge')]),
    ...(this.device.isAndroid() ? [] : [this.store('ios', 'app-store-badge')]),
  ];
  /**
   * The text key also serves as the track key in the template, so two links must not share one.
   */
  protected readonly links = [
    {
      text: `${TEXTS}.appDownload.website`,
      address: `${this.site}/fr/fr/membre`,
      tracking: 'services.pulsaria.presentation.activated.appDownload.website',
    },
    { text: `${TEXTS}.news`, address: `${this.site}/fr/fr/blog`, tracking: 'services.pulsaria.presentation.activated.news' },
  ];
  /**
   * The translation is used both as visible text and after 'mailto:', so it must be a bare mail
   * address. In the same way, phone is placed after 'tel:' and must work as a dialable number.
   */
  protected readonly mail = this.help('email');
  protected readonly phone = this.help('phone');
  protected readonly phoneInfo = this.help('phoneInfo');

  /**
   * One system name selects the store URL and completes two keys. With 'android', name ends in
   * 'appDownload.android' and so does tracking. The badge is a file name without folder or
   * extension: 'google-play-badge' is loaded as 'assets/img/google-play-badge.svg'. The name is a
   * translation key, used for the image's alternative text and for tracking the loop.
   */
  private store(system: keyof typeof STORES, badge: string) {
    return {
      name: `${TEXTS}.appDownload.${system}`,
      address: STORES[system],
      badge,
      tracking: `services.pulsaria.presentation.activated.appDownload.${system}`,
    };
  }

  /**
   * Needs the translate function above, and runs during construction, so the contact details do
   * not follow a later language change.
   */
  private help(name: string): string {
    return this.text(`${TEXTS}.needHelp.${name}`);
  }
}
