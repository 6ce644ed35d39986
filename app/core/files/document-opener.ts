import { inject } from '@angular/core';
import { Store } from '@ngxs/store';
import { Observable, catchError, concatMap, defer, finalize } from 'rxjs';
import { ChangeStickyBoxHiddenProperty } from 'app/core/feedback/sticky-box.actions';
import { StickyBoxState } from 'app/core/feedback/sticky-box.state';
import { failureReporter } from 'app/core/state/report-failure';
import { showingLoader } from 'app/core/state/with-loader';
import { checkPdf } from './check-pdf';
import { FileUtilsService } from './file-utils.service';

type OpenDocument = (request: Observable<Blob>, fileName: string) => Observable<unknown>;

/**
 * Returns a function that opens a PDF after a tap. The loader covers the screen until the file is there or the customer leaves the page; a
 * failure shows a message, which closes when a later attempt succeeds.
 * In a state: `private readonly openDocument = documentOpener('prevoyance.state')`, and in the action `return
 * this.openDocument(this.api.getPrevoyancePaymentDocument(contractNumber, fileNumber, paymentId), 'reglement.pdf');`
 */
export function documentOpener(source: string): OpenDocument {
  const files = inject(FileUtilsService);
  const withLoader = showingLoader();
  const reportFailure = failureReporter(source)('document', 'The document cannot be opened');
  const store = inject(Store);
  // Each message has its own options, which identify it.
  const message = () => store.selectSnapshot(StickyBoxState.stickyBox);
  let failure: unknown;
  const handleFailure = (error: unknown) => {
    const former = message();
    // The message about a lost connection only comes at the end of the request.
    queueMicrotask(() => (failure = message() === former ? undefined : message()));
    return reportFailure(error);
  };
  return (request, fileName) =>
    defer(() => {
      // Browsers only let a page open a tab during the tap.
      const tab = files.openBlankTab();
      let hasFile = false;
      return withLoader(request.pipe(concatMap(checkPdf))).pipe(
        concatMap((file) => {
          hasFile = true;
          if (failure === message()) store.dispatch(new ChangeStickyBoxHiddenProperty(true));
          return files.openForPreviewBlobData(file, fileName, undefined, tab);
        }),
        catchError(handleFailure),
        finalize(() => !hasFile && files.closeCurrentTabHandle(tab)),
      );
    });
}
