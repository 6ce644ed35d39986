import { CUSTOM_ELEMENTS_SCHEMA, Component, inject, input, output } from '@angular/core';
import { Router } from '@angular/router';
import { Navigate } from '@ngxs/router-plugin';
import { ActionType, Actions, Store, ofActionDispatched } from '@ngxs/store';
import { Subject, take, takeUntil } from 'rxjs';
import { HOME_ROUTE } from 'app/core/app-constants';
import { ChangeStickyBoxHiddenProperty, ShowStickyBox } from 'app/core/feedback/sticky-box.actions';
import * as CustomerInfoSelectors from 'app/customer/state/customer-info.selectors';
import { DataLegalsComponent } from '../../page-layout/data-legals.component';
import { HIDDEN_BESIDE_LOGIN_DATA } from '../../page-layout/footer.actions';
import { SCREEN_IMPORTS } from '../../screen-imports';
import { WayBackService } from '../../way-back.service';

/** Emits when a form is sent. The app then stops waiting for the success of the form that was sent before. */
const sent$ = new Subject<void>();

/**
 * Screen around a form for one detail of the customer: `<ecl-profile-edit (send)="update()">`, then the fields.
 * After the change, it returns to the previous page, or opens home if the detail was asked for after the login.
 */
@Component({
  selector: 'ecl-profile-edit',
  imports: [DataLegalsComponent, SCREEN_IMPORTS],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './profile-edit.component.scss',
  template: `
    <ecl-screen
      width="form"
      [header]="isAsked() ? '' : 'myprofil.navigation.title'"
      [hasBack]="!isAsked()"
      [hasBackLink]="false"
      [heading]="heading()"
      [showLegals]="!contact()"
      [hiddenNavItemIds]="contact() === 'login' ? hiddenBesideLoginData : []"
    >
      @if (hasDivider()) {
        <lx-divider [hrShow]="true" [fullWidth]="true" />
      }
      <form class="form-sheet" novalidate (submit)="submit($event)">
        <ng-content />
        @if (hasButtons()) {
          <lx-primary-button eclSubmitOnPress [eclAction]="submitText()" [tracking]="tracking()" [disabled]="!canSubmit()" />
          @if (!isAsked()) {
            <lx-primary-button secondary [eclAction]="backText()" [tracking]="backTracking()" (buttonClicked)="back()" />
          }
        }
      </form>
      @if (contact()) {
        <ecl-data-legals />
      }
    </ecl-screen>
  `,
})
export class ProfileEditComponent {
  /** Translation keys of the heading and of the buttons' texts, and the buttons' analytics keys. */
  readonly heading = input.required<string>();
  readonly submitText = input.required<string>();
  readonly tracking = input.required<string>();
  readonly backText = input.required<string>();
  readonly backTracking = input.required<string>();
  readonly canSubmit = input.required<boolean>();
  /** Shows the buttons to send the form and to go back. If false, the content needs its own. */
  readonly hasButtons = input(true);
  /** Whether the detail is asked for after the login. If so, there is no way back. */
  readonly isAsked = input(false);
  /** Action that reports that the back end has accepted the new detail. */
  readonly success = input.required<ActionType>();
  /** Translation key of the confirmation. */
  readonly confirmation = input.required<string>();
  /** Whether customers of the employee network read another confirmation, whose key ends in ".employee": their adviser makes the change. */
  readonly isRelayed = input(false);
  readonly trackLabel = input<string>();
  /** Shows a line under the heading. */
  readonly hasDivider = input(true);
  /**
   * Set if the form is for contact details: "landline", or "login" for the mobile number and the e-mail address. The notice on data
   * protection is then under the form, not in the footer.
   */
  readonly contact = input<'landline' | 'login'>();

  readonly send = output<void>();

  private readonly actions = inject(Actions);
  private readonly router = inject(Router);
  private readonly store = inject(Store);
  private readonly wayBack = inject(WayBackService);

  protected readonly hiddenBesideLoginData = HIDDEN_BESIDE_LOGIN_DATA;

  protected submit(event: Event): void {
    event.preventDefault();
    this.store.dispatch(new ChangeStickyBoxHiddenProperty(true));
    this.awaitSuccess();
    this.send.emit();
  }

  /**
   * Waits until the change is accepted, then confirms it, even if the customer has left the page. For a detail that is asked for after the
   * login, opens the home page instead, unless the customer has left the page.
   */
  private awaitSuccess(): void {
    const { url } = this.router;
    sent$.next();
    this.actions.pipe(ofActionDispatched(this.success()), take(1), takeUntil(sent$)).subscribe(() => {
      const isOpen = this.router.url === url;
      if (!this.isAsked()) this.confirm();
      else if (isOpen) this.store.dispatch(new Navigate(['/', HOME_ROUTE]));
      if (isOpen && !this.isAsked()) this.back();
    });
  }

  private confirm(): void {
    const isRelayed = this.isRelayed() && this.store.selectSnapshot(CustomerInfoSelectors.isFromEmployeeNetwork);
    const text = this.confirmation() + (isRelayed ? '.employee' : '');
    this.store.dispatch(new ShowStickyBox({ text }, { green: true }, this.trackLabel()));
  }

  protected back(): void {
    this.wayBack.goBack();
  }
}
