/*
 * Supplies the sample data for a page whose markup is in a separate template. The schema makes
 * Angular accept unknown elements with a hyphen in their name, so a block that is missing from
 * `imports` stays an empty element instead of failing the build.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component } from '@angular/core';
import { RouterLink } from '@angular/router';
import { IonContent } from '@ionic/angular';
import { buildListItemWithUrl } from 'app/design-system/list-item-helper';
import { AccordionRowComponent } from 'app/shell/blocks/accordion/accordion-row.component';
import { AccordionGroupDirective } from 'app/shell/blocks/accordion/accordion.directives';
import { ContactRowComponent } from 'app/shell/blocks/contact-row/contact-row.component';
import { InfoLinesComponent, whenSet } from 'app/shell/blocks/info-lines/info-lines.component';
import { RemarkComponent } from 'app/shell/blocks/remark/remark.component';
import { ResponsiveContentComponent } from 'app/shell/blocks/responsive-content/responsive-content.component';
import { ResultBlockComponent } from 'app/shell/blocks/result-block/result-block.component';
import { SectionComponent } from 'app/shell/blocks/section/section.component';
import { StateBoxComponent } from 'app/shell/blocks/state-box/state-box.component';
import { NavigationHeaderComponent } from 'app/shell/navigation-header/navigation-header.component';

/** Shows developers the blocks of which pages are made. Customers can't open this page. */
@Component({
  selector: 'ecl-blocks',
  imports: [
    AccordionGroupDirective,
    AccordionRowComponent,
    ContactRowComponent,
    InfoLinesComponent,
    IonContent,
    NavigationHeaderComponent,
    RemarkComponent,
    ResponsiveContentComponent,
    ResultBlockComponent,
    RouterLink,
    SectionComponent,
    StateBoxComponent,
  ],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styles: '[side-content] p { padding: 1.2rem 1.6rem; }',
  templateUrl: './blocks.page.html',
})
export class BlocksPage {
  /**
   * One sentence in two parts: plain words with an empty URL, then the number with a `tel:` URL.
   * The number has spaces for reading, but the URL has digits only.
   */
  protected readonly contact = [
    buildListItemWithUrl('Appelez votre assistance au ', '', false),
    buildListItemWithUrl('01 99 00 10 10', 'tel:0199001010', true),
  ];
  /**
   * Shows three kinds of value: a plain string, a number with a formatter that turns 5 into `5
   * CV`, and a bare 0, which is worth an example because JavaScript treats it as falsy.
   */
  protected readonly lines = [
    { label: 'contract.auto.model', value: 'Mégane E-Tech' },
    { label: 'contract.auto.pf', value: whenSet(5, (power) => `${power} CV`) },
    { label: 'contract.auto.poid', value: whenSet(0) },
  ];
}
