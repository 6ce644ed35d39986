import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, effect, inject, signal } from '@angular/core';
import { takeUntilDestroyed, toSignal } from '@angular/core/rxjs-interop';
import { AbstractControl, FormControl, FormGroup, ReactiveFormsModule, Validators } from '@angular/forms';
import { ActivatedRoute } from '@angular/router';
import { Store } from '@ngxs/store';
import { distinctUntilChanged, map, skip, startWith } from 'rxjs';
import { claimFamilyOf } from 'app/claims/rules/claim-contracts';
import { getSingleLineAddress } from 'app/claims/rules/claims-helper';
import { contactOfProfile, withContact } from 'app/claims/rules/claims-path';
import { setECLDateFomat, unSetECLDateFomat } from 'app/claims/rules/joined-texts';
import type { ClaimDeclarationCustomer } from 'app/claims/rules/claim-declaration';
import { NO, OCCUPANCY_QUESTIONS, OCCUPANT_QUALITIES, YES, isAsked } from 'app/claims/rules/occupancy';
import { NavigateToClaimsContractsPage, NavigateToClaimsEventsPage } from 'app/claims/state/claims-navigation.actions';
import { UpdateDeclarationFromCustomerInfoPage } from 'app/claims/state/claims.actions';
import { ClaimsState } from 'app/claims/state/claims.state';
import { ClaimFrameComponent } from 'app/claims/widgets/claim-frame/claim-frame.component';
import { claimPageView } from 'app/claims/widgets/claim-frame/claim-page-view';
import { contactFields } from 'app/claims/widgets/contact-fields';
import { familyOf } from 'app/contracts/rules/contract-helper';
import { HABITATION_FAMILIES } from 'app/contracts/rules/product-family';
import { ContractFacade } from 'app/contracts/state/contract.facade';
import * as ContractSelectors from 'app/contracts/state/contract.selectors';
import { CLAIMS_ROUTE } from 'app/core/app-constants';
import { INPUT_DATE_PLACEHOLDER } from 'app/core/area-constants';
import { existingDateValidator } from 'app/core/formats/date-utils';
import { capitalizeFirstWord, formatPhoneNumber } from 'app/core/formats/string-utils';
import { translator } from 'app/core/i18n/translator';
import { CustomerInfoState } from 'app/customer/state/customer-info.state';
import { DesignSystemModule } from 'app/design-system/design-system.module';
import { errorMessages } from 'app/design-system/error-messages';
import { yesNoItems } from 'app/design-system/yes-no-items';
import { FormFieldsComponent } from 'app/shell/blocks/form-fields/form-fields.component';
import { type InfoLine, InfoLinesComponent } from 'app/shell/blocks/info-lines/info-lines.component';
import { SectionComponent } from 'app/shell/blocks/section/section.component';
import { SCREEN_IMPORTS } from 'app/shell/screen-imports';

const { required } = Validators;

const text = (value: string | null | undefined, ...validators: ((control: AbstractControl) => object | null)[]) =>
  new FormControl(value ?? '', { nonNullable: true, validators });
const known = (value: string | null | undefined) => new FormControl({ value: value ?? '', disabled: true }, { nonNullable: true });

/** Asks for the customer's contact details and, for a home, how the customer occupies it, such as owner or tenant. */
@Component({
  selector: 'ecl-claim-customer-infos',
  imports: [
    ClaimFrameComponent,
    DesignSystemModule,
    FormFieldsComponent,
    InfoLinesComponent,
    ReactiveFormsModule,
    SCREEN_IMPORTS,
    SectionComponent,
  ],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './claim-customer-info.page.scss',
  templateUrl: './claim-customer-info.page.html',
})
export class ClaimCustomerInfoPage {
  private readonly store = inject(Store);
  private readonly text = translator();
  private readonly query = inject(ActivatedRoute).snapshot.queryParamMap;
  private readonly customerInfo = this.store.selectSignal(CustomerInfoState.customerInfo);
  /** The contract of the declaration. Always set: a guard opens this page only while there is a declaration. */
  private readonly product = this.store.selectSnapshot(ClaimsState.currentDeclaration)!.product!;
  private readonly familyType = this.query.get('famille') ?? claimFamilyOf(this.product);
  private readonly contractNumber = this.query.get('contrat') ?? this.product.numero;
  private readonly stored = this.customerInDeclaration;
  protected readonly isMrhProduct = HABITATION_FAMILIES.includes(familyOf(this.product));

  private readonly contactFields = contactFields(this.stored);
  protected readonly form = new FormGroup({
    lastname: known(this.customerInfo().infosGeneralesClient?.nom),
    firstname: known(this.customerInfo().infosGeneralesClient?.prenom),
    companyname: known(this.customerInfo().infosGeneralesClient?.raisonSociale?.trim()),
    ...this.contactFields.controls,
    quality: text(this.stored?.quality, ...(this.isMrhProduct ? [required] : [])),
    rentFurnished: text(this.stored?.rentFurnished, required),
    occupantInPlace: text(this.stored?.occupantInPlace, required),
    holiday: text(this.stored?.holiday, required),
    holidayDate: text(setECLDateFomat(this.stored?.holidayDate ?? ''), required, existingDateValidator),
  });
  protected readonly isValid = toSignal(this.form.events.pipe(map(() => this.form.valid)), { initialValue: this.form.valid });

  /** Name of the company or the person, which can't be changed on this page. */
  protected readonly names = (this.form.controls.companyname.value ? (['companyname'] as const) : (['lastname', 'firstname'] as const)).map(
    (name) => ({ control: this.form.controls[name], label: `claims.infos.${name}.label` }),
  );
  /** Shown as text, as a field would cut off a long address. */
  protected readonly address = computed((): InfoLine[] => [
    { label: 'claims.infos.address.label', value: getSingleLineAddress(this.customerInfo().adresse) },
  ]);
  protected readonly fields = this.contactFields.fields;

  protected readonly isListOpen = signal(true);
  /** How the customer occupies the home: the earlier answer, or else the one in the contract's details. */
  private readonly proposedQuality = signal(this.form.controls.quality.value);
  protected readonly qualities = computed(() =>
    OCCUPANT_QUALITIES.map(({ value, text }, at) => ({
      id: at + 1,
      value,
      text: capitalizeFirstWord(this.text(text)),
      checked: value === this.proposedQuality(),
    })),
  );
  protected readonly yesNoQuestions = (['rentFurnished', 'occupantInPlace', 'holiday'] as const).map((name) => ({
    name,
    control: this.form.controls[name],
    items: yesNoItems(YES, NO),
  }));
  protected readonly dateErrors = errorMessages(this.text, {
    required: 'claims.form.error.required',
    pattern: 'claims.form.date.error.invalid',
  });
  protected readonly datePlaceholders = INPUT_DATE_PLACEHOLDER;

  private readonly answers = toSignal(this.form.valueChanges.pipe(map(() => this.form.getRawValue())), {
    initialValue: this.form.getRawValue(),
  });
  protected readonly asked = computed(() =>
    OCCUPANCY_QUESTIONS.filter((question) => this.isMrhProduct && isAsked(question, this.answers())),
  );

  constructor() {
    const tellPage = claimPageView();
    const page_uri = `/${CLAIMS_ROUTE}/declaration-sinistre/bien/info-assure?famille=${this.familyType}`;
    effect(() => {
      this.customerInfo();
      tellPage('info_assure', 3, { page_uri, adpi_form_path: undefined });
    });
    const { email, phone, quality, occupantInPlace, ...others } = this.form.controls;

    // Fills untouched fields when the profile changes, unless the declaration already holds the customer's data. Not done when the page is
    // entered: a declaration that begins again for the same contract has no data yet, but the fields still show earlier corrections.
    effect(() => {
      const contact = contactOfProfile(this.customerInfo());
      if (this.customerInDeclaration) return;
      if (email.pristine) email.setValue(contact.email);
      if (phone.pristine) phone.setValue(formatPhoneNumber(contact.phone));
    });
    // Disables the fields of questions that aren't asked, so that they need no answer.
    effect(() => {
      for (const question of OCCUPANCY_QUESTIONS) {
        const control = this.form.controls[question];
        if (this.asked().includes(question) !== control.enabled) control[control.enabled ? 'disable' : 'enable']();
      }
    });
    this.form.valueChanges.pipe(takeUntilDestroyed()).subscribe(() => this.form.dirty && this.keep());
    if (!this.isMrhProduct) return;

    // A changed answer clears the answers that depend on it.
    const forget = (...controls: FormControl<string>[]) => controls.forEach((control) => control.setValue(''));
    const changes = (control: FormControl<string>) =>
      control.valueChanges.pipe(startWith(control.value), distinctUntilChanged(), skip(1), takeUntilDestroyed());
    changes(quality).subscribe(() => forget(others.rentFurnished, occupantInPlace, others.holiday));
    changes(occupantInPlace).subscribe(() => forget(others.holiday));
    changes(others.holiday).subscribe(() => forget(others.holidayDate));

    // Proposes the answer from the contract's details, unless the customer has already chosen one.
    const propose = () => {
      const detail = this.store.selectSnapshot(ContractSelectors.contractDetail(this.product.numero));
      const code = detail?.detailContratFuePavra?.residence?.qualiteProprietaire ?? '';
      const known = OCCUPANT_QUALITIES.find(({ codes }) => codes.includes(code));
      if (!known || quality.value) return;
      quality.setValue(known.value);
      this.proposedQuality.set(known.value);
    };
    inject(ContractFacade).claimContractsGetDetails(this.product).subscribe({ next: propose, error: propose });
  }

  private get customerInDeclaration(): ClaimDeclarationCustomer | undefined {
    return this.store.selectSnapshot(ClaimsState.currentDeclaration)?.customer;
  }

  /** Ionic keeps this page alive under the next ones, such as the summary, in which the contact details can also be changed. */
  ionViewWillEnter(): void {
    const customer = this.customerInDeclaration;
    if (!customer) return;
    this.form.patchValue({ email: customer.email ?? '', phone: formatPhoneNumber(customer.phone ?? '') });
  }

  /** The list also reports the proposed answer, which isn't a change by the customer. */
  protected choose(value: string): void {
    const { quality } = this.form.controls;
    if (value === quality.value) return;
    quality.markAsDirty();
    quality.setValue(value);
  }

  protected next(): void {
    if (!this.form.valid) return;
    this.keep();
    this.store.dispatch(new NavigateToClaimsEventsPage(this.familyType, this.contractNumber));
  }

  protected back(): void {
    // Offers all contracts again, as the customer may have chosen the wrong one. Without any number, the URL would be that of the page below,
    // and Ionic would discard this page with all that is typed in it.
    this.store.dispatch(new NavigateToClaimsContractsPage(this.familyType, ''));
  }

  /**
   * Stores the data on each change, as the browser's forward button opens the next page without `next()`. Incomplete data keep that page
   * closed.
   */
  private keep(): void {
    const { infosGeneralesClient: general } = this.customerInfo();
    const { email, phone, quality, holidayDate } = this.form.getRawValue();
    // `form.value` leaves out disabled fields, so only answers to asked questions are kept.
    const { rentFurnished, occupantInPlace, holiday } = this.form.value;
    const customer = {
      lastName: general?.nom,
      firstName: general?.prenom,
      companyName: general?.raisonSociale?.trim(),
      quality,
      rentFurnished,
      occupantInPlace,
      holiday,
      holidayDate: unSetECLDateFomat(holidayDate),
      isIncomplete: !this.form.valid,
    };
    const declaration = { customer: withContact(customer, { email, phone: phone.replace(/\s/g, '') }, this.customerInfo()) };
    this.store.dispatch(new UpdateDeclarationFromCustomerInfoPage({ declaration }));
  }
}
