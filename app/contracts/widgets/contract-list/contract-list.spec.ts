/*
 * Checks which cards the contract list renders for a customer and what a tap on them leads to: an
 * address in the router, tracking events or an action for the store. `contract` and `proposal`
 * build the customer's data. `show` writes it into the store, renders the component and returns
 * the cards, a `tap` function and the recorded actions. The state is written before the component
 * is created, so that the first rendering already finds the data.
 */
import { TestBed } from '@angular/core/testing';
import { ActivatedRoute } from '@angular/router';
import { Actions, ofActionDispatched } from '@ngxs/store';
import { AuthenticationState } from 'app/authentication/state/authentication.state';
import { WindowService } from 'app/core/device/window.service';
import type { Contract } from 'app/customer/api/customer-records';
import { CustomerInfoState } from 'app/customer/state/customer-info.state';
import { ContractListComponentNavigateToTellavo } from 'app/customer/state/customer-profile.actions';
import { CustomerProfileState } from 'app/customer/state/customer-profile.state';
import { testApp } from 'app/testing/test-app';
import { ContractsListOpenContract } from '../../state/contract.actions';
import { ContractListComponent } from './contract-list.component';

/**
 * `own` is spread last, so a test can override any default. The number contains a slash and a
 * space, which have to be encoded in an address: `12/A 3` becomes `12%2FA%203`.
 */
const contract = (familleProduit: string, own: Partial<Contract> = {}): Contract => ({
  numero: '12/A 3',
  actif: true,
  systemeOrigine: '10',
  codeCie: '60',
  codePtf: '7',
  categorieFamille: { familleProduit, libelleProduitTranscode: 'Produit' },
  ...own,
});

/**
 * Proposals are keyed by contract number, so the key has to equal the default `numero` of
 * `contract`.
 */
const proposal = (code: string) => ({
  '12/A 3': { propositions: [{ idProposition: 'P1', statut: { code }, dateExpiration: '2030-09-28' }] },
});

function show(
  contracts: Contract[],
  proposition: object = {},
  annuities: { idRente: string; active: boolean; statutCode?: string }[] = [],
) {
  const app = testApp({
    states: [AuthenticationState, CustomerInfoState, CustomerProfileState],
    providers: [
      { provide: ActivatedRoute, useValue: { snapshot: { data: { eventBaseTrackId: 'home' } } } },
      { provide: WindowService, useValue: { window: { open: vi.fn() } } },
    ],
  });
  // `reset` replaces the whole state, so the slices and profile fields that a test doesn't set are
  // copied from the current one.
  const held = app.store.snapshot() as { customer_profile: object };
  app.store.reset({
    ...held,
    customer_info: {
      visionClient: { clientReferent: {}, listeContrats: contracts, listeRentes: annuities },
      loads: { visionClient: 'loaded' },
    },
    customer_profile: { ...held.customer_profile, proposition },
  });
  const dispatched: object[] = [];
  TestBed.inject(Actions)
    .pipe(ofActionDispatched(ContractsListOpenContract, ContractListComponentNavigateToTellavo))
    .subscribe((action) => dispatched.push(action));
  const fixture = TestBed.createComponent(ContractListComponent);
  fixture.componentRef.setInput('displayActions', true);
  fixture.detectChanges();
  const host = fixture.nativeElement as HTMLElement;
  const cards = Array.from(host.querySelectorAll('lx-contract-card-first-level'));
  // Waits until the fixture is stable, so that a test can read the outcome of a navigation right
  // after it.
  const tap = async (event: string, card = 0) => {
    cards[card].dispatchEvent(new CustomEvent(event));
    await fixture.whenStable();
  };
  return { ...app, host, cards, tap, dispatched };
}

describe('the list of contracts', () => {
  it.each([
    ['health', contract('sante'), '/sante/demande-remboursement/12%2FA%203/etape-1', 'home.requestReimbursement'],
    [
      'a pet',
      contract('assurance-chiens-chats'),
      '/demande-en-ligne/assurance-chiens-chats/forms.pets.reimbursementrequest/12%2FA%203',
      'home.requestReimbursement.pets',
    ],
  ])('offers a reimbursement request for %s', async (_, given, address, trackId) => {
    const { cards, tap, router, sendTrackEvent } = show([given]);
    expect(cards[0].quickActionTitle).toBe('home.healthcontract.action');
    await tap('selectedQuickAction');
    expect(router.url).toBe(address);
    // Compares the complete list of keys in order, so an extra or missing tracking event fails as
    // well.
    expect(sendTrackEvent.mock.calls.map(([key]) => key)).toEqual(['home.contract', trackId]);
  });

  it('leads to a proposal only while it waits for the customer', async () => {
    const savings = [contract('epargne')];
    const { cards, tap, dispatched } = show(savings, proposal('EN_ATTENTE_DE_TRAITEMENT'));
    expect([cards[0].quickActionTitle, cards[0].notificationText]).toEqual(['home.savingcontract.action', 'contract.savings.arbitration']);
    await tap('selectedQuickAction');
    // The proposal's P1 is sent as `numeroArbitrage`; the two codes come from `codeCie` and
    // `codePtf` of the contract.
    expect(dispatched).toEqual([
      new ContractListComponentNavigateToTellavo({
        numeroContract: '12/A 3',
        numeroArbitrage: 'P1',
        codeCompagnie: '60',
        codePortefeuille: '7',
      }),
    ]);
    // The test module can't be configured again once a component has been created from it, so a
    // second `show` within a test needs a reset first.
    TestBed.resetTestingModule();
    const [card] = show(savings, proposal('EXPIREE')).cards;
    expect([card.quickAction, card.notificationText]).toEqual([false, undefined]);
  });

  it('shows active contracts before ended ones, annuities first, and opens a card only once', async () => {
    // The back end may still report an ended contract as active.
    const ended = contract('prevoyance-entreprise', { numero: 'E', systemeOrigine: '04', contractType: '9', dateResiliation: '01012020' });
    const annuities = [
      { idRente: 'R1', active: false },
      { idRente: 'R2', active: true, statutCode: '02' },
    ];
    const { cards, tap, dispatched, host } = show([ended, contract('auto-moto')], {}, annuities);
    // The data come as E, auto-moto, R1, R2, but the cards as R2, auto-moto, R1, E: first what is
    // active, then what has ended, with the annuity leading in both halves.
    expect(cards.map(({ badgetitle, colorbadge }) => [badgetitle, colorbadge])).toEqual([
      ['annuity.badge.deferred', 'orange'],
      ['contract.badge.actif', 'green'],
      ['annuity.badge.finished', '#6f7072'],
      ['contract.badge.inactif', '#6f7072'],
    ]);
    expect(host.querySelectorAll('h2')).toHaveLength(2);
    // Card 1 is the active car contract, after annuity R2.
    await tap('cardEvent', 1);
    expect(dispatched).toHaveLength(1);
  });

  it('shows a message if the customer has only contracts that are not listed any more', () => {
    // Unlike the ended contract above, this one has `actif: false` and no `dateResiliation`. The
    // message is expected although the customer's list of contracts isn't empty.
    const { host } = show([contract('auto-moto', { actif: false })]);
    expect(host.textContent).toContain('contract.errors.noContracts');
  });
});
