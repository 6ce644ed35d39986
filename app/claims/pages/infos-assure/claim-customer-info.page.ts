import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, effect, inject } from '@angular/core';
import { takeUntilDestroyed, toSignal } from '@angular/core/rxjs-interop';
import { FormControl, FormGroup, ReactiveFormsModule } from '@angular/forms';
import { ActivatedRoute } from '@angular/router';
import { Store } from '@ngxs/store';
import { map } from 'rxjs';
import { claimFamilyOf } from 'app/claims/rules/claim-contracts';
import { getSingleLineAddress } from 'app/claims/rules/claims-helper';
import { contactOfProfile, withContact } from 'app/claims/rules/claims-path';
import type { ClaimDeclarationCustomer } from 'app/claims/rules/claim-declaration';
import { NavigateToClaimsContractsPage, NavigateToClaimsEventsPage } from 'app/claims/state/claims-navigation.actions';
import { UpdateDeclarationFromCustomerInfoPage } from 'app/claims/state/claims.actions';
import { ClaimsState } from 'app/claims/state/claims.state';
import { ClaimFrameComponent } from 'app/claims/widgets/claim-frame/claim-frame.component';
import { claimPageView } from 'app/claims/widgets/claim-frame/claim-page-view';
import { contactFields } from 'app/claims/widgets/contact-fields';
import { familyOf } from 'app/contracts/rules/contract-helper';
import { HABITATION_FAMILIES } from 'app/contracts/rules/product-family';
import { CLAIMS_ROUTE } from 'app/core/app-constants';
import { formatPhoneNumber } from 'app/core/formats/string-utils';
import { CustomerInfoState } from 'app/customer/state/customer-info.state';
import { DesignSystemModule } from 'app/design-system/design-system.module';
import { FormFieldsComponent } from 'app/shell/blocks/form-fields/form-fields.component';
import { type InfoLine, InfoLinesComponent } from 'app/shell/blocks/info-lines/info-lines.component';
import { SectionComponent } from 'app/shell/blocks/section/section.component';
import { SCREEN_IMPORTS } from 'app/shell/screen-imports';
import { occupancyQuestions } from './occupancy-questions';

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
  private readonly query = inject(ActivatedRoute).snapshot.queryParamMap;
  private readonly customerInfo = this.store.selectSignal(CustomerInfoState.customerInfo);
  /** The contract of the declaration. Always set: a guard opens this page only while there is a declaration. */
  private readonly product = this.store.selectSnapshot(ClaimsState.currentDeclaration)!.product!;
  private readonly familyType = this.query.get('famille') ?? claimFamilyOf(this.product);
  private readonly contractNumber = this.query.get('contrat') ?? this.product.numero;
  private readonly stored = this.customerInDeclaration;
  /** The questions about the home; undefined for other contracts. */
  protected readonly home = HABITATION_FAMILIES.includes(familyOf(this.product))
    ? occupancyQuestions(this.product, this.stored)
    : undefined;

  private readonly contactFields = contactFields(this.stored);
  protected readonly form = new FormGroup({
    lastname: known(this.customerInfo().infosGeneralesClient?.nom),
    firstname: known(this.customerInfo().infosGeneralesClient?.prenom),
    companyname: known(this.customerInfo().infosGeneralesClient?.raisonSociale?.trim()),
    ...this.contactFields.controls,
    ...(this.home && { home: this.home.form }),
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

  constructor() {
    const tellPage = claimPageView();
    const page_uri = `/${CLAIMS_ROUTE}/declaration-sinistre/bien/info-assure?famille=${this.familyType}`;
    effect(() => {
      this.customerInfo();
      tellPage('info_assure', 3, { page_uri, adpi_form_path: undefined });
    });
    const { email, phone } = this.form.controls;

    // Fills untouched fields when the profile changes, unless the declaration already holds the customer's data. Not done when the page is
    // entered: a declaration that begins again for the same contract has no data yet, but the fields still show earlier corrections.
    effect(() => {
      const contact = contactOfProfile(this.customerInfo());
      if (this.customerInDeclaration) return;
      if (email.pristine) email.setValue(contact.email);
      if (phone.pristine) phone.setValue(formatPhoneNumber(contact.phone));
    });
    this.form.valueChanges.pipe(takeUntilDestroyed()).subscribe(() => this.form.dirty && this.keep());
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
    const { email, phone } = this.form.getRawValue();
    const customer = {
      lastName: general?.nom,
      firstName: general?.prenom,
      companyName: general?.raisonSociale?.trim(),
      ...this.home?.answers(),
      isIncomplete: !this.form.valid,
    };
    const declaration = { customer: withContact(customer, { email, phone: phone.replace(/\s/g, '') }, this.customerInfo()) };
    this.store.dispatch(new UpdateDeclarationFromCustomerInfoPage({ declaration }));
  }
}
