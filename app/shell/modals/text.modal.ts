import { CUSTOM_ELEMENTS_SCHEMA, Component, inject, input } from '@angular/core';
import { Router } from '@angular/router';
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
  /**
   * Tells the code that has opened the modal which button was pressed. "close" has the same meaning as a tap on the modal's close button.
   */
  role?: string;
  /**
   * Path segments of the page that the button opens, from the root. A request that the customer was filling in is then given up: the way
   * back no longer leads into it.
   */
  target?: string[];
  /** Called when the button is pressed. The modal stays open until it is done. */
  action?: () => Promise<void>;
  tracking?: string;
  /** Shows the button as a link, for an alternative to the others. */
  isLink?: boolean;
}

/** A modal that only shows a text and buttons. Most of the app's modals are this one with other texts. */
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
  private readonly router = inject(Router);
  private readonly store = inject(Store);
  private readonly tracking = inject(TrackingService);
  protected readonly dialog = inject(IonModalToken);

  /** Translation key. */
  readonly title = input('');
  /** Translation keys; the texts may contain markup. */
  readonly paragraphs = input<string[]>([]);
  /** Values for the placeholders in the title and the paragraphs. */
  readonly values = input<Record<string, unknown>>();
  /** The first button is red; the others are secondary. */
  readonly buttons = input<TextModalButton[]>([]);
  readonly closeTracking = input('');
  readonly isAccountProcessModal = input(false);

  protected follow(tap: Event): void {
    const path = pathWithinApp(tap);
    if (path) void this.router.navigateByUrl(path, { state: { allowBack: true } });
  }

  protected async press({ role, target, action, tracking }: TextModalButton): Promise<void> {
    if (tracking) this.tracking.sendTrackEvent(tracking);
    if (action) await action();
    await this.dialog.dismiss(undefined, role);
    if (target) this.store.dispatch(new Navigate(['/', ...target], undefined, GIVING_UP));
  }
}
