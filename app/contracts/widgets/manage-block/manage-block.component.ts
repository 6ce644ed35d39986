import { CUSTOM_ELEMENTS_SCHEMA, Component, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Store } from '@ngxs/store';
import type { TrackParams } from 'app/core/tracking/track-records';
import { TRACK_EVENT_DIRECTIVES } from 'app/core/tracking/track-event.directives';
import { SectionComponent } from 'app/shell/blocks/section/section.component';
import type { ManageItem } from '../../rules/manage-item';

/** Lists what the customer can do about a contract, with a link in each row. Shows nothing without items. */
@Component({
  selector: 'ecl-manage-block',
  imports: [SectionComponent, TRACK_EVENT_DIRECTIVES, TranslatePipe],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  template: `
    @if (items().length) {
      <ecl-section [heading]="heading()">
        @for (item of items(); track item.label) {
          @let label = item.label | translate;
          <lx-list-item-black-title-1
            [trackEventClick]="item.tracking ?? tracking()"
            [trackParams]="{ act_label: label, ...trackParams() }"
            [componentText]="label"
            [iconLeftActive]="!!item.icon"
            [iconLeft]="item.icon"
            [iconActive]="true"
            icon="ios-arrow-forward"
            [pointer]="true"
            [padding]="true"
            (checkEvent)="open(item)"
          />
        }
      </ecl-section>
    }
  `,
})
export class ManageBlockComponent {
  private readonly store = inject(Store);

  readonly items = input.required<ManageItem[]>();
  /** Translation key. */
  readonly heading = input<string | undefined>('contract.manage');
  /** Analytics key of the rows that have none of their own, sent with the row's text as `act_label`. */
  readonly tracking = input<string>();
  readonly trackParams = input<TrackParams>({});

  protected open({ open }: ManageItem): void {
    if (typeof open === 'function') open();
    else this.store.dispatch(open);
  }
}
