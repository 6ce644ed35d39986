import { vi } from 'vitest';
import { page } from 'vitest/browser';
import { describe, expect, h, it, render } from '@stencil/vitest';
import './lx-navigation-header';

const home = { logo: 'data:,', isPrimaryPage: true, isHomepage: true, mobileMenuIconLeft: 'data:,', iconRightPresent: true };
const tabs = [
  { title: 'Accueil', id: 'home', active: true },
  { title: 'Contrats', id: 'contracts', path: 'contrats' },
];

describe('lx-navigation-header', () => {
  async function show(width: number, props: object) {
    await page.viewport(width, 600);
    const { root, spyOnEvent, waitForChanges } = await render<HTMLLxNavigationHeaderElement>(<lx-navigation-header {...props} />);
    const parts = () =>
      Array.from(root.shadowRoot!.querySelectorAll('button, h1'), (part) => part.getAttribute('aria-label') ?? part.textContent);
    return {
      root,
      parts,
      spyOnEvent,
      waitForChanges,
      find: (name: string) => root.shadowRoot!.querySelector<HTMLElement>(`[aria-label="${name}"]`)!,
    };
  }

  const back = { logo: 'data:,', mobileText: 'Titre', mobileMenuIconLeft: 'data:,', iconRightPresent: true };
  const funnel = { ...home, mobileMenuIconLeft: undefined, isFunnelHeader: true, mobileText: 'Titre', textRight: 'QUITTER' };
  const [logo, left, right] = ['Orvantis, accueil', 'Menu', 'Mon profil'];

  it.each([
    ['home page', home, [left, logo, right], [logo, right]],
    ['home page with tabs', { ...home, tabs }, [left, logo, right], [logo, 'Accueil', 'Contrats', right]],
    ['funnel', funnel, ['Titre', 'Quitter'], [logo, 'Titre', 'QUITTER']],
    ['first page', { ...home, isHomepage: false, mobileText: 'Titre' }, [left, logo, right, 'Titre'], [logo, right, 'Titre']],
    [
      'first page in the app',
      { ...home, isHomepage: false, mobileText: 'Titre', isApp: true },
      [logo, right, 'Titre'],
      [logo, right, 'Titre'],
    ],
    ['second page', back, ['Retour', 'Titre'], [logo, right]],
    ['second page in the app', { ...back, isApp: true }, ['Retour', 'Titre', right], [logo, right]],
    ['second page with a cancel button', { ...back, textRight: 'Annuler' }, ['Retour', 'Titre', 'Annuler'], [logo, right]],
    ['second page with a cancel button in the app', { ...back, textRight: 'Annuler', isApp: true }, ['Retour', 'Titre', 'Annuler'], [logo]],
  ])('shows the parts of a %s', async (_, props, small, large) => {
    expect((await show(1024, props)).parts()).toEqual(small);
    expect((await show(1025, props)).parts()).toEqual(large);
  });

  it('shows a menu instead of the tabs when large texts leave no room for tabs', async () => {
    const { parts } = await show(1280, { ...home, tabs });
    document.documentElement.style.fontSize = '20px';
    await vi.waitFor(() => expect(parts()).toEqual([left, logo, right]));
    document.documentElement.style.fontSize = '';
  });

  it('opens and closes its menus, but none in a funnel', async () => {
    const { root, find, spyOnEvent, waitForChanges } = await show(800, home);
    const tapped = spyOnEvent('rightMobileClicked');
    find(right).click();
    await waitForChanges();
    expect(tapped).toHaveReceivedEventTimes(1);
    expect(root.rightClicked).toBe(true);
    expect(find(right).getAttribute('aria-expanded')).toBe('true');
    find(right).click();
    expect(root.rightClicked).toBe(false);
    root.isFunnelHeader = true;
    await waitForChanges();
    find('Quitter').click();
    expect(root.rightClicked).toBe(false);
  });

  it('selects the tapped tab and reports it', async () => {
    const { root, spyOnEvent, waitForChanges } = await show(1200, { ...home, tabs: Object.freeze(tabs.map(Object.freeze)) });
    const tapped = spyOnEvent('tabClicked');
    root.shadowRoot!.querySelectorAll<HTMLElement>('.tab')[1].click();
    await waitForChanges();
    expect(tapped).toHaveReceivedEventDetail({ id: 'contracts', path: 'contrats', index: 1 });
    expect(root.shadowRoot!.querySelector('[aria-current]')!.textContent).toBe('Contrats');
  });
});
