import { Injectable, inject } from '@angular/core';
import { Actions, Store, ofActionSuccessful } from '@ngxs/store';
import { filter, lastValueFrom, merge, skip } from 'rxjs';
import type { ClaimDocumentType, UploadedClaimDocument } from 'app/claims/rules/claim-declaration';
import { UpdateDeclarationFromCustomerInfoPage, UploadClaimFiles } from 'app/claims/state/claims.actions';
import { ClaimsState } from 'app/claims/state/claims.state';
import { ClearCustomerData } from 'app/core/state/clear-customer-data';
import { CLAIM_LIMITS } from 'app/shell/attachments/attachment-limits';
import { type Attachment, AttachmentList } from 'app/shell/attachments/attachment-list';

/**
 * Holds the files that the customer adds to a declaration. They are kept until another event is chosen or the declaration is discarded,
 * even if the page is left or a request fails.
 */
@Injectable({ providedIn: 'root' })
export class ChosenFilesService {
  private readonly store = inject(Store);

  readonly attachments = new AttachmentList<ClaimDocumentType>(CLAIM_LIMITS);
  readonly list = this.attachments.files;
  /** The list that was last stored in the declaration. */
  private known!: readonly Attachment<ClaimDocumentType>[];
  private sentBefore = new Map<Attachment<ClaimDocumentType>, UploadedClaimDocument>();
  /** Replaced by a new object each time the files are reset, so that an upload in progress notices the reset. */
  private declaration = {};

  constructor() {
    this.begin(this.documents);
    // A customer who logs in again after the session has expired gets the declaration back, so its files are kept, too.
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
   * Uploads the list if it has changed. Rejects if a file can't be sent or the declaration is cancelled meanwhile. Returns undefined and
   * sends nothing if the customer has left the section, or if a file has just been refused: the customer may then choose another one.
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
