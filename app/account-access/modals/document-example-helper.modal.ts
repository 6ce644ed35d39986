import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, inject, input, signal } from '@angular/core';
import { Router } from '@angular/router';
import { IonModalToken } from '@ionic/angular';
import { getLastChildFromRouteUrl } from 'app/core/formats/string-utils';
import { TrackingService } from 'app/core/tracking/tracking.service';
import { ModalComponent } from 'app/shell/frames/modal/modal.component';
import { SharedModule } from 'app/shell/shared.module';

/** A document on which a number or an identifier is printed. */
export interface DocumentExample {
  docId: string;
  docImagePathSize_L: string;
  docImagePathSize_S: string;
  /** Translation key. */
  docName: string;
}

/** Shows where a number stands on the insurer's documents. */
@Component({
  selector: 'ecl-document-example-helper',
  imports: [ModalComponent, SharedModule],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './document-example-helper.modal.scss',
  template: `
    <ecl-modal [isAccountProcessModal]="true" [title]="modalTitle() | translate" (closeButtonClicked)="dialog.dismiss(undefined, 'close')">
      <p [innerHTML]="modalText() | translate | safeHtml"></p>
      <label>
        Document
        <select (change)="updateSelectedDoc($event)">
          @for (document of docExamplesList(); track document.docId) {
            <option [value]="document.docId">{{ document.docName | translate }}</option>
          }
        </select>
      </label>
      <picture>
        <source media="(min-width: 768px)" [srcset]="selectedDocExample().docImagePathSize_L" />
        <img [src]="selectedDocExample().docImagePathSize_S" [alt]="selectedDocExample().docName | translate" />
      </picture>
      <lx-primary-button eclAction="popin.helper.button.ok" (buttonClicked)="dialog.dismiss()" />
    </ecl-modal>
  `,
})
export class DocumentExampleHelperModal {
  private readonly router = inject(Router);
  private readonly tracking = inject(TrackingService);

  protected readonly dialog = inject(IonModalToken);

  readonly docExamplesList = input.required<DocumentExample[]>();
  /** Translation keys. */
  readonly modalTitle = input('');
  readonly modalText = input('');

  private readonly chosen = signal<string | undefined>(undefined);
  protected readonly selectedDocExample = computed(
    () => this.docExamplesList().find(({ docId }) => docId === this.chosen()) ?? this.docExamplesList()[0],
  );

  protected updateSelectedDoc({ target }: Event): void {
    const { value } = target as HTMLSelectElement;
    this.tracking.sendTrackEvent(`.${getLastChildFromRouteUrl(this.router.url.split('?')[0])}.helper.popin.clic.on.${value}`);
    this.chosen.set(value);
  }
}
