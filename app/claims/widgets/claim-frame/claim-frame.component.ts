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
 * The frame of a declaration's pages: the way back and the way out, the page or what went wrong, and what becomes of the customer's data.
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
  /** "form" keeps one column narrow, "list" is for cards. */
  readonly width = input<'form' | 'list'>('form');
  readonly hasBack = input(true);
  readonly hasCancel = input(true);
  /** The questionnaire, whose progress bar stands in `beforeSteps`: nothing but the way back and the way out leads away from it. */
  readonly isFlow = input(false);
  /** All is answered and waits for the customer's confirmation. */
  readonly isRecap = input(false);
  /** Under the page stands what becomes of the customer's data. */
  readonly hasClause = input(true);
  /** Translation key of what went wrong; it takes the place of the page. */
  readonly error = input<string>();
  /** Analytics key of the link on large windows, and what it tells. */
  readonly backTracking = input<string>();
  readonly backTrackingParams = input<TrackParams>();
  /** Analytics key of the way out on large windows. */
  readonly cancelTracking = input<string>();

  /** By the arrow in the bar of small windows, the link of large ones, or the button under an error. */
  readonly goBack = output<'arrow' | 'link' | 'error'>();
  /** The frame itself asks whether the customer wants to leave. */
  readonly cancelClicked = output<void>();

  protected readonly title = translator()('claims.sinister.declaration.title');
  protected readonly isLarge = toSignal(inject(WindowService).isGreaterThan(LARGE_SCREEN_MIN_WIDTH), { requireSync: true });

  /** Who leaves begins anew the next time: no page of this declaration comes back. */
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
