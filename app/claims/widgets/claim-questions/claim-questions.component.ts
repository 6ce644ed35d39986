/*
 * Picks one of three ways to offer help, in a fixed order. A contact with a phone number or an
 * e-mail address wins; otherwise the advisers' texts show if there are any; the last choice is a
 * row that dispatches the navigation to the contact page. The first case uses the "claims.detail"
 * texts whatever words says, and passes on neither icon nor tracking.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Store } from '@ngxs/store';
import { translator } from 'app/core/i18n/translator';
import { TrackEventCheckEventDirective } from 'app/core/tracking/track-event.directives';
import * as CustomerInfoSelectors from 'app/customer/state/customer-info.selectors';
import { buildListItemWithUrl } from 'app/design-system/list-item-helper';
import { getPhone } from 'app/home/rules/intermediary-helper';
import { NetworkType } from 'app/home/rules/network-types';
import { ContactRowComponent } from 'app/shell/blocks/contact-row/contact-row.component';
import type { ClaimContact } from '../../rules/claims-helper';
import { NavigateFromClaimToContactPage } from '../../state/claims-navigation.actions';
import { HandlingSiteComponent } from '../handling-site/handling-site.component';

/**
 * A list item without a link: the URL is empty and the last argument false.
 */
const text = (value: string) => buildListItemWithUrl(value, '', false);

/** Shows the contact for questions about a claim: the claims office, the salaried advisers, or else a link to the contact page. */
@Component({
  selector: 'ecl-claim-questions',
  imports: [ContactRowComponent, HandlingSiteComponent, TrackEventCheckEventDirective, TranslatePipe],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  host: { class: 'rows', '[style.display]': "'block'" },
  styles: `
    lx-list-item-black-title-1 {
      --lx-list-item-black-title-1-icon-left-width: 4.8rem;
      --lx-list-item-black-title-1-icon-left-height: 4.8rem;
    }
  `,
  template: `
    @if (contact()?.Telsite || contact()?.Mailsite) {
      <ecl-handling-site words="claims.detail" [contact]="contact()!" />
    } @else if (advisers(); as texts) {
      <ecl-contact-row [heading]="words() + '.assistance.title'" [icon]="icon()" [texts]="texts" [tracking]="tracking()" />
    } @else {
      <lx-list-item-black-title-1
        [componentText]="words() + '.assistance.title' | translate"
        [subtitle1]="words() + '.assistance.texte' | translate"
        [subtitle2]="words() + '.assistance.link' | translate"
        [iconLeftActive]="!!icon()"
        [iconLeft]="icon()"
        [iconActive]="true"
        icon="ios-arrow-forward"
        [pointer]="true"
        [padding]="true"
        [eclTrackEventCheckEvent]="tracking()"
        (checkEvent)="openContactPage()"
      />
    }
  `,
})
export class ClaimQuestionsComponent {
  private readonly store = inject(Store);
  private readonly text = translator();

  /** Prefix of the translation keys. */
  readonly words = input.required<'claims.detail' | 'claims.summary'>();
  /**
   * May be missing, or have neither a phone number nor an e-mail address; the template then moves
   * on to the advisers.
   */
  readonly contact = input<ClaimContact>();
  readonly icon = input<string>();
  readonly tracking = input.required<string>();

  /**
   * Has to stay below store, since field initializers run in order and this one uses it. As a
   * signal, it makes the advisers' texts follow changes of the customer data.
   */
  private readonly isFromEmployeeNetwork = this.store.selectSignal(CustomerInfoSelectors.isFromEmployeeNetwork);

  /** Texts with the phone number of the salaried advisers, only for their customers. */
  protected readonly advisers = computed(() => {
    // Undefined is what sends the template to its last branch, the link to the contact page. An
    // array would count as true there, even an empty one.
    if (!this.isFromEmployeeNetwork()) return undefined;
    const phone = getPhone(NetworkType.EMPLOYEE, false) ?? '';
    // In the summary, the link reads as a translated phrase; in the detail page's words, it is the
    // phone number itself. The target is the same tel: URL in both cases.
    const link = this.words() === 'claims.summary' ? this.text('claims.summary.assistance.link.employee') : phone;
    return [text(this.text(`${this.words()}.assistance.texte.employee`)), buildListItemWithUrl(link, `tel:${phone}`, true)];
  });

  protected openContactPage(): void {
    this.store.dispatch(new NavigateFromClaimToContactPage());
  }
}
