import { Directive, ElementRef, inject } from '@angular/core';

/** Lets the design system's button send the form around it, as a native submit button does. */
@Directive({ selector: '[eclSubmitOnPress]', host: { '(buttonClicked)': 'submit()' } })
export class SubmitOnPressDirective {
  private readonly element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;

  protected submit(): void {
    this.element.closest('form')?.requestSubmit();
  }
}
