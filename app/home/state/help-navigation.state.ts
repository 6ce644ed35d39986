/*
 * Maps navigation actions to the routes they open, using two NGXS states that declare no data of
 * their own. The tables are set up when the module is evaluated, so each call has to come after
 * its class.
 */
import { Injectable } from '@angular/core';
import { State } from '@ngxs/store';
import { CALLBACK_REQUEST_ROUTE, CONNECTION_PROBLEM_ROUTE, CONTACT_ROUTE, FAQ_ROUTE, NEED_HELP_ROUTE } from 'app/core/app-constants';
import { navigationTable, opens } from 'app/core/state/navigation-table';
import { ABOUT_GOODS } from '../rules/about-goods';
import {
  NavigateContactPage,
  NavigateIntermediaryCallbackRequestPage,
  NavigateToConnectionProblems,
  NavigateToFaq,
  OtpRequestPageContactPageNavigate,
} from './help-navigation.actions';

/** Opens the FAQ pages, whose code may not be loaded yet. */
@State({ name: 'FAQNavigate' })
@Injectable()
export class FAQNavigate {}

navigationTable(FAQNavigate, [
  opens(NavigateToFaq, { path: [FAQ_ROUTE, NEED_HELP_ROUTE] }),
  opens(NavigateToConnectionProblems, { path: [FAQ_ROUTE, CONNECTION_PROBLEM_ROUTE] }),
]);

/** Opens the contact page and the request for a call back. */
@State({ name: 'contactNavigate' })
@Injectable()
export class ContactNavigate {}

const CONTACT_PAGE = { path: [CONTACT_ROUTE], extras: { state: { allowBack: true } } };

// The plain contact action adds the `ABOUT_GOODS` query only if its flag is set, and the flag is
// false by default. The action from the OTP page has no flag and adds the query every time.
navigationTable(ContactNavigate, [
  opens(NavigateContactPage, ({ isAboutGoods }) => ({ ...CONTACT_PAGE, query: isAboutGoods ? ABOUT_GOODS : undefined })),
  opens(OtpRequestPageContactPageNavigate, { ...CONTACT_PAGE, query: ABOUT_GOODS }),
  opens(NavigateIntermediaryCallbackRequestPage, { path: [CONTACT_ROUTE, CALLBACK_REQUEST_ROUTE] }),
]);
