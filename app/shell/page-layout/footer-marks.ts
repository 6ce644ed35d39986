/*
 * Holds the fixed lists of pictures that `FooterComponent` exposes to its template. They are
 * displayed in array order, and their URLs come from `PUBLIC_PAGES`.
 */
import { PUBLIC_PAGES } from './public-pages';

export interface FooterMark {
  /** Alternative text of the picture. */
  label: string;
  url: string;
  logoPath: string;
  /**
   * Last part of the tracking name, as in `footer.connected.appStore`, and also the key of the
   * loop that draws the row.
   */
  trackedAs: string;
}

export const SOCIAL_NETWORKS: FooterMark[] = [
  { label: 'Twitter', url: PUBLIC_PAGES.twitter, logoPath: 'assets/img/social/X_logo.svg', trackedAs: 'twitter' },
  { label: 'Youtube', url: PUBLIC_PAGES.youtube, logoPath: 'assets/img/social/youtube_colored.svg', trackedAs: 'youtube' },
  { label: 'Facebook', url: PUBLIC_PAGES.facebook, logoPath: 'assets/img/social/facebook_colored.svg', trackedAs: 'facebook' },
];

export const MOBILE_APP_STORES: FooterMark[] = [
  { label: 'App store', url: PUBLIC_PAGES.appStore, logoPath: 'assets/img/app-store-badge.svg', trackedAs: 'appStore' },
  { label: 'Google Play', url: PUBLIC_PAGES.googlePlay, logoPath: 'assets/img/google-play-badge.svg', trackedAs: 'googlePlay' },
];
