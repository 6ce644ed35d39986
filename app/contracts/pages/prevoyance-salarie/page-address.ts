import type { TrackRouteDefinition } from 'app/core/tracking/track-records';

/** Replaces the URL in a page view: analytics track the pages of employees under URLs made of their category names. */
export function withEmployeeAddress(pageView: TrackRouteDefinition, origin: string): TrackRouteDefinition {
  const words = [pageView.page_cat1, pageView.page_cat2, pageView.page_cat3, pageView.page_cat4].filter(Boolean);
  const address = `/${words.join('/').replaceAll('_', '-')}`;
  return { ...pageView, page_url: origin + address, page_uri: address };
}
