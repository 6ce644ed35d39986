import { NgComponentOutlet } from '@angular/common';
import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, inject, input } from '@angular/core';
import type { AskedClaimQuestion } from 'app/claims/widgets/answers/asked-question';
import { FieldAnswerComponent } from 'app/claims/widgets/answers/field-answer.component';
import { ClaimQuestionnaire } from './questionnaire';

/** Shows a question with the field for its type, or a loader while the claims engine handles the answer. */
@Component({
  selector: 'ecl-survey-question',
  imports: [NgComponentOutlet],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  host: { '[hidden]': 'isDone()' },
  styleUrl: './survey-question.component.scss',
  template: `
    <div class="field" [class.waiting]="isWaiting()" [attr.aria-busy]="isWaiting()">
      <ng-container *ngComponentOutlet="control(); inputs: { asked: asked() }" />
    </div>
    @if (isWaiting()) {
      <lx-loader-2 gif-icon="loading" [isActive]="true" [backgroundOpacity]="false" [imgHeight]="48" [imgWidth]="48" />
    }
  `,
})
export class SurveyQuestionComponent {
  private readonly questionnaire = inject(ClaimQuestionnaire);

  readonly asked = input.required<AskedClaimQuestion>();

  protected readonly control = computed(() => this.asked().kind.control ?? FieldAnswerComponent);
  /** Hides a question for a single file once the file is chosen, as it's then in the list below. */
  protected readonly isDone = computed(() => {
    const { id, kind } = this.asked();
    return kind.takesFiles === 'one' && this.questionnaire.attachments.files().some(({ documentType }) => documentType.idQuestion === id);
  });
  protected readonly isWaiting = computed(() => this.questionnaire.waiting() === this.asked());
}
