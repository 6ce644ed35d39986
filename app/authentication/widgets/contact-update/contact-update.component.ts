/*
 * Lays out the page around a contact detail and waits for the action that reports success. The
 * parent projects the fields and supplies texts, button state and success action; this component
 * subscribes to that action once, when it starts. `isVoluntaryUpdate` then decides the way on: a
 * change the customer chose shows a confirmation and goes back in the browser history, while a
 * requested detail leads to the home page without a confirmation. The same flag controls the
 * header title, the back icon and the second button.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, OnInit, inject, input } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { IonContent } from '@ionic/angular';
import { Navigate } from '@ngxs/router-plugin';
import { ActionType, Actions, Store, ofActionDispatched } from '@ngxs/store';
import { take } from 'rxjs';
import { HOME_ROUTE } from 'app/core/app-constants';
import { WindowService } from 'app/core/device/window.service';
import { ShowStickyBox } from 'app/core/feedback/sticky-box.actions';
import { DesignSystemModule } from 'app/design-system/design-system.module';
import { NetworkType } from 'app/home/rules/network-types';
import { NavigationHeaderComponent } from 'app/shell/navigation-header/navigation-header.component';
import { isOpenedWithBack } from 'app/shell/opened-with-back';
import { DataLegalsComponent } from 'app/shell/page-layout/data-legals.component';
import { FooterNavItemId } from 'app/shell/page-layout/footer.actions';
import { PageLayoutComponent } from 'app/shell/page-layout/page-layout.component';
import { SharedModule } from 'app/shell/shared.module';
import { AuthenticationState } from '../../state/authentication.state';

/** What differs between the customer's own change of a contact detail and its collection after the login. */
export interface ContactUpdateTexts {
  /**
   * A translation key, whereas `submitTracking` goes to the tracking directive as it is.
   */
  title: string;
  submitTracking: string;
}

/**
 * The page around the fields of one contact detail. When the detail has been changed, it leads on: back to the profile,
 * or home when the detail was asked for.
 */
@Component({
  selector: 'ecl-contact-update',
  imports: [DataLegalsComponent, DesignSystemModule, IonContent, NavigationHeaderComponent, PageLayoutComponent, SharedModule],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './contact-update.component.scss',
  template: `
    <ecl-navigation-header
      [title]="isVoluntaryUpdate ? ('myprofil.navigation.title' | translate) : ''"
      [backIconLeft]="isVoluntaryUpdate"
    />
    <ion-content>
      <ecl-page-layout [showLegals]="false" [hiddenNavItemIds]="hiddenNavItemIds">
        <div class="body">
          <h1>{{ texts().title | translate }}</h1>
          <lx-divider [hrShow]="true" [fullWidth]="true" />
          <form novalidate>
            <ng-content />
            <lx-primary-button
              eclSubmitOnPress
              [eclTrackEventButtonClicked]="texts().submitTracking"
              [big]="true"
              [redButton]="true"
              [padding]="false"
              [disabled]="!canSubmit()"
              [text]="submitText() | translate"
            />
            @if (isVoluntaryUpdate) {
              <lx-primary-button
                [eclTrackEventButtonClicked]="backTracking()"
                [big]="true"
                [outlineButton]="true"
                [padding]="false"
                [text]="backText() | translate"
                (buttonClicked)="back()"
              />
            }
          </form>
          <ecl-data-legals />
        </div>
      </ecl-page-layout>
    </ion-content>
  `,
})
export class ContactUpdateComponent implements OnInit {
  readonly texts = input.required<ContactUpdateTexts>();
  readonly submitText = input.required<string>();
  /**
   * Must be bound even where the page was opened without a way back and the second button isn't
   * drawn, because a required input has no default. The same holds for `backTracking`.
   */
  readonly backText = input.required<string>();
  readonly backTracking = input.required<string>();
  /**
   * Only disables the submit button; the rules for a valid detail stay with the parent.
   */
  readonly canSubmit = input.required<boolean>();
  /** Tells that the back end has taken the new detail over. */
  readonly success = input.required<ActionType>();
  /** Text key of the confirmation; customers of the employee network get the one that ends in ".employee". */
  readonly confirmation = input.required<string>();
  readonly trackLabel = input<string>();

  private readonly actions = inject(Actions);
  private readonly store = inject(Store);
  private readonly window = inject(WindowService).window;
  /**
   * Created in a field because `takeUntilDestroyed()` without an argument needs the injection
   * context, which `ngOnInit` no longer has.
   */
  private readonly whileOpen = takeUntilDestroyed();

  /**
   * Determined once, when the component is created, so that later navigation can't change where a
   * success leads.
   */
  protected readonly isVoluntaryUpdate = isOpenedWithBack();
  protected readonly hiddenNavItemIds = [FooterNavItemId.NEED_HELP, FooterNavItemId.ONLINE_REQUESTS_LOGGED_OUT, FooterNavItemId.GUIDE];

  ngOnInit(): void {
    // Required inputs can't be read before `ngOnInit`. `take(1)` keeps a repeated success action
    // from going back twice, and `whileOpen` ends the wait when the page is left first.
    this.actions.pipe(ofActionDispatched(this.success()), take(1), this.whileOpen).subscribe(() => this.handleUpdateSuccess());
  }

  private handleUpdateSuccess(): void {
    if (!this.isVoluntaryUpdate) {
      this.store.dispatch(new Navigate(['/', HOME_ROUTE]));
      return;
    }
    // Their details are changed by somebody else.
    const isEmployee = this.store.selectSnapshot(AuthenticationState.userInfo)?.reseau === NetworkType.EMPLOYEE;
    // With the confirmation "x.done", an employee gets "x.done.employee". Without user info the
    // comparison fails and the plain key is used.
    const text = this.confirmation() + (isEmployee ? '.employee' : '');
    this.store.dispatch(new ShowStickyBox({ text }, { green: true }, this.trackLabel()));
    this.back();
  }

  protected back(): void {
    this.window.history.back();
  }
}
