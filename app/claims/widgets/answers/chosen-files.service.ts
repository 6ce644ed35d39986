import { Injectable, inject } from '@angular/core';
import { Actions, Store, ofActionSuccessful } from '@ngxs/store';
import { filter, lastValueFrom, merge, skip } from 'rxjs';
import type { ClaimDocumentType, UploadedClaimDocument } from 'app/claims/rules/claim-declaration';
import { UploadClaimFiles } from 'app/claims/state/claims.actions';
import { ClaimsState } from 'app/claims/state/claims.state';
import { ClearCustomerData } from 'app/core/state/clear-customer-data';
import { CLAIM_LIMITS } from 'app/shell/attachments/attachment-limits';
import { AttachmentList } from 'app/shell/attachments/attachment-list';

/**
 * Holds the files that the customer adds to a declaration. They are kept until another event is chosen or the declaration is discarded,
 * even if the page is left or a request fails.
 */
@Injectable({ providedIn: 'root' })
export class ChosenFilesService {
  private readonly store = inject(Store);

  readonly attachments = new AttachmentList<ClaimDocumentType>(CLAIM_LIMITS);
  /** Replaced by a new object each time the files are reset, so that `send` notices the reset. */
  private declaration = {};

  constructor() {
    this.begin();
    // A customer who logs in again after the session has expired gets the declaration back, so its files are kept, too.
    const cleared$ = inject(Actions).pipe(
      ofActionSuccessful(ClearCustomerData),
      filter(() => !this.store.selectSnapshot(ClaimsState.currentDeclaration)),
    );
    merge(cleared$, this.store.select(ClaimsState.event).pipe(skip(1))).subscribe(() => this.begin());
  }

  private get documents(): readonly UploadedClaimDocument[] {
    return this.store.selectSnapshot(ClaimsState.currentDeclaration)?.documents ?? [];
  }

  /**
   * Uploads the files that aren't sent yet. Rejects if one can't be sent or the declaration is cancelled meanwhile. Returns undefined and
   * sends nothing if the customer has left the section, or if a file has just been refused: the customer may then choose another one.
   */
  async send(isGivenUp = () => false): Promise<readonly UploadedClaimDocument[] | undefined> {
    const { declaration } = this;
    if (!(await this.attachments.settled) || isGivenUp()) return undefined;
    if (declaration !== this.declaration) throw new Error('The declaration was given up');
    await lastValueFrom(this.store.dispatch(new UploadClaimFiles(this.attachments.files())));
    return this.documents;
  }

  /** Lists the files that the declaration already has. Each brings its upload along, as its content is lost after a reload. */
  private begin(): void {
    this.declaration = {};
    this.attachments.restart(this.documents.map((document) => ({ ...document, name: document.orboxData.name })));
  }
}
