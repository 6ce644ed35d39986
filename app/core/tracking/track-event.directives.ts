import { DestroyRef, Directive, ElementRef, OutputEmitterRef, Signal, afterNextRender, inject, input, output } from '@angular/core';
import type { TrackParams, TrackedEvent } from './track-records';
import { TrackService } from './track.service';

/** A click on a label, which that on its field follows; or the focus of a button in a field, such as that of its help. */
function isBeside(event: Event): boolean {
  const [origin] = event.composedPath() as Element[];
  if (event.type === 'focus') return origin.localName === 'button';
  const field = origin.closest?.('label')?.control;
  return !!field && field !== origin;
}

/** Sends an analytics event each time its element raises a DOM event: before the element's own handlers, and without refreshing any screen. */
@Directive()
export abstract class TrackEventBaseDirective {
  /** An event key that goes before the directive's own. */
  readonly trackId = input<string>();
  readonly trackParams = input<TrackParams>();

  private readonly host = inject<ElementRef<Node>>(ElementRef).nativeElement;
  private readonly destroyRef = inject(DestroyRef);
  private readonly trackService = inject(TrackService);

  /** A template container leaves only a comment in the page: the element after it stands for it. */
  private get targetElement(): Element | null {
    return this.host instanceof Comment ? this.host.nextElementSibling : (this.host as Element);
  }

  /** Each member of the family says once what it listens to, and which are its key and its output. Without a key, it sends nothing. */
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

/** For checkboxes and switches: their change is a click. */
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
