/** Whether "back" leads to a page of the app. Older browsers don't tell them from those of other sites. */
export function hasPageBefore(window: Pick<Window, 'history'> & { navigation?: Navigation }): boolean {
  return window.navigation?.canGoBack ?? window.history.length > 1;
}
