import { Injectable, inject } from '@angular/core';
import { NavigationEnd, Router } from '@angular/router';
import { Action, State, StateContext } from '@ngxs/store';
import { EMPTY, type Observable, filter, take } from 'rxjs';
import { ONLINE_REQUEST_ROUTE } from 'app/core/app-constants';
import { ReturnFromRequest } from './way-back.actions';
import { WayBackService, pageIn } from './way-back.service';

/** The lists of online forms. A contract's page opens one of them, in which the customer chooses a form. */
const FORM_LISTS = new RegExp(`^/${ONLINE_REQUEST_ROUTE}(/[^/]+)?$`);

/** The part of the way back that only logged-in customers need, so that the login page doesn't load it. */
@State({ name: 'wayBack' })
@Injectable()
export class WayBackState {
  private readonly router = inject(Router);
  private readonly wayBack = inject(WayBackService);
  private readonly opened$ = this.router.events.pipe(filter((event) => event instanceof NavigationEnd));

  @Action(ReturnFromRequest)
  returnFromRequest({ dispatch }: StateContext<unknown>, { origin, open }: ReturnFromRequest): Observable<unknown> {
    const { lastPlace, pages, place } = this.wayBack;
    // After a double tap, the first one has already gone back.
    if (place !== lastPlace) return EMPTY;
    const current = pages[place]!;
    const { isEnd } = pageIn(this.router.routerState.snapshot.root);
    // The customer has left the request meanwhile.
    if (!isEnd && !current.request) return dispatch(open);
    // From now on, the way back skips the request with its outcome.
    for (const page of pages) if (page && (page === current || (page.request && page.request === current.request))) page.isClosed = true;
    const before = pages.slice(0, place);
    const start = before.findLastIndex((page) => !page?.isClosed && !FORM_LISTS.test(page?.url ?? ''));
    const { url = '' } = before[start] ?? {};
    // Older links contain the number of a contract encoded twice.
    if (!url.replaceAll('%25', '%').split('/').includes(encodeURIComponent(origin))) return dispatch(open);
    for (const page of before.slice(start + 1)) page!.isClosed = true;
    this.wayBack.goBack();
    return this.opened$.pipe(take(1));
  }
}
