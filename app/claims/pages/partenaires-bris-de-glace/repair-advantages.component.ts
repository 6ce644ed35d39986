/*
 * Builds one HTML string of translated texts when the component is created and hands it to a card
 * element, which takes its list as a property rather than as child elements.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, inject } from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';

/** Lists the advantages of a repair by a partner of the insurer. */
@Component({
  selector: 'ecl-repair-advantages',
  imports: [TranslatePipe],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styles: `
    lx-suggestion-card::part(bold) {
      font-family: var(--font-family-bold);
    }
  `,
  template: `
    <lx-suggestion-card
      icon="f45-advantages"
      [description]="'claims.repairAdvantages.title' | translate"
      [alert]="advantages"
      [isEllipsisActive]="false"
      [isEllipsisActiveOnDescription]="false"
      [noWidthLimit]="true"
      [whiteBackground]="true"
      [padding]="true"
      [pointer]="false"
    />
  `,
})
export class RepairAdvantagesComponent {
  /**
   * Read once, so the translations must be loaded before this component is created, and the entry
   * must be an array.
   */
  protected readonly advantages = this.listOf(inject(TranslateService).instant('claims.repairAdvantages.advantages') as string[]);

  private listOf(texts: string[]): string {
    const items = texts.map((text) => `<li part="repair-advantage">${text}</li>`);
    // Joined without a separator, as an array put straight into the template string would bring
    // commas between the items.
    return `<ul part="repair-advantage-list">${items.join('')}</ul>`;
  }
}
