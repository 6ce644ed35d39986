import { Injectable, inject } from '@angular/core';
import { Actions, Store, ofActionSuccessful } from '@ngxs/store';
import { filter, lastValueFrom, merge, skip } from 'rxjs';
import type { ClaimDocumentType, UploadedClaimDocument } from 'app/claims/rules/claim-declaration';
import { UpdateDeclarationFromCustomerInfoPage, UploadClaimFiles } from 'app/claims/state/claims.actions';
import { ClaimsState } from 'app/claims/state/claims.state';
import { ClearCustomerData } from 'app/core/state/clear-customer-data';
import { CLAIM_LIMITS } from 'app/shell/attachments/attachment-limits';
import { type Attachment, AttachmentList } from 'app/shell/attachments/attachment-list';

/** The files that a customer adds to a declaration. They stay with its event, whatever becomes of the page or of a post. */
@Injectable({ providedIn: 'root' })
export class ChosenFilesService {
  private readonly store = inject(Store);

  readonly attachments = new AttachmentList<ClaimDocumentType>(CLAIM_LIMITS);
  readonly list = this.attachments.files;
  /** The list as the declaration has it. */
  private known!: readonly Attachment<ClaimDocumentType>[];
  private sentBefore = new Map<Attachment<ClaimDocumentType>, UploadedClaimDocument>();
  /** Another one for each event. */
  private declaration = {};

  constructor() {
    this.begin(this.documents);
    // Who logs in again after their session has run out finds the declaration, and its files with it.
    const cleared$ = inject(Actions).pipe(
      ofActionSuccessful(ClearCustomerData),
      filter(() => !this.store.selectSnapshot(ClaimsState.currentDeclaration)),
    );
    merge(cleared$, this.store.select(ClaimsState.event).pipe(skip(1))).subscribe(() => this.begin(this.documents));
  }

  private get documents(): readonly UploadedClaimDocument[] {
    return this.store.selectSnapshot(ClaimsState.currentDeclaration)?.documents ?? [];
  }

  add(files: readonly File[], documentType: ClaimDocumentType): void {
    this.attachments.add(files, documentType);
  }

  remove(attachment: Attachment<ClaimDocumentType>): void {
    this.attachments.remove(attachment);
  }

  /**
   * Sends the list anew when it has changed; fails when a file can't be sent, or the declaration is given up meanwhile. Nothing is sent when
   * the customer has left the section, or a file has just been refused: they read why, and may choose another one.
   */
  async send(isGivenUp = () => false): Promise<readonly UploadedClaimDocument[] | undefined> {
    const { declaration } = this;
    if (!(await this.attachments.settled) || isGivenUp()) return undefined;
    const list = this.list();
    if (list !== this.known) {
      const sentBefore = list.flatMap((attachment) => this.sentBefore.get(attachment) ?? []);
      const files = list.flatMap(({ documentType, file }) => (file ? { documentType, file } : []));
      await lastValueFrom(this.store.dispatch(new UploadClaimFiles(files)));
      if (declaration !== this.declaration) throw new Error('The declaration was given up');
      const documents = [...sentBefore, ...this.documents];
      this.store.dispatch(new UpdateDeclarationFromCustomerInfoPage({ declaration: { documents } }));
      this.known = list;
    }
    if (declaration !== this.declaration) throw new Error('The declaration was given up');
    return this.documents;
  }

  private begin(documents: readonly UploadedClaimDocument[]): void {
    this.declaration = {};
    this.sentBefore = new Map(
      documents.map((document) => [{ documentType: document.documentType, name: document.orboxData.name }, document]),
    );
    this.attachments.restart([...this.sentBefore.keys()]);
    this.known = this.list();
  }
}
