/*
 * Tests the modal mostly through the loader, which has one in its shadow root. Opening that modal
 * moves the whole loader to the end of the body, and closing it returns the loader to its parent,
 * so the tests compare parents and positions. The focus test uses a modal of its own, with a
 * button outside and one inside.
 */
import { vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { describe, expect, h, it, render } from '@stencil/vitest';
import '../../feedback/lx-loader/lx-loader';
import './lx-modal';

describe('lx-modal in a loader', () => {
  async function show() {
    const { root, waitForChanges } = await render(
      <div>
        <lx-loader text="Chargement" />
        <p />
      </div>,
    );
    await waitForChanges();
    const loader = root.querySelector('lx-loader')!;
    const modal = loader.shadowRoot!.querySelector('lx-modal')!;
    return { home: root, loader, modal, settle: waitForChanges, isShown: () => !!modal.shadowRoot!.querySelector('.modal') };
  }

  it("doesn't move a loader that was never shown", async () => {
    const { home, loader, settle, isShown } = await show();
    // Renders the loader again while it's closed, which must not count as closing and move it
    // behind the paragraph.
    loader.text = 'Un instant';
    await settle();
    expect(home.firstElementChild).toBe(loader);
    expect(isShown()).toBe(false);
  });

  it('moves the loader to the end of the page and covers the window, then moves the loader back', async () => {
    const { home, loader, modal, settle, isShown } = await show();
    loader.isActive = true;
    await settle();
    expect(document.body.lastElementChild).toBe(loader);
    const { width, height } = modal.shadowRoot!.querySelector('.modal')!.getBoundingClientRect();
    expect([width, height]).toEqual([innerWidth, innerHeight]);
    loader.isActive = false;
    await settle();
    // The loader was first and is now last: it returns to its parent, but behind the paragraph.
    expect(home.lastElementChild).toBe(loader);
    expect(isShown()).toBe(false);
  });

  // Neither call is awaited, so the second one arrives while the first may still be under way.
  it.each([
    ['create', 'dismiss'],
    ['dismiss', 'create'],
  ] as const)('follows the later call of %s and %s', async (first, second) => {
    const { home, loader, modal, settle, isShown } = await show();
    modal[first]();
    modal[second]();
    await settle();
    expect(isShown()).toBe(second === 'create');
    expect(loader.parentElement).toBe(second === 'create' ? document.body : home);
  });

  it('traps the focus, reports Escape and returns the focus when it closes', async () => {
    const { root, waitForChanges } = await render(
      <div>
        <button>Filtrer</button>
        <lx-modal>
          <button>Appliquer</button>
        </lx-modal>
      </div>,
    );
    const modal = root.querySelector('lx-modal')!;
    const [opener, inside] = root.querySelectorAll('button');
    const escaped = vi.fn();
    modal.addEventListener('escaped', escaped);
    opener.focus();
    await modal.create();
    await waitForChanges();
    await userEvent.keyboard('{Tab}');
    expect(document.activeElement).toBe(inside);
    // Focusing the button outside from code must fail too, not just leaving with the Tab key.
    opener.focus();
    expect(document.activeElement).toBe(inside);
    await userEvent.keyboard('{Escape}');
    expect(escaped).toHaveBeenCalledOnce();
    await modal.dismiss();
    await waitForChanges();
    expect(document.activeElement).toBe(opener);
  });

  it('moves the loader back to where the page had put it', async () => {
    const { home, loader, modal, settle } = await show();
    const place = home.querySelector('p')!;
    // The page moves the loader after its first rendering, so the parent to return to is the one
    // it has when the modal opens.
    place.append(loader);
    modal.create();
    modal.dismiss();
    await settle();
    expect(loader.parentElement).toBe(place);
  });
});
