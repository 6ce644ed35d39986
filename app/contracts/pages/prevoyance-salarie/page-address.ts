import type { TrackRouteDefinition } from 'app/core/tracking/track-records';

/** To the analytics, the pages of employees stand at addresses of their own, made of the words that name them. */
export function withEmployeeAddress(pageView: TrackRouteDefinition, origin: string): TrackRouteDefinition {
  const words = [pageView.page_cat1, pageView.page_cat2, pageView.page_cat3, pageView.page_cat4].filter(Boolean);
  const address = `/${words.join('/').replaceAll('_', '-')}`;
  return { ...pageView, page_url: origin + address, page_uri: address };
}
