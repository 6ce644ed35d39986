import { Injectable, inject } from '@angular/core';
import { DeviceService } from 'app/core/device/device.service';
import { DocumentRefService } from 'app/core/device/document-ref.service';
import { DomFactoryService } from 'app/core/device/dom-factory.service';
import { WindowService } from 'app/core/device/window.service';
import { translator } from 'app/core/i18n/translator';
import { PLATFORM } from 'app/core/platform/platform-port';
import { TelemetryService } from 'app/core/telemetry/telemetry.service';
import { checkPdf } from './check-pdf';

const PDF = 'application/pdf';

/** The browser tab for a file. Null if no tab was opened. */
type Tab = Window | null;

/**
 * Shows files to the customer. The phone app saves them in its cache and opens the phone's viewer. The web site opens each in its own tab,
 * or downloads it if the browser can't do that.
 * Browsers only let a page open a tab during a tap, when the file isn't there yet. So call `openBlankTab` at the tap. Later, pass the tab
 * to the method that opens the file, or to `closeCurrentTabHandle` if there is no file.
 * Every failure is recorded, closes the file's tab and reaches the caller.
 */
@Injectable({ providedIn: 'root' })
export class FileUtilsService {
  private readonly device = inject(DeviceService);
  private readonly document = inject(DocumentRefService).document;
  private readonly dom = inject(DomFactoryService);
  private readonly files = inject(PLATFORM).files;
  private readonly telemetry = inject(TelemetryService);
  private readonly text = translator();
  private readonly window = inject(WindowService).window;

  /**
   * Opens a tab that announces the document until it has arrived. Returns null in the phone app, and in browsers that download files
   * instead.
   */
  openBlankTab(): Tab {
    const tab = this.opensInTab ? this.window.open('', '_blank') : null;
    if (tab) {
      tab.document.head.innerHTML = '<meta name="viewport" content="width=device-width">';
      tab.document.title = tab.document.body.textContent = this.text('documents.opening');
      tab.document.body.style.cssText = 'margin: 40vh 24px; font: 18px sans-serif; text-align: center';
      // If this page is left before the document has arrived, nothing would replace the announcement.
      const close = () => tab.close();
      addEventListener('pagehide', close);
      tab.addEventListener('pagehide', () => removeEventListener('pagehide', close));
    }
    return tab;
  }

  closeCurrentTabHandle(tab: Tab): void {
    tab?.close();
  }

  openForPreviewFile(file: File, tab: Tab = null): Promise<void> {
    const open = async () => this.open(await this.save(file, file.name), file.type, tab);
    return this.opening('59', 'openForPreviewFile', tab, open, { file: file.name });
  }

  /** With an encoding, `data` is the file's text; without one, it is the file in Base64. */
  openForPreviewStringData(data: string, fileName = 'file.pdf', encoding?: 'utf8', contentType = PDF, tab: Tab = null): Promise<void> {
    const open = async () => this.open(await this.saveStringData(data, fileName, contentType, encoding), contentType, tab);
    return this.opening('99', 'openForPreviewStringData', tab, open);
  }

  openForPreviewBlobData(data: Blob, fileName = 'file.pdf', contentType = PDF, tab: Tab = null): Promise<void> {
    const open = async () => this.open(await this.saveBlobData(data, fileName, contentType), contentType, tab);
    return this.opening('124', 'openForPreviewBlobData', tab, open);
  }

  /** Opens a file that `saveStringData` or `saveBlobData` has saved. */
  openForPreview(address: string, contentType: string, tab: Tab = null): Promise<void> {
    return this.opening('139', 'openForPreview', tab, () => this.open(address, contentType, tab));
  }

  /** Returns the URL under which the file can be opened. */
  saveStringData(data: string, fileName: string, contentType = PDF, encoding?: 'utf8'): Promise<string> {
    return this.recorded('178', 'saveStringData', async () => {
      const content = new Blob([encoding ? data : this.decode(data)], { type: contentType });
      if (contentType === PDF) await checkPdf(content);
      return this.device.isApp() ? this.files.write(safeName(fileName), data, encoding) : URL.createObjectURL(content);
    });
  }

  saveBlobData(data: Blob, fileName: string, contentType = PDF): Promise<string> {
    return this.recorded('178', 'saveBlobData', () => this.save(new Blob([data], { type: contentType }), fileName));
  }

  private async save(data: Blob, fileName: string): Promise<string> {
    return this.device.isApp() ? this.files.write(safeName(fileName), await this.encode(data)) : URL.createObjectURL(data);
  }

  /**
   * The Samsung and Mi browsers can't show a file in a tab, so they download it. So do other Android apps in which the site is open ("wv"):
   * most of them have a single window, in which the file would replace the page.
   */
  private get opensInTab(): boolean {
    return !this.device.isApp() && !this.device.isSamsung() && !this.device.isMi() && !navigator.userAgent.includes('; wv)');
  }

  private async open(address: string, contentType: string, prepared: Tab): Promise<void> {
    if (this.device.isApp()) return this.files.open(address, contentType);
    const tab = this.opensInTab && (prepared ?? this.openBlankTab());
    // Without a tab, downloads the file: some browsers don't let a page open one.
    if (tab) tab.location.href = address;
    else this.download(address);
  }

  private download(address: string): void {
    const link = this.document.createElement('a');
    Object.assign(link, { href: address, download: '', rel: 'noopener noreferrer', target: '_blank' });
    this.document.body.append(link);
    link.click();
    link.remove();
  }

  private encode(data: Blob): Promise<string> {
    return new Promise((resolve, reject) => {
      const reader = this.dom.createFileReader();
      reader.onload = () => resolve((reader.result as string).split(',')[1]);
      reader.onerror = () => reject(reader.error);
      reader.readAsDataURL(data);
    });
  }

  private decode(base64: string): Uint8Array<ArrayBuffer> {
    try {
      return Uint8Array.from(atob(base64), (byte) => byte.charCodeAt(0));
    } catch (error) {
      this.telemetry.trackError('file-utils.service', '226', 'Error when converting base64 string', error);
      throw error;
    }
  }

  private async opening(code: string, operation: string, tab: Tab, open: () => Promise<void>, context?: object): Promise<void> {
    try {
      await this.recorded(code, operation, open, context);
    } catch (error) {
      this.closeCurrentTabHandle(tab);
      throw error;
    }
  }

  private async recorded<T>(code: string, operation: string, work: () => Promise<T>, context?: object): Promise<T> {
    try {
      return await work();
    } catch (error) {
      this.telemetry.trackError('file-utils.service', code, operation, error, context);
      throw error;
    }
  }
}

/** Replaces slashes and control characters: file names come from the back ends and must not lead into another folder. */
const safeName = (name: string): string => name.replace(/[/\\\p{Cc}]/gu, '-');
