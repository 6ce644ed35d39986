import { Component, inject } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';
import { AnswerControl } from './asked-question';
import { InstructionCardComponent } from './instruction-card.component';

/** Text with which the claims engine asks for the card with flooding instructions. */
export const FLOODING_INSTRUCTIONS = 'CONSIGNES_INONDATION';

/** Shows how to behave after a flood if the engine asks for it. */
@Component({
  selector: 'ecl-flooding-instructions',
  imports: [InstructionCardComponent],
  template: `
    @if (words().libelle === flooding) {
      <ecl-instruction-card icon="f40-light-bulb" [title]="texts.title" [instructions]="texts.instructions" />
    }
  `,
})
export class FloodingInstructionsComponent extends AnswerControl {
  protected readonly flooding = FLOODING_INSTRUCTIONS;
  protected readonly texts = inject(TranslateService).instant('claims.floodingInstructions') as { title: string; instructions: string[] };
}
