import { CUSTOM_ELEMENTS_SCHEMA, Component, inject } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { Store } from '@ngxs/store';
import { euro, shortNumber } from 'app/core/formats/amounts';
import { CalendarDate, shortDate } from 'app/core/formats/calendar-date';
import { TrackingService } from 'app/core/tracking/tracking.service';
import { FAST_FORMS_BY_PRODUCT_FAMILY } from 'app/online-forms/rules/form-tables';
import { SectionComponent } from 'app/shell/blocks/section/section.component';
import type { AnnuityDetail } from '../../api/retirement-records';
import { isSuspendedAnnuity, periodicityOf, revaluedAmount } from '../../rules/annuity-amounts';
import { AnnuityPaymentMethod } from '../../rules/annuity-codes';
import { ProductFamily } from '../../rules/product-family';
import { ContractDetailsService } from '../../state/contract-details.service';
import { numberIn } from '../../state/contract-from-route';
import { ContractPageOpenReevaluatedAmountModalInfo } from '../../state/contract.actions';
import { ContractFacade } from '../../state/contract.facade';
import { ContractBankComponent } from '../../widgets/bank-detail/contract-bank.component';
import { ManageBlockComponent } from '../../widgets/manage-block/manage-block.component';
import { otherRequest } from '../../widgets/manage-block/manage-item';

/** One value, or two side by side. "-" stands for those that are missing. */
interface Row {
  labels: string[];
  values: (string | undefined)[];
  open?: () => void;
}

const BENEFICIARY = 'BN';

/** Fifteen digits read as "1 54 03 64 102 047 31". */
const groupedDigits = (number = '') => number.replace(/(\d)(\d\d)(\d\d)(\d\d)(\d{3})(\d{3})(\d\d)/, '$1 $2 $3 $4 $5 $6 $7');

/** What the annuity is today, where it is paid to, and what can be asked about it. */
@Component({
  selector: 'ecl-annuity-detail-section',
  imports: [ContractBankComponent, ManageBlockComponent, SectionComponent, TranslatePipe],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './annuity-detail.section.scss',
  templateUrl: './annuity-detail.section.html',
})
export class AnnuityDetailSectionComponent {
  private readonly facade = inject(ContractFacade);
  private readonly store = inject(Store);
  private readonly tracking = inject(TrackingService);
  private readonly translate = inject(TranslateService);

  private readonly text = (key: string, values: Record<string, unknown>): string => this.translate.instant(key, values) as string;

  protected readonly today = String(CalendarDate.today());
  protected readonly number = numberIn(inject(ActivatedRoute).snapshot, 'annuityNumber');
  private readonly detail = this.facade.annuityDetailByNumberSnapshot(this.number);
  protected readonly rows = this.detail ? this.rowsOf(this.detail) : [];
  protected readonly nextTransfer = this.nextTransferOf(this.detail);

  private readonly annuity = this.facade.annuityByNumberSnapshot(this.number);
  protected readonly manageItems = this.annuity
    ? [
        ...inject(ContractDetailsService).getFormsItemsForAnnuity(FAST_FORMS_BY_PRODUCT_FAMILY.rentes?.management, this.annuity),
        otherRequest('', ProductFamily.RENTES, this.annuity.idRentier ?? '', 'annuity.otherActs'),
      ]
    : [];

  private rowsOf(detail: AnnuityDetail): Row[] {
    const { montantDernierReglement: lastPayment, quotePart = '0', tauxReversion: rate } = detail;
    const label = (name: string) => `contract.annuity.${name}`;
    const isBeneficiary = detail.role === BENEFICIARY;
    const share = isBeneficiary ? `${shortNumber(Number(quotePart))} %` : lastPayment && euro(lastPayment);
    return [
      { labels: [label('origin.contract'), label('annuitant.number')], values: [detail.numeroContrat, detail.numeroRentier] },
      { labels: [label('social.security.number')], values: [groupedDigits(detail.numeroSS)] },
      { labels: [label('subscription.date')], values: [shortDate(detail.dateEffetContrat)] },
      { labels: [label('effective.date'), label('end.date')], values: [shortDate(detail.dateEffetRente), shortDate(detail.dateFinRente)] },
      { labels: [label('amount.revalued')], values: [revaluedAmount(detail, this.text)], open: () => this.explainAmount() },
      {
        labels: [label('periodicity'), label(isBeneficiary ? 'quote.part' : 'last.net.payment')],
        values: [periodicityOf(detail), share || undefined],
      },
      { labels: [label('reversion.option')], values: [rate ? this.text(label('reversion.rate.value'), { rate }) : undefined] },
      { labels: [label('survivor.beneficiary')], values: [detail.nomPrenomBeneficiaire] },
      { labels: [label('payment.mode')], values: [detail.libelleModeReglement || AnnuityPaymentMethod[detail.modePaiement ?? '']] },
    ];
  }

  private nextTransferOf(detail: AnnuityDetail | undefined): string | undefined {
    const day = CalendarDate.read(detail?.dateProchaineEcheance);
    return day && !isSuspendedAnnuity(detail) ? this.text('contract.annuity.date.next.transfer', { transferDate: String(day) }) : undefined;
  }

  private explainAmount(): void {
    this.tracking.sendTrackEvent('contract.annuity.reevaluated.modal.open');
    this.store.dispatch(new ContractPageOpenReevaluatedAmountModalInfo());
  }
}
