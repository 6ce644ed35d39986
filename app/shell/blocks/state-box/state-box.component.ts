import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, inject, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Store } from '@ngxs/store';
import { ActionDirective } from 'app/design-system/action.directive';
import { ChangeStickyBoxHiddenProperty } from 'app/core/feedback/sticky-box.actions';
import { isConnected } from 'app/core/platform/browser';

const FAILED = 'app.error.default.technical.message';
const OFFLINE = 'app.error.network.unavailable';

/**
 * Shows its content once the data are loaded. Before that, shows placeholder rows; after a failure, an error; and if there are no data, a
 * text.
 */
@Component({
  selector: 'ecl-state-box',
  imports: [ActionDirective, TranslatePipe],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './state-box.component.scss',
  template: `
    <!-- Always there, as screen readers only announce what is added to a live region. -->
    <div aria-live="polite">
      @if (status() === 'loaded' && isEmpty()) {
        <div class="sheet state">
          <img src="assets/img/icons/state-empty.svg" alt="" />
          @for (text of emptyTexts(); track text) {
            <p>{{ text | translate }}</p>
          }
        </div>
      }
    </div>
    @switch (status()) {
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
      @case ('loaded') {
        @if (!isEmpty()) {
          <ng-content />
        }
      }
    }
  `,
})
export class StateBoxComponent {
  readonly status = input.required<'none' | 'loading' | 'loaded' | 'failed'>();
  readonly isEmpty = input(false);
  /** Translation key, or a list with one key for each paragraph. */
  readonly emptyText = input<string | string[]>('');
  /** Translation key; by default, a general message. */
  readonly errorText = input<string>();
  /** Translation key of a button under the error. Without it, there is no button. */
  readonly retryText = input<string>();
  /** Number of placeholder rows while the data are loading, at most three. */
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
    // Hides the message about the failure, as it no longer applies.
    this.store.dispatch(new ChangeStickyBoxHiddenProperty(true));
    this.retry.emit();
  }
}
