import { CUSTOM_ELEMENTS_SCHEMA, Component, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import type { TextRun } from 'app/design-system/list-item-helper';
import type { TrackParams } from 'app/core/tracking/track-records';
import { TrackEventCheckEventDirective } from 'app/core/tracking/track-event.directives';

/** Shows whom to call or write to: a picture, a title and a sentence whose links open the phone's dialler or the mail program. */
@Component({
  selector: 'ecl-contact-row',
  imports: [TrackEventCheckEventDirective, TranslatePipe],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  host: { '[style.display]': "'block'" },
  template: `
    <lx-list-item-4
      [componentText]="heading() ? (heading()! | translate) : ''"
      [subtitle]="true"
      [subtitleRed]="false"
      [arrayText]="texts()"
      [secondSubtitle]="moreTexts()"
      [icon]="icon()"
      [imgLeftBig]="!!icon()"
      [imgLeftBigActive]="!!icon()"
      [padding]="true"
      [eclTrackEventCheckEvent]="tracking()"
      [trackParams]="trackParams()"
    />
  `,
})
export class ContactRowComponent {
  /** Translation key, or the text itself. */
  readonly heading = input<string>();
  /** Parts of one sentence, already translated: `buildListItemWithUrl('01 99 00 10 10', 'tel:0199001010', true)`. */
  readonly texts = input.required<TextRun[]>();
  /** Parts of a second sentence. */
  readonly moreTexts = input<TextRun[]>([]);
  readonly icon = input<string | undefined>('f22-callback');
  /** Analytics key, sent with each tap on a link or the picture. */
  readonly tracking = input<string>();
  readonly trackParams = input<TrackParams>({});
}
