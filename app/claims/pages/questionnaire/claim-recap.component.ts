/*
 * Puts the declaration's customer data and the engine's last answer together for a final check,
 * and lets the customer correct email and phone. The store fills the two form controls, and valid
 * input goes back to the store on confirmation, on destruction and when the parent calls
 * `keepContact`. The rows are computed from the store, the input and the query parameters read at
 * creation. Confirming needs a valid form and the certification, stores the contact first and then
 * dispatches the action that moves on.
 */
import { NgTemplateOutlet } from '@angular/common';
import { CUSTOM_ELEMENTS_SCHEMA, Component, OnDestroy, computed, inject, input, signal } from '@angular/core';
import { takeUntilDestroyed, toSignal } from '@angular/core/rxjs-interop';
import { FormGroup } from '@angular/forms';
import { ActivatedRoute } from '@angular/router';
import { Store } from '@ngxs/store';
import { distinctUntilChanged, map } from 'rxjs';
import { CLAIMS_ROUTE } from 'app/core/app-constants';
import { WindowService } from 'app/core/device/window.service';
import { formatPhoneNumber } from 'app/core/formats/string-utils';
import { translator } from 'app/core/i18n/translator';
import { CustomerInfoState } from 'app/customer/state/customer-info.state';
import { buildListItemWithUrl } from 'app/design-system/list-item-helper';
import { FormFieldsComponent } from 'app/shell/blocks/form-fields/form-fields.component';
import { InfoLinesComponent } from 'app/shell/blocks/info-lines/info-lines.component';
import { SectionComponent } from 'app/shell/blocks/section/section.component';
import { SCREEN_IMPORTS } from 'app/shell/screen-imports';
import type { ClaimsPathPayload } from '../../api/claims-path-records';
import type { ClaimDeclarationCustomer } from '../../rules/claim-declaration';
import { CLAIMS_FAMILY_AUTO } from '../../rules/claim-families';
import { getSingleLineAddress } from '../../rules/claims-helper';
import { fillConfirmationInPayload, withContact } from '../../rules/claims-path';
import { setECLDateFomat } from '../../rules/joined-texts';
import { NavigateToNextPage, UpdateDeclarationFromCustomerInfoPage } from '../../state/claims.actions';
import { ClaimsState } from '../../state/claims.state';
import { claimPageView } from '../../widgets/claim-frame/claim-page-view';
import { contactFields } from '../../widgets/contact-fields';
import { recapRows } from './recap-rows';

/**
 * The declaration holds these answers as text, so this is a value to compare with, not a label to
 * translate.
 */
const YES = 'Oui';

/**
 * Summary of the declaration, which the customer checks and confirms. The next page opens only when the claims engine has accepted the
 * declaration.
 */
@Component({
  selector: 'ecl-claim-recap',
  imports: [FormFieldsComponent, InfoLinesComponent, NgTemplateOutlet, SCREEN_IMPORTS, SectionComponent],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './claim-recap.component.scss',
  templateUrl: './claim-recap.component.html',
})
export class ClaimRecapComponent implements OnDestroy {
  private readonly store = inject(Store);
  private readonly tellPage = claimPageView();
  private readonly text = translator();
  private readonly window = inject(WindowService).window;
  private readonly query = inject(ActivatedRoute).snapshot.queryParamMap;
  private readonly declaration = this.store.selectSignal(ClaimsState.currentDeclaration);
  private readonly contact = contactFields();
  private readonly form = new FormGroup(this.contact.controls);

  /** The engine's last answer. */
  readonly currentOdmResponse = input.required<ClaimsPathPayload>();
  private readonly profile = this.store.selectSignal(CustomerInfoState.customerInfo);

  protected readonly fields = this.contact.fields.map((field) => ({ ...field, rightIcon: 'f09-edit' }));
  protected readonly isCertified = signal(false);
  /**
   * The form's validity isn't a signal, so its events are turned into one for `canConfirm`. The
   * initial value covers the time before the first event.
   */
  private readonly isValid = toSignal(this.form.events.pipe(map(() => this.form.valid)), { initialValue: this.form.valid });
  protected readonly canConfirm = computed(() => this.isValid() && this.isCertified());
  protected readonly certification = [buildListItemWithUrl(this.text('claims.recap.certif.text'), '', false)];

  /**
   * Without a customer the labels stay and the name is an empty string. A `companyName` of null
   * becomes undefined.
   */
  protected readonly identity = computed(() => {
    const { firstName, lastName, companyName } = this.declaration()?.customer ?? {};
    return [
      { label: 'claims.recap.customer.fullName', value: [firstName, lastName].filter(Boolean).join(' ') },
      { label: 'claims.recap.customer.adresse', value: getSingleLineAddress(this.profile().adresse) },
      { label: 'claims.recap.customer.company', value: companyName ?? undefined },
    ];
  });
  protected readonly situation = computed(() => this.situationOf(this.declaration()?.customer ?? {}));
  /**
   * Only the car family gets these rows; for others the list is empty.
   */
  protected readonly contract = computed(() => {
    if (this.query.get('famille') !== CLAIMS_FAMILY_AUTO) return [];
    const { numeroContratAssure, immatriculationAssure } = this.currentOdmResponse().parcoursIndemnisation;
    return [
      { label: 'claims.recap.contract.number.subtitle', value: numeroContratAssure },
      { label: 'claims.recap.immatriculation.subtitle', value: immatriculationAssure ?? undefined },
    ];
  });
  /**
   * Sorts the rows into three blocks by their `place`. The first block stays even without rows, as
   * `!at` is true for index 0; the others disappear when empty. With rows for answers and files
   * alone, the result is the first and the third block.
   */
  protected readonly blocks = computed(() => {
    const rows = recapRows(this.currentOdmResponse());
    const placed = (...places: string[]) => rows.filter(({ place }) => places.includes(place));
    return [
      { title: 'claims.recap.claimInfos', rows: placed('answers', 'heading') },
      { title: 'Choix du garage', rows: placed('garage') },
      { title: 'Vos documents', rows: placed('files') },
    ].filter(({ rows: { length } }, at) => !at || length);
  });

  constructor() {
    // One subscription per field. The store emits its current value on subscribing, which fills
    // the field at once, and a missing customer gives an empty field.
    for (const name of ['email', 'phone'] as const) {
      this.store
        .select(ClaimsState.currentDeclaration)
        .pipe(
          map((declaration) => declaration?.customer?.[name] ?? ''),
          // Other changes of the declaration must not replace what is being typed, not even one of the other field.
          distinctUntilChanged(),
          takeUntilDestroyed(),
        )
        .subscribe((value) => this.form.controls[name].setValue(name === 'phone' ? formatPhoneNumber(value) : value));
    }
    this.tell();
  }

  /** Sends the page view when the summary opens, and again when the customer confirms it. */
  private tell(): void {
    const { location } = this.window;
    // The summary is shown inside the questionnaire's page, so the page view reports a fixed
    // address of its own with the current query.
    const address = `/${CLAIMS_ROUTE}/declaration-sinistre/bien/recapitulatif`;
    this.tellPage('recap', 'last', {
      page_url: location.origin + address + location.search,
      page_uri: `${address}?famille=${this.query.get('famille')}&evenement=${this.query.get('evenement')}`,
    });
  }

  /**
   * Does nothing unless the form is valid and the certification given. The declaration must have a
   * customer by now, whose corrections are dispatched before the step to the next page. Missing
   * query parameters are sent as empty strings.
   */
  protected confirm(): void {
    if (!this.canConfirm()) return;
    const customer = this.corrected(this.declaration()!.customer!);
    this.store.dispatch(new UpdateDeclarationFromCustomerInfoPage({ declaration: { customer } }));
    this.tell();
    const [family, event, contract] = ['famille', 'evenement', 'contrat'].map((name) => this.query.get(name) ?? '');
    const payload = fillConfirmationInPayload(this.currentOdmResponse());
    this.store.dispatch(new NavigateToNextPage(payload, family, event, contract));
  }

  /**
   * Covers the ways out that don't confirm, such as going back to the questions.
   */
  ngOnDestroy(): void {
    this.keepContact();
  }

  /** Writes corrected contact details into the declaration. One that is only half typed stays as it was. */
  keepContact(): void {
    const held = this.declaration()?.customer;
    // Without a customer there is nothing to correct, and writing would put one into a declaration
    // that has none.
    if (!held) return;
    const customer = this.corrected(held);
    // Skips the dispatch when nothing differs, as this runs often: the page also calls it when its
    // visibility changes and when it is left.
    if (customer.email === held.email && customer.phone === held.phone) return;
    this.store.dispatch(new UpdateDeclarationFromCustomerInfoPage({ declaration: { customer } }));
  }

  /**
   * Takes each field on its own: a valid email is used even while the phone is half typed. The
   * blanks of the display form go, so '06 99 00 11 22' becomes '0699001122'.
   */
  private corrected(customer: ClaimDeclarationCustomer): ClaimDeclarationCustomer {
    const { email, phone } = this.form.controls;
    const typed = {
      email: email.valid ? email.value : (customer.email ?? ''),
      phone: phone.valid ? phone.value.replace(/\s/g, '') : (customer.phone ?? ''),
    };
    return withContact(customer, typed, this.profile());
  }

  /**
   * Lists what applies, in this order; an answer other than `YES` adds no line. For the date,
   * `flat` copes with a text, a list or nothing from the helper.
   */
  private situationOf({ quality, rentFurnished, occupantInPlace, holiday, holidayDate }: ClaimDeclarationCustomer): string[] {
    return [
      ...(quality ? [this.text(`claims.infos.${quality}`)] : []),
      ...(rentFurnished === YES ? [this.text('claims.infos.rentFurnished.title')] : []),
      ...(occupantInPlace === YES ? [this.text('claims.infos.occupantInPlace.title')] : []),
      ...(holiday === YES ? [this.text('claims.infos.holiday.title')] : []),
      ...(holidayDate ? [setECLDateFomat(holidayDate) ?? []].flat() : []),
    ];
  }
}
