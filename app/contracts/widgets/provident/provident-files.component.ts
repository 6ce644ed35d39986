/*
 * Turns claim files into clickable rows, in the order that `orderedFiles` gives them, and hands
 * the chosen file to the parent. It neither loads files nor navigates: the parent supplies the
 * list and reacts to `opened`. Rows are tracked by file number, which should therefore be unique
 * within the list.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { SectionComponent } from 'app/shell/blocks/section/section.component';
import type { PrevoyanceFile } from '../../api/provident-records';
import { isOngoing, orderedFiles } from '../../rules/provident-lines';

/** Lists claim files with links to their pages. For companies, also shows the name of the insured person. */
@Component({
  selector: 'ecl-provident-files',
  imports: [SectionComponent, TranslatePipe],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  template: `
    <ecl-section>
      @for (file of ordered(); track file.numeroDossier) {
        <lx-list-item-black-title-1
          [componentText]="'contract.prevoyance.files.file' | translate: { file: file.numeroDossier }"
          [subtitle1]="
            hasAffiliates() ? ('contract.prevoyance.files.affiliate' | translate: { affiliate: file.nomPrenom ?? '-' }) : undefined
          "
          [subtitle2]="'contract.prevoyance.files.guaranty' | translate: { guaranty: file.familleDeGarantie ?? '-' }"
          [subtitle3]="'contract.prevoyance.files.eventDate' | translate: { date: file.dateDeSurvenanceDuSinistre ?? '-' }"
          [badgeActive]="true"
          [badgetitle]="'contract.prevoyance.files.' + (isOngoing(file) ? 'opened' : 'closed') | translate"
          [badgeBgColor]="isOngoing(file) ? 'green' : 'gray'"
          [iconActive]="true"
          icon="ios-arrow-forward"
          [pointer]="true"
          [padding]="true"
          (checkEvent)="opened.emit(file)"
        />
      }
    </ecl-section>
  `,
})
export class ProvidentFilesComponent {
  readonly files = input.required<readonly PrevoyanceFile[]>();
  /**
   * If false, the first subtitle is undefined, while guarantee and date keep the second and third
   * places.
   */
  readonly hasAffiliates = input(false);

  readonly opened = output<PrevoyanceFile>();

  /**
   * Sorted again only when the input receives another array; a change inside the same array goes
   * unnoticed.
   */
  protected readonly ordered = computed(() => orderedFiles(this.files()));
  /**
   * Decides both the text and the colour of the badge, so the two always agree.
   */
  protected readonly isOngoing = isOngoing;
}
