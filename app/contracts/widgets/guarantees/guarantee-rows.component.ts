import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, inject, input } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import { TranslatePipe } from '@ngx-translate/core';
import { SafeHtmlPipe } from 'app/core/formats/safe-html.pipe';
import type { TrackParams } from 'app/core/tracking/track-records';
import { TRACK_EVENT_DIRECTIVES } from 'app/core/tracking/track-event.directives';
import { AccordionRowComponent } from 'app/shell/blocks/accordion/accordion-row.component';

/** A guarantee with its texts as they are shown, unless told otherwise. */
export interface GuaranteeRow {
  title: string;
  /** Name of the icon at the left. */
  icon?: string;
  /** Taken out and in force. */
  isActive: boolean;
  /** Translation key: why the explanation below doesn't hold for the customer. */
  warning?: string;
  heading?: string;
  paragraphs: string[];
  markup?: string;
  amounts: string[];
  /** The way to change it; its label is a translation key. */
  help?: { label: string; icon?: string; open: () => void };
  trackParams: TrackParams;
}

let listsSoFar = 0;

/** Guarantees on a white sheet, each with its explanation, its limits and the way to change it, within an `eclAccordionGroup`. */
@Component({
  selector: 'ecl-guarantee-rows',
  imports: [AccordionRowComponent, SafeHtmlPipe, TRACK_EVENT_DIRECTIVES, TranslatePipe],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  host: { class: 'sheet rows', '[hidden]': '!rows().length' },
  styleUrl: './guarantee-rows.component.scss',
  templateUrl: './guarantee-rows.component.html',
})
export class GuaranteeRowsComponent {
  private readonly listId = ++listsSoFar;

  readonly rows = input.required<GuaranteeRow[]>();

  protected readonly tracking = `contracts.${inject(ActivatedRoute).snapshot.data['contractTypeTrackId']}.garanties`;
  protected readonly items = computed(() =>
    this.rows().map((row, at) => ({
      ...row,
      id: `guarantees-${this.listId}-${at}`,
      badge: `contract.badge.${row.isActive ? 'actif' : 'inactif'}`,
      isExplained: !!(row.warning || row.heading || row.paragraphs.length || row.markup || row.amounts.length),
      trackingHelp: `${this.tracking}.${row.isActive ? 'enabled' : 'disabled'}.contact`,
    })),
  );
}
