import { DestroyRef, Signal, computed, inject, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { Store, TypedSelector } from '@ngxs/store';

/** What a list was asked for: a page, counted from 1, and one filter at most. */
export interface ListRequest {
  page: number;
  filterType?: string;
  filterValue?: string;
}

export interface PagedList<Page> {
  /** Asked for last: what page numbers and filter show. */
  request: Signal<ListRequest>;
  /** On screen until the next one has come. */
  page: Signal<Page | undefined>;
  pagesNumber: Signal<number>;
  /** Of the first page; a later one that fails leaves the list as it was, with its filter. */
  status: Signal<'loading' | 'loaded' | 'failed'>;
  /** Another page was asked for than the one on screen. */
  isTurning: Signal<boolean>;
  open: (request: ListRequest) => void;
}

/** A list whose pages the store loads one by one: `pagedList((request) => new LoadFiles(request), PrevoyanceState.currentFilesPage(number))`. */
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
