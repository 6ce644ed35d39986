/*
 * Runs a sample funnel through the real router and checks how its frame follows the open address.
 * Each test calls open(), which registers the routes, enters the funnel from another page and
 * returns the spies together with readers for the progress bar and the buttons. The readers query
 * the page when they are called, so they show its state at that moment. The modal service is a
 * stub, so a request to leave is judged by the options it receives.
 */
import { Component } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { RouterTestingHarness } from '@angular/router/testing';
import { ModalService } from 'app/core/modals/modal.service';
import { testApp } from 'app/testing/test-app';
import { NavigationHeaderComponent } from '../../navigation-header/navigation-header.component';
import { FooterFacadeService } from '../../page-layout/footer.facade';
import { PageLayoutComponent } from '../../page-layout/page-layout.component';
import { FunnelFrameComponent, FunnelStep } from './funnel-frame.component';

@Component({ selector: 'ecl-test-notice', template: 'Mentions de cette étape' })
class Notice {}

@Component({ selector: 'ecl-test-step', template: '' })
class Step {}

@Component({
  imports: [FunnelFrameComponent],
  template: `<ecl-funnel-frame header="Demande" [steps]="steps" [exit]="exit" [tracking]="tracking" />`,
})
class Funnel {
  /**
   * Entries without a text, the first one and "erreur", have no place in the progress bar. A path
   * also matches when the address goes on after it: "code" covers "code/saisie-code", and "erreur"
   * covers "erreur/500".
   */
  readonly steps: FunnelStep[] = [
    { path: '', back: 'hidden' },
    { text: 'Montant', path: 'montant' },
    { text: 'Code', path: 'code', name: 'codeForm', notice: Notice },
    { text: 'Merci', path: 'merci', hasNoExit: true },
    { path: 'erreur' },
  ];
  readonly exit = { title: 'Quitter ?', message: 'Tout sera perdu.', leave: 'Quitter', target: ['connexion'] };
  /**
   * {step} becomes the step's name, or a number if it has none: "demande.codeForm.back", but
   * "demande.1.back" for "montant".
   */
  readonly tracking = { back: 'demande.{step}.back', leave: 'demande.{step}.leave' };
}

/** Opens a page of the funnel from another page, in a large window. */
async function open(address: string) {
  const openText = vi.fn().mockResolvedValue({});
  // The override must come before the component is created. Without these imports, the two tags
  // stay plain elements and need no providers of their own.
  TestBed.overrideComponent(FunnelFrameComponent, { remove: { imports: [NavigationHeaderComponent, PageLayoutComponent] } });
  // "oubli" has a route but no entry in the funnel's steps, so the router accepts it and only the
  // frame can object.
  const children = ['', 'montant', 'code/saisie-code', 'merci', 'erreur/:code', 'oubli'].map((path) => ({ path, component: Step }));
  const { router, sendTrackEvent } = testApp({
    routes: [
      { path: 'demande/:contract', component: Funnel, children },
      { path: '**', component: Step },
    ],
    providers: [
      { provide: ModalService, useValue: { openText } },
      { provide: FooterFacadeService, useValue: {} },
    ],
  });
  const harness = await RouterTestingHarness.create('/contrats');
  await harness.navigateByUrl(address);
  await harness.fixture.whenStable();
  const page = harness.routeNativeElement!;
  // A hidden bar counts as absent, so steps() then gives undefined.
  const bar = () => page.querySelector<HTMLLxProgressBar3Element>('lx-progress-bar-3:not([hidden])');
  return {
    page,
    router,
    openText,
    sendTrackEvent,
    steps: () => bar()?.steps.map(({ text, status }) => (status ? `${text} ${status}` : text)),
    back: () => page.querySelector<HTMLElement>('.back'),
    header: () => page.querySelector<HTMLLxNavigationHeaderElement>('lx-navigation-header')!,
  };
}

describe('the frame of a funnel', () => {
  it.each([
    // Columns: path, steps in the progress bar, whether "Retour" is shown, whether "Quitter" is shown.
    ['', undefined, false, true],
    ['/montant', ['Montant active', 'Code', 'Merci'], true, true],
    ['/code/saisie-code', ['Montant compiled', 'Code active', 'Merci'], true, true],
    ['/merci', ['Montant compiled', 'Code compiled', 'Merci active'], true, false],
    ['/erreur/500', undefined, true, true],
  ])('shows the progress and the buttons at "%s"', async (address, steps, hasBack, hasExit) => {
    const funnel = await open(`/demande/12${address}`);
    expect([funnel.steps(), !!funnel.back(), funnel.header().iconRightPresent]).toEqual([steps, hasBack, hasExit]);
    expect(funnel.page.textContent.includes('Mentions de cette étape')).toBe(address.includes('code'));
  });

  it('fails if a page is missing from the steps', async () => {
    await expect(open('/demande/12/oubli')).rejects.toThrow('"oubli"');
  });

  it("asks before the first step is left, and offers the funnel's way out", async () => {
    const { back, openText, sendTrackEvent } = await open('/demande/12/montant');
    back()!.click();
    // Only the press of the back button is tracked so far; the key for leaving is handed to the
    // modal's button.
    expect(sendTrackEvent.mock.calls).toEqual([['demande.1.back']]);
    expect(openText.mock.calls[0][0]).toMatchObject({
      paragraphs: ['Tout sera perdu.'],
      buttons: [{ text: 'Quitter', target: ['connexion'], tracking: 'demande.1.leave' }],
    });
  });

  it('goes back one page from a later step', async () => {
    const { back, openText, sendTrackEvent } = await open('/demande/12/code/saisie-code');
    // The state reads as router page 1 whatever the test browser's history holds, and back() is
    // only counted, so the test page isn't left.
    vi.spyOn(history, 'state', 'get').mockReturnValue({ ɵrouterPageId: 1 });
    const goBack = vi.spyOn(history, 'back').mockReturnValue();
    back()!.click();
    expect([goBack.mock.calls.length, openText.mock.calls.length, sendTrackEvent.mock.calls]).toEqual([1, 0, [['demande.codeForm.back']]]);
    goBack.mockRestore();
  });
});
