/*
 * Draws a row for each request and, below it, a panel with the details. The two are tied by one
 * string, 'content' + request.id, which is both the panel's element id and the value given to the
 * accordion directive. The open or closed state is read back from the accordion group for the
 * arrow and the expanded flag, so this class holds no copy of it. A checkEvent of a row goes out
 * to the parent with the request's label, not its id.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { AccordionDirective, AccordionGroupDirective } from 'app/shell/blocks/accordion/accordion.directives';
import { SectionComponent } from 'app/shell/blocks/section/section.component';
import type { FastTrackingItem } from '../../rules/fast-tracking';

/** List of sent requests with their status. Each one opens to show what happens next. */
@Component({
  selector: 'ecl-fast-tracking',
  imports: [AccordionDirective, AccordionGroupDirective, SectionComponent, TranslatePipe],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './fast-tracking.component.scss',
  template: `
    <ecl-section [heading]="heading()" eclAccordionGroup [accordionAllowMultipleOpen]="true" #group="accordionGroup">
      @for (request of fastTrackingList(); track request.id) {
        <div>
          <lx-list-item-black-title-1
            [eclAccordion]="'content' + request.id"
            [componentText]="request.libelle"
            [subtitle1]="'home.fast_tracking.date_demands' | translate: { date: request.formatedDate }"
            [pointer]="true"
            [padding]="true"
            [icon]="group.isCollapsed('content' + request.id) ? 'ios-arrow-down' : 'ios-arrow-up'"
            [iconActive]="true"
            [isExpanded]="!group.isCollapsed('content' + request.id)"
            [badgeActive]="!!request.status.title"
            [badgeStatus]="true"
            [badgetitle]="'home.fast_tracking.status.' + request.status.title | translate"
            [badgeBgColor]="request.status.color"
            (checkEvent)="fastDetailOpen.emit(request.libelle)"
          />
          <div data-collapsed="true" [id]="'content' + request.id">
            <div class="detail">
              <h3>{{ request.detail.title }}</h3>
              @if (request.detail.information; as information) {
                <p>{{ information | translate: { delaiEngagementActe: request.detail.informationAttributes } }}</p>
              }
            </div>
          </div>
        </div>
      }
    </ecl-section>
  `,
})
export class FastTrackingComponent {
  /** Translation key of a title above the list. */
  readonly heading = input<string>();
  /**
   * The ids must be unique, as they serve as track key and panel id: id 12 gives 'content12'. An
   * empty list leaves just the section. An empty status title hides the badge, and empty detail
   * information drops its paragraph.
   */
  readonly fastTrackingList = input.required<FastTrackingItem[]>();

  /** Sent with the title of a request when it is opened or closed. */
  readonly fastDetailOpen = output<string>();
}
