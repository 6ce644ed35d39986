/*
 * Renders the list in a test app and checks paging, the mark for new documents, the message for an
 * empty list and the date sent for the key information document. `show` sets up the real
 * `DocumentState` over a stubbed documents API, so the documents pass through the store on their
 * way to the component. It returns helpers that query the page again on each call, because the
 * elements change after an event.
 */
import { TestBed } from '@angular/core/testing';
import { ActivatedRoute } from '@angular/router';
import { Store } from '@ngxs/store';
import { NEVER, of } from 'rxjs';
import { AuthenticationService } from 'app/authentication/state/authentication.service';
import { CalendarDate } from 'app/core/formats/calendar-date';
import type { Contract } from 'app/customer/api/customer-records';
import { testApp } from 'app/testing/test-app';
import { DocumentsApiService } from '../../api/documents-api.service';
import { ContractPageDownloadPriipsDocument } from '../../state/documents.actions';
import { DocumentState } from '../../state/documents.state';
import { DocumentListComponent } from './documents-list.component';

const contract: Contract = { numero: '12/A 3', actif: true, systemeOrigine: '10', categorieFamille: { familleProduit: 'obseques' } };

/**
 * Counts back from today, so that the expected marks don't depend on the day of the test run.
 */
const daysAgo = (days: number) => CalendarDate.today().plus({ days: -days }).format('DDMMYYYY');
/**
 * Letter n is 13 × n days old: 13, 26, 39 and so on. A higher number therefore means an older
 * letter.
 */
const letter = (numeroCourrier: number) => ({
  numeroContrat: contract.numero,
  numeroCourrier,
  libelleDocument: `Courrier ${numeroCourrier}`,
  dateGeneration: daysAgo(numeroCourrier * 13),
  typeDocument: 'AUTRES',
});

async function show(count: number, inputs: Record<string, unknown> = {}, own: Partial<Contract> = {}) {
  // Numbering starts at 1, so `show(25)` creates letters that are 13 to 325 days old.
  const documentsAutres = Array.from({ length: count }, (_, at) => letter(at + 1));
  testApp({
    states: [DocumentState],
    providers: [
      { provide: ActivatedRoute, useValue: { data: of({ contractTypeTrackId: 'summary' }) } },
      { provide: AuthenticationService, useValue: {} },
      { provide: DocumentsApiService, useValue: { getDocumentsByContractNumber: () => of({ documentsAutres }) } },
    ],
  });
  const fixture = TestBed.createComponent(DocumentListComponent);
  // `own` changes single fields of the contract, while `inputs` sets whole inputs and comes last,
  // so it could replace the contract too. All are set before the first wait, so the component's
  // effect finds the contract when it runs.
  for (const [name, value] of Object.entries({ contract: { ...contract, ...own }, ...inputs })) fixture.componentRef.setInput(name, value);
  await fixture.whenStable();
  const host = fixture.nativeElement as HTMLElement;
  const documents = () => Array.from(host.querySelectorAll('lx-list-item-grey-title-1'));
  const more = () => host.querySelector('lx-list-item-black-title-1');
  const showMore = async () => {
    // Fails if the row for more documents is absent, so call `showMore` only while `more` finds
    // it.
    more()!.dispatchEvent(new CustomEvent('checkEvent'));
    await fixture.whenStable();
  };
  return { host, documents, more, showMore };
}

describe("the list of a contract's documents", () => {
  it('shows ten documents at a time, the latest first, and marks those of the last month as new', async () => {
    const { documents, more, showMore } = await show(25);
    // 26 days are less than the shortest month and 39 more than the longest, so exactly the first
    // two of the ten letters are new in any month.
    expect(documents().map(({ badgeActive }) => badgeActive)).toEqual([true, true, ...Array<boolean>(8).fill(false)]);
    await showMore();
    expect(documents()).toHaveLength(20);
    await showMore();
    // The third page has only five letters left, and the row for more documents disappears with
    // them.
    expect([documents().length, more()]).toEqual([25, null]);
  });

  it.each([
    ['shows a message', {}, true],
    ['shows no message if the page offers other ways to get documents', { hideEmptyMessage: true }, false],
  ])('without documents, %s', async (_, inputs, expected) => {
    const { host } = await show(0, inputs);
    expect(host.textContent.includes('documents.empty.list')).toBe(expected);
  });

  it.each(['01042019', '1042019', '2019-04-01'])(
    'requests the key information document with the start date %s as "DDMMYYYY"',
    async (dateEffet) => {
      // The code "859 " ends with a space, but the action is expected to carry "859".
      const { host } = await show(0, {}, { codeCie: '67', systemeOrigine: '11', csd: '859 ', dateEffet });
      // Replaced only after `show`, so that loading still uses the real store. From here on
      // actions are recorded but not carried out.
      const dispatch = vi.spyOn(TestBed.inject(Store), 'dispatch').mockReturnValue(NEVER);
      host.querySelector('lx-list-item-black-title-2')!.dispatchEvent(new CustomEvent('checkEvent'));
      const document = { productCode: '859', subscriptionDate: '01042019' };
      expect(dispatch).toHaveBeenCalledWith(new ContractPageDownloadPriipsDocument(document));
    },
  );
});
