import { CUSTOM_ELEMENTS_SCHEMA, Component, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { OutsideService } from 'app/core/platform/outside.service';
import type { TextRun } from 'app/design-system/list-item-helper';
import type { TrackParams } from 'app/core/tracking/track-records';
import { TrackEventCheckEventDirective } from 'app/core/tracking/track-event.directives';

/**
 * Shows whom to call or write to: a picture, a title and a sentence whose links open the phone's dialler or the mail program. A tap on the
 * picture calls the first phone number. Without one, it opens the first link.
 */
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
      (checkEvent)="openFirst($event.detail)"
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

  private readonly outside = inject(OutsideService);

  /** Links open by themselves. Only a tap on one has an `item`. */
  protected openFirst(tap: object): void {
    const urls = [...this.texts(), ...this.moreTexts()].flatMap((part) => part.url || []);
    const url = urls.find((each) => each.startsWith('tel:')) ?? urls[0];
    if (url && !('item' in tap)) this.outside.open(url);
  }
}
