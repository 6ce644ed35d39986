import { whenDrawn } from '../page-container/when-drawn';

const CHECK_EVERY_MS = 50;
/** Maximum wait for the fonts, and for a page that is still loading. */
const PATIENCE_MS = 15_000;

/**
 * Waits until all elements of the first page are drawn, however long that takes. Also waits for the page itself and its fonts, but for 15
 * seconds at most, unless a message already says that there is no page. Then waits for data that come quickly, so that they don't move the
 * page after it is shown.
 */
export async function wholePage(): Promise<void> {
  const end = Date.now() + PATIENCE_MS;
  for (;;) {
    const page = document.querySelector('ion-router-outlet > .ion-page');
    const isWhole = !Array.from(page?.querySelectorAll(':not(.hydrated)') ?? []).some(({ localName }) => localName.startsWith('lx-'));
    const isLate = Date.now() > end && (page || !document.documentElement.classList.contains('failed'));
    if (isWhole && ((page && document.fonts.status === 'loaded') || isLate)) return whenDrawn(document);
    await new Promise((resolve) => setTimeout(resolve, CHECK_EVERY_MS));
  }
}
