/*
 * Joins the entry of `QUESTION_FIELDS` for the question's type with the control, texts and error
 * messages of the asked question, and shows the result as a form field. Without an entry, the
 * template falls back to the file question or to a plain text. As the field is computed from
 * signals, it is built again when `AskedFormQuestion.take()` brings a changed question, while the
 * control stays the same.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, OnInit, computed, input } from '@angular/core';
import { translator } from 'app/core/i18n/translator';
import type { FormField } from 'app/shell/blocks/form-fields/form-field';
import { FormFieldComponent } from 'app/shell/blocks/form-fields/form-field.component';
import { QuestionInputType, asksForFiles } from '../../rules/question-input-type';
import { messagesOf } from '../../rules/question-checks';
import type { AskedFormQuestion } from './asked-question';
import { FileQuestionComponent } from './file-question.component';
import { QUESTION_FIELDS } from './question-fields';

/** A question with the field for its kind of answer. Questions of the kind "vide" only show a text. */
@Component({
  selector: 'ecl-form-question',
  imports: [FileQuestionComponent, FormFieldComponent],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './form-question.component.scss',
  template: `
    @let question = asked().question();
    @if (field(); as field) {
      <ecl-form-field [field]="field" />
    } @else if (isFile()) {
      <ecl-file-question [asked]="asked()" />
    } @else {
      <p class="told">
        {{ question.libelle }}
        @if (question.infosBulle; as help) {
          <lx-tooltip icon-one="g55-info-circle" icon-two="g55-info-circle" [tooltipText]="help" />
        }
      </p>
      @if (question.infos; as instruction) {
        <p class="instruction">{{ instruction }}</p>
      }
    }
  `,
})
export class FormQuestionComponent implements OnInit {
  private readonly text = translator();

  readonly asked = input.required<AskedFormQuestion>();

  protected readonly isFile = computed(() => asksForFiles(this.asked().question()));

  protected readonly field = computed((): FormField | undefined => {
    const { control, checks, question } = this.asked();
    const asked = question();
    // Undefined for a type without an entry. `field` is then undefined too, which leads the
    // template to its other branches.
    const own = QUESTION_FIELDS[asked.typeReponse]?.(asked);
    const { libelle, obligatoire, infosBulle, infos, idQuestion } = asked;
    return (
      own && {
        ...own,
        control,
        id: idQuestion,
        label: libelle,
        placeholder: libelle,
        mark: obligatoire ? '*' : '',
        help: infosBulle,
        instruction: infos,
        errors: messagesOf(checks(), this.text),
        showsErrors: true,
      }
    );
  });

  /**
   * Reports a type that has neither a field nor files and isn't meant to be a plain text; the page
   * still shows its label. One check per asked question is enough, as `asksLike()` keeps the
   * object only for the same type.
   */
  ngOnInit(): void {
    const { typeReponse } = this.asked().question();
    if (this.field() || this.isFile() || typeReponse === QuestionInputType.Empty) return;
    console.error(`Input type ${typeReponse} not supported yet.`);
  }
}
