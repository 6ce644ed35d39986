/*
 * Lets the customer choose the kind of care and add a comment in one step of a reimbursement
 * request. The form starts with the answers that the current request already holds, and save()
 * turns its values back into an action. nextStep() dispatches that action before it opens the
 * documents step, and keepOnLeaving() gets a function that creates it. The field initializers
 * build on each other, so `current` must come before `form`, and `form` before `isValid` and
 * `fields`.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { FormControl, FormGroup, ReactiveFormsModule, Validators } from '@angular/forms';
import { Store } from '@ngxs/store';
import { map, startWith } from 'rxjs';
import { HEALTH_REQUEST_COMMENT_MAX_LENGTH } from 'app/core/area-constants';
import type { FormField } from 'app/shell/blocks/form-fields/form-field';
import { FormFieldsComponent } from 'app/shell/blocks/form-fields/form-fields.component';
import { SCREEN_IMPORTS } from 'app/shell/screen-imports';
import { ReimbursementType } from '../../rules/health-codes';
import { UpdateReimbursementStep2 } from '../../state/health.actions';
import { commentField } from './comment-field';
import { currentRequest, keepOnLeaving } from './request-flow';

/** Kinds of care in display order, by their names in the translation keys. */
const NATURES = {
  cure: ReimbursementType.Cure,
  dental: ReimbursementType.Dental,
  hospitalization: ReimbursementType.Hospitalization,
  maternity: ReimbursementType.Maternity,
  general: ReimbursementType.General,
  optical: ReimbursementType.Optical,
  alternativeMedicine: ReimbursementType.AlternativeMedicine,
  notCoveredBySocialSecurity: ReimbursementType.NotCoveredBySocialSecurity,
};

/** Asks for the kind of care, which decides the documents that are needed. */
@Component({
  selector: 'ecl-reimbursement-step2-page',
  imports: [FormFieldsComponent, ReactiveFormsModule, SCREEN_IMPORTS],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  template: `
    <h1>{{ 'health.reimbursementPage.step2.title' | translate }}</h1>
    <form class="sheet" novalidate [formGroup]="form" (ngSubmit)="nextStep()">
      <ecl-form-fields [fields]="fields" />
      <p>* {{ 'health.request.mandatoryInformations' | translate }}</p>
      <lx-primary-button
        eclSubmitOnPress
        eclAction="health.reimbursementPage.step2.nextButton"
        tracking="reimbursement.request.step2.nextStep"
        [disabled]="!isValid()"
      />
    </form>
  `,
})
export class ReimbursementStep2Page {
  private readonly store = inject(Store);
  private readonly current = currentRequest();

  /**
   * The `??` matters because a cure has the code 0: it becomes '0' and stays selected, while a
   * missing type becomes '' and fails the required check.
   */
  protected readonly form = new FormGroup({
    nature: new FormControl(String(this.current.request().type ?? ''), { nonNullable: true, validators: Validators.required }),
    comment: new FormControl(this.current.request().comment, {
      nonNullable: true,
      validators: Validators.maxLength(HEALTH_REQUEST_COMMENT_MAX_LENGTH),
    }),
  });
  /**
   * The form's events only report changes, so startWith() adds a first check at once. Without it,
   * a form restored with valid answers would keep its button disabled until an edit.
   */
  protected readonly isValid = toSignal(
    this.form.events.pipe(
      startWith(undefined),
      map(() => this.form.valid),
    ),
  );
  /**
   * The control holds a string, so each code is offered as text: dental has the value '1' and the
   * label health.reimbursement.dental.
   */
  protected readonly fields: FormField[] = [
    {
      kind: 'choice',
      control: this.form.controls.nature,
      label: 'health.reimbursementPage.step2.nature.title',
      mark: '*',
      choices: Object.entries(NATURES).map(([name, type]) => ({ text: `health.reimbursement.${name}`, value: String(type) })),
      hasLines: true,
      tracking: 'reimbursement.request.step2.nature',
    },
    commentField(this.form.controls.comment, 'reimbursement.request.step2.comment'),
  ];

  constructor() {
    keepOnLeaving(this.current, () => this.save());
  }

  protected nextStep(): void {
    if (this.form.invalid) return;
    this.store.dispatch(this.save());
    this.current.open(this.current.flow.steps.documents);
  }

  private save(): object {
    const { nature, comment } = this.form.getRawValue();
    // An unanswered question must not reach Number(), as Number('') is 0, the code of a cure. The
    // text '0' is truthy, so a chosen cure passes the test.
    const type = nature ? (Number(nature) as ReimbursementType) : undefined;
    return new UpdateReimbursementStep2({ reimbursement: { type, comment } });
  }
}
