/*
 * Reads an annuity and its details from the store once, on creation, and prepares the texts that
 * the template shows. Nothing here loads data or follows later changes, so both records have to be
 * in the store before the component is created. They come from separate selectors: without the
 * details there are no lines and no next transfer, without the annuity there are no requests.
 */
import { Component, inject } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import { TranslatePipe } from '@ngx-translate/core';
import { Store } from '@ngxs/store';
import { euro, shortNumber } from 'app/core/formats/amounts';
import { CalendarDate, shortDate } from 'app/core/formats/calendar-date';
import { formatSocialSecurityNumber } from 'app/core/formats/string-utils';
import { translator } from 'app/core/i18n/translator';
import { FAST_FORMS_BY_PRODUCT_FAMILY } from 'app/online-forms/rules/form-tables';
import { InfoLine, InfoLinesComponent } from 'app/shell/blocks/info-lines/info-lines.component';
import { SectionComponent } from 'app/shell/blocks/section/section.component';
import type { AnnuityDetail } from '../../api/retirement-records';
import { isSuspendedAnnuity, periodicityOf, revaluedAmount } from '../../rules/annuity-amounts';
import { AnnuityPaymentMethod } from '../../rules/annuity-codes';
import { otherRequest } from '../../rules/manage-item';
import { ProductFamily } from '../../rules/product-family';
import { ContractDetailsService } from '../../state/contract-details.service';
import { numberIn } from '../../state/contract-from-route';
import { ContractPageOpenReevaluatedAmountModalInfo } from '../../state/contract.actions';
import { annuityByNumber, annuityDetail } from '../../state/contract.selectors';
import { ContractBankComponent } from '../../widgets/bank-detail/contract-bank.component';
import { ManageBlockComponent } from '../../widgets/manage-block/manage-block.component';

/**
 * Role code that decides whether the share or the last payment stands beside the periodicity.
 */
const BENEFICIARY = 'BN';

/** Shows the details of an annuity, the account to which it is paid and the requests about it. */
@Component({
  selector: 'ecl-annuity-detail-section',
  imports: [ContractBankComponent, InfoLinesComponent, ManageBlockComponent, SectionComponent, TranslatePipe],
  styleUrl: './annuity-detail.section.scss',
  templateUrl: './annuity-detail.section.html',
})
export class AnnuityDetailSectionComponent {
  private readonly store = inject(Store);
  /**
   * Has to be set before `lines` and `nextTransfer`, whose methods use it while the fields are
   * still being initialized.
   */
  private readonly text = translator();

  protected readonly today = String(CalendarDate.today());
  protected readonly number = numberIn(inject(ActivatedRoute).snapshot, 'annuityNumber');
  private readonly detail = this.store.selectSnapshot(annuityDetail(this.number));
  protected readonly lines = this.detail ? this.linesOf(this.detail) : [];
  protected readonly nextTransfer = this.nextTransferOf(this.detail);

  private readonly annuity = this.store.selectSnapshot(annuityByNumber(this.number));
  /**
   * `inject` is allowed inside this condition because field initializers run in the injection
   * context. The general request follows the forms and is added even when there are none.
   */
  protected readonly manageItems = this.annuity
    ? [
        ...inject(ContractDetailsService).getFormsItemsForAnnuity(FAST_FORMS_BY_PRODUCT_FAMILY.rentes?.management, this.annuity),
        otherRequest('', ProductFamily.RENTES, this.annuity.idRentier ?? '', 'annuity.otherActs'),
      ]
    : [];

  private linesOf(detail: AnnuityDetail): InfoLine[] {
    const { montantDernierReglement: lastPayment, quotePart, tauxReversion: rate } = detail;
    const label = (name: string) => `contract.annuity.${name}`;
    const isBeneficiary = detail.role === BENEFICIARY;
    // Compares with undefined so that a share of 0 still shows as a percentage. A beneficiary
    // without a share gives false, which `line` turns into `-`.
    const share = isBeneficiary ? quotePart !== undefined && `${shortNumber(quotePart)} %` : euro(lastPayment);
    // Replaces every falsy value by `-`, so callers can pass on missing data as it is. Its result
    // also fits as `beside`, which is how two values come to share a row.
    const line = (name: string, value: string | false | undefined, beside?: InfoLine['beside']): InfoLine => ({
      label: label(name),
      value: value || '-',
      ...(beside && { beside }),
    });
    return [
      line('origin.contract', detail.numeroContrat, line('annuitant.number', detail.numeroRentier)),
      line('social.security.number', formatSocialSecurityNumber(detail.numeroSS ?? '')),
      line('subscription.date', shortDate(detail.dateEffetContrat)),
      line('effective.date', shortDate(detail.dateEffetRente), line('end.date', shortDate(detail.dateFinRente))),
      {
        ...line('amount.revalued', revaluedAmount(detail, this.text)),
        tracking: 'contract.annuity.reevaluated.modal.open',
        // Dispatched when the explanation is asked for, not while the lines are built.
        explain: () => this.store.dispatch(new ContractPageOpenReevaluatedAmountModalInfo()),
      },
      line('periodicity', periodicityOf(detail), line(isBeneficiary ? 'quote.part' : 'last.net.payment', share)),
      line('reversion.option', rate ? this.text(label('reversion.rate.value'), { rate }) : undefined),
      line('survivor.beneficiary', detail.nomPrenomBeneficiaire),
      line('payment.mode', detail.libelleModeReglement || AnnuityPaymentMethod[detail.modePaiement ?? '']),
    ];
  }

  /**
   * Gives undefined if there is no readable due date or the annuity is suspended, so a suspended
   * annuity announces no transfer even when its record still holds a date.
   */
  private nextTransferOf(detail: AnnuityDetail | undefined): string | undefined {
    const day = CalendarDate.read(detail?.dateProchaineEcheance);
    return day && !isSuspendedAnnuity(detail) ? this.text('contract.annuity.date.next.transfer', { transferDate: String(day) }) : undefined;
  }
}
