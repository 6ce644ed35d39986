import { Component, ElementRef, computed, inject, input, output } from '@angular/core';
import { outputToObservable, takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { Store } from '@ngxs/store';
import { filter, first, fromEvent, interval, merge, startWith, switchMap, takeUntil } from 'rxjs';
import { HideSeenStickyBox } from 'app/core/feedback/sticky-box.actions';
import { TrackingService } from 'app/core/tracking/tracking.service';

const [PREVIOUS, NEXT, ELLIPSIS] = ['<', '>', '…'];

/** Time in milliseconds from the last tap until the list is scrolled. Sooner, steady taps on an arrow would hit an entry of the list. */
const SCROLL_DELAY_MS = 1000;
/** Time after the scroll in which the list ignores taps: the next one may still be meant for the arrow. */
const SETTLE_MS = 500;

/**
 * Returns the entries to show: an arrow at each end and, between them, the first and the last page, the current one with its neighbours,
 * and "…" for the gaps.
 */
export function pageEntries(current: number, last: number): string[] {
  const around = [current - 1, current, current + 1].filter((page) => page >= 1 && page <= last);
  return [
    PREVIOUS,
    ...(current > 2 ? ['1'] : []),
    ...(current > 3 ? [ELLIPSIS] : []),
    ...around.map(String),
    ...(current < last - 2 ? [ELLIPSIS] : []),
    ...(current < last - 1 ? [String(last)] : []),
    NEXT,
  ];
}

/** Shows page numbers below a list, in the same `ecl-state-box`. Another page is shown from its beginning. */
@Component({
  selector: 'ecl-pagination',
  styleUrl: './pagination.component.scss',
  template: `
    <nav aria-label="Pages">
      <ul>
        <!-- The arrows keep their elements: a new element would lose a click in progress. -->
        @for (entry of entries(); track entry === '…' ? $index : entry) {
          <li>
            @switch (entry) {
              @case ('…') {
                <span>…</span>
              }
              @case ('<') {
                <button
                  type="button"
                  aria-label="Page précédente"
                  [attr.aria-disabled]="currentPage() <= 1"
                  (click)="open(currentPage() - 1)"
                >
                  <img src="assets/img/icons/chevron-left-circle.svg" alt="" />
                </button>
              }
              @case ('>') {
                <button
                  type="button"
                  aria-label="Page suivante"
                  [attr.aria-disabled]="currentPage() >= pagesNumber()"
                  (click)="open(currentPage() + 1)"
                >
                  <img src="assets/img/icons/chevron-right-circle.svg" alt="" />
                </button>
              }
              @default {
                <button type="button" [attr.aria-current]="+entry === currentPage() ? 'page' : null" (click)="open(+entry)">
                  {{ entry }}
                </button>
              }
            }
          </li>
        }
      </ul>
    </nav>
  `,
})
export class PaginationComponent {
  private readonly store = inject(Store);
  private readonly tracking = inject(TrackingService);

  readonly pagesNumber = input.required<number>();
  /** Counted from 1. */
  readonly currentPage = input.required<number>();
  readonly isLoading = input(false);
  /** Sent when another page is chosen. `currentPage` changes only if the surrounding component sets it. */
  readonly currentPageChange = output<number>();
  readonly trackIdEvent = input.required<string>();

  protected readonly entries = computed(() => pageEntries(this.currentPage(), this.pagesNumber()));

  constructor() {
    const { nativeElement: element } = inject<ElementRef<HTMLElement>>(ElementRef);
    const taps = fromEvent(document, 'pointerdown');
    // The customer may open an entry, which must not scroll away, or scroll to another place.
    const otherTaps = taps.pipe(filter(({ target }) => !element.contains(target as Node)));
    const pause = taps.pipe(
      startWith(undefined),
      switchMap(() => interval(SCROLL_DELAY_MS)),
      first(() => !this.isLoading()),
      takeUntil(merge(otherTaps, fromEvent(document, 'wheel'))),
    );
    outputToObservable(this.currentPageChange)
      .pipe(
        // If the page can't be loaded, the list stays as it was.
        switchMap((page) => pause.pipe(filter(() => page === this.currentPage()))),
        takeUntilDestroyed(),
      )
      .subscribe(() => this.showStartOf(element.parentElement!));
  }

  private showStartOf({ firstElementChild, style }: HTMLElement): void {
    // The message about a failed attempt would cover the first entry.
    this.store.dispatch(new HideSeenStickyBox());
    const top = () => firstElementChild!.getBoundingClientRect().top;
    const before = top();
    firstElementChild!.scrollIntoView({ block: 'nearest' });
    if (top() === before) return;
    style.pointerEvents = 'none';
    setTimeout(() => (style.pointerEvents = ''), SETTLE_MS);
  }

  protected open(page: number): void {
    if (page === this.currentPage() || page < 1 || page > this.pagesNumber()) return;
    this.currentPageChange.emit(page);
    this.tracking.sendTrackEvent(this.trackIdEvent());
  }
}
