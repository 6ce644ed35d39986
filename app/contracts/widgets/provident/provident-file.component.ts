/*
 * Draws a claim file inside the contract's frame from its inputs alone, and reports through
 * outputs that the customer wants to go back or try again. The file and its load status are
 * combined into the status of the state box, and the row with the file's details is drawn only
 * when there is a file. What the page projects comes after that box, within the same frame.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { translator } from 'app/core/i18n/translator';
import { TRACK_EVENT_DIRECTIVES } from 'app/core/tracking/track-event.directives';
import type { Contract } from 'app/customer/api/customer-records';
import { RemarkComponent } from 'app/shell/blocks/remark/remark.component';
import { SectionComponent } from 'app/shell/blocks/section/section.component';
import { StateBoxComponent } from 'app/shell/blocks/state-box/state-box.component';
import type { PrevoyanceFile } from '../../api/provident-records';
import { contractCard } from '../../rules/contract-card';
import { isOngoing } from '../../rules/provident-lines';
import { ContractFrameComponent } from '../contract-frame/contract-frame.component';

/** Frame for the page of a claim file: shows the contract, a link back to the list, and the file. The page places the payments below. */
@Component({
  selector: 'ecl-provident-file',
  imports: [ContractFrameComponent, SectionComponent, StateBoxComponent, TRACK_EVENT_DIRECTIVES, TranslatePipe, RemarkComponent],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './provident-file.component.scss',
  template: `
    <ecl-contract-frame [card]="card()">
      <nav>
        <button type="button" (click)="left.emit()">&lt; {{ 'contract.prevoyance.file.backText' | translate }}</button>
        <span aria-hidden="true">|</span>
        <span aria-current="page">{{ 'contract.prevoyance.file.details' | translate }}</span>
      </nav>
      <ecl-section>
        <ecl-remark [icon]="hasAffiliates() ? undefined : 'g23-esclamation-mark-circle'" [text]="notice()" [trackEventClick]="tracking()" />
      </ecl-section>
      <ecl-state-box
        [status]="status()"
        [retryText]="loadStatus() === 'failed' ? 'app.error.retry' : undefined"
        [skeletons]="1"
        (retry)="retry.emit()"
      >
        @if (file(); as file) {
          <ecl-section>
            <lx-list-item-black-title-1
              [componentText]="'contract.prevoyance.file.file' | translate: { file: file.numeroDossier }"
              [subtitle1]="lines()[0]"
              [subtitle2]="lines()[1]"
              [subtitle3]="lines()[2]"
              [iconLeftActive]="true"
              icon-left="f36-policy-documents"
              [iconRight]="false"
              [badgeActive]="true"
              [badgetitle]="'contract.prevoyance.file.' + (isOngoing(file) ? 'opened' : 'closed') | translate"
              [badgeBgColor]="isOngoing(file) ? 'green' : 'gray'"
              [unclickable]="true"
              [padding]="true"
            />
          </ecl-section>
        }
      </ecl-state-box>
      <ng-content />
    </ecl-contract-frame>
  `,
})
export class ProvidentFileComponent {
  private readonly text = translator();

  readonly contract = input<Contract>();
  readonly file = input<PrevoyanceFile>();
  /** Load status of the file. */
  readonly loadStatus = input.required<'none' | 'loading' | 'loaded' | 'failed'>();
  /**
   * If true, the person's name comes first among the lines, and the notice is given no icon.
   */
  readonly hasAffiliates = input(false);
  /** Translation key of the notice about how far back payments are shown. */
  readonly notice = input.required<string>();
  /** Analytics key for clicks on the notice. */
  readonly tracking = input<string>();

  /** Sent when the customer goes back to the list of files. */
  readonly left = output<void>();
  /**
   * Nothing is loaded here: the page has to load the file again and pass the outcome back through
   * `file` and `loadStatus`.
   */
  readonly retry = output<void>();

  protected readonly card = computed(() => {
    const contract = this.contract();
    // Stays undefined until there is a contract, so `contractCard` is never called without one.
    return contract && contractCard(contract);
  });
  /** A file that doesn't exist is shown as a failure. */
  protected readonly status = computed(() => {
    // A file at hand wins over the load status, so the status stays "loaded" even while the file
    // is being loaded again or if that fails.
    if (this.file()) return 'loaded';
    // "loaded" without a file also ends up as "failed", but the template offers a retry only if
    // `loadStatus` itself is "failed". "none" counts as loading, so that no failure is reported
    // before a request has started.
    return this.loadStatus() === 'loaded' || this.loadStatus() === 'failed' ? 'failed' : 'loading';
  });
  /**
   * The template reads these lines by position, as three subtitles. With affiliates they are name,
   * guarantee and date. Without, the guarantee moves up to the first place and `lines()[2]` is
   * undefined, so no gap is left at the top. A new line has to fit into these three places.
   */
  protected readonly lines = computed(() => {
    // The empty object lets this run without a file; each missing value then becomes "-".
    const { nomPrenom, familleDeGarantie, dateDeSurvenanceDuSinistre } = this.file() ?? {};
    return [
      ...(this.hasAffiliates() ? [this.text('contract.prevoyance.file.affiliate', { affiliate: nomPrenom ?? '-' })] : []),
      this.text('contract.prevoyance.file.guaranty', { guaranty: familleDeGarantie ?? '-' }),
      this.text('contract.prevoyance.file.eventDate', { date: dateDeSurvenanceDuSinistre ?? '-' }),
    ];
  });
  /**
   * A template can call only what its class offers, so the imported function is made a member.
   */
  protected readonly isOngoing = isOngoing;
}
