import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, inject, input, signal } from '@angular/core';
import { Router } from '@angular/router';
import { IonModalToken } from '@ionic/angular';
import { getLastChildFromRouteUrl } from 'app/core/formats/string-utils';
import { TrackingService } from 'app/core/tracking/tracking.service';
import { ModalComponent } from 'app/shell/frames/modal/modal.component';
import { SharedModule } from 'app/shell/shared.module';
import { type DocumentExample, LOGIN_EXAMPLES } from '../rules/document-examples';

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
        <select (click)="track('list')" (change)="updateSelectedDoc($event)">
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

  readonly docExamplesList = input<DocumentExample[]>(LOGIN_EXAMPLES);
  /** Translation keys. */
  readonly modalTitle = input('');
  readonly modalText = input('');
  /** How the keys of its events begin; empty for the login page. */
  readonly process = input('');

  private readonly chosen = signal<string | undefined>(undefined);
  protected readonly selectedDocExample = computed(
    () => this.docExamplesList().find(({ docId }) => docId === this.chosen()) ?? this.docExamplesList()[0],
  );

  protected updateSelectedDoc({ target }: Event): void {
    const { value } = target as HTMLSelectElement;
    this.track(value);
    this.chosen.set(value);
  }

  protected track(deed: string): void {
    const page = getLastChildFromRouteUrl(this.router.url.split('?')[0]);
    this.tracking.sendTrackEvent(`${this.process()}.${page}.helper.popin.clic.on.${deed}`);
  }
}
