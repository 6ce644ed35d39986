/*
 * Keeps the funnel frame in line with the account process that the URL names. A signal follows the
 * router, and the steps, the exit dialog and the tracking names are computed from it, so a move
 * from one process to another updates them all without a new page. Leaving the page tells the
 * store to forget the password.
 */
import { Component, computed, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { NavigationEnd, Router } from '@angular/router';
import type { ViewWillLeave } from '@ionic/angular';
import { Store } from '@ngxs/store';
import { filter, map } from 'rxjs';
import { ACCOUNT_ROUTE, LOGIN_ROUTE } from 'app/core/app-constants';
import { ACCOUNT_ACCESS_ERROR_ROUTE } from 'app/core/area-constants';
import { type FunnelStep, FunnelFrameComponent } from 'app/shell/frames/funnel-frame/funnel-frame.component';
import { PROCESSES, processAt, trackingPrefix } from '../rules/processes';
import { ForgetPassword } from '../state/account-access-processes.actions';

/**
 * Belongs to no process in `PROCESSES`, so `steps` adds it to the steps of each one. The frame
 * gets it without a back button or an exit.
 */
const ERROR_PAGE: FunnelStep = { path: ACCOUNT_ACCESS_ERROR_ROUTE, name: ACCOUNT_ACCESS_ERROR_ROUTE, back: 'hidden', hasNoExit: true };

/** Common frame for activating an account and for recovering its user name or password, as one of these processes can lead to another. */
@Component({
  selector: 'ecl-account-access-form-page',
  imports: [FunnelFrameComponent],
  template: `<ecl-funnel-frame [header]="'header.process.' + process()" [steps]="steps()" [exit]="exit()" [tracking]="tracking()" />`,
})
export class AccountAccessFormPage implements ViewWillLeave {
  private readonly router = inject(Router);
  private readonly store = inject(Store);

  /**
   * While the page is being created, the navigation to it is still running and `router.url` is the
   * old URL, so the initial value prefers `finalUrl`. Later, URLs outside the account area are
   * filtered out: the last process stays while the customer goes to the login page.
   */
  protected readonly process = toSignal(
    this.router.events.pipe(
      filter((event) => event instanceof NavigationEnd && event.urlAfterRedirects.startsWith(`/${ACCOUNT_ROUTE}/`)),
      map(() => processAt(this.router.url)),
    ),
    { initialValue: processAt(this.router.currentNavigation()?.finalUrl?.toString() ?? this.router.url) },
  );
  protected readonly steps = computed((): FunnelStep[] => [...Object.values(PROCESSES[this.process()].steps), ERROR_PAGE]);
  protected readonly exit = computed(() => ({
    title: 'popin.cancel.modal.title',
    message: `popin.cancel.modal.text.${this.process()}`,
    leave: 'popin.cancel.modal.confirmation',
    target: [LOGIN_ROUTE],
  }));
  /**
   * `{step}` has no dollar sign, so it stays in the string as a placeholder. With the prefix `p`,
   * `back` is `p.{step}.clic.on.return`.
   */
  protected readonly tracking = computed(() => {
    const page = `${trackingPrefix(this.process())}.{step}`;
    return {
      back: `${page}.clic.on.return`,
      cancel: `${page}.clic.on.cancel`,
      stay: `${page}.cancel.popin.clic.on.close`,
      leave: `${page}.cancel.popin.clic.on.confirm`,
    };
  });

  /**
   * Ionic may keep a page that has been left in its stack, so waiting for the page to be destroyed
   * could leave the password in the store for longer.
   */
  ionViewWillLeave(): void {
    this.store.dispatch(new ForgetPassword());
  }
}
