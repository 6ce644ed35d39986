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

/** A form was sent: of the one before, no success is awaited any more. */
const sent$ = new Subject<void>();

/**
 * The screen around a form for one detail of the customer: `<ecl-profile-edit (send)="update()">`, then the fields.
 * When the detail has been changed, it leads on: back to the page that opened it, or home when the detail was asked for after the login.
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
  /** Translation keys and analytics keys. */
  readonly heading = input.required<string>();
  readonly submitText = input.required<string>();
  readonly tracking = input.required<string>();
  readonly backText = input.required<string>();
  readonly backTracking = input.required<string>();
  readonly canSubmit = input.required<boolean>();
  /** Without them, the content has its own way on. */
  readonly hasButtons = input(true);
  /** The detail is asked for after the login: there is no way back. */
  readonly isAsked = input(false);
  /** Tells that the back end has taken the new detail over. */
  readonly success = input.required<ActionType>();
  /** Text key of the confirmation. */
  readonly confirmation = input.required<string>();
  /** The details of customers of the employee network are changed by their adviser: they read the text whose key ends in ".employee". */
  readonly isRelayed = input(false);
  readonly trackLabel = input<string>();
  /** A line under the heading. */
  readonly hasDivider = input(true);
  /** For a number or an address at which the customer is reached: the notice on data protection stands under the form, not in the footer. */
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

  /** Also a customer who has left the page reads what has been changed. */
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
