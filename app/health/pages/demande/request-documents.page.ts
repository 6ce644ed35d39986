/*
 * Keeps the chosen files in an `AttachmentList`, each with the slot under which it is listed, and
 * carries them to and from the request in the state. The constructor fills the list from the
 * stored documents. Leaving the page stores them by `place`, whereas `submit` stores them by
 * `type` just before sending. The two differ only for files whose own slot is no longer asked for.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, inject } from '@angular/core';
import { FormControl } from '@angular/forms';
import { Store } from '@ngxs/store';
import { translator } from 'app/core/i18n/translator';
import { AddFilesComponent } from 'app/shell/attachments/add-files.component';
import { HEALTH_LIMITS } from 'app/shell/attachments/attachment-limits';
import { AttachmentList } from 'app/shell/attachments/attachment-list';
import { AttachmentsComponent } from 'app/shell/attachments/attachments.component';
import { FormFieldsComponent } from 'app/shell/blocks/form-fields/form-fields.component';
import { SCREEN_IMPORTS } from 'app/shell/screen-imports';
import { commentField } from './comment-field';
import { currentRequest, keepOnLeaving } from './request-flow';

/** Asks for the documents that a request needs, then sends the request. */
@Component({
  selector: 'ecl-health-request-documents-page',
  imports: [AddFilesComponent, AttachmentsComponent, FormFieldsComponent, SCREEN_IMPORTS],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styles: `
    .slot {
      display: grid;
      grid-template-columns: minmax(0, 1fr);
    }

    lx-suggestion-card {
      --shadow-1: none;
    }
  `,
  template: `
    <h1>{{ 'health.request.step.uploadDocuments.name' | translate }}</h1>
    <div class="sheet">
      <lx-suggestion-card
        icon="f40-light-bulb"
        [description]="'health.request.step.uploadDocuments.info.title' | translate: { requestType }"
        [alert]="'health.request.step.uploadDocuments.info.description' | translate"
        [whiteBackground]="true"
        [noWidthLimit]="true"
        [isEllipsisActive]="false"
        [isEllipsisActiveOnDescription]="false"
        [pointer]="false"
      />
      @for (slot of slots; track slot.type) {
        <div class="slot">
          <ecl-add-files
            [fieldId]="'document-type_' + $index"
            [label]="slot.label"
            [mark]="slot.isRequired ? '*' : undefined"
            [tracking]="current.tracking + '.documents.' + slot.type"
            (chosen)="files.add($event, slot)"
          />
          <ecl-attachments [list]="files" [documentType]="slot" [tracking]="current.tracking + '.document.delete'" />
        </div>
      }
      <p>* {{ 'health.request.step.uploadDocuments.document.mandatoryDocuments' | translate }}</p>
      @if (!current.flow.steps.nature) {
        <ecl-form-fields [fields]="[comment]" />
      }
      <lx-primary-button
        eclAction="health.request.step.uploadDocuments.submitButton"
        [tracking]="current.tracking + '.send'"
        [disabled]="!isValid()"
        (buttonClicked)="submit()"
      />
    </div>
  `,
})
export class HealthRequestDocumentsPage {
  private readonly store = inject(Store);
  private readonly text = translator();
  protected readonly current = currentRequest();

  protected readonly requestType = this.text(`health.request.type.${this.current.flow.tracking}`);
  /** `place` is the type for which a file was chosen, while `type` is the one under which it is listed and sent. */
  protected readonly slots = this.current.flow
    .documents(this.current.request())
    .map((slot) => ({ ...slot, label: this.text(slot.label), place: slot.type }));
  protected readonly files = new AttachmentList<(typeof this.slots)[number]>(HEALTH_LIMITS);
  /**
   * Starts with the stored comment. The template shows this field only in a flow without a
   * `nature` step; in the other flow, `save` writes the same comment back unchanged.
   */
  protected readonly comment = commentField(
    new FormControl(this.current.request().comment, { nonNullable: true }),
    'quotation.request.step2.comment',
  );

  /** Not valid while a chosen file is still being checked or made smaller: the request would be sent without it. */
  protected readonly isValid = computed(() => {
    // At least one file is needed, even if no slot is required. The check goes by `type`, so a
    // file moved to the last slot counts for that slot and not for its old one.
    const types = this.files.files().map(({ documentType }) => documentType.type);
    return (
      types.length > 0 && !this.files.pending().length && this.slots.every(({ isRequired, type }) => !isRequired || types.includes(type))
    );
  });

  constructor() {
    const { documents = [] } = this.current.request();
    // After a change of the kind of care, documents of a type that isn't asked for any more are other documents. If the customer changes it
    // back, they are in their places again.
    const slotOf = (place: number) => this.slots.find(({ type }) => type === place) ?? { ...this.slots.at(-1)!, place };
    // The request stores only the number of a type, so each document is matched with a slot again.
    // One whose type has gone takes the last slot's `type` and label but keeps its own number as
    // `place`.
    this.files.restart(
      documents.map(({ documentType, document: file }) => ({ documentType: slotOf(documentType), name: file.name, file })),
    );
    // Storing by `type` here would lose the original places for good.
    keepOnLeaving(this.current, () => this.save('place'));
  }

  /**
   * The answers go into the request first, as the action that sends it carries no documents
   * itself. If the customer leaves while the request is still unsent, the places are stored again
   * over the types.
   */
  protected submit(): void {
    if (!this.isValid()) return;
    this.store.dispatch(this.save('type'));
    this.store.dispatch(this.current.flow.send());
  }

  /**
   * Only builds the action; `submit` and `keepOnLeaving` dispatch it.
   */
  private save(by: 'place' | 'type'): object {
    const documents = this.files.files().map(({ documentType, file }) => ({ documentType: documentType[by], document: file! }));
    return this.current.flow.saveDocuments({ documents, comment: this.comment.control.value as string });
  }
}
