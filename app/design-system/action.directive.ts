import { Directive, ElementRef, booleanAttribute, effect, inject, input } from '@angular/core';
import { translator } from 'app/core/i18n/translator';
import { TrackEventButtonClickedDirective } from 'app/core/tracking/track-event.directives';

/**
 * Shows a button as the screens use it: as wide as its container, with its text, colour and analytics key.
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
  /** Colours for a button on the brand's colour instead of a white background. */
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
