/*
 * Takes the IBAN of the new account and sends it for checking, next to the name of the account
 * holder. The field starts from the IBAN held in the state and passes each change back there. The
 * mask shapes the input while the validators decide whether submit does anything. The holder's
 * name is read once from the bank details, when the page is created.
 */
import { NgTemplateOutlet } from '@angular/common';
import { CUSTOM_ELEMENTS_SCHEMA, Component, inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { FormControl, FormGroup, ReactiveFormsModule, Validators } from '@angular/forms';
import { RouterLink } from '@angular/router';
import { Store } from '@ngxs/store';
import { CONTACT_ROUTE, ONLINE_REQUEST_ROUTE } from 'app/core/app-constants';
import { translator } from 'app/core/i18n/translator';
import { ModalService } from 'app/core/modals/modal.service';
import * as CustomerInfoSelectors from 'app/customer/state/customer-info.selectors';
import { DesignSystemModule } from 'app/design-system/design-system.module';
import { errorMessages } from 'app/design-system/error-messages';
import { FRENCH_IBAN_REGEX } from 'app/settings/rules/affected-contracts';
import { GetIbanVerificationStatus, IbanTyped } from 'app/settings/state/iban.actions';
import { IbanState } from 'app/settings/state/iban.state';
import { SCREEN_IMPORTS } from 'app/shell/screen-imports';

/**
 * Lowers the whole text, then raises each letter that starts the text or follows neither a letter
 * nor a digit: "ANNE-MARIE" becomes "Anne-Marie". The u flag with \p{L} makes this work for
 * accented letters too.
 */
const inTitleCase = (text: string): string => text.toLowerCase().replace(/(^|[^\p{L}\d])\p{L}/gu, (start) => start.toUpperCase());

/** Step where the customer enters the IBAN of the new account, which is checked on submit. */
@Component({
  selector: 'ecl-iban-update-step',
  imports: [DesignSystemModule, NgTemplateOutlet, ReactiveFormsModule, RouterLink, SCREEN_IMPORTS],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  templateUrl: './iban-update.page.html',
})
export class IbanUpdateStep {
  private readonly modals = inject(ModalService);
  private readonly store = inject(Store);

  /**
   * The pattern validator accepts an empty value, so the required one is what refuses an empty
   * field. Only the source of the shared expression is used here, so its flags don't carry over.
   */
  protected readonly ibanFormGroup = new FormGroup({
    iban: new FormControl(this.store.selectSnapshot(IbanState.getIbanValue) ?? '', {
      nonNullable: true,
      validators: [Validators.required, Validators.pattern(new RegExp(`.*${FRENCH_IBAN_REGEX.source}.*`))],
    }),
  });
  protected readonly errors = errorMessages(translator(), { required: 'iban.update.page.step1.error.required' });
  /**
   * FR is fixed, followed by two digits and 23 letters or digits, 27 characters without the
   * spaces. When pasting "IBAN : FR76 3000", the text before FR76 is cut, as the lazy match stops
   * at the first FR with two digits. Text without such a start stays unchanged.
   */
  protected readonly mask = {
    mask: '{FR}00 **** **** **** **** **** ***',
    definitions: { '*': /[a-zA-Z0-9]/ },
    // Drops the text before a pasted IBAN: banks print a word or their own code there.
    prepare: (text: string) => text.replace(/^.*?(?=FR\s?\d{2})/is, ''),
    // The mask also accepts small letters, so they are raised here, one character at a time.
    prepareChar: (character: string) => character.toUpperCase(),
  };

  /**
   * Must stay above the holder, as fields are initialised in the order they are written.
   */
  private readonly bankDetails = this.store.selectSnapshot(CustomerInfoSelectors.bankDetails);
  protected readonly holder = this.holderOf(this.bankDetails);

  protected readonly requestsPage = ['/', ONLINE_REQUEST_ROUTE];
  protected readonly contactPage = ['/', CONTACT_ROUTE];

  constructor() {
    this.ibanFormGroup.controls.iban.valueChanges.pipe(takeUntilDestroyed()).subscribe((iban) => this.store.dispatch(new IbanTyped(iban)));
  }

  protected submit(): void {
    // An invalid form dispatches nothing, even if the button is pressed.
    if (this.ibanFormGroup.valid) this.store.dispatch(new GetIbanVerificationStatus(this.ibanFormGroup.getRawValue().iban));
  }

  protected showTooltipMessage(): void {
    void this.modals.openText({ title: 'iban.update.page.tooltip.title', paragraphs: ['iban.update.page.tooltip.text'] });
  }

  /**
   * With a title and a first name, "MME", "DURAND" and "ANNE" give "MME DURAND Anne". If either is
   * missing, only the last name is returned, and an empty string if there are no bank details at
   * all.
   */
  private holderOf({ civilite, nom = '', prenom }: { civilite?: string; nom?: string; prenom?: string } = {}): string {
    return civilite && prenom ? `${civilite} ${nom} ${inTitleCase(prenom)}` : nom;
  }
}
