/*
 * Shows a phone row and a table of opening hours, and lets the icon input decide the layout of the
 * first section. With an icon, the heading moves into an h2 beside it, and both the section and
 * the phone row go without a heading. Without one, the section takes the heading, and the phone
 * row has its own heading and the phone icon.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { translator } from 'app/core/i18n/translator';
import { buildListItemWithUrl } from 'app/design-system/list-item-helper';
import { ContactRowComponent } from 'app/shell/blocks/contact-row/contact-row.component';
import { SectionComponent } from 'app/shell/blocks/section/section.component';
import { CLAIMS_WINDSCREEN_ASSISTANCE_PHONE } from '../../rules/windscreen-partners';

/** Shows the phone number and the opening hours of the service that finds a windscreen repairer. */
@Component({
  selector: 'ecl-windscreen-line',
  imports: [ContactRowComponent, SectionComponent, TranslatePipe],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  template: `
    <ecl-section [heading]="icon() ? undefined : heading()">
      @if (icon(); as icon) {
        <h2>
          <lx-list-item-black-title-2 [icon]="icon" [iconLeftActive]="true" [componentText]="heading() | translate" [padding]="true" />
        </h2>
      }
      <ecl-contact-row
        tracking="claim.declaration.auto.repair.assistance"
        [heading]="icon() ? undefined : 'home.quickAction.assistance'"
        [icon]="icon() ? undefined : 'f22-callback'"
        [texts]="texts"
      />
    </ecl-section>
    <ecl-section heading="claims.auto.service.schedule">
      @for (row of hours; track row.days) {
        <lx-list-item-6
          [componentText]="row.days | translate"
          [value]="row.time | translate"
          [enableAllCardCursorPointer]="false"
          [padding]="true"
        />
      }
    </ecl-section>
  `,
})
export class WindscreenLineComponent {
  private readonly text = translator();

  /** Translation key. */
  readonly heading = input.required<string>();
  /** URL of an icon, shown beside the heading instead of beside the phone number. */
  readonly icon = input<string>();

  /**
   * Both members of a row are translation keys, which the template translates. It tracks the rows
   * by days, so that key must differ from row to row.
   */
  protected readonly hours = [
    { days: 'claims.auto.week.range', time: 'claims.auto.time.range' },
    { days: 'claims.auto.holiday.range', time: 'claims.auto.holiday.closed' },
  ];
  /**
   * Unlike the hours, these texts are translated here, when the component is created. The first is
   * plain text; the second is the link, whose URL is the constant exactly as it stands.
   */
  protected readonly texts = [
    buildListItemWithUrl(this.text('claims.auto.dedicated.service'), '', false),
    buildListItemWithUrl(this.text('claims.auto.contact.tel.link'), CLAIMS_WINDSCREEN_ASSISTANCE_PHONE, true),
  ];
}
