import { computed, signal } from '@angular/core';

const coming = signal<readonly Element[]>([]);

/** Whether a page or a part of one has been opened while the previous one is still visible in its place. */
export const isPageComing = computed(() => coming().length > 0);

export const pageComes = (page: Element): void => coming.update((pages) => [...pages, page]);

export const pageShows = (page: Element): void => coming.update((pages) => pages.filter((each) => each !== page));
