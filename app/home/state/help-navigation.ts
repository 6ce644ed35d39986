/*
 * Declares navigation actions and maps them to the FAQ and contact routes, using two NGXS states
 * that declare no data of their own. An action carries no target itself: the table entry for its
 * class decides which page opens.
 */
import { Injectable } from '@angular/core';
import { State } from '@ngxs/store';
import { CONNECTION_PROBLEM_ROUTE, CONTACT_ROUTE, FAQ_ROUTE, NEED_HELP_ROUTE } from 'app/core/app-constants';
import { NavigateAction } from 'app/core/state/navigate-action';
import { navigationTable, opens } from 'app/core/state/navigation-table';

export class NavigateToFaq extends NavigateAction {
  /**
   * NGXS finds handlers by this string, not by the class name.
   */
  static readonly type = '[More Help Page] navigate to FAQ';
}

export class NavigateToConnectionProblems extends NavigateAction {
  static readonly type = '[Login Page] navigate to Connection Problems';
}

export class NavigateContactPage extends NavigateAction {
  static readonly type = '[Navigate] Contact Page';
}

export class OtpRequestPageContactPageNavigate extends NavigateAction {
  static readonly type = '[OtpRequestPage] Contact Page Navigate';
}

/** Opens the FAQ, before its area has been loaded. */
@State({ name: 'FAQNavigate' })
@Injectable()
export class FAQNavigate {}

// Runs when the module is evaluated and takes the class as a value, so it must stay below the
// class.
navigationTable(FAQNavigate, [
  opens(NavigateToFaq, { path: [FAQ_ROUTE, NEED_HELP_ROUTE] }),
  opens(NavigateToConnectionProblems, { path: [FAQ_ROUTE, CONNECTION_PROBLEM_ROUTE] }),
]);

/** Opens the customer's contacts. */
@State({ name: 'contactNavigate' })
@Injectable()
export class ContactNavigate {}

/**
 * Shared by both contact actions, so a change here affects each of them.
 */
const CONTACT_PAGE = { path: [CONTACT_ROUTE], extras: { state: { allowBack: true } } };

navigationTable(ContactNavigate, [opens(NavigateContactPage, CONTACT_PAGE), opens(OtpRequestPageContactPageNavigate, CONTACT_PAGE)]);
