/*
 * Lets the customer search for an address by typing, and sends either a chosen suggestion or a
 * typed address that has been confirmed. Each change of `street` goes through `checkSearch`, which
 * looks for a matching suggestion or starts a search through the store. The results come back as
 * completed actions, to which the constructor subscribes. `address` links the steps: it is
 * undefined until a suggestion matches or the typed text is accepted, and `updateAddress` needs
 * it. Confirming in the modal leads to `takeTypedAddress` by way of another action.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, inject, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { FormControl, ReactiveFormsModule, Validators } from '@angular/forms';
import { Actions, Store, ofActionCompleted, ofActionSuccessful } from '@ngxs/store';
import { AddressSuggestion, getDropDownFormattedAddressList } from 'app/core/formats/string-utils';
import { translator } from 'app/core/i18n/translator';
import { start } from 'app/core/state/start';
import { TrackingService } from 'app/core/tracking/tracking.service';
import type { PostalAddress } from 'app/customer/api/personal-data-records';
import { CustomerInfoStateUpdateAddressSuccess, UpdateAddressPageUpdateAddress } from 'app/customer/state/customer-profile.actions';
import * as SharedActions from 'app/customer/state/shared.actions';
import { SharedState } from 'app/customer/state/shared.state';
import { DesignSystemModule } from 'app/design-system/design-system.module';
import { errorMessages } from 'app/design-system/error-messages';
import { NavigateContactPage } from 'app/home/state/help-navigation.actions';
import type { FormField } from 'app/shell/blocks/form-fields/form-field';
import { FormFieldsComponent } from 'app/shell/blocks/form-fields/form-fields.component';
import { ProfileEditComponent } from 'app/shell/frames/profile-edit/profile-edit.component';
import { SCREEN_IMPORTS } from 'app/shell/screen-imports';
import { readTypedAddress } from '../../rules/typed-address';

/** Shorter texts aren't searched, as they would have too many suggestions. */
const SEARCHED_LENGTH = 10;

/**
 * The constructor adds the current URL when it sends this.
 */
const PAGE_VIEW = {
  page_name: 'mon_profil_modification_adresse',
  page_cat1: 'mon_profil',
  page_cat2: 'modification_adresse',
  page_uri: '/parametres/modification-adresse',
};

/** Changes the customer's address. For a move abroad, the customer has to contact the intermediary. */
@Component({
  selector: 'ecl-update-address-page',
  imports: [DesignSystemModule, FormFieldsComponent, ProfileEditComponent, ReactiveFormsModule, SCREEN_IMPORTS],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './update-address.page.scss',
  templateUrl: './update-address.page.html',
})
export class UpdateAddressPage {
  private readonly store = inject(Store);
  private readonly tracking = inject(TrackingService);
  private readonly text = translator();

  protected readonly success = CustomerInfoStateUpdateAddressSuccess;
  protected readonly isAbroad = signal(false);

  /** Suggestions for the typed text. */
  private readonly addressList = signal<AddressSuggestion[]>([]);
  /**
   * `checkSearch` uses a position in this list as an index into `addressList`, so both need the
   * same order and length.
   */
  protected readonly suggestionAddressList = computed(() => getDropDownFormattedAddressList(this.addressList()));
  /** Whether the search has ended, also with a failure. The customer can then use an address that isn't suggested. */
  protected readonly hasSearched = signal(false);
  /** The chosen suggestion, or the typed address that the customer has confirmed. Stored separately, as the list of suggestions changes. */
  protected readonly address = signal<AddressSuggestion | undefined>(undefined);

  protected readonly street = new FormControl('', { nonNullable: true, validators: Validators.required });
  /**
   * `required` comes from the validator, while `leaveStreet` sets `invalidInput` and
   * `takeTypedAddress` sets `invalidFormat`.
   */
  protected readonly streetErrors = errorMessages(this.text, {
    required: 'settings.edit.address.error.street.empty',
    invalidInput: 'settings.edit.address.error.street.invalid',
    invalidFormat: 'settings.edit.address.error.street.format',
  });
  /**
   * `toPostalAddress` reads these controls by position, so a change of order here has to be
   * repeated there. They have no validators and no error texts, as the customer may leave them
   * empty.
   */
  protected readonly complements = (['identity.complement', 'ligne3', 'ligne5'] as const).map((name): FormField => ({
    control: new FormControl('', { nonNullable: true }),
    label: `settings.edit.address.${name}.value.label`,
    placeholder: `settings.edit.address.${name}.value.placeholder`,
    errors: { errors: {} },
    tracking: `address.update.${name}.focus`,
  }));

  constructor() {
    this.tracking.sendTrackRouteForData({ ...PAGE_VIEW, page_url: window.location.href });
    // The control belongs to the page and goes away with it, so this subscription needs no
    // explicit end, unlike those on the application's actions.
    this.street.valueChanges.subscribe((text) => this.checkSearch(text));
    const actions = inject(Actions);
    // New suggestions don't choose an address by themselves, even if one equals the typed text.
    // `checkSearch` compares them when the field next reports a value.
    actions
      .pipe(ofActionSuccessful(SharedActions.UpdateAddressPageGetSuggestAddress), takeUntilDestroyed())
      .subscribe(() => this.addressList.set(this.store.selectSnapshot(SharedState.getAddressList)));
    // Completed also covers failures, so the customer isn't stuck when the search is unavailable.
    // A canceled search has no outcome and doesn't count.
    actions
      .pipe(ofActionCompleted(SharedActions.UpdateAddressPageGetSuggestAddress), takeUntilDestroyed())
      .subscribe(({ result }) => !result.canceled && this.hasSearched.set(true));
    actions
      .pipe(ofActionSuccessful(SharedActions.UpdateAddressPageDropAddressCheck), takeUntilDestroyed())
      .subscribe(() => this.takeTypedAddress());
  }

  private checkSearch(text: string): void {
    // Without a match, `findIndex` returns -1 and the lookup gives undefined. This also drops an
    // address that was chosen or confirmed earlier, so an edited text can't be sent with the old
    // address.
    this.address.set(this.addressList()[this.suggestionAddressList().findIndex(({ titleUp }) => titleUp === text)]);
    if (this.address()) return;
    this.hasSearched.set(false);
    // "12 rue de" has 9 characters and stops here, while "12 rue des" has 10 and is searched.
    if (text.length < SEARCHED_LENGTH) return;
    // Suggestions for the previous text must not be offered while the new search runs.
    this.addressList.set([]);
    start(this.store, new SharedActions.UpdateAddressPageGetSuggestAddress(text));
  }

  /**
   * Text alone isn't enough: without an address, the field becomes invalid even if it is filled
   * in. The error lasts until the next change of the value, when Angular validates again.
   */
  protected leaveStreet(): void {
    if (this.address()) return;
    this.street.setErrors({ invalidInput: true });
    this.tracking.sendTrackEvent('address.update.dropdown.link');
  }

  /** Opens the modal in which the customer confirms the typed address, after a tap on "Mon adresse n'est pas proposée". */
  protected openModal(): void {
    const text = this.street.value.toUpperCase();
    // Prefers the chosen address, then what can be read from the text. If neither exists, the
    // whole text goes into the town, so "3 CHEMIN NEUF" still reaches the modal instead of an
    // empty address.
    const address = this.toPostalAddress(this.address() ?? readTypedAddress(text) ?? { street: '', postalCode: '', city: text });
    this.store.dispatch(new SharedActions.UpdateAddressPageOpenAddressCheckModal(text, address, true));
  }

  /**
   * Runs after each successful `UpdateAddressPageDropAddressCheck`, including the one that
   * `updateAddress` sends. In that case an address is already there, and `??` keeps it.
   */
  private takeTypedAddress(): void {
    this.address.update((chosen) => chosen ?? readTypedAddress(this.street.value.toUpperCase()));
    // The field has the focus again, so its suggestions would open and cover the page below.
    this.addressList.set([]);
    // Takes back the offer to use the typed address, as it has just been answered.
    this.hasSearched.set(false);
    // Null removes the error that `leaveStreet` may have set. A text from which no address can be
    // read gets the format error instead.
    this.street.setErrors(this.address() ? null : { invalidFormat: true });
  }

  /**
   * Callers must make sure that `address` is set, as it is read here without a check.
   */
  protected updateAddress(): void {
    const { street: ligne4, postalCode: codePostal, city: libelleLocalite } = this.address()!;
    const address = this.toPostalAddress(this.address()!);
    // A confirmed address skips the validation and is sent directly. The flag is reset in the same
    // dispatch, so the confirmation counts for one submission and the next one is validated again.
    this.store.dispatch(
      this.store.selectSnapshot(SharedState.isAddressCheckDropped)
        ? [new UpdateAddressPageUpdateAddress({ address }), new SharedActions.UpdateAddressPageDropAddressCheck(false)]
        : new SharedActions.UpdateAddressPageValidateAddress(
            { validerAdresseDemandeElt: { ligne4, codePostal, libelleLocalite } },
            address,
          ),
    );
  }

  /**
   * Adds the complements to the three parts of a suggestion. The country is fixed, as this form
   * doesn't handle moves abroad.
   */
  private toPostalAddress({ street: nomRue, postalCode: codePostal, city: localite }: AddressSuggestion): PostalAddress {
    const [complementIdentite, ligne3, ligne5] = this.complements.map(({ control }) => control.value);
    return { nomRue, codePostal, localite, pays: 'FR', complementIdentite, ligne3, ligne5 };
  }

  protected goToIntermediary(): void {
    this.store.dispatch(new NavigateContactPage());
    this.tracking.sendTrackEvent('address.update.contact.us');
  }
}
