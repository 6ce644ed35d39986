/** The elements of the login page. They share one file and are registered at the start. */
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
