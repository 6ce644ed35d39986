import { DestroyRef, Signal, computed, inject, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { Store, TypedSelector } from '@ngxs/store';

/** Request for a page, counted from 1, with one filter at most. */
export interface ListRequest {
  page: number;
  filterType?: string;
  filterValue?: string;
}

export interface PagedList<Page> {
  /** The last request, whose page number and filter are shown. */
  request: Signal<ListRequest>;
  /** The page on screen, which stays until the next one is loaded. */
  page: Signal<Page | undefined>;
  pagesNumber: Signal<number>;
  /** Load status of the first page. If a later one fails, the list stays as it was, with its filter. */
  status: Signal<'loading' | 'loaded' | 'failed'>;
  /** Whether another page than the one on screen is being loaded. */
  isTurning: Signal<boolean>;
  open: (request: ListRequest) => void;
}

/**
 * Creates a list whose pages the store loads one by one: `pagedList(({ page }) => new LoadPrevoyanceEmployeeFilesPage({ adhesionNumber,
 * page }), PrevoyanceState.currentFilesPage(adhesionNumber))`.
 */
export function pagedList<Page extends { numDernierePage?: number }>(
  load: (request: ListRequest) => object,
  current: TypedSelector<Page | undefined>,
): PagedList<Page> {
  const store = inject(Store);
  const destroyRef = inject(DestroyRef);
  const request = signal<ListRequest>({ page: 1 });
  const shown = signal<{ request: ListRequest; page: Page } | undefined>(undefined);
  const hasFailed = signal(false);

  const fail = (): void => {
    const held = shown();
    if (!held) return hasFailed.set(true);
    request.set(held.request);
  };
  const open = (next: ListRequest): void => {
    request.set(next);
    hasFailed.set(false);
    store
      .dispatch(load(next))
      .pipe(takeUntilDestroyed(destroyRef))
      .subscribe({
        error: () => request() === next && fail(),
        complete: () => {
          const page = store.selectSnapshot(current);
          if (page && request() === next) shown.set({ request: next, page });
        },
      });
  };

  return {
    request,
    page: computed(() => shown()?.page),
    pagesNumber: computed(() => shown()?.page.numDernierePage ?? 1),
    status: computed(() => (shown() ? 'loaded' : hasFailed() ? 'failed' : 'loading')),
    isTurning: computed(() => !!shown() && shown()!.request !== request()),
    open,
  };
}
