/*
 * Tests the upload to the document box against a simulated back end. `firstValueFrom` subscribes
 * at once, which sends the request; only then can `expectOne` find it and `flush` answer it. The
 * promise is therefore awaited last: awaiting it earlier would block the test.
 */
import { HttpTestingController } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { firstValueFrom } from 'rxjs';
import { testApp } from 'app/testing/test-app';
import { OrboxApiService } from './orbox-api.service';

describe('OrboxApiService', () => {
  it.each([
    [{ _links: [{ href: 'https://orbox.example/1' }, { href: 'b' }] }, 'https://orbox.example/1'],
    [{ _links: [] }, null],
    [{}, null],
  ])('sends a file with its name; the answer %j contains the URL %s', async (links, href) => {
    testApp({ environment: { oapiUrl: 'https://oapi.example' } });
    const upload = firstValueFrom(TestBed.inject(OrboxApiService).upload(new File(['a'], 'facture.pdf')));
    const sent = TestBed.inject(HttpTestingController).expectOne('https://oapi.example/oapi-ws/api/orbox/v1/upload');
    expect(((sent.request.body as FormData).get('file') as File).name).toBe('facture.pdf');
    sent.flush({ originalName: 'facture.pdf', ref: 'R1', ...links });
    // The first link counts, and both an empty list and a missing one give null.
    expect(await upload).toMatchObject({ name: 'facture.pdf', ref: 'R1', href });
  });

  it.each([{}, null, []])('fails if the answer %j contains no stored document', async (answer) => {
    testApp({ environment: { oapiUrl: 'https://oapi.example' } });
    const upload = firstValueFrom(TestBed.inject(OrboxApiService).upload(new File(['a'], 'facture.pdf')));
    TestBed.inject(HttpTestingController).expectOne('https://oapi.example/oapi-ws/api/orbox/v1/upload').flush(answer);
    // No message is expected, so it stays open which check refuses the answer, that of its form or
    // that of the reference.
    await expect(upload).rejects.toThrow();
  });
});
