/*
 * Demonstrates the frame, section, management and guarantee blocks with fixed data, without a
 * store or a route. The sample contract goes through contractCard and contractTabs, the same rules
 * that real pages use. The frame and the page share the `tab` signal by two-way binding, and its
 * value decides which blocks are rendered. The handlers do nothing, so a tap on a row or an item
 * has no effect beyond the blocks themselves.
 */
import { Component, signal } from '@angular/core';
import { contractCard } from '../../rules/contract-card';
import { ContractTabId, contractTabs } from '../../rules/contract-tabs';
import type { ManageItem } from '../../rules/manage-item';
import { ContractFrameComponent } from '../../widgets/contract-frame/contract-frame.component';
import { GuaranteeRow, GuaranteeRowsComponent } from '../../widgets/guarantees/guarantee-rows.component';
import { ManageBlockComponent } from '../../widgets/manage-block/manage-block.component';
import { AccordionGroupDirective } from 'app/shell/blocks/accordion/accordion.directives';
import { InfoLine, InfoLinesComponent } from 'app/shell/blocks/info-lines/info-lines.component';
import { SectionComponent } from 'app/shell/blocks/section/section.component';

/**
 * Has no type of its own; its shape is checked where it is passed to contractCard and
 * contractTabs, so a field they require must be added here.
 */
const CONTRACT = {
  numero: '0041730016',
  actif: true,
  systemeOrigine: '10',
  libelle1Contrat: 'ecl-contract-frame',
  categorieFamille: { familleProduit: 'habitation', libelleProduitTranscode: 'Formule Confort' },
};

/** Example of a contract's page, with the blocks that most product families use. */
@Component({
  selector: 'ecl-contract-example',
  imports: [
    AccordionGroupDirective,
    ContractFrameComponent,
    GuaranteeRowsComponent,
    InfoLinesComponent,
    ManageBlockComponent,
    SectionComponent,
  ],
  template: `
    <ecl-contract-frame [card]="card" [tabs]="tabs" [(tab)]="tab">
      @if (tab() === 'guaranties') {
        <ecl-guarantee-rows eclAccordionGroup [rows]="guarantees" />
      } @else {
        <ecl-section heading="contract.infos">
          <ecl-info-lines [lines]="lines" />
        </ecl-section>
        <ecl-manage-block [items]="items" />
      }
    </ecl-contract-frame>
  `,
})
export class ContractExamplePage {
  protected readonly card = contractCard(CONTRACT);
  /**
   * Starts undefined, so the template takes its else branch and shows the information until the
   * frame sets 'guaranties'.
   */
  protected readonly tab = signal<ContractTabId | undefined>(undefined);
  /**
   * Built once, as the contract is constant. The id 'guaranties' must stay equal to the one the
   * template compares with.
   */
  protected readonly tabs = contractTabs(CONTRACT, { key: 'mrh', words: 'mon_assurance_habitation', isOnePage: true }, [
    'contract',
    'guaranties',
  ]);
  /**
   * The first row shows a second label and value beside the first; the second row has an
   * explanation handler.
   */
  protected readonly lines: InfoLine[] = [
    { label: 'contract.date.effective', value: '15/09/2018', beside: { label: 'contract.date.echeance', value: '15 septembre' } },
    { label: 'contract.annual.cotisation', value: '318,60 €', explain: () => undefined },
  ];
  /**
   * One item leaves out the icon and the other sets its own, so both forms can be seen.
   */
  protected readonly items: ManageItem[] = [
    { label: 'contract.sinister.follow', open: () => undefined },
    { label: 'contract.otherActs', icon: 'g06-my-claims', open: () => undefined },
  ];
  /**
   * Covers both states: an active guarantee with a paragraph and an amount, and an inactive one
   * with a warning and no content. `trackParams` is empty, as there is nothing to name for
   * analytics.
   */
  protected readonly guarantees: GuaranteeRow[] = [
    { title: 'ecl-guarantee-rows', icon: 'a01-fire', isActive: true, paragraphs: ['…'], amounts: ['1 500 €'], trackParams: {} },
    {
      title: 'Bris de glace',
      icon: 'a13-glass-insurance',
      isActive: false,
      warning: 'contract.guarantee.ended',
      paragraphs: [],
      amounts: [],
      trackParams: {},
    },
  ];
}
