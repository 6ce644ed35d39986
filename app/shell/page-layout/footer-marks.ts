import { PUBLIC_PAGES } from './public-pages';

export interface FooterMark {
  /** Alternative text of the picture. */
  label: string;
  url: string;
  logoPath: string;
  trackId: string;
}

export const SOCIAL_NETWORKS: FooterMark[] = [
  { label: 'Twitter', url: PUBLIC_PAGES.twitter, logoPath: 'assets/img/social/X_logo.svg', trackId: 'twitter' },
  { label: 'Youtube', url: PUBLIC_PAGES.youtube, logoPath: 'assets/img/social/youtube_colored.svg', trackId: 'youtube' },
  { label: 'Facebook', url: PUBLIC_PAGES.facebook, logoPath: 'assets/img/social/facebook_colored.svg', trackId: 'facebook' },
];

export const MOBILE_APP_STORES: FooterMark[] = [
  { label: 'App store', url: PUBLIC_PAGES.appStore, logoPath: 'assets/img/app-store-badge.svg', trackId: 'appStore' },
  { label: 'Google Play', url: PUBLIC_PAGES.googlePlay, logoPath: 'assets/img/google-play-badge.svg', trackId: 'googlePlay' },
];
