/*
 * Turns a claims office contact into at most two contact rows, the phone before the e-mail. Every
 * text is looked up under the prefix in words, and a missing or empty detail simply has no row.
 */
import { Component, computed, input } from '@angular/core';
import { translator } from 'app/core/i18n/translator';
import { buildListItemWithUrl } from 'app/design-system/list-item-helper';
import { ContactRowComponent } from 'app/shell/blocks/contact-row/contact-row.component';
import type { ClaimContact } from '../../rules/claims-helper';

/** Shows the phone number and e-mail address of the claims office for a contract. */
@Component({
  selector: 'ecl-handling-site',
  imports: [ContactRowComponent],
  host: { class: 'rows', '[style.display]': "'block'" },
  template: `
    @for (row of rows(); track row.title) {
      <ecl-contact-row [heading]="row.title" [icon]="row.icon" [texts]="row.texts" [tracking]="row.tracking" />
    }
  `,
})
export class HandlingSiteComponent {
  private readonly translate = translator();

  readonly contact = input.required<ClaimContact>();
  /** Prefix of the translation keys; `tracking` is the prefix of the analytics keys. */
  readonly words = input.required<'claims.detail' | 'claims.contact'>();
  readonly tracking = input<string>();

  protected readonly rows = computed(() => {
    const { Telsite, Mailsite } = this.contact();
    // The address is shown in lower case, but the mailto: URL keeps it as received. The titles
    // differ between the two rows, which lets the template track them by title.
    return [
      ...(Telsite ? [this.row('tel', 'phone', 'f22-callback', Telsite + this.text('tel.link'), `tel:${Telsite}`)] : []),
      ...(Mailsite ? [this.row('mail', 'email', 'f05-envelope', Mailsite.toLowerCase(), `mailto:${Mailsite}`)] : []),
    ];
  });

  /**
   * Titles under "claims.detail" have an extra "assistance" level, so they can't go through
   * text(). Without a tracking prefix, the row's key stays undefined; with the prefix "a.b", the
   * phone row gets "a.b.phone" and the mail row "a.b.email".
   */
  private row(kind: 'tel' | 'mail', trackedAs: string, icon: string, link: string, url: string) {
    const title = this.words() === 'claims.detail' ? `claims.detail.assistance.${kind}.title` : `claims.contact.${kind}.title`;
    const texts = [buildListItemWithUrl(this.text(`${kind}.text`), '', false), buildListItemWithUrl(link, url, true)];
    return { title, icon, texts, tracking: this.tracking() && `${this.tracking()}.${trackedAs}` };
  }

  private text(name: string): string {
    return this.translate(`${this.words()}.${name}`);
  }
}
