/*
 * Tests that a failed opening doesn't block the next one, and what becomes of its message. The
 * same opener serves both taps: the first request fails, the second delivers a PDF.
 */
import { TestBed } from '@angular/core/testing';
import { firstValueFrom, of, throwError, toArray } from 'rxjs';
import { ShowStickyBox } from 'app/core/feedback/sticky-box.actions';
import { testApp } from 'app/testing/test-app';
import { documentOpener } from './document-opener';
import { FileUtilsService } from './file-utils.service';

describe('documentOpener', () => {
  const pdf = new Blob(['%PDF-1.4']);

  it.each([
    ['closes the message about the first attempt', undefined],
    ['leaves a newer message open', 'fast.form.confirmation.text'],
  ])('after a failure, a second tap opens the document and %s', async (_, newer) => {
    const openForPreviewBlobData = vi.fn(async () => undefined);
    const files = { openBlankTab: () => null, closeCurrentTabHandle: () => undefined, openForPreviewBlobData };
    const app = testApp({ providers: [{ provide: FileUtilsService, useValue: files }] });
    const open = TestBed.runInInjectionContext(() => documentOpener('test'));
    // `toArray` emits once at the end, so the promise also resolves if the stream completes
    // without a value; `firstValueFrom` alone would reject then.
    const tap = (request = of(pdf)) => firstValueFrom(open(request, 'a.pdf').pipe(toArray()));

    await tap(throwError(() => new Error('The connection is lost')));
    expect(app.message()).toBe('app.error.default.technical.message');
    if (newer) app.store.dispatch(new ShowStickyBox({ text: newer }));
    await tap();
    expect(openForPreviewBlobData).toHaveBeenCalled();
    // The newer message isn't green either, so the opener dispatches HideSeenStickyBox in both
    // cases.
    expect(app.message()).toBe(newer);
  });
});
