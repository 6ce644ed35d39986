import { CUSTOM_ELEMENTS_SCHEMA, Component, ElementRef, ViewEncapsulation, effect, inject, input, output } from '@angular/core';
import { IonModalToken } from '@ionic/angular';
import { SharedModule } from '../../shared.module';

/**
 * Frame of every modal: a title, the close button and the modal's own content. The frame only reports a tap on the button: each modal
 * closes itself.
 */
@Component({
  selector: 'ecl-modal',
  imports: [SharedModule],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  encapsulation: ViewEncapsulation.None,
  styleUrl: './modal.component.scss',
  host: {
    '[class.dark]': 'dark()',
    '[class.no-padding]': 'noPadding()',
    '[class.account-process]': 'isAccountProcessModal()',
    '(document:keydown)': 'showButtons()',
  },
  template: `
    @if (title()) {
      <h2 class="modal-title">{{ title() }}</h2>
    }
    <lx-link-with-icon
      class="modal-close"
      icon="md-close-circle"
      [componentText]="'Fermer'"
      [iconsize]="true"
      [background]="dark()"
      [trackEventClick]="closeButtonTracking()"
      (click)="closeButtonClicked.emit()"
    />
    <div class="modal-body"><ng-content /></div>
  `,
})
export class ModalComponent {
  /** Shows the modal with white text on a dark background. */
  readonly dark = input(false);
  /** Translated title. */
  readonly title = input('');
  /** Translated name of a modal without a title, for screen readers. */
  readonly label = input('');
  /** Removes the space around the content. */
  readonly noPadding = input(false);
  /** Adds more space around the title and the content on large windows. */
  readonly isAccountProcessModal = input(false);
  readonly closeButtonTracking = input('');

  readonly closeButtonClicked = output<void>();

  private readonly content = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;

  constructor() {
    // Ionic sets the dialog's accessible name only when it creates the dialog, before the title is known.
    const dialog = inject(IonModalToken, { optional: true })?.shadowRoot?.querySelector('[part=content]');
    effect(() => dialog?.setAttribute('aria-label', this.title() || this.label() || 'Information'));
  }

  /**
   * Marks the custom elements that contain buttons, fields or links as focusable. Ionic keeps the focus inside the modal, but only finds
   * them with this mark.
   */
  protected showButtons(): void {
    for (const { shadowRoot, classList } of this.content.querySelectorAll('*')) {
      if (shadowRoot) classList.toggle('ion-focusable', !!shadowRoot.querySelector('button:enabled, input:enabled, a[href]'));
    }
  }
}
