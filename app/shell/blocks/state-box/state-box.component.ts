import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, inject, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Store } from '@ngxs/store';
import { ActionDirective } from 'app/design-system/action.directive';
import { ChangeStickyBoxHiddenProperty } from 'app/core/feedback/sticky-box.actions';
import { isConnected } from 'app/core/platform/browser';

const FAILED = 'app.error.default.technical.message';
const OFFLINE = 'app.error.network.unavailable';

/** Stands for a list while it loads, when it is empty and when it could not be loaded; else it shows the list that it encloses. */
@Component({
  selector: 'ecl-state-box',
  imports: [ActionDirective, TranslatePipe],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './state-box.component.scss',
  template: `
    @switch (status()) {
      @case ('none') {}
      @case ('loading') {
        <div class="sheet rows" aria-busy="true">
          @for (row of [1, 2, 3].slice(0, skeletons()); track row) {
            <div class="skeleton"><i></i><i></i></div>
          }
        </div>
      }
      @case ('failed') {
        <div class="sheet state" role="alert">
          <img [src]="'assets/img/icons/state-' + (isOffline ? 'offline' : 'failed') + '.svg'" alt="" />
          <p>{{ errorText() ?? (isOffline ? offline : failed) | translate }}</p>
          @if (retryText(); as text) {
            <lx-primary-button [eclAction]="text" (buttonClicked)="tryAgain()" />
          }
        </div>
      }
      @default {
        @if (isEmpty()) {
          <div class="sheet state">
            <img src="assets/img/icons/state-empty.svg" alt="" />
            @for (text of emptyTexts(); track text) {
              <p>{{ text | translate }}</p>
            }
          </div>
        } @else {
          <ng-content />
        }
      }
    }
  `,
})
export class StateBoxComponent {
  readonly status = input.required<'none' | 'loading' | 'loaded' | 'failed'>();
  readonly isEmpty = input(false);
  /** Translation key, or one for each paragraph. */
  readonly emptyText = input<string | string[]>('');
  /** Translation key; without one, the general message. */
  readonly errorText = input<string>();
  /** Translation key of a button under the error; without one there is no button. */
  readonly retryText = input<string>();
  /** How many rows are drawn while the list loads. */
  readonly skeletons = input(3);

  readonly retry = output<void>();

  protected readonly emptyTexts = computed(() => [this.emptyText()].flat());
  protected readonly failed = FAILED;
  protected readonly offline = OFFLINE;
  private readonly store = inject(Store);

  protected get isOffline(): boolean {
    return !isConnected();
  }

  protected tryAgain(): void {
    // What the failure has told no longer holds.
    this.store.dispatch(new ChangeStickyBoxHiddenProperty(true));
    this.retry.emit();
  }
}
