import { computed, effect, inject, signal } from '@angular/core';
import { takeUntilDestroyed, toSignal } from '@angular/core/rxjs-interop';
import { FormControl, FormGroup, ValidatorFn, Validators } from '@angular/forms';
import { Store } from '@ngxs/store';
import { distinctUntilChanged, map, skip, startWith } from 'rxjs';
import type { ClaimDeclarationCustomer } from 'app/claims/rules/claim-declaration';
import { setECLDateFomat, unSetECLDateFomat } from 'app/claims/rules/joined-texts';
import { NO, OCCUPANCY_QUESTIONS, OCCUPANT_QUALITIES, YES, isAsked } from 'app/claims/rules/occupancy';
import { ContractFacade } from 'app/contracts/state/contract.facade';
import * as ContractSelectors from 'app/contracts/state/contract.selectors';
import { INPUT_DATE_PLACEHOLDER } from 'app/core/area-constants';
import { existingDateValidator } from 'app/core/formats/date-utils';
import { capitalizeFirstWord } from 'app/core/formats/string-utils';
import { translator } from 'app/core/i18n/translator';
import type { Contract } from 'app/customer/api/customer-records';
import { errorMessages } from 'app/design-system/error-messages';
import { yesNoItems } from 'app/design-system/yes-no-items';

const needed = (value: string | undefined, ...validators: ValidatorFn[]) =>
  new FormControl(value ?? '', { nonNullable: true, validators: [Validators.required, ...validators] });

/** Returns the form for how the customer occupies the home, such as owner or tenant, and what the page shows of its questions. */
export function occupancyQuestions(contract: Contract, stored: ClaimDeclarationCustomer = {}) {
  const store = inject(Store);
  const translate = translator();
  const controls = {
    quality: needed(stored.quality),
    rentFurnished: needed(stored.rentFurnished),
    occupantInPlace: needed(stored.occupantInPlace),
    holiday: needed(stored.holiday),
    holidayDate: needed(setECLDateFomat(stored.holidayDate ?? ''), existingDateValidator),
  };
  const { quality, rentFurnished, occupantInPlace, holiday, holidayDate } = controls;
  const form = new FormGroup(controls);

  // Disables the fields of questions that aren't asked, so that they need no answer.
  const given = toSignal(form.valueChanges.pipe(map(() => form.getRawValue())), { initialValue: form.getRawValue() });
  const asked = computed(() => OCCUPANCY_QUESTIONS.filter((question) => isAsked(question, given())));
  effect(() => {
    for (const question of OCCUPANCY_QUESTIONS) {
      const control = controls[question];
      if (asked().includes(question) !== control.enabled) control[control.enabled ? 'disable' : 'enable']();
    }
  });

  // A changed answer clears the answers that depend on it.
  const forget = (...dependent: FormControl<string>[]) => dependent.forEach((control) => control.setValue(''));
  const changes = (control: FormControl<string>) =>
    control.valueChanges.pipe(startWith(control.value), distinctUntilChanged(), skip(1), takeUntilDestroyed());
  changes(quality).subscribe(() => forget(rentFurnished, occupantInPlace, holiday));
  changes(occupantInPlace).subscribe(() => forget(holiday));
  changes(holiday).subscribe(() => forget(holidayDate));

  // Proposes the answer from the contract's details, unless the customer has already chosen one.
  const proposedQuality = signal(quality.value);
  const propose = () => {
    const detail = store.selectSnapshot(ContractSelectors.contractDetail(contract.numero));
    const code = detail?.detailContratFuePavra?.residence?.qualiteProprietaire ?? '';
    const known = OCCUPANT_QUALITIES.find(({ codes }) => codes.includes(code));
    if (!known || quality.value) return;
    quality.setValue(known.value);
    proposedQuality.set(known.value);
  };
  inject(ContractFacade).claimContractsGetDetails(contract).subscribe({ next: propose, error: propose });

  return {
    form,
    asked,
    isListOpen: signal(true),
    qualities: computed(() =>
      OCCUPANT_QUALITIES.map(({ value, text }, at) => ({
        id: at + 1,
        value,
        text: capitalizeFirstWord(translate(text)),
        checked: value === proposedQuality(),
      })),
    ),
    /** The list also reports the proposed answer, which isn't a change by the customer. */
    choose(value: string): void {
      if (value === quality.value) return;
      quality.markAsDirty();
      quality.setValue(value);
    },
    yesNoQuestions: (['rentFurnished', 'occupantInPlace', 'holiday'] as const).map((name) => ({
      name,
      control: controls[name],
      items: yesNoItems(YES, NO),
    })),
    datePlaceholders: INPUT_DATE_PLACEHOLDER,
    dateErrors: errorMessages(translate, { required: 'claims.form.error.required', pattern: 'claims.form.date.error.invalid' }),
    /** Returns the answers for the declaration. `form.value` has only those to questions that are asked. */
    answers: (): ClaimDeclarationCustomer => ({ ...form.value, holidayDate: unSetECLDateFomat(form.value.holidayDate ?? '') }),
  };
}
