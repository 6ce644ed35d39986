import { DestroyRef, Directive, ElementRef, OutputEmitterRef, Signal, afterNextRender, inject, input, output } from '@angular/core';
import type { TrackParams, TrackedEvent } from './track-records';
import { TrackService } from './track.service';

/**
 * Whether an event doesn't count: a click on a label, which is followed by one on its field, or the focus of a button in a field, such as
 * its help button.
 */
function isBeside(event: Event): boolean {
  const [origin] = event.composedPath() as Element[];
  if (event.type === 'focus') return origin.localName === 'button';
  const field = origin.closest?.('label')?.control;
  return !!field && field !== origin;
}

/**
 * Sends an analytics event each time its element raises a DOM event. The listener runs before the element's own handlers and triggers no
 * change detection.
 */
@Directive()
export abstract class TrackEventBaseDirective {
  /** An event key that takes precedence over the directive's own. */
  readonly trackId = input<string>();
  readonly trackParams = input<TrackParams>();

  private readonly host = inject<ElementRef<Node>>(ElementRef).nativeElement;
  private readonly destroyRef = inject(DestroyRef);
  private readonly trackService = inject(TrackService);

  /** The element whose events count. An `ng-container` leaves only a comment in the page, so the element after that comment is used. */
  private get targetElement(): Element | null {
    return this.host instanceof Comment ? this.host.nextElementSibling : (this.host as Element);
  }

  /** Called once by each subclass, with the DOM event, the input with its key and its output. Without a key, nothing is sent. */
  protected listen(eventType: string, ownKey: Signal<string | undefined>, sent: OutputEmitterRef<TrackedEvent>): void {
    const report = async (event: Event) => {
      const key = this.trackId() || ownKey();
      if (!key || isBeside(event)) return;
      const record = await this.trackService.track(key, event.target, this.trackParams());
      if (record && !this.destroyRef.destroyed) sent.emit(record);
    };
    afterNextRender(() => {
      const { targetElement } = this;
      targetElement?.addEventListener(eventType, report, { capture: true });
      this.destroyRef.onDestroy(() => targetElement?.removeEventListener(eventType, report, { capture: true }));
    });
  }
}

@Directive({ selector: '[trackEventClick]' })
export class TrackEventClickDirective extends TrackEventBaseDirective {
  readonly trackEventClick = input<string>();
  readonly trackEventClicked = output<TrackedEvent>();

  constructor() {
    super();
    this.listen('click', this.trackEventClick, this.trackEventClicked);
  }
}

/** For checkboxes and switches, which change by a click. */
@Directive({ selector: '[trackEventChange]' })
export class TrackEventChangeDirective extends TrackEventBaseDirective {
  readonly trackEventChange = input<string>();
  readonly trackEventChanged = output<TrackedEvent>();

  constructor() {
    super();
    this.listen('click', this.trackEventChange, this.trackEventChanged);
  }
}

@Directive({ selector: '[eclTrackEventButtonClicked]' })
export class TrackEventButtonClickedDirective extends TrackEventBaseDirective {
  readonly eclTrackEventButtonClicked = input<string>();
  readonly trackEventButtonClicked = output<TrackedEvent>();

  constructor() {
    super();
    this.listen('buttonClicked', this.eclTrackEventButtonClicked, this.trackEventButtonClicked);
  }
}

@Directive({ selector: '[eclTrackEventCheckEvent]' })
export class TrackEventCheckEventDirective extends TrackEventBaseDirective {
  readonly eclTrackEventCheckEvent = input<string>();
  readonly trackEventChecked = output<TrackedEvent>();

  constructor() {
    super();
    this.listen('checkEvent', this.eclTrackEventCheckEvent, this.trackEventChecked);
  }
}

@Directive({ selector: '[eclTrackEventFocus]' })
export class TrackEventFocusDirective extends TrackEventBaseDirective {
  readonly eclTrackEventFocus = input<string>();
  readonly trackEventChecked = output<TrackedEvent>();

  constructor() {
    super();
    this.listen('focus', this.eclTrackEventFocus, this.trackEventChecked);
  }
}

@Directive({ selector: '[eclTrackEventRadioCheck]' })
export class TrackEventRadioCheckDirective extends TrackEventBaseDirective {
  readonly eclTrackEventRadioCheck = input<string>();
  readonly trackEventChecked = output<TrackedEvent>();

  constructor() {
    super();
    this.listen('radioCheck', this.eclTrackEventRadioCheck, this.trackEventChecked);
  }
}

@Directive({ selector: '[eclTrackEventRightIconEvent]' })
export class TrackEventRightIconEventDirective extends TrackEventBaseDirective {
  readonly eclTrackEventRightIconEvent = input<string>();
  readonly trackEventChecked = output<TrackedEvent>();

  constructor() {
    super();
    this.listen('rightIconEvent', this.eclTrackEventRightIconEvent, this.trackEventChecked);
  }
}

export const TRACK_EVENT_DIRECTIVES = [
  TrackEventClickDirective,
  TrackEventChangeDirective,
  TrackEventButtonClickedDirective,
  TrackEventCheckEventDirective,
  TrackEventFocusDirective,
  TrackEventRadioCheckDirective,
  TrackEventRightIconEventDirective,
];
