/** Tells on which platform the page runs. Tests can replace these functions, so that every branch runs in any browser. */
export const platform = {
  /** An iPad may present itself as a Mac, but a Mac has no touchscreen. */
  ios: () => /iPhone|iPad|iPod/.test(navigator.userAgent) || (/Macintosh/.test(navigator.userAgent) && navigator.maxTouchPoints > 1),
  android: () => /Android/.test(navigator.userAgent),
  mobile: (): boolean => platform.ios() || platform.android(),
  browser: (): boolean => !platform.mobile(),
};
