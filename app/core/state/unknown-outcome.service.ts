import { Injectable, inject } from '@angular/core';
import { Actions, Store, ofActionDispatched } from '@ngxs/store';
import { Observable, Subscription, defer, delay, fromEvent, skipWhile, take, tap } from 'rxjs';
import { ChangeStickyBoxHiddenProperty, ShowStickyBox } from 'app/core/feedback/sticky-box.actions';
import { StickyBoxState } from 'app/core/feedback/sticky-box.state';
import { translator } from 'app/core/i18n/translator';
import { CustomerStorageService, MAYBE_SENT } from 'app/core/storage/customer-storage.service';
import { customerDataCleared } from './clear-customer-data';
import { isLogged$ } from './session';

/** Storage key of a request whose end the customer hasn't seen. The value is its `outcome`, as given to `sending()`. */
const UNSEEN = `${MAYBE_SENT}/unseen`;

const MESSAGE = 'app.operation.unknown';
const SHOWN_MS = 60_000;
/** A logout follows within this time after its cause, such as the return to the phone app after a long absence. */
const LOGOUT_MS = 2000;
const isMessage = (shown?: ShowStickyBox): boolean => shown?.message.text === MESSAGE;

/**
 * Tells customers that the outcome of a request is unknown. The message comes again after the next login if they may have missed it, as a
 * logout or another message came before its end. At a logout, hides every message that has waited on a hidden page.
 */
@Injectable({ providedIn: 'root' })
export class UnknownOutcomeService {
  private readonly storage = inject(CustomerStorageService);
  private readonly store = inject(Store);
  private readonly translate = translator();
  private isLogged = false;
  /** Waits until the customer has seen how the last request ended. */
  private end?: Subscription;

  constructor() {
    isLogged$(this.store).subscribe((isLogged) => {
      this.isLogged = isLogged;
      const outcome = isLogged && this.storage.getItem(UNSEEN);
      if (outcome) this.tell(outcome);
    });
    // A message that comes on a hidden page waits until the page can be seen. After a logout, someone else could read it. Only a message that
    // has just come may stay, as it may explain the logout.
    let waitsSince = Infinity;
    inject(Actions)
      .pipe(ofActionDispatched(ShowStickyBox))
      .subscribe(() => (waitsSince = document.hidden ? Date.now() : Infinity));
    customerDataCleared().subscribe(({ isLogin }) => {
      if (isLogin) return;
      this.end?.unsubscribe();
      if (Date.now() - waitsSince > LOGOUT_MS) this.store.dispatch(new ChangeStickyBoxHiddenProperty(true));
    });
  }

  get isShown(): boolean {
    return isMessage(this.store.selectSnapshot(StickyBoxState.shown));
  }

  tell(outcome: string): void {
    if (this.isLogged) this.storage.setItem(UNSEEN, outcome);
    this.store.dispatch(new ShowStickyBox({ text: MESSAGE, options: { outcome: this.translate(outcome) } }, { timer: SHOWN_MS }));
    // The customer has seen the message if it ends by itself or by a tap. The login hides it, too, but nobody is logged in then.
    this.end?.unsubscribe();
    this.end = this.store
      .select(StickyBoxState.shown)
      .pipe(
        skipWhile((shown) => !isMessage(shown)),
        skipWhile(isMessage),
        take(1),
      )
      .subscribe((other) => !other && this.isLogged && this.storage.removeItem(UNSEEN));
  }

  /**
   * Hides the message about the last attempt, and runs the steps of a new one. If a logout or the end of the app cuts them off, they end
   * without a value or a failure, and the message comes after the next login. Requests before a login, such as for a new password, must not
   * replace one that was cut off.
   */
  tellIfCutOff<Result>(outcome: string, steps: Observable<Result>): Observable<Result> {
    const forget = () => this.storage.getItem(UNSEEN) === outcome && this.storage.removeItem(UNSEEN);
    // A failure on a hidden page is only seen once the customer is back and still logged in.
    const forgetWhenSeen = () => {
      if (!document.hidden) return forget();
      const back$ = fromEvent(document, 'visibilitychange').pipe(take(1), delay(LOGOUT_MS));
      this.end?.unsubscribe();
      this.end = back$.subscribe(() => this.isLogged && forget());
    };
    return defer(() => {
      this.store.dispatch(new ChangeStickyBoxHiddenProperty(true));
      if (!this.isLogged) return steps;
      // The store may hide the message later, after the current action.
      this.end?.unsubscribe();
      this.storage.setItem(UNSEEN, outcome);
      return steps.pipe(tap({ next: forget, error: forgetWhenSeen }));
    });
  }
}
