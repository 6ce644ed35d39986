import { Component, computed, inject, input, output } from '@angular/core';
import { TrackingService } from 'app/core/tracking/tracking.service';

const [PREVIOUS, NEXT, ELLIPSIS] = ['<', '>', '…'];

/** What a list's pages are shown as: the neighbours of the current one, the first, the last, and gaps between them. */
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

/** Page numbers under a list. */
@Component({
  selector: 'ecl-pagination',
  styleUrl: './pagination.component.scss',
  template: `
    <nav aria-label="Pages">
      <ul>
        <!-- An arrow that is made anew would lose the tap under way. -->
        @for (entry of entries(); track entry === '…' ? $index : entry) {
          <li>
            @switch (entry) {
              @case ('…') {
                <span>…</span>
              }
              @case ('<') {
                <button type="button" aria-label="Page précédente" [disabled]="currentPage() <= 1" (click)="open(currentPage() - 1)">
                  <img src="assets/img/icons/chevron-left-circle.svg" alt="" />
                </button>
              }
              @case ('>') {
                <button
                  type="button"
                  aria-label="Page suivante"
                  [disabled]="currentPage() >= pagesNumber()"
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
  /** From 1. */
  readonly currentPage = input.required<number>();
  /** The list decides: a page that can't be loaded leaves the number where it was. */
  readonly currentPageChange = output<number>();
  readonly trackIdEvent = input.required<string>();

  protected readonly entries = computed(() => pageEntries(this.currentPage(), this.pagesNumber()));

  protected open(page: number): void {
    if (page === this.currentPage()) return;
    this.currentPageChange.emit(page);
    this.tracking.sendTrackEvent(this.trackIdEvent());
  }
}
