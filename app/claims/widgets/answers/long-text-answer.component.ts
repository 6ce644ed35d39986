import { CUSTOM_ELEMENTS_SCHEMA, Component } from '@angular/core';
import { ReactiveFormsModule } from '@angular/forms';
import { TrackEventFocusDirective } from 'app/core/tracking/track-event.directives';
import { DesignSystemModule } from 'app/design-system/design-system.module';
import { AnswerControl } from './asked-question';

/** What the customer has to tell. */
@Component({
  selector: 'ecl-long-text-answer',
  imports: [DesignSystemModule, ReactiveFormsModule, TrackEventFocusDirective],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  template: `
    <lx-textarea
      eclTrackEventFocus="claims.declare.focus"
      [trackParams]="trackParams()"
      [formControl]="asked().control"
      [reactiveWebForms]="asked().errors"
      [componentText]="words().libelle"
      [leftSecondaryText]="mark()"
      [maxLength]="250"
    />
  `,
})
export class LongTextAnswerComponent extends AnswerControl {}
