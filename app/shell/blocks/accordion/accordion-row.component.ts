import { CUSTOM_ELEMENTS_SCHEMA, Component, OnDestroy, OnInit, computed, inject, input, output } from '@angular/core';
import type { TrackParams } from 'app/core/tracking/track-records';
import { AccordionDirective, AccordionGroupDirective } from './accordion.directives';

/**
 * A row that opens and closes its content. It must be inside an element with `eclAccordionGroup`. Content marked `underRow` is always
 * visible.
 */
@Component({
  selector: 'ecl-accordion-row',
  imports: [AccordionDirective],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './accordion-row.component.scss',
  template: `
    @if (lines().length) {
      <lx-list-item-black-title-1
        [class.open]="isOpen()"
        [eclAccordion]="blockId()"
        [accordionTrackIdOpen]="tracking()"
        [accordionTrackIdClose]="trackingClose() ?? tracking()"
        [accordionTrackParams]="trackParams()"
        [componentText]="title()"
        [subtitle1]="lines()[0]"
        [subtitle2]="lines()[1]"
        [subtitle3]="lines()[2]"
        [textRight]="amount() ?? ''"
        [iconLeftActive]="!!icon()"
        [iconLeft]="icon()"
        [iconActive]="true"
        [icon]="isOpen() ? 'ios-arrow-up' : 'ios-arrow-down'"
        [isExpanded]="isOpen()"
        [pointer]="true"
        [padding]="true"
        (click)="pressed.emit()"
      />
    } @else {
      <lx-list-item-black-title-2
        [class.open]="isOpen()"
        [eclAccordion]="blockId()"
        [accordionTrackIdOpen]="tracking()"
        [accordionTrackIdClose]="trackingClose() ?? tracking()"
        [accordionTrackParams]="trackParams()"
        [componentText]="title()"
        [titleAdditionalScript]="mark()"
        [subtitle]="subtitle() ?? ''"
        [iconLeftActive]="!!picture()"
        [icon]="picture()"
        [iconRightActive]="true"
        [ionicIcon]="true"
        [icon1]="isOpen() ? 'ios-arrow-up' : 'ios-arrow-down'"
        [isExpanded]="isOpen()"
        [badgeActive]="!!badge()"
        [badgetitle]="badge()"
        [badgeBgColor]="badgeColor() ?? ''"
        [padding]="true"
        (click)="pressed.emit()"
      />
    }
    <ng-content select="[underRow]" />
    <div class="block" [attr.data-collapsed]="!startsOpen()" [id]="blockId()"><ng-content /></div>
  `,
})
export class AccordionRowComponent implements OnDestroy, OnInit {
  private readonly group = inject(AccordionGroupDirective);

  /** Id of the block, which must be unique in the page. */
  readonly blockId = input.required<string>();
  /** Translated text, like all texts of this component. */
  readonly title = input.required<string>();
  /** Footnote marks after the title. */
  readonly mark = input<string>();
  readonly subtitle = input<string>();
  /** Up to three lines under the title, in place of the subtitle. A row with lines has no badge. */
  readonly lines = input<string[]>([]);
  /** Shown to the right of the title, only in a row with lines. */
  readonly amount = input<string>();
  /** Name of the icon on the left. */
  readonly icon = input<string>();
  /** URL of a dot that replaces the icon and marks the row's share in a chart. */
  readonly dot = input<string>();
  readonly badge = input<string>();
  readonly badgeColor = input<string>();
  /** Analytics key, sent when the block has opened and, unless `trackingClose` is set, when it has closed. */
  readonly tracking = input<string>();
  readonly trackingClose = input<string>();
  readonly trackParams = input<TrackParams>({});
  readonly startsOpen = input(false);

  /** Emitted when the row is tapped, to open or to close it. */
  readonly pressed = output<void>();

  protected readonly picture = computed(() => this.dot() ?? (this.icon() && `./assets/img/icons/${this.icon()}.svg`));
  protected readonly isOpen = computed(() => !this.group.isCollapsed(this.blockId()));

  ngOnInit(): void {
    if (this.startsOpen()) this.group.startOpen(this.blockId());
  }

  ngOnDestroy(): void {
    this.group.forget(this.blockId());
  }
}
