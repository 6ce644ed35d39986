/*
 * Shows a question with several possible answers as a list of checkboxes. The items are computed
 * from the question's words and its present answer, so both the texts and the ticks come from the
 * asked question and the component keeps no selection of its own. A change in the list is also
 * passed on for tracking.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, inject } from '@angular/core';
import { ReactiveFormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { TrackingService } from 'app/core/tracking/tracking.service';
import { DesignSystemModule } from 'app/design-system/design-system.module';
import { AnswerControl } from './asked-question';

/** As many answers as fit. */
@Component({
  selector: 'ecl-choices-answer',
  imports: [DesignSystemModule, ReactiveFormsModule, TranslatePipe],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  // The list keeps more room above it than the other fields.
  styles: 'lx-checkbox-list { display: block; margin-top: -1.6rem; }',
  template: `
    <lx-checkbox-list
      icon-one="g55-info-circle"
      icon-two="g55-info-circle"
      [formControl]="asked().control"
      [reactiveWebForms]="asked().errors"
      [checkboxElementList]="items()"
      [topText]="words().libelle"
      [leftSecondaryText]="mark()"
      [selectionPlaceholderText]="words().libelle"
      [dropdownMinimumItemNumber]="20"
      [selectAllItemsText]="'app.multiChoice.selectAll' | translate"
      [unselectAllItemsText]="'app.multiChoice.clearAll' | translate"
      [itemSelectedText]="'app.multiChoice.selectedItem' | translate"
      (checkboxElementChange)="track($event.detail.currentValue.description)"
    />
  `,
})
export class ChoicesAnswerComponent extends AnswerControl {
  private readonly tracking = inject(TrackingService);

  /**
   * Without an answer, nothing is ticked. The text serves as id and as description, so equal texts
   * must be merged first: A, B, A with the answer [B] gives A unticked and B ticked. Ticks depend
   * on an exact match between the text and the answer.
   */
  protected readonly items = computed(() => {
    const chosen = this.asked().value() ?? [];
    const texts = new Set(this.words().reponses.map(({ libelle }) => String(libelle)));
    return Array.from(texts, (text) => ({ id: text, description: text, checked: chosen.includes(text) }));
  });

  /**
   * A change that comes without a description isn't tracked.
   */
  protected track(checkbox_label: string): void {
    const { page_title } = this.trackParams();
    if (checkbox_label) this.tracking.sendTrackEvent('claims.declare.click.checkbox', { page_title, checkbox_label });
  }
}
