import { CUSTOM_ELEMENTS_SCHEMA, Component, ElementRef, ViewEncapsulation, effect, inject, input, output } from '@angular/core';
import { IonModalToken } from '@ionic/angular';
import { SharedModule } from '../../shared.module';

/** The frame of every modal: a title, the close button and the modal's own content. Closing is left to the modal. */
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
  /** The content has a dark ground. */
  readonly dark = input(false);
  /** Translated title. */
  readonly title = input('');
  /** Translated name of a modal without a title, for screen readers. */
  readonly label = input('');
  /** The content reaches the edges. */
  readonly noPadding = input(false);
  /** Wider spacing on large windows. */
  readonly isAccountProcessModal = input(false);
  readonly closeButtonTracking = input('');

  readonly closeButtonClicked = output<void>();

  private readonly content = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;

  constructor() {
    // Ionic names a dialog only as it is created, before its content can say what it is about.
    const dialog = inject(IonModalToken, { optional: true })?.shadowRoot?.querySelector('[part=content]');
    effect(() => dialog?.setAttribute('aria-label', this.title() || this.label() || 'Information'));
  }

  /** Ionic leads the focus round inside the modal, but doesn't find the buttons that lie in elements unless their hosts say so. */
  protected showButtons(): void {
    for (const { shadowRoot, classList } of this.content.querySelectorAll('*')) {
      if (shadowRoot) classList.toggle('ion-focusable', !!shadowRoot.querySelector('button:enabled, input:enabled, a[href]'));
    }
  }
}
