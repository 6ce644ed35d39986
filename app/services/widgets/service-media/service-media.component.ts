/*
 * Composes the media and contact sections from plain inputs instead of a service record. Two
 * prefixes, `base` and `tracking`, are extended in the template to form the keys that the child
 * components need. The e-mail address comes from the translations and is turned into a list item
 * with a link for the contact row.
 */
import { Component, computed, inject, input } from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { buildListItemWithUrl } from 'app/design-system/list-item-helper';
import { ContactRowComponent } from 'app/shell/blocks/contact-row/contact-row.component';
import type { PresentationFile } from '../../rules/service-media';
import { ServiceSectionComponent } from '../service-section/service-section.component';
import { ServiceTextComponent } from '../service-text/service-text.component';
import { YoutubeVideoComponent } from '../youtube-video/youtube-video.component';
import { PresentationFilesComponent } from './presentation-files.component';

/** The end of a health service's page: a video, the presentations, and whom to ask. */
@Component({
  selector: 'ecl-service-media',
  imports: [
    ContactRowComponent,
    PresentationFilesComponent,
    ServiceSectionComponent,
    ServiceTextComponent,
    TranslatePipe,
    YoutubeVideoComponent,
  ],
  template: `
    <ecl-service-section [title]="base() + '.' + section() + '.title' | translate">
      <ecl-service-text [base]="base() + '.' + section()" [texts]="['text']" />
      <ecl-youtube-video [idVideo]="video()" [trackIdPlay]="tracking() + '.video'" />
      <ecl-presentation-files [files]="files()" />
    </ecl-service-section>
    <ecl-service-section>
      <ecl-contact-row
        class="rows"
        icon="f05-envelope"
        [heading]="base() + '.question.title'"
        [texts]="mail()"
        [tracking]="tracking() + '.email'"
      />
    </ecl-service-section>
  `,
})
export class ServiceMediaComponent {
  private readonly translate = inject(TranslateService);

  /** What the page's translation keys begin with, and the part of them that belongs to this section. */
  readonly base = input.required<string>();
  /**
   * Used only for the media keys. With a `base` of "sleep" and a section of "media", the title is
   * "sleep.media.title", while the contact row reads "sleep.question.title".
   */
  readonly section = input.required<string>();
  /** What the analytics keys begin with. */
  readonly tracking = input.required<string>();
  /**
   * Id of the video. If it is empty, the player component shows nothing, but the title, the text
   * and the files remain.
   */
  readonly video = input.required<string>();
  readonly files = input.required<PresentationFile[]>();

  /**
   * `instant` reads the translation synchronously, so the translations have to be loaded before
   * the row is first shown. Otherwise the key would appear as the address and end up in the mailto
   * link. The row takes a list of texts, hence the array with a single entry.
   */
  protected readonly mail = computed(() => {
    const address = this.translate.instant(`${this.base()}.question.email`) as string;
    return [buildListItemWithUrl(address, `mailto:${address}`, true)];
  });
}
