/*
 * Renders the exit page twice with the same reply in the store, once without and once with an
 * `errorType`, and compares heading and button. The first case must show the message from the
 * reply, the second must ignore it.
 */
import { CUSTOM_ELEMENTS_SCHEMA, signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { ActivatedRoute, convertToParamMap } from '@angular/router';
import { TranslatePipe } from '@ngx-translate/core';
import { ClaimsState } from 'app/claims/state/claims.state';
import { SafeHtmlPipe } from 'app/core/formats/safe-html.pipe';
import { testApp } from 'app/testing/test-app';
import { ClaimExitDeclarationPage } from './claim-exit-declaration.page';

const elements = [
  { typeElement: 'ETAPE_SORTIE_GENERIQUE', valeurElement: 'MAINTENANT' },
  { typeElement: 'PARAMS_SORTIE_GENERIQUE', valeurElement: 'CONTACT|Ce vol ne se déclare pas en ligne.' },
];

describe('the exit page of a declaration', () => {
  it.each([
    [{}, 'Ce vol ne se déclare pas en ligne.', 'claims.declaration.exit.button'],
    [{ errorType: 'rs-not-migrated' }, 'claims.declaration.exit.title', 'claims.declaration.close.button'],
  ])('shows the outcome of this declaration, not of an earlier one: %j', (query, heading, buttonText) => {
    // Without their components, the child tags remain plain elements, and Angular sets their
    // inputs as DOM properties that the test can read. This has to happen before the component is
    // created.
    TestBed.overrideComponent(ClaimExitDeclarationPage, {
      set: { imports: [SafeHtmlPipe, TranslatePipe], schemas: [CUSTOM_ELEMENTS_SCHEMA] },
    });
    const snapshot = { queryParamMap: convertToParamMap(query) };
    const { store } = testApp({ providers: [{ provide: ActivatedRoute, useValue: { snapshot } }] });
    const held = new Map<unknown, unknown>([[ClaimsState.getCurrentODMResponse, { parcoursIndemnisation: { elements } }]]);
    // The page reads the store while its fields are set, so both spies must be in place first.
    // Keys missing from the map give undefined, as for the current declaration.
    vi.spyOn(store, 'selectSnapshot').mockImplementation((key) => held.get(key));
    vi.spyOn(store, 'selectSignal').mockImplementation((key) => signal(held.get(key)));
    const fixture = TestBed.createComponent(ClaimExitDeclarationPage);
    fixture.detectChanges();
    const block = (fixture.nativeElement as HTMLElement).querySelector('ecl-result-block')! as HTMLElement & { heading?: string };
    expect(block).toMatchObject({ buttonText });
    // A generic exit passes no heading, and its message is in an `h1` inside the block instead.
    expect(block.heading ?? block.querySelector('h1')?.textContent).toBe(heading);
  });
});
