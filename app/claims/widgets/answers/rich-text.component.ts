/*
 * Turns the words of a question into an instruction card: libelle becomes the title, infos is
 * split into the instructions, and infosBulle goes in as the icon.
 */
import { Component, computed } from '@angular/core';
import { splitParts } from 'app/claims/rules/joined-texts';
import { AnswerControl } from './asked-question';
import { InstructionCardComponent } from './instruction-card.component';

/** Shows advice from the claims engine. */
@Component({
  selector: 'ecl-rich-text',
  imports: [InstructionCardComponent],
  template: `<ecl-instruction-card [icon]="words().infosBulle ?? ''" [title]="title()" [instructions]="instructions()" />`,
})
export class RichTextComponent extends AnswerControl {
  protected readonly title = computed(() => `<b part="bold">${(this.words().libelle ?? '').trim()}</b>`);
  /**
   * Bold text gets the part name "bold", as in the title, because the card's styles reach it only
   * through that name.
   */
  protected readonly instructions = computed(() =>
    splitParts(this.words().infos).map((text) => text.replace('<strong>', '<b part="bold">').replace('</strong>', '</b>')),
  );
}
