import { Component, ViewEncapsulation, input } from '@angular/core';
import { SafeHtmlPipe } from 'app/core/formats/safe-html.pipe';
import { AccordionRowComponent } from 'app/shell/blocks/accordion/accordion-row.component';
import type { FaqContent } from '../../api/faq-api.service';

/** Questions that open on their answers, within an element that carries `eclAccordionGroup`. */
@Component({
  selector: 'ecl-faq-questions',
  imports: [AccordionRowComponent, SafeHtmlPipe],
  // The answers bring markup of their own.
  encapsulation: ViewEncapsulation.None,
  styleUrl: './faq-questions.component.scss',
  host: { class: 'rows' },
  template: `
    @for (question of questions(); track question) {
      <ecl-accordion-row [blockId]="idPrefix() + '-q-' + $index" [title]="withMarks(question.title)">
        <div class="answer" [innerHTML]="question.attributes.ANSWER_TEXT | safeHtml"></div>
      </ecl-accordion-row>
    }
  `,
})
export class FaqQuestionsComponent {
  readonly questions = input.required<FaqContent[]>();
  /** Tells these questions from others of the page. */
  readonly idPrefix = input.required<string>();

  /** No line begins with a question mark. */
  protected readonly withMarks = (title: string): string => title.replace(/ (?=[?!:;»])/g, '\u00a0');
}
