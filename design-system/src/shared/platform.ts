/** What the page runs on: one question each. The answers can be replaced, so that every branch can run in any browser. */
export const platform = {
  /** An iPhone or an iPad, which calls itself a Mac. */
  ios: () => /iPhone|iPad|iPod/.test(navigator.userAgent) || (/Macintosh/.test(navigator.userAgent) && navigator.maxTouchPoints > 1),
  android: () => /Android/.test(navigator.userAgent),
  mobile: (): boolean => platform.ios() || platform.android(),
  browser: (): boolean => !platform.mobile(),
};
