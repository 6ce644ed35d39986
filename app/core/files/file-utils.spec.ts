/*
 * Runs the file service with fakes for the phone, the tabs, the telemetry and the creation of
 * URLs, which record what they are given. `start` installs them and returns the records with the
 * service; a test then opens a file and compares the records. The same bytes serve as input and as
 * expected result, which shows that no step on the way alters the file.
 */
import { TestBed } from '@angular/core/testing';
import { provideTranslateService } from '@ngx-translate/core';
import type { Mock } from 'vitest';
import { DeviceService } from 'app/core/device/device.service';
import { WindowService } from 'app/core/device/window.service';
import { PLATFORM } from 'app/core/platform/platform-port';
import { TelemetryService } from 'app/core/telemetry/telemetry.service';
import { FileUtilsService } from './file-utils.service';

/** Bytes that aren't valid UTF-8, so that reading them as a text would change them. */
const BYTES = [0x25, 0x50, 0x44, 0x46, 0xff, 0xfe, 0x00, 0x80, 0xc3];
const BASE64 = btoa(String.fromCharCode(...BYTES));
const PDF = { type: 'application/pdf' };

describe('FileUtilsService', () => {
  function start({ isApp = false, isSamsung = false } = {}) {
    // The address that `write` returns contains the file name, so a test can tell whether `open`
    // received the address of the saved file.
    const phone = { write: vi.fn(async (name: string, ..._content: string[]) => `file:///${name}`), open: vi.fn(async () => undefined) };
    const blobs: Blob[] = [];
    const tabs: { location: { href?: string }; close: Mock; document: Document }[] = [];
    const openTab = () => {
      const tab = { location: {}, close: vi.fn(), document: document.implementation.createHTMLDocument() };
      // `push` returns the new length, so minus 1 gives the tab just added. It is an EventTarget
      // because `openBlankTab` listens for its `pagehide` event.
      return tabs[tabs.push(Object.assign(new EventTarget(), tab)) - 1];
    };
    // Error codes in the order in which they were recorded, innermost step first.
    const codes: string[] = [];
    // Numbers the URLs in the order of their creation: `blob:1` belongs to `blobs[0]`.
    vi.spyOn(URL, 'createObjectURL').mockImplementation((blob) => `blob:${blobs.push(blob as Blob)}`);
    TestBed.configureTestingModule({
      providers: [
        provideTranslateService(),
        { provide: DeviceService, useValue: { isApp: () => isApp, isSamsung: () => isSamsung, isMi: () => false } },
        { provide: PLATFORM, useValue: { files: phone } },
        { provide: TelemetryService, useValue: { trackError: (_: string, code: string) => codes.push(code) } },
        { provide: WindowService, useValue: { window: { open: openTab } } },
      ],
    });
    return { files: TestBed.inject(FileUtilsService), phone, blobs, tabs, codes };
  }

  // Without this, the replaced `createObjectURL` and `userAgent` would remain for the next test.
  afterEach(() => void vi.restoreAllMocks());

  const ways: [string, (files: FileUtilsService, tab?: Window | null) => Promise<void>][] = [
    ['a file', (files, tab) => files.openForPreviewFile(new File([new Uint8Array(BYTES)], 'a.pdf', PDF), tab)],
    ['binary data', (files, tab) => files.openForPreviewBlobData(new Blob([new Uint8Array(BYTES)]), 'a.pdf', PDF.type, tab)],
    ['Base64 text', (files, tab) => files.openForPreviewStringData(BASE64, 'a.pdf', undefined, PDF.type, tab)],
  ];

  it.each(ways)('opens %s unchanged in the phone app', async (_, open) => {
    const { files, phone } = start({ isApp: true });
    await open(files);
    // Compares only the name and the content: for Base64 text, `write` also gets a third argument,
    // the undefined encoding.
    expect(phone.write.mock.calls[0].slice(0, 2)).toEqual(['a.pdf', BASE64]);
    expect(phone.open).toHaveBeenCalledWith('file:///a.pdf', PDF.type);
  });

  it.each(ways)('opens %s unchanged on the web site, each in its own tab', async (_, open) => {
    const { files, blobs, tabs } = start();
    // The tabs are used in reverse order, so the test fails if the service takes its own choice of
    // tab instead of the one passed.
    const [first, second] = [files.openBlankTab(), files.openBlankTab()];
    await open(files, second);
    await open(files, first);
    await open(files);
    // The first file went to the second tab, hence `blob:2` before `blob:1`. The third call passed
    // no tab, so the service opened one itself.
    expect(tabs.map(({ location }) => location.href)).toEqual(['blob:2', 'blob:1', 'blob:3']);
    expect(Array.from(new Uint8Array(await blobs[0].arrayBuffer()))).toEqual(BYTES);
    expect(blobs[0].type).toBe(PDF.type);
  });

  it('saves a text as text, and removes folders from the file name', async () => {
    const { files, phone } = start({ isApp: true });
    await files.saveStringData('é', '../Relevé 12/2026\\a\n.txt', 'text/plain', 'utf8');
    // Each slash, the backslash and the line break become "-". The two dots may stay, as they lead
    // nowhere without a slash. With an encoding, the text is written as it is, not decoded.
    expect(phone.write).toHaveBeenCalledWith('..-Relevé 12-2026-a-.txt', 'é', 'utf8');
  });

  it.each([
    ['damaged', 'no Base64!', ['226', '178', '99']],
    ['missing', '', ['178', '99']],
    ['an error page', btoa('<html></html>'), ['178', '99']],
  ])('opens nothing if the data are %s, fails, and closes only the tab of this file', async (_, data, failures) => {
    const { files, blobs, tabs, codes } = start();
    const tab = files.openBlankTab();
    files.openBlankTab();
    await expect(files.openForPreviewStringData(data, 'a.pdf', undefined, PDF.type, tab)).rejects.toBeTruthy();
    // Each layer records the failure and throws it again. Damaged text already fails in `decode`
    // (226), then passes `saveStringData` (178) and `openForPreviewStringData` (99). The other two
    // cases can be decoded, and it is `checkPdf` that refuses them, so 226 is absent.
    expect(codes).toEqual(failures);
    expect([blobs.length, tabs[0].location.href]).toEqual([0, undefined]);
    // The second tab stands for another document that is still loading: this failure must leave it
    // open.
    expect(tabs.map(({ close }) => close.mock.calls.length)).toEqual([1, 0]);
  });

  it.each([
    ['the browser cannot show it in a tab', { isSamsung: true }, 'SamsungBrowser'],
    ['the site is open in another Android app', {}, 'Mozilla/5.0 (Linux; Android 14; SM-A546B; wv)'],
  ])('downloads the file if %s', async (_, device, userAgent) => {
    // The first case depends on `isSamsung` alone. In the second, the device checks are all false,
    // and "; wv)" decides.
    vi.spyOn(navigator, 'userAgent', 'get').mockReturnValue(userAgent);
    const { files, tabs } = start(device);
    const click = vi.spyOn(HTMLAnchorElement.prototype, 'click').mockImplementation(() => undefined);
    await files.openForPreviewStringData(BASE64, 'a.pdf', undefined, PDF.type, files.openBlankTab());
    // Even `openBlankTab` opened nothing: it returned null, and the file went to the download
    // link.
    expect([tabs.length, click.mock.calls.length]).toEqual([0, 1]);
  });
});
