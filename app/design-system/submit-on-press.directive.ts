import { Directive, ElementRef, Injector, afterNextRender, inject, input } from '@angular/core';

/** Makes the design system's button the submit button of the form around it: a press sends the form, and so does Enter in a field, unless told otherwise. */
@Directive({
  selector: '[eclSubmitOnPress]',
  host: { '(buttonClicked)': 'submit($event)', '(document:keydown.enter)': 'pressOnEnter($event)' },
})
export class SubmitOnPressDirective {
  private readonly button = inject<ElementRef<HTMLLxPrimaryButtonElement>>(ElementRef).nativeElement;
  private readonly injector = inject(Injector);

  /** Enter sends the form. Not one that can be sent before its last fields are reached. */
  readonly eclSubmitOnEnter = input(true);

  private get form(): HTMLFormElement | null {
    return this.button.closest('form');
  }

  /** The answer to the first tap of a double tap may be there already, and the page still open. */
  protected submit(event: Event): void {
    const { detail: click } = event as CustomEvent<MouseEvent | null>;
    if (!click || click.detail < 2) this.form?.requestSubmit();
  }

  /** A page that has another use for the key prevents its default. */
  protected pressOnEnter(event: Event): void {
    const isInField = event.composedPath()[0] instanceof HTMLInputElement && this.form?.contains(event.target as Node);
    if (!isInField || event.defaultPrevented) return;
    // A form with a single field is sent by the browser too, even when the button is disabled.
    event.preventDefault();
    if (!this.eclSubmitOnEnter() || (event as KeyboardEvent).repeat) return;
    // The last character may be what enables the button.
    const press = () => this.button.disabled || this.button.dispatchEvent(new CustomEvent('buttonClicked'));
    afterNextRender(press, { injector: this.injector });
  }
}
