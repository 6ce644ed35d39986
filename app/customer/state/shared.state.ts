/*
 * Keeps the public holidays and the address suggestions in the store, and leads a new postal
 * address from its check to its update. An accepted address is sent on at once; any other result
 * opens a modal, whose confirmation either sends the address or only sets `dropAddressCheck`.
 * These steps are linked by dispatched actions, so each can also be started on its own. The update
 * itself is left to the handler of `UpdateAddressPageUpdateAddress`.
 */
import { Injectable, inject } from '@angular/core';
import { Action, State, StateContext, StateToken } from '@ngxs/store';
import { EMPTY, Observable, catchError, concatMap, tap, timeout } from 'rxjs';
import { AddressSuggestionService } from 'app/core/addresses/address-suggestion.service';
import { ShowStickyBox } from 'app/core/feedback/sticky-box.actions';
import { CalendarDate } from 'app/core/formats/calendar-date';
import type { AddressSuggestion } from 'app/core/formats/string-utils';
import { ModalService } from 'app/core/modals/modal.service';
import { ClearCustomerData } from 'app/core/state/clear-customer-data';
import { WithLoads, loadStatus, loading } from 'app/core/state/loading';
import { selectorOf } from 'app/core/state/selector-of';
import { showingLoader } from 'app/core/state/with-loader';
import { BankHolidaysApiService } from '../api/bank-holidays-api.service';
import { UpdateAddressPageUpdateAddress } from './customer-profile.actions';
import * as Actions from './shared.actions';

interface SharedStateModel extends WithLoads {
  /** "YYYY-MM-DD" */
  bankHolidays: string[];
  /** Suggestions for the address that is being typed. */
  addressList: AddressSuggestion[];
  /** Whether the customer has confirmed an address that isn't among the suggestions. */
  dropAddressCheck: boolean;
}

type Context = StateContext<SharedStateModel>;

/**
 * The only result that skips the modal. Any other value, or a response without a result, makes the
 * customer confirm the address.
 */
const ACCEPTED = 'O';
/** Time limit for address suggestions, which are only useful while the customer types. */
const SEARCH_TIMEOUT_MS = 10_000;

const SHARED = new StateToken<SharedStateModel>('shared');
const select = selectorOf(SHARED);

/** Public holidays, and the check of a new postal address. */
@State<SharedStateModel>({ name: SHARED, defaults: { bankHolidays: [], addressList: [], dropAddressCheck: false } })
@Injectable()
export class SharedState {
  private readonly addresses = inject(AddressSuggestionService);
  private readonly holidays = inject(BankHolidaysApiService);
  private readonly modals = inject(ModalService);
  private readonly load = loading<SharedStateModel>('shared.state');
  private readonly withLoader = showingLoader();

  /**
   * Strings that `CalendarDate.read` can't turn into a date are left out, so the list can be
   * shorter than the stored one.
   */
  static readonly bankHolidays = select(({ bankHolidays }) => bankHolidays.map((day) => CalendarDate.read(day)).filter((day) => !!day));
  /**
   * The key has to be the one under which `getBankHolidays` loads.
   */
  static readonly bankHolidaysStatus = select((state) => loadStatus(state, 'bankHolidays'));
  static readonly getAddressList = select(({ addressList }) => addressList);
  static readonly isAddressCheckDropped = select(({ dropAddressCheck }) => dropAddressCheck);

  /** Returns nothing, as the page doesn't wait for the holidays. */
  @Action(Actions.CallbackRequestPageGetBankHolidays)
  getBankHolidays(context: Context): void {
    // Subscribes here because NGXS only subscribes to what a handler returns.
    this.load(context, 'bankHolidays', () => this.holidays.getBankHolidays()).subscribe();
  }

  /** A newer text cancels the previous search, whose result would be outdated. */
  @Action(Actions.UpdateAddressPageGetSuggestAddress, { cancelUncompleted: true })
  searchAddress({ patchState }: Context, { searchItem }: Actions.UpdateAddressPageGetSuggestAddress): Observable<unknown> {
    // An empty text starts no search, but its action has already cancelled the running one. The
    // stored suggestions stay as they are.
    if (!searchItem) return EMPTY;
    return this.addresses.searchAddress(searchItem).pipe(
      timeout(SEARCH_TIMEOUT_MS),
      tap((addressList) => patchState({ addressList })),
    );
  }

  /** Deletes the suggestions, which could reveal where the previous customer is going to live. */
  @Action(ClearCustomerData)
  forgetAddresses({ patchState }: Context) {
    // The holidays are kept, as they don't depend on the customer.
    patchState({ addressList: [] });
  }

  /**
   * Returns the whole chain, so the dispatch completes only after the follow-up action. A failed
   * check sends nothing and ends in a message instead of an error.
   */
  @Action(Actions.UpdateAddressPageValidateAddress)
  validateAddress({ dispatch }: Context, { addressValidationPayload, addressUpdatePayload }: Actions.UpdateAddressPageValidateAddress) {
    const { nomRue, codePostal, localite } = addressUpdatePayload;
    const failure = new ShowStickyBox({ text: 'app.error.default.technical.message' }, { timerOn: true, timer: 3000 });
    // Only the check is wrapped in the loader, not the follow-up action, which may wait for the
    // customer's answer in the modal. `catchError` comes last so that it also covers errors passed
    // on by the inner dispatch.
    return this.withLoader(this.addresses.validateAddress(addressValidationPayload)).pipe(
      concatMap(({ validerAdresseRetourElt: checked }) =>
        dispatch(
          checked?.normalisation === ACCEPTED
            ? new UpdateAddressPageUpdateAddress({ address: addressUpdatePayload })
            : new Actions.UpdateAddressPageOpenAddressCheckModal(`${nomRue} ${codePostal} ${localite}`, addressUpdatePayload),
        ),
      ),
      catchError(() => dispatch(failure)),
    );
  }

  @Action(Actions.UpdateAddressPageOpenAddressCheckModal)
  async openAdressCheckModal(
    { dispatch }: Context,
    { addressToCheck, addressToSubmit, isLinkIssuer }: Actions.UpdateAddressPageOpenAddressCheckModal,
  ): Promise<void> {
    const texts = 'settings.edit.address.check';
    // Each answer serves as the end of the text key, as the role and as the end of the tracking
    // name: "confirm" gives "settings.edit.address.check.confirm" and
    // "address.update.check.confirm".
    const [confirm, cancel] = ['confirm', 'cancel'].map((answer) => ({
      text: `${texts}.${answer}`,
      role: answer,
      tracking: `address.update.check.${answer}`,
    }));
    // Waits until the modal is closed. A tap beside it doesn't close it, and closing it is tracked
    // like the cancel button.
    const { role } = await this.modals.openText(
      {
        title: `${texts}.title`,
        paragraphs: [`${texts}.subtitle`, addressToCheck, `${texts}.info`],
        buttons: [confirm, cancel],
        closeTracking: cancel.tracking,
      },
      { closesOnTapBeside: false },
    );
    // Anything but an explicit confirmation, such as a modal closed without a role, sends nothing
    // and leaves the state unchanged.
    if (role !== confirm.role) return;
    // With `isLinkIssuer`, `addressToSubmit` isn't used: only the flag is set, and the form sends
    // the address later.
    dispatch(
      isLinkIssuer ? new Actions.UpdateAddressPageDropAddressCheck(true) : new UpdateAddressPageUpdateAddress({ address: addressToSubmit }),
    );
  }

  @Action(Actions.UpdateAddressPageDropAddressCheck)
  dropAdressCheck({ patchState }: Context, { drop }: Actions.UpdateAddressPageDropAddressCheck) {
    // Takes the value from the action, so the same action with `false` resets the flag.
    patchState({ dropAddressCheck: drop });
  }
}
