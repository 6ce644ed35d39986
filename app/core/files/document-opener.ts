import { inject } from '@angular/core';
import { Observable, catchError, concatMap, defer, finalize } from 'rxjs';
import { failureReporter } from 'app/core/state/report-failure';
import { showingLoader } from 'app/core/state/with-loader';
import { checkPdf } from './check-pdf';
import { FileUtilsService } from './file-utils.service';

type OpenDocument = (request: Observable<Blob>, fileName: string) => Observable<unknown>;

/**
 * How a state shows a PDF that a customer tapped: the loader covers the screen until the file has come or the customer leaves the page, and
 * a failure is told.
 * `private readonly openDocument = documentOpener('health.state')`, and in the action
 * `return this.openDocument(this.api.getCard(id), 'carte.pdf');`
 */
export function documentOpener(source: string): OpenDocument {
  const files = inject(FileUtilsService);
  const withLoader = showingLoader();
  const reportFailure = failureReporter(source);
  return (request, fileName) =>
    defer(() => {
      // A browser lets a page open a tab only at the tap.
      const tab = files.openBlankTab();
      let hasFile = false;
      return withLoader(request.pipe(concatMap(checkPdf))).pipe(
        concatMap((file) => {
          hasFile = true;
          return files.openForPreviewBlobData(file, fileName, undefined, tab);
        }),
        catchError(reportFailure('document', 'The document cannot be opened')),
        finalize(() => !hasFile && files.closeCurrentTabHandle(tab)),
      );
    });
}
