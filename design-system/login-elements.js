/** What the login page shows: it comes in one file, and its tags are known from the start. */
export const loginElements = [
  'lx-input',
  'lx-ionicon',
  'lx-link-with-icon',
  'lx-loader',
  'lx-modal',
  'lx-navigation-header',
  'lx-primary-button',
  'lx-responsive',
  'lx-sticky-box',
];
