/*
 * Runs the documents page on the real `HealthState`, with the route and the health API replaced,
 * and takes three papers through three openings of the page. What the state holds just after the
 * button is pressed stands for what is sent; what it holds after the page is destroyed shows what
 * is kept.
 */
import { TestBed } from '@angular/core/testing';
import { ActivatedRoute, convertToParamMap } from '@angular/router';
import { EMPTY } from 'rxjs';
import { testApp } from 'app/testing/test-app';
import { HealthApiService } from '../../api/health-api.service';
import { ReimbursementDocumentType as Papers, ReimbursementType } from '../../rules/health-codes';
import { StartNewReimbursement, UpdateReimbursementStep2, UpdateReimbursementStep3 } from '../../state/health.actions';
import { HealthState } from '../../state/health.state';
import { HealthRequestDocumentsPage } from './request-documents.page';
import { REIMBURSEMENT_FLOW } from './request-flow';

it('the papers of a refund keep their places if the kind of care is changed and changed back, and are sent as they are listed', () => {
  const paramMap = convertToParamMap({ contractNumber: '1' });
  // No state handles this replacement action, so the request isn't marked as sent. Otherwise,
  // `keepOnLeaving` would store nothing when the page is destroyed.
  const flow = { ...REIMBURSEMENT_FLOW, send: () => ({ type: 'send' }) };
  const { store } = testApp({
    states: [HealthState],
    providers: [
      { provide: ActivatedRoute, useValue: { snapshot: { data: { flow, eventBaseTrackId: '' }, paramMap, pathFromRoot: [{ paramMap }] } } },
      { provide: HealthApiService, useValue: { getRecipients: () => EMPTY } },
    ],
  });
  const types = () => store.selectSnapshot(HealthState.currentReimbursementRequest).documents?.map(({ documentType }) => documentType);
  /** Opens the page for a kind of care, sends the request, and leaves the page again. */
  const sentFor = (type: ReimbursementType) => {
    // Must come before the page is created, as the page works out its slots only once.
    store.dispatch(new UpdateReimbursementStep2({ reimbursement: { type } }));
    const fixture = TestBed.createComponent(HealthRequestDocumentsPage);
    fixture.detectChanges();
    (fixture.nativeElement as HTMLElement).querySelector('lx-primary-button')!.dispatchEvent(new CustomEvent('buttonClicked'));
    // Read before `destroy`, which overwrites the types with the places.
    const sent = types();
    fixture.destroy();
    return sent;
  };

  const chosen = [Papers.PaidInvoice, Papers.SocialSecurityStatementIfCopaymentNotPaid, Papers.PaidBillingSlip];
  const documents = chosen.map((documentType) => ({ documentType, document: new File(['%PDF'], 'facture.pdf') }));
  store.dispatch([new StartNewReimbursement({ contractNumber: '1' }), new UpdateReimbursementStep3({ reimbursement: { documents } })]);

  // A cure has places for the first two papers, so only the third is sent as another document. For
  // maternity it is the reverse.
  expect(sentFor(ReimbursementType.Cure)).toEqual([...chosen.slice(0, 2), Papers.OtherDocument]);
  expect(sentFor(ReimbursementType.Maternity)).toEqual([Papers.OtherDocument, Papers.OtherDocument, Papers.PaidBillingSlip]);
  expect(sentFor(ReimbursementType.Cure)).toEqual([...chosen.slice(0, 2), Papers.OtherDocument]);
  expect(types()).toEqual(chosen);
});
