/*
 * Shows one example document at a time and lets the user switch between them with a dropdown. The
 * list, the texts and the tracking prefix come in as inputs, and computed signals derive the
 * dropdown entries and the visible picture from them. A selection only stores the id of a
 * document; the picture and its name follow from that.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, inject, input, signal } from '@angular/core';
import { Router } from '@angular/router';
import { IonModalToken } from '@ionic/angular';
import { getLastChildFromRouteUrl } from 'app/core/formats/string-utils';
import { translator } from 'app/core/i18n/translator';
import { TrackingService } from 'app/core/tracking/tracking.service';
import { ModalComponent } from 'app/shell/frames/modal/modal.component';
import { SharedModule } from 'app/shell/shared.module';
import { type DocumentExample, LOGIN_EXAMPLES } from '../rules/document-examples';

/** Modal that shows where to find a number or the login on the insurer's documents. */
@Component({
  selector: 'ecl-document-example-helper',
  imports: [ModalComponent, SharedModule],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './document-example-helper.modal.scss',
  template: `
    <ecl-modal [isAccountProcessModal]="true" [title]="modalTitle() | translate" (closeButtonClicked)="dialog.dismiss(undefined, 'close')">
      <p [innerHTML]="modalText() | translate | safeHtml"></p>
      <lx-input-field-dropdown
        label="Document"
        [elementList]="documentTypesElements()"
        [value]="selectedDocExample().docName | translate"
        [trackEventClick]="events() + 'list'"
        (update)="updateSelectedDoc($any($event).detail.value.key)"
      />
      <picture>
        <source media="(min-width: 768px)" [srcset]="selectedDocExample().docImagePathSize_L" />
        <img [src]="selectedDocExample().docImagePathSize_S" [alt]="selectedDocExample().docName | translate" />
      </picture>
      <lx-primary-button eclAction="popin.helper.button.ok" (buttonClicked)="dialog.dismiss()" />
    </ecl-modal>
  `,
})
export class DocumentExampleHelperModal {
  private readonly tracking = inject(TrackingService);

  /**
   * The close button dismisses with the role `close` and the main button without a role, so the
   * opener can tell them apart.
   */
  protected readonly dialog = inject(IonModalToken);

  readonly docExamplesList = input<DocumentExample[]>(LOGIN_EXAMPLES);
  /** Translation keys of the title and the text. */
  readonly modalTitle = input('');
  readonly modalText = input('');
  /** Prefix of the analytics events; empty on the login page. */
  readonly process = input('');

  private readonly text = translator();
  /**
   * Read once at creation, without the query, so that parameters of the URL don't get into the
   * event names.
   */
  private readonly page = getLastChildFromRouteUrl(inject(Router).url.split('?')[0]);
  /**
   * With the process `a` and the page `b` this gives `a.b.helper.popin.clic.on.`, to which `list`
   * or the id of a document is added.
   */
  protected readonly events = computed(() => `${this.process()}.${this.page}.helper.popin.clic.on.`);
  /**
   * The key is the id that `updateSelectedDoc` gets back from the dropdown.
   */
  protected readonly documentTypesElements = computed(() =>
    this.docExamplesList().map(({ docId, docName }) => ({ titleUp: this.text(docName), key: docId })),
  );
  private readonly chosen = signal<string | undefined>(undefined);
  /**
   * Falls back to the first example until something is chosen, and also if the list no longer has
   * the chosen id. The template reads the result without a check, so the list needs at least one
   * entry.
   */
  protected readonly selectedDocExample = computed(
    () => this.docExamplesList().find(({ docId }) => docId === this.chosen()) ?? this.docExamplesList()[0],
  );

  protected updateSelectedDoc(docId: string): void {
    this.tracking.sendTrackEvent(this.events() + docId);
    this.chosen.set(docId);
  }
}
