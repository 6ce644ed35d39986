import { CUSTOM_ELEMENTS_SCHEMA, Component, inject, input } from '@angular/core';
import { IonModalToken } from '@ionic/angular';
import { Navigate } from '@ngxs/router-plugin';
import { Store } from '@ngxs/store';
import { pathWithinApp } from 'app/core/platform/path-within-app';
import { GIVING_UP } from 'app/core/state/navigate-action';
import { TrackingService } from 'app/core/tracking/tracking.service';
import { ModalComponent } from '../frames/modal/modal.component';
import { SharedModule } from '../shared.module';

export interface TextModalButton {
  /** Translation key. */
  text: string;
  /** What the opener is told; "close" when the button only closes. */
  role?: string;
  /** The page that the button leads to, by its segments from the root on. A request that was open is given up. */
  target?: string[];
  /** What a press does; the modal stays open until it is done. */
  action?: () => Promise<void>;
  tracking?: string;
  /** A way beside the others. */
  isLink?: boolean;
}

/** A modal that only says something: most of the app's modals are this one with other texts. */
@Component({
  selector: 'ecl-text-modal',
  imports: [ModalComponent, SharedModule],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './text.modal.scss',
  host: { '(click)': 'follow($event)' },
  template: `
    <ecl-modal
      [title]="title() && (title() | translate: values())"
      [isAccountProcessModal]="isAccountProcessModal()"
      [closeButtonTracking]="closeTracking()"
      (closeButtonClicked)="dialog.dismiss(undefined, 'close')"
    >
      @for (paragraph of paragraphs(); track $index) {
        <p [innerHTML]="paragraph | translate: values() | safeHtml"></p>
      }
      @for (button of buttons(); track $index) {
        @if (button.isLink) {
          <button type="button" (click)="press(button)">
            <img src="assets/img/icons/chevron-right-grey.svg" alt="" />{{ button.text | translate }}
          </button>
        } @else {
          <lx-primary-button [eclAction]="button.text" [secondary]="!$first" (buttonClicked)="press(button)" />
        }
      }
    </ecl-modal>
  `,
})
export class TextModal {
  private readonly store = inject(Store);
  private readonly tracking = inject(TrackingService);
  protected readonly dialog = inject(IonModalToken);

  /** Translation key. */
  readonly title = input('');
  /** Translation keys; the texts may hold markup. */
  readonly paragraphs = input<string[]>([]);
  /** Of the placeholders in title and paragraphs. */
  readonly values = input<Record<string, unknown>>();
  /** The first is the red one. */
  readonly buttons = input<TextModalButton[]>([]);
  readonly closeTracking = input('');
  readonly isAccountProcessModal = input(false);

  protected follow(tap: Event): void {
    const path = pathWithinApp(tap);
    if (path) this.store.dispatch(new Navigate([path], undefined, { state: { allowBack: true } }));
  }

  protected async press({ role, target, action, tracking }: TextModalButton): Promise<void> {
    if (tracking) this.tracking.sendTrackEvent(tracking);
    if (action) await action();
    await this.dialog.dismiss(undefined, role);
    if (target) this.store.dispatch(new Navigate(['/', ...target], undefined, GIVING_UP));
  }
}
