import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, inject, input } from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { Store } from '@ngxs/store';
import * as CustomerInfoSelectors from 'app/contracts/state/customer-info.selectors';
import { TrackEventCheckEventDirective } from 'app/core/tracking/track-event.directives';
import { buildListItemWithUrl } from 'app/design-system/list-item-helper';
import { getPhone } from 'app/home/rules/intermediary-helper';
import { NetworkType } from 'app/home/rules/network-types';
import { ContactRowComponent } from 'app/shell/blocks/contact-row/contact-row.component';
import type { ClaimContact } from '../../rules/claims-helper';
import { NavigateFromClaimToContactPage } from '../../state/claims-navigation.actions';

const text = (value: string) => buildListItemWithUrl(value, '', false);

/** Whom to ask about a claim: the site that handles it, the advisers of the customer's network, or else the intermediary. */
@Component({
  selector: 'ecl-claim-questions',
  imports: [ContactRowComponent, TrackEventCheckEventDirective, TranslatePipe],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  host: { class: 'rows', '[style.display]': "'block'" },
  template: `
    @for (row of site(); track row.title) {
      <ecl-contact-row [title]="row.title" [icon]="row.icon" [texts]="row.texts" />
    } @empty {
      @if (advisers(); as texts) {
        <ecl-contact-row [title]="words() + '.assistance.title'" [texts]="texts" [tracking]="tracking()" />
      } @else {
        <lx-list-item-black-title-1
          [componentText]="words() + '.assistance.title' | translate"
          [subtitle1]="words() + '.assistance.texte' | translate"
          [subtitle2]="words() + '.assistance.link' | translate"
          [iconLeftActive]="true"
          icon-left="f22-callback"
          [iconActive]="true"
          icon="ios-arrow-forward"
          [pointer]="true"
          [padding]="true"
          [eclTrackEventCheckEvent]="tracking()"
          (checkEvent)="openContactPage()"
        />
      }
    }
  `,
})
export class ClaimQuestionsComponent {
  private readonly store = inject(Store);
  private readonly translate = inject(TranslateService);

  /** Whose texts it uses. */
  readonly words = input.required<'claims.detail' | 'claims.summary'>();
  readonly contact = input<ClaimContact>();
  readonly tracking = input.required<string>();

  private readonly isFromEmployeeNetwork = this.store.selectSignal(CustomerInfoSelectors.isFromEmployeeNetwork);

  protected readonly site = computed(() => {
    const { Telsite, Mailsite } = this.contact() ?? {};
    return [
      ...(Telsite ? [this.row('tel', 'f22-callback', `${Telsite}${this.instant('claims.detail.tel.link')}`, `tel:${Telsite}`)] : []),
      ...(Mailsite ? [this.row('mail', 'f05-envelope', Mailsite.toLowerCase(), `mailto:${Mailsite}`)] : []),
    ];
  });

  /** Only customers of this network call them. */
  protected readonly advisers = computed(() => {
    if (!this.isFromEmployeeNetwork()) return undefined;
    const phone = getPhone(NetworkType.EMPLOYEE, false) ?? '';
    const link = this.words() === 'claims.summary' ? this.instant('claims.summary.assistance.link.employee') : phone;
    return [text(this.instant(`${this.words()}.assistance.texte.employee`)), buildListItemWithUrl(link, `tel:${phone}`, true)];
  });

  protected openContactPage(): void {
    this.store.dispatch(new NavigateFromClaimToContactPage());
  }

  private row(kind: 'tel' | 'mail', icon: string, link: string, url: string) {
    const texts = [text(this.instant(`claims.detail.${kind}.text`)), buildListItemWithUrl(link, url, true)];
    return { title: `claims.detail.assistance.${kind}.title`, icon, texts };
  }

  private instant(key: string): string {
    return this.translate.instant(key) as string;
  }
}
