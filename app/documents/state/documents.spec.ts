/*
 * Runs the document state in a test store to check two behaviours that span several parts: which
 * e-mail address a certificate request contains, and which loading status an answer without a body
 * leads to. The first test replaces the modal and the request service with fakes, while the second
 * lets the real API service run against a fake HTTP back end.
 */
import { of } from 'rxjs';
import { AuthenticationService } from 'app/authentication/state/authentication.service';
import { AuthenticationState } from 'app/authentication/state/authentication.state';
import { ModalRPA } from 'app/contracts/rules/certificate-requests';
import { ModalService } from 'app/core/modals/modal.service';
import { EaiApiService } from 'app/core/requests/eai-api.service';
import { CustomerInfoState } from 'app/customer/state/customer-info.state';
import { testApp } from 'app/testing/test-app';
import {
  ContractDocumentSectionOpenRPAModal,
  DocumentListGetAllDocuments,
  DocumentListGetContractDocuments,
  DocumentStateGetAllAnnuityDocument,
} from './documents.actions';
import { DocumentState } from './documents.state';

it("sends a certificate to the e-mail address shown in the form, even if the customer's record has another one", async () => {
  // Acts as a customer who sends the form at once: it resolves with the role "send", which makes
  // the state dispatch the request.
  const open = vi.fn(async (_: unknown, __: { formData: string }) => ({ role: 'send', data: {} }));
  const request = vi.fn((_: object) => of({}));
  const { store } = testApp({
    states: [AuthenticationState, CustomerInfoState, DocumentState],
    providers: [
      { provide: AuthenticationService, useValue: {} },
      { provide: EaiApiService, useValue: { request } },
      { provide: ModalService, useValue: { open } },
    ],
  });
  // The login and the customer's record hold different addresses, so the result shows which of
  // them was used.
  store.reset({
    ...store.snapshot(),
    authentication: { userInfo: { email: 'lea@new.example' } },
    customer_info: {
      visionClient: { clientReferent: { contactPerso: { mail: 'lea@old.example' } }, listeContrats: [{ numero: '1', actif: true }] },
    },
  });
  store.dispatch(new ContractDocumentSectionOpenRPAModal({ modal: ModalRPA.TELETRAVAIL, contractNumber: '1' }));
  // The request is only sent after the awaited modal has closed, so the test has to wait for it.
  await vi.waitFor(() => expect(request).toHaveBeenCalled());
  const addresses = [open.mock.calls, request.mock.calls].map((calls) => JSON.stringify(calls).match(/\w+@\w+/g));
  expect(addresses).toEqual([['lea@new'], ['lea@new', 'lea@new']]);
});

it('without a body, the documents of a contract and those of annuities are empty lists, but those of all contracts have failed', () => {
  const { store, http } = testApp({ states: [AuthenticationState, CustomerInfoState, DocumentState] });
  for (const [action, address, status, outcome] of [
    [new DocumentListGetContractDocuments('1'), '/contrats/1/documents', DocumentState.contractDocumentsStatus('1'), 'loaded'],
    [new DocumentStateGetAllAnnuityDocument(), '/clients/v1/documents', DocumentState.annuityDocumentsStatus, 'loaded'],
    [new DocumentListGetAllDocuments(), '/contrats/documents', DocumentState.allDocumentsStatus, 'failed'],
  ] as const) {
    // Loading all documents passes its error on to the dispatcher. The empty handler keeps it from
    // surfacing as an unhandled error.
    store.dispatch(action).subscribe({ error: () => undefined });
    // Also checks that exactly one request was made to this address.
    http.expectOne(({ url }) => url.endsWith(address)).flush(null);
    expect(store.selectSnapshot(status)).toBe(outcome);
  }
});
