import { CUSTOM_ELEMENTS_SCHEMA, Component, OnDestroy, OnInit, computed, inject, input, output } from '@angular/core';
import type { TrackParams } from 'app/core/tracking/track-records';
import { AccordionDirective, AccordionGroupDirective } from './accordion.directives';

/** A row that opens what it encloses, within an element that carries `eclAccordionGroup`. What is marked `underRow` always shows. */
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

  /** Identifier of the block, the only one of its name in the page. */
  readonly blockId = input.required<string>();
  /** As it is shown, like all texts here. */
  readonly title = input.required<string>();
  /** Marks of footnotes after the title. */
  readonly mark = input<string>();
  readonly subtitle = input<string>();
  /** Up to three lines under the title, in place of the subtitle; such a row has no badge. */
  readonly lines = input<string[]>([]);
  /** At the right of the title, where there are lines. */
  readonly amount = input<string>();
  /** Name of the icon at the left. */
  readonly icon = input<string>();
  /** URL of a dot in place of the icon, which marks the row's share in a chart. */
  readonly dot = input<string>();
  readonly badge = input<string>();
  readonly badgeColor = input<string>();
  /** Sent when the block has opened and, unless `trackingClose` names another key, when it has closed. */
  readonly tracking = input<string>();
  readonly trackingClose = input<string>();
  readonly trackParams = input<TrackParams>({});
  readonly startsOpen = input(false);

  /** The row was tapped, to open or to close it. */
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
