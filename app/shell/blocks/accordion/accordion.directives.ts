import { Directive, ElementRef, inject, input, output, signal } from '@angular/core';
import { Store } from '@ngxs/store';
import { HideSeenStickyBox } from 'app/core/feedback/sticky-box.actions';
import type { TrackParams } from 'app/core/tracking/track-records';
import { TrackingService } from 'app/core/tracking/tracking.service';
import { AccordionCollapseHelper } from './accordion-collapse-helper';

const UPDATE = 'updateCurrentAccordion';

/** What an item sends to its group. */
interface AccordionUpdate {
  accordionOpenId: string;
  sourceElement: Element;
  trackIdOpen?: string;
  trackIdClose?: string;
  trackParams: TrackParams;
}

/** Opens and closes the items inside its element, one at a time or several. Nested groups only handle their own items. */
@Directive({
  selector: '[eclAccordionGroup]',
  exportAs: 'accordionGroup',
  host: { [`(${UPDATE})`]: 'onUpdateCurrentAccordion($event)' },
})
export class AccordionGroupDirective {
  readonly accordionAllowMultipleOpen = input(false);
  readonly listAccordionIdsOpen = output<string[]>();

  private readonly store = inject(Store);
  private readonly tracking = inject(TrackingService);
  /** Ids of the open items, in the order in which they were opened. */
  private readonly openIds = signal<string[]>([]);
  private lastUpdate: Promise<unknown> = Promise.resolve();

  get accordionCurrentIdsOpen(): string[] {
    return this.openIds();
  }

  isCollapsed(id: string): boolean {
    return !this.openIds().includes(id);
  }

  /** Called for an item that is open from the beginning. */
  startOpen(id: string): void {
    this.openIds.update((ids) => [...ids, id]);
  }

  /** Called when an item leaves the page, so that another one with the same id starts closed. */
  forget(id: string): void {
    this.openIds.update((ids) => ids.filter((open) => open !== id));
  }

  /** Handles quick taps one after the other, as each depends on the result of the previous one. */
  protected onUpdateCurrentAccordion(event: Event): Promise<unknown> {
    const { detail } = event as CustomEvent<AccordionUpdate>;
    // An opened item moves to the top of the page, where a message would cover its header.
    if (this.isCollapsed(detail.accordionOpenId)) this.store.dispatch(new HideSeenStickyBox());
    return (this.lastUpdate = this.lastUpdate.then(() => this.update(detail)).catch(() => undefined));
  }

  private async update({ accordionOpenId, sourceElement, trackIdOpen, trackIdClose, trackParams }: AccordionUpdate): Promise<void> {
    // Waits until the page shows what the tap has changed, such as content that is only drawn now, and also the result of a tap just before.
    // Otherwise, the page could show that result only after this tap, and so undo it.
    await new Promise((drawn) => setTimeout(drawn));
    const others = this.openIds().filter((id) => id !== accordionOpenId);
    if (!this.accordionAllowMultipleOpen()) await closeAll(others, sourceElement);
    await AccordionCollapseHelper.toggle(accordionOpenId, sourceElement);

    const isOpen = !AccordionCollapseHelper.isCollapsed(accordionOpenId);
    const trackId = isOpen ? trackIdOpen : trackIdClose;
    if (trackId) this.tracking.sendTrackEvent(trackId, trackParams);
    this.openIds.set([...(this.accordionAllowMultipleOpen() ? others : []), ...(isOpen ? [accordionOpenId] : [])]);
    this.listAccordionIdsOpen.emit(this.openIds());
  }
}

/** Closes items. Meanwhile, keeps the tapped header in sight, as a long item above it would take it along. */
async function closeAll(ids: string[], header: Element): Promise<void> {
  let isClosing = ids.length > 0;
  void Promise.all(ids.map(close)).then(() => (isClosing = false));
  while (isClosing) {
    await new Promise(requestAnimationFrame);
    // The customer may have left the page.
    if (!header.closest('[inert]')) header.scrollIntoView?.({ block: 'nearest' });
  }
}

/** Closes an item, unless it has left the page or is already closed. */
async function close(id: string): Promise<void> {
  if (!AccordionCollapseHelper.isCollapsed(id)) await AccordionCollapseHelper.toggle(id).catch(() => undefined);
}

/** Header of an item: `<lx-… eclAccordion="drivers" />` opens and closes the block with this id in the nearest group. */
@Directive({ selector: '[eclAccordion]', host: { '(click)': 'requestUpdate()' } })
export class AccordionDirective {
  readonly targetId = input('', { alias: 'eclAccordion' });
  readonly accordionTrackIdOpen = input<string>();
  readonly accordionTrackIdClose = input<string>();
  readonly accordionTrackParams = input<TrackParams>({});

  private readonly sourceElement = inject<ElementRef<Element>>(ElementRef).nativeElement;

  protected requestUpdate(): void {
    const detail: AccordionUpdate = {
      accordionOpenId: this.targetId(),
      sourceElement: this.sourceElement,
      trackIdOpen: this.accordionTrackIdOpen(),
      trackIdClose: this.accordionTrackIdClose(),
      trackParams: this.accordionTrackParams(),
    };
    this.sourceElement.closest('[eclAccordionGroup]')?.dispatchEvent(new CustomEvent(UPDATE, { detail }));
  }
}
