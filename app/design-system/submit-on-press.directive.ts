import { Directive, ElementRef, Injector, afterNextRender, inject, input } from '@angular/core';

/** Makes the design system's button the submit button of its form: a click submits the form, and by default also Enter in a field. */
@Directive({
  selector: '[eclSubmitOnPress]',
  host: { '(buttonClicked)': 'submit($event)', '(document:keydown.enter)': 'pressOnEnter($event)' },
})
export class SubmitOnPressDirective {
  private readonly button = inject<ElementRef<HTMLLxPrimaryButtonElement>>(ElementRef).nativeElement;
  private readonly injector = inject(Injector);

  /** Whether Enter submits the form. Set it to false if the form can be sent before its last fields are reached. */
  readonly eclSubmitOnEnter = input(true);

  private get form(): HTMLFormElement | null {
    return this.button.closest('form');
  }

  /**
   * Ignores the second tap of a double tap: the first one may already be answered while the page is still open, so the form would be sent
   * twice.
   */
  protected submit(event: Event): void {
    const { detail: click } = event as CustomEvent<MouseEvent | null>;
    if (!click || click.detail < 2) this.form?.requestSubmit();
  }

  /** Submits the form on Enter, unless the page uses the key otherwise and has prevented its default. */
  protected pressOnEnter(event: Event): void {
    const isInField = event.composedPath()[0] instanceof HTMLInputElement && this.form?.contains(event.target as Node);
    if (!isInField || event.defaultPrevented) return;
    // Keeps the browser from submitting the form itself: if there is only one field, it does so even while the button is disabled.
    event.preventDefault();
    if (!this.eclSubmitOnEnter()) return;
    // Waits for the next rendering, as the last character may enable the button.
    const press = () => this.button.disabled || this.button.dispatchEvent(new CustomEvent('buttonClicked'));
    afterNextRender(press, { injector: this.injector });
  }
}
