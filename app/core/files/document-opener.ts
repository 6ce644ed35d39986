import { inject } from '@angular/core';
import { Store } from '@ngxs/store';
import { Observable, catchError, concatMap, defer, finalize } from 'rxjs';
import { HideSeenStickyBox } from 'app/core/feedback/sticky-box.actions';
import { StickyBoxState } from 'app/core/feedback/sticky-box.state';
import { failureReporter } from 'app/core/state/report-failure';
import { showingLoader } from 'app/core/state/with-loader';
import { checkPdf } from './check-pdf';
import { FileUtilsService } from './file-utils.service';

type OpenDocument = (request: Observable<Blob>, fileName: string) => Observable<unknown>;

/**
 * Returns a function that opens a PDF after a tap. The loader covers the screen until the file is there or the customer leaves the page; a
 * failure shows a message, which closes with the next attempt.
 * In a state: `private readonly openDocument = documentOpener('prevoyance.state')`, and in the action `return
 * this.openDocument(this.api.getPrevoyancePaymentDocument(contractNumber, fileNumber, paymentId), 'reglement.pdf');`
 */
export function documentOpener(source: string): OpenDocument {
  const files = inject(FileUtilsService);
  const withLoader = showingLoader();
  const reportFailure = failureReporter(source)('document', 'The document cannot be opened');
  const store = inject(Store);
  return (request, fileName) =>
    defer(() => {
      // Browsers only let a page open a tab during the tap.
      const tab = files.openBlankTab();
      let hasFile = false;
      // The message may be about a document that couldn't be opened. A success never is.
      if (!store.selectSnapshot(StickyBoxState.stickyBox).green) store.dispatch(new HideSeenStickyBox());
      return withLoader(request.pipe(concatMap(checkPdf))).pipe(
        concatMap((file) => {
          hasFile = true;
          return files.openForPreviewBlobData(file, fileName, undefined, tab);
        }),
        catchError(reportFailure),
        finalize(() => !hasFile && files.closeCurrentTabHandle(tab)),
      );
    });
}
