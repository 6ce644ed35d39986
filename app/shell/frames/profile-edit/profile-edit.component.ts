import { CUSTOM_ELEMENTS_SCHEMA, Component, OnInit, inject, input } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { Navigate } from '@ngxs/router-plugin';
import { ActionType, Actions, Store, ofActionDispatched } from '@ngxs/store';
import { take } from 'rxjs';
import { AuthenticationState } from 'app/authentication/state/authentication.state';
import { HOME_ROUTE } from 'app/core/app-constants';
import { WindowService } from 'app/core/device/window.service';
import { ShowStickyBox } from 'app/core/feedback/sticky-box.actions';
import { DesignSystemModule } from 'app/design-system/design-system.module';
import { NetworkType } from 'app/home/rules/network-types';
import { isOpenedWithBack } from '../../opened-with-back';
import { DataLegalsComponent } from '../../page-layout/data-legals.component';
import { HIDDEN_BESIDE_LOGIN_DATA } from '../../page-layout/footer.actions';
import { SCREEN_IMPORTS } from '../../screen-imports';

/**
 * The screen around a form for one detail of the customer: `<ecl-profile-edit [formGroup]="form" (ngSubmit)="send()">`, then the fields.
 * When the detail has been changed, it leads on: back to the profile, or home when the detail was asked for after the login.
 */
@Component({
  selector: 'ecl-profile-edit',
  imports: [DataLegalsComponent, DesignSystemModule, SCREEN_IMPORTS],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './profile-edit.component.scss',
  template: `
    <ecl-screen
      width="form"
      [header]="isVoluntaryUpdate ? 'myprofil.navigation.title' : ''"
      [hasBack]="isVoluntaryUpdate"
      [heading]="heading()"
      [showLegals]="false"
      [hiddenNavItemIds]="hiddenNavItemIds"
    >
      <lx-divider [hrShow]="true" [fullWidth]="true" />
      <form novalidate>
        <ng-content />
        <lx-primary-button eclSubmitOnPress [eclAction]="submitText()" [tracking]="submitTracking()" [disabled]="!canSubmit()" />
        @if (isVoluntaryUpdate) {
          <lx-primary-button secondary [eclAction]="backText()" [tracking]="backTracking()" (buttonClicked)="back()" />
        }
      </form>
      <ecl-data-legals />
    </ecl-screen>
  `,
})
export class ProfileEditComponent implements OnInit {
  /** Translation keys and analytics keys. */
  readonly heading = input.required<string>();
  readonly submitText = input.required<string>();
  readonly submitTracking = input.required<string>();
  readonly backText = input.required<string>();
  readonly backTracking = input.required<string>();
  readonly canSubmit = input.required<boolean>();
  /** Tells that the back end has taken the new detail over. */
  readonly success = input.required<ActionType>();
  /** Text key of the confirmation; customers of the employee network get the one that ends in ".employee". */
  readonly confirmation = input.required<string>();
  readonly trackLabel = input<string>();

  private readonly actions = inject(Actions);
  private readonly store = inject(Store);
  private readonly window = inject(WindowService).window;
  private readonly whileOpen = takeUntilDestroyed();

  protected readonly isVoluntaryUpdate = isOpenedWithBack();
  protected readonly hiddenNavItemIds = HIDDEN_BESIDE_LOGIN_DATA;

  ngOnInit(): void {
    this.actions.pipe(ofActionDispatched(this.success()), take(1), this.whileOpen).subscribe(() => this.handleUpdateSuccess());
  }

  private handleUpdateSuccess(): void {
    if (!this.isVoluntaryUpdate) {
      this.store.dispatch(new Navigate(['/', HOME_ROUTE]));
      return;
    }
    // Their details are changed by somebody else.
    const isEmployee = this.store.selectSnapshot(AuthenticationState.userInfo)?.reseau === NetworkType.EMPLOYEE;
    const text = this.confirmation() + (isEmployee ? '.employee' : '');
    this.store.dispatch(new ShowStickyBox({ text }, { green: true }, this.trackLabel()));
    this.back();
  }

  protected back(): void {
    this.window.history.back();
  }
}
