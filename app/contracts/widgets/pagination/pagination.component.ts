import { Component, computed, inject, input, output } from '@angular/core';
import { TrackingService } from 'app/core/tracking/tracking.service';

const [PREVIOUS, NEXT, ELLIPSIS] = ['<', '>', '…'];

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

/** Shows page numbers below a list. */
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
  private readonly tracking = inject(TrackingService);

  readonly pagesNumber = input.required<number>();
  /** Counted from 1. */
  readonly currentPage = input.required<number>();
  /** Sent when another page is chosen. `currentPage` changes only if the surrounding component sets it. */
  readonly currentPageChange = output<number>();
  readonly trackIdEvent = input.required<string>();

  protected readonly entries = computed(() => pageEntries(this.currentPage(), this.pagesNumber()));

  protected open(page: number): void {
    if (page === this.currentPage() || page < 1 || page > this.pagesNumber()) return;
    this.currentPageChange.emit(page);
    this.tracking.sendTrackEvent(this.trackIdEvent());
  }
}
