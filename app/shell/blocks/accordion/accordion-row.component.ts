import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, inject, input } from '@angular/core';
import type { TrackParams } from 'app/core/tracking/track-records';
import { AccordionDirective, AccordionGroupDirective } from './accordion.directives';

/** A row that opens what it encloses, within an element that carries `eclAccordionGroup`. */
@Component({
  selector: 'ecl-accordion-row',
  imports: [AccordionDirective],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './accordion-row.component.scss',
  template: `
    <lx-list-item-black-title-2
      [class.open]="isOpen()"
      [eclAccordion]="blockId()"
      [accordionTrackIdOpen]="tracking()"
      [accordionTrackIdClose]="trackingClose() ?? tracking()"
      [accordionTrackParams]="trackParams()"
      [componentText]="title()"
      [subtitle]="subtitle() ?? ''"
      [iconLeftActive]="!!icon()"
      [icon]="'./assets/img/icons/' + icon() + '.svg'"
      [iconRightActive]="true"
      [ionicIcon]="true"
      [icon1]="isOpen() ? 'ios-arrow-up' : 'ios-arrow-down'"
      [isExpanded]="isOpen()"
      [badgeActive]="!!badge()"
      [badgetitle]="badge()"
      [badgeBgColor]="badgeColor() ?? ''"
      [padding]="true"
    />
    <div class="block" data-collapsed="true" [id]="blockId()"><ng-content /></div>
  `,
})
export class AccordionRowComponent {
  private readonly group = inject(AccordionGroupDirective);

  /** Identifier of the block, the only one of its name in the page. */
  readonly blockId = input.required<string>();
  /** As it is shown, like all texts here. */
  readonly title = input.required<string>();
  readonly subtitle = input<string>();
  /** Name of the icon at the left. */
  readonly icon = input<string>();
  readonly badge = input<string>();
  readonly badgeColor = input<string>();
  /** Sent when the block has opened and, unless `trackingClose` names another key, when it has closed. */
  readonly tracking = input<string>();
  readonly trackingClose = input<string>();
  readonly trackParams = input<TrackParams>({});

  protected readonly isOpen = computed(() => !this.group.isCollapsed(this.blockId()));
}
