import { CUSTOM_ELEMENTS_SCHEMA, Component, OnInit, inject, input, output } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { NavController } from '@ionic/angular';
import { Navigate } from '@ngxs/router-plugin';
import { ActionType, Actions, Store, ofActionDispatched } from '@ngxs/store';
import { take } from 'rxjs';
import * as CustomerInfoSelectors from 'app/contracts/state/customer-info.selectors';
import { HOME_ROUTE } from 'app/core/app-constants';
import { WindowService } from 'app/core/device/window.service';
import { ChangeStickyBoxHiddenProperty, ShowStickyBox } from 'app/core/feedback/sticky-box.actions';
import { DesignSystemModule } from 'app/design-system/design-system.module';
import { NavigateToSettingsPage } from 'app/settings/state/settings-navigation.actions';
import { isOpenedWithBack } from '../../opened-with-back';
import { DataLegalsComponent } from '../../page-layout/data-legals.component';
import { HIDDEN_BESIDE_LOGIN_DATA } from '../../page-layout/footer.actions';
import { SCREEN_IMPORTS } from '../../screen-imports';

/**
 * The screen around a form for one detail of the customer: `<ecl-profile-edit (send)="update()">`, then the fields.
 * When the detail has been changed, it leads on: back to the page that opened it, or home when the detail was asked for after the login.
 */
@Component({
  selector: 'ecl-profile-edit',
  imports: [DataLegalsComponent, DesignSystemModule, SCREEN_IMPORTS],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './profile-edit.component.scss',
  template: `
    <ecl-screen
      width="form"
      [header]="isAsked() ? '' : 'myprofil.navigation.title'"
      [hasBack]="!isAsked()"
      [heading]="heading()"
      [showLegals]="false"
      [hiddenNavItemIds]="hiddenNavItemIds"
    >
      <form class="form-sheet" novalidate (submit)="submit($event)">
        <ng-content />
        @if (hasButtons()) {
          <lx-primary-button eclSubmitOnPress [eclAction]="submitText()" [tracking]="tracking()" [disabled]="!canSubmit()" />
          @if (!isAsked()) {
            <lx-primary-button secondary [eclAction]="backText()" [tracking]="backTracking()" (buttonClicked)="back()" />
          }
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
  readonly tracking = input.required<string>();
  readonly backText = input.required<string>();
  readonly backTracking = input.required<string>();
  readonly canSubmit = input.required<boolean>();
  /** Without them, the content has its own way on. */
  readonly hasButtons = input(true);
  /** The detail is asked for after the login: there is no way back. */
  readonly isAsked = input(false);
  /** Tells that the back end has taken the new detail over. Without it, the state that does so leads on. */
  readonly success = input<ActionType>();
  /** Text key of the confirmation. */
  readonly confirmation = input('');
  /** The details of customers of the employee network are changed by their adviser: they read the text whose key ends in ".employee". */
  readonly isRelayed = input(false);
  readonly trackLabel = input<string>();

  readonly send = output<void>();

  private readonly actions = inject(Actions);
  private readonly navigation = inject(NavController);
  private readonly store = inject(Store);
  private readonly window = inject(WindowService).window;
  private readonly whileOpen = takeUntilDestroyed();

  private readonly isOpenedWithBack = isOpenedWithBack();
  protected readonly hiddenNavItemIds = HIDDEN_BESIDE_LOGIN_DATA;

  ngOnInit(): void {
    const success = this.success();
    if (success) this.actions.pipe(ofActionDispatched(success), take(1), this.whileOpen).subscribe(() => this.handleUpdateSuccess());
  }

  protected submit(event: Event): void {
    event.preventDefault();
    // The message about the last attempt would keep the next one off the screen.
    this.store.dispatch(new ChangeStickyBoxHiddenProperty(true));
    this.send.emit();
  }

  private handleUpdateSuccess(): void {
    if (this.isAsked()) {
      this.store.dispatch(new Navigate(['/', HOME_ROUTE]));
      return;
    }
    const isRelayed = this.isRelayed() && this.store.selectSnapshot(CustomerInfoSelectors.isFromEmployeeNetwork);
    const text = this.confirmation() + (isRelayed ? '.employee' : '');
    this.store.dispatch(new ShowStickyBox({ text }, { green: true }, this.trackLabel()));
    this.back();
  }

  protected back(): void {
    if (this.isOpenedWithBack) {
      this.window.history.back();
      return;
    }
    // Opened by its address, this page has none before it. It ends here, or the next visit would find what was typed.
    this.navigation.setDirection('root');
    this.store.dispatch(new NavigateToSettingsPage());
  }
}
