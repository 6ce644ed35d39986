import { Component, ViewEncapsulation, input } from '@angular/core';
import { SafeHtmlPipe } from 'app/core/formats/safe-html.pipe';
import { AccordionRowComponent } from 'app/shell/blocks/accordion/accordion-row.component';
import type { FaqContent } from '../../api/faq-api.service';

/** Questions that expand to show their answers. Needs `eclAccordionGroup` on itself or on an element around it. */
@Component({
  selector: 'ecl-faq-questions',
  imports: [AccordionRowComponent, SafeHtmlPipe],
  // Scoped styles don't apply to the HTML in the answers.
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
  /** Prefix that makes the ids of these questions unique on the page. */
  readonly idPrefix = input.required<string>();

  /** Puts non-breaking spaces before punctuation marks, so that no line begins with one. */
  protected readonly withMarks = (title: string): string => title.replace(/ (?=[?!:;»])/g, '\u00a0');
}
