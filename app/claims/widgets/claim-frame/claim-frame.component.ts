import { CUSTOM_ELEMENTS_SCHEMA, Component, inject, input, output } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { IonContent, NavController } from '@ionic/angular';
import { TranslatePipe } from '@ngx-translate/core';
import { Navigate } from '@ngxs/router-plugin';
import { Store } from '@ngxs/store';
import { HOME_ROUTE, LARGE_SCREEN_MIN_WIDTH } from 'app/core/app-constants';
import { WindowService } from 'app/core/device/window.service';
import { translator } from 'app/core/i18n/translator';
import { ModalService } from 'app/core/modals/modal.service';
import { GIVING_UP } from 'app/core/state/navigate-action';
import { TrackEventClickDirective } from 'app/core/tracking/track-event.directives';
import type { TrackParams } from 'app/core/tracking/track-records';
import { ResultBlockComponent } from 'app/shell/blocks/result-block/result-block.component';
import { FunnelHeaderComponent } from 'app/shell/frames/funnel-frame/funnel-header.component';
import { NavigationHeaderComponent } from 'app/shell/navigation-header/navigation-header.component';
import { PageLayoutComponent } from 'app/shell/page-layout/page-layout.component';
import { ClaimsDataProtectionClauseComponent } from '../data-protection-clause/data-protection-clause.component';

/**
 * Frame for the pages of a declaration: buttons to go back and to cancel, the page or an error, and the data protection clause.
 * `<ecl-claim-frame heading="claims.sinister.type" [error]="error()" (goBack)="back()">…</ecl-claim-frame>`
 */
@Component({
  selector: 'ecl-claim-frame',
  imports: [
    ClaimsDataProtectionClauseComponent,
    FunnelHeaderComponent,
    IonContent,
    NavigationHeaderComponent,
    PageLayoutComponent,
    ResultBlockComponent,
    TrackEventClickDirective,
    TranslatePipe,
  ],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './claim-frame.component.scss',
  templateUrl: './claim-frame.component.html',
})
export class ClaimFrameComponent {
  private readonly modals = inject(ModalService);
  private readonly navigation = inject(NavController);
  private readonly store = inject(Store);

  /** Translation key. */
  readonly heading = input<string>();
  /** "form" for a narrow column, "list" for a wide one with cards. */
  readonly width = input<'form' | 'list'>('form');
  readonly hasBack = input(true);
  readonly hasCancel = input(true);
  /**
   * Whether the page is the questionnaire. Its progress bar goes into `beforeSteps`, and the only ways out are the buttons to go back and
   * to cancel.
   */
  readonly isFlow = input(false);
  /** Whether the page is the summary that the customer has to confirm. */
  readonly isRecap = input(false);
  /** Shows the data protection clause below the page, except in the questionnaire. */
  readonly hasClause = input(true);
  /** Translation key of an error that is shown in place of the page. */
  readonly error = input<string>();
  /** Analytics key of the back link on large screens, and its parameters. */
  readonly backTracking = input<string>();
  readonly backTrackingParams = input<TrackParams>();
  /** Analytics key of the cancel button on large screens, except in the questionnaire. */
  readonly cancelTracking = input<string>();

  /** Sent with what was pressed: the arrow in the bar on small screens, the link on large ones, or the button under an error. */
  readonly goBack = output<'arrow' | 'link' | 'error'>();
  /** Sent before the frame itself asks whether the customer wants to leave. */
  readonly cancelClicked = output<void>();

  protected readonly title = translator()('claims.sinister.declaration.title');
  protected readonly isLarge = toSignal(inject(WindowService).isGreaterThan(LARGE_SCREEN_MIN_WIDTH), { requireSync: true });

  /** Asks for confirmation, then gives up the declaration: going back doesn't return to any of its pages. */
  protected async cancel(): Promise<void> {
    this.cancelClicked.emit();
    const { role } = await this.modals.openText({
      title: 'claims.cancel.declaration.title',
      paragraphs: [this.isRecap() ? 'claims.cancel.recap.message' : 'claims.cancel.declaration.message'],
      buttons: [{ text: 'claims.back.declaration.label' }, { text: 'claims.cancel.declaration.label', role: 'leave' }],
    });
    if (role !== 'leave') return;
    this.navigation.setDirection('root');
    this.store.dispatch(new Navigate(['/', HOME_ROUTE], undefined, GIVING_UP));
  }
}
