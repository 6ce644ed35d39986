// Replaces what a browser lacks, before everything else is loaded: functions that the oldest browsers in `.browserslistrc` don't have, whose
// names lint reads from this file, and a damaged storage.

/** Supported by Safari from 17.4 on. */
Element.prototype.checkVisibility ??= function (this: Element, options) {
  const isHidden = options?.visibilityProperty && getComputedStyle(this).visibility !== 'visible';
  return this.getClientRects().length > 0 && !isHidden;
};

/** Firefox can't read its permanent storage if the file is damaged. The tab's storage then replaces it. */
try {
  void localStorage.length;
} catch {
  Object.defineProperty(window, 'localStorage', { value: sessionStorage });
}

export {};
