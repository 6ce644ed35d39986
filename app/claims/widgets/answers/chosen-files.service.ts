import { Injectable, computed, inject, signal } from '@angular/core';
import { Actions, Store, ofActionDispatched } from '@ngxs/store';
import { lastValueFrom } from 'rxjs';
import type { ClaimDocumentType, ClaimFileToUpload, UploadedClaimDocument } from 'app/claims/rules/claim-declaration';
import { UpdateClaimDeclaration, UpdateDeclarationFromCustomerInfoPage, UploadClaimFiles } from 'app/claims/state/claims.actions';
import { ClaimsState } from 'app/claims/state/claims.state';
import { ChangeStickyBoxHiddenProperty, ShowStickyBox } from 'app/core/feedback/sticky-box.actions';
import { ClearCustomerData } from 'app/core/state/clear-customer-data';
import { AttachmentService } from 'app/shell/attachments/attachment.service';

/** A file of the declaration; one that was sent before a reload of the page is known by its name alone. */
export interface ChosenFile {
  documentType: ClaimDocumentType;
  name: string;
  file?: File;
}

/** The files that a customer adds to a declaration. They stay until another one begins, whatever becomes of the page or of a post. */
@Injectable({ providedIn: 'root' })
export class ChosenFilesService {
  private readonly attachments = inject(AttachmentService);
  private readonly store = inject(Store);

  private readonly sentBefore = signal(this.documents);
  private readonly chosen = signal<ClaimFileToUpload[]>([]);
  private hasChanged = false;
  private checked: Promise<unknown> = Promise.resolve();
  /** Another one for each declaration: what is still under way for the last one must not reach the next. */
  private declaration = {};

  readonly list = computed((): ChosenFile[] => [
    ...this.sentBefore().map(({ documentType, orboxData: { name } }) => ({ documentType, name })),
    ...this.chosen().map(({ documentType, file }) => ({ documentType, name: file.name, file })),
  ]);

  constructor() {
    inject(Actions)
      .pipe(ofActionDispatched(UpdateClaimDeclaration, ClearCustomerData))
      .subscribe(() => this.forget());
  }

  private get documents(): UploadedClaimDocument[] {
    return this.store.selectSnapshot(ClaimsState.currentDeclaration)?.documents ?? [];
  }

  /** One file after the other, as each counts for the limits of the next. Why an earlier choice was refused is of no more use. */
  add(files: readonly File[], documentType: ClaimDocumentType): void {
    this.store.dispatch(new ChangeStickyBoxHiddenProperty(true));
    const { declaration } = this;
    for (const file of files) this.checked = this.checked.then(() => this.take(file, documentType, declaration));
  }

  remove({ documentType, name, file }: ChosenFile): void {
    this.hasChanged = true;
    if (file) this.chosen.update((all) => all.filter((each) => each.file !== file));
    else this.sentBefore.update((all) => all.filter((each) => each.documentType !== documentType || each.orboxData.name !== name));
  }

  /** Sends what has been chosen since the last time; fails when a file can't be sent, or the declaration is given up meanwhile. */
  async send(): Promise<readonly UploadedClaimDocument[]> {
    const { declaration } = this;
    await this.checked;
    const files = this.hasChanged ? this.chosen() : [];
    if (files.length) await lastValueFrom(this.store.dispatch(new UploadClaimFiles(files)));
    if (declaration !== this.declaration) throw new Error('The declaration was given up');
    if (this.hasChanged) {
      const documents = [...this.sentBefore(), ...(files.length ? this.documents : [])];
      this.store.dispatch(new UpdateDeclarationFromCustomerInfoPage({ declaration: { documents } }));
      this.hasChanged = false;
    }
    return this.documents;
  }

  private async take(file: File, documentType: ClaimDocumentType, declaration: object): Promise<void> {
    const attached = this.list().map((each) => ({ documentType: each.documentType, file: each.file ?? file }));
    const outcome = await this.attachments.check(file, documentType, attached);
    if (declaration !== this.declaration) return;
    if (outcome instanceof File) {
      this.hasChanged = true;
      this.chosen.update((all) => [...all, { documentType, file: outcome }]);
    } else {
      const options = outcome.options && { timerOn: true, timer: 3000 };
      this.store.dispatch(new ShowStickyBox(outcome, options));
    }
  }

  private forget(): void {
    this.declaration = {};
    this.chosen.set([]);
    this.sentBefore.set([]);
    this.hasChanged = false;
  }
}
