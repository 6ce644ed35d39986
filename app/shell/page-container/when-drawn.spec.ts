/*
 * Tests the wait for data alone: these pages contain no `lx-` elements that would have to be
 * drawn.
 */
import { whenDrawn } from './when-drawn';

describe('a page that opens', () => {
  const loadingPage = () => {
    const page = document.createElement('div');
    page.innerHTML = '<div aria-busy="true"></div>';
    return page;
  };

  it('waits for data that come quickly', async () => {
    const page = loadingPage();
    // The check at about 120 ms finds the placeholder gone.
    setTimeout(() => page.replaceChildren('Liste'), 100);
    await whenDrawn(page);
    expect(page.textContent).toBe('Liste');
  });

  it('shows its placeholders if the data come late', async () => {
    const page = loadingPage();
    // Gives up after 12 checks 30 ms apart, about 360 ms.
    await whenDrawn(page);
    expect(page.querySelector('[aria-busy]')).not.toBeNull();
  });
});
