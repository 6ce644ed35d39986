/*
 * Accepts tracking attributes in templates without sending anything: the directives declare inputs
 * but no listener or output. Their selectors also occur in `track-event.directives.ts`, where the
 * same attributes do send events.
 */
import { Directive, input } from '@angular/core';

@Directive({ selector: '[trackEventClick]' })
export class TrackEventClickDirective {
  readonly trackEventClick = input<string>();
  /**
   * Declared on the click directive alone, so the other three here don't accept a `trackParams`
   * binding.
   */
  readonly trackParams = input<object>();
}

@Directive({ selector: '[trackEventChange]' })
export class TrackEventChangeDirective {
  readonly trackEventChange = input<string>();
}

@Directive({ selector: '[eclTrackEventButtonClicked]' })
export class TrackEventButtonClickedDirective {
  readonly eclTrackEventButtonClicked = input<string>();
}

@Directive({ selector: '[eclTrackEventFocus]' })
export class TrackEventFocusDirective {
  readonly eclTrackEventFocus = input<string>();
}
