import { Directive, ElementRef, booleanAttribute, effect, inject, input } from '@angular/core';
import { translator } from 'app/core/i18n/translator';
import { TrackEventButtonClickedDirective } from 'app/core/tracking/track-event.directives';

/**
 * A button as the screens show it: as wide as its place, with its text, colour and analytics key.
 * `<lx-primary-button eclAction="updateEmail.form.back" secondary tracking="emailCollect.back" (buttonClicked)="back()" />`
 */
@Directive({
  selector: 'lx-primary-button[eclAction]',
  hostDirectives: [{ directive: TrackEventButtonClickedDirective, inputs: ['eclTrackEventButtonClicked: tracking', 'trackParams'] }],
})
export class ActionDirective {
  /** Translation key of the text. */
  readonly eclAction = input.required<string>();
  readonly secondary = input(false, { transform: booleanAttribute });
  /** On the brand's colour in place of a white ground. */
  readonly onBrand = input(false, { transform: booleanAttribute });

  constructor() {
    const button = inject<ElementRef<HTMLLxPrimaryButtonElement>>(ElementRef).nativeElement;
    const translate = translator();
    effect(() => {
      const [isSecondary, isOnBrand] = [this.secondary(), this.onBrand()];
      Object.assign(button, {
        text: translate(this.eclAction()),
        big: true,
        padding: false,
        redButton: !isSecondary && !isOnBrand,
        outlineButton: isSecondary && !isOnBrand,
        whiteButton: !isSecondary && isOnBrand,
        backgroundButton: isSecondary && isOnBrand,
      });
    });
  }
}
