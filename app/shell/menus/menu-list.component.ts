/*
 * Draws menu entries as a list of buttons and reports the chosen one. It neither navigates nor
 * dispatches anything, so the parent must act on `chosen`.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, input, output } from '@angular/core';
import { SharedModule } from '../shared.module';
import type { MenuItem } from './menu.actions';

@Component({
  selector: 'ecl-menu-list',
  imports: [SharedModule],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './menu-list.component.scss',
  template: `
    <ul>
      @for (item of items(); track item.id) {
        <li>
          <button
            type="button"
            [attr.aria-current]="item.active ? 'page' : null"
            [trackEventClick]="trackPrefix() + item.id"
            (click)="chosen.emit(item)"
          >
            <span>{{ item.title | translate }}</span>
            @if (item.iconName) {
              <img [src]="'assets/img/icons/' + item.iconName" alt="" />
            }
          </button>
          @if (item.hasDividerBottom) {
            <lx-divider [hrShow]="true" [fullWidth]="item.fullWidthDivider" />
          }
        </li>
      }
    </ul>
  `,
})
export class MenuListComponent {
  /**
   * The ids must be unique within the list, as the rows are tracked by them.
   */
  readonly items = input.required<MenuItem[]>();
  /**
   * Put directly before the id without a separator: 'menu-' and 'tab-claims' give
   * 'menu-tab-claims'.
   */
  readonly trackPrefix = input.required<string>();
  readonly chosen = output<MenuItem>();
}
