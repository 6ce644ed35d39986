import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, inject, input } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import { TranslatePipe } from '@ngx-translate/core';
import { SafeHtmlPipe } from 'app/core/formats/safe-html.pipe';
import type { TrackParams } from 'app/core/tracking/track-records';
import { TRACK_EVENT_DIRECTIVES } from 'app/core/tracking/track-event.directives';
import { AccordionRowComponent } from 'app/shell/blocks/accordion/accordion-row.component';

/** A guarantee. Its texts are already translated unless a comment says otherwise. */
export interface GuaranteeRow {
  title: string;
  /** Name of the icon on the left. */
  icon?: string;
  /** Whether the guarantee is included and in force. */
  isActive: boolean;
  /** Translation key of a warning that says why the guarantee doesn't apply. Shown above the explanation. */
  warning?: string;
  heading?: string;
  paragraphs: string[];
  markup?: string;
  amounts: string[];
  /** Link to change the guarantee or to ask about it. Its label is a translation key. */
  help?: { label: string; icon?: string; open: () => void };
  trackParams: TrackParams;
}

let listsSoFar = 0;

/** Lists guarantees, each with its explanation, its limits and a link to change it. Needs an `eclAccordionGroup` on itself or around it. */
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
