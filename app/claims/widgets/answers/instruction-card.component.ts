/*
 * Builds one HTML string from the instructions and hands it, with the title and icon, to
 * lx-suggestion-card. The part names written into that string are the ones that the ::part rules
 * in the styles select, so change both together.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, input } from '@angular/core';

/** Card with a title and a list of instructions, which may hold HTML. */
@Component({
  selector: 'ecl-instruction-card',
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styles: `
    lx-suggestion-card {
      /* The card is on a white sheet, so it needs no edge. */
      --shadow-1: none;

      &::part(bold) {
        font-family: var(--font-family-bold);
      }

      &::part(instruction-list) {
        padding: 0;
        list-style: none;
      }

      &::part(instruction) {
        padding: 0.4rem 0 0.4rem 1.6rem;
        background: radial-gradient(circle at 0.4rem 1.5rem, currentcolor 0.25rem, transparent 0.3rem) no-repeat;
      }
    }
  `,
  template: `
    <lx-suggestion-card
      [icon]="icon()"
      [description]="title()"
      [alert]="list()"
      [whiteBackground]="true"
      [noWidthLimit]="true"
      [isEllipsisActive]="false"
      [isEllipsisActiveOnDescription]="false"
      [pointer]="false"
    />
  `,
})
export class InstructionCardComponent {
  readonly icon = input<string>();
  readonly title = input('');
  readonly instructions = input<readonly string[]>([]);

  /**
   * Without instructions, this still gives a ul element, with no items in it. The styles turn
   * list-style off and draw the bullets with a gradient.
   */
  protected readonly list = computed(() => {
    const items = this.instructions().map((text) => `<li part="instruction">${text.trim()}</li>`);
    // Joined by hand, since an array placed directly in a template literal would put commas
    // between the items.
    return `<ul part="instruction-list">${items.join('')}</ul>`;
  });
}
