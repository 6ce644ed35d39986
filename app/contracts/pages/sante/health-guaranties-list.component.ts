/*
 * Loads and prepares the guarantees of the health contract in the current route. What is loaded
 * depends on a kind fixed when the component is created: staff, an "ani" contract, a "notAni"
 * contract, or none of these. The constructor then dispatches the action that matches, and the
 * results reach the template through selectors keyed by contract number. Guarantee groups and the
 * optical grid both come from the "ani" formula, while the other kind has its own signal.
 */
import { NgTemplateOutlet } from '@angular/common';
import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, inject } from '@angular/core';
import { Store } from '@ngxs/store';
import { FOOTNOTE_MARK_PATTERN } from 'app/core/area-constants';
import { ConvertNewlineCharToBrElementPipe, ConvertSuperscriptElementPipe } from 'app/core/formats/display.pipes';
import { isCollaboratorOrvantis } from 'app/customer/state/customer-info.selectors';
import { GetAniGuaranties, GetGuarantiesCollaboratorFile, GetNotAniGuaranties } from 'app/health/state/health.actions';
import { HealthState } from 'app/health/state/health.state';
import { AccordionRowComponent } from 'app/shell/blocks/accordion/accordion-row.component';
import { AccordionGroupDirective } from 'app/shell/blocks/accordion/accordion.directives';
import { RemarkComponent } from 'app/shell/blocks/remark/remark.component';
import { SectionComponent } from 'app/shell/blocks/section/section.component';
import { StateBoxComponent } from 'app/shell/blocks/state-box/state-box.component';
import { SCREEN_IMPORTS } from 'app/shell/screen-imports';
import { isActiveContract } from '../../rules/contract-helper';
import { getHealthGuarantyIconByKey } from '../../rules/guarantee-icons';
import { contractFromRoute } from '../../state/contract-from-route';
import { isHealthContractAniAffiliated, isHealthContractNotAniAffiliated } from '../../state/contract.selectors';

/**
 * The global flag makes replace remove every mark and match return them all. Avoid test or exec
 * with this shared object: with that flag they keep a position between calls.
 */
const MARKS = new RegExp(FOOTNOTE_MARK_PATTERN, 'g');

/** Shows the guarantees of a health contract. The insurer's own staff get a guide instead. */
@Component({
  selector: 'ecl-health-guaranties-list',
  imports: [
    SCREEN_IMPORTS,
    AccordionGroupDirective,
    AccordionRowComponent,
    ConvertNewlineCharToBrElementPipe,
    ConvertSuperscriptElementPipe,
    NgTemplateOutlet,
    RemarkComponent,
    SectionComponent,
    StateBoxComponent,
  ],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './health-guaranties-list.component.scss',
  templateUrl: './health-guaranties-list.component.html',
})
export class HealthGuarantiesListComponent {
  private readonly store = inject(Store);
  private readonly route = contractFromRoute();
  private readonly number = this.route.number;
  /**
   * Also true while there is no contract, not only when the contract is inactive.
   */
  protected readonly isEnded = computed(() => {
    const contract = this.route.contract();
    return !contract || !isActiveContract(contract);
  });

  /**
   * Read once from snapshots, so later changes in the store do not alter it, and the component has
   * to be created anew to get another kind. The staff test comes first and wins whatever the
   * contract is. The value is false when no case applies.
   */
  protected readonly kind = this.store.selectSnapshot(isCollaboratorOrvantis)
    ? 'staff'
    : this.store.selectSnapshot(isHealthContractAniAffiliated(this.number))
      ? 'ani'
      : this.store.selectSnapshot(isHealthContractNotAniAffiliated(this.number)) && 'notAni';

  private readonly formula = this.store.selectSignal(HealthState.aniGuaranties(this.number));
  protected readonly conditions = this.store.selectSignal(HealthState.aniGuarantiesConditions(this.number));
  protected readonly notAniGuaranties = this.store.selectSignal(HealthState.notAniGuaranties(this.number));
  protected readonly status = this.store.selectSignal(HealthState.guarantiesStatus(this.number));
  protected readonly opticalGrid = computed(() => this.formula()?.grilleOptique ?? []);

  /**
   * Splits each label into a title without footnote marks and the marks themselves, joined into
   * one string. Without marks, match returns null and marks becomes undefined. The icon and the
   * optical test use the full label, and the latter is case-sensitive: "OPTIQUE" matches,
   * "Optique" does not.
   */
  protected readonly groups = computed(() =>
    (this.formula()?.regroupement ?? []).map(({ libelle, niveauConventionnement }) => {
      const label = libelle ?? '';
      return {
        label,
        title: label.replace(MARKS, '').trim(),
        marks: label.match(MARKS)?.join(''),
        icon: `products/${getHealthGuarantyIconByKey(label)}`,
        isOptical: label.includes('OPTIQUE'),
        levels: niveauConventionnement ?? [],
      };
    }),
  );

  constructor() {
    this.load();
  }

  /**
   * Relies on kind, which is already set because field initialisers run before the constructor's
   * body. For staff, or when kind is false, nothing is dispatched.
   */
  protected load(): void {
    const contract = { contractNumber: this.number };
    if (this.kind === 'ani') this.store.dispatch(new GetAniGuaranties(contract));
    if (this.kind === 'notAni') this.store.dispatch(new GetNotAniGuaranties(contract));
  }

  /**
   * Fetches the staff guide only on request; load does not ask for it.
   */
  protected downloadPDFCollaborator(): void {
    this.store.dispatch(new GetGuarantiesCollaboratorFile());
  }
}
