import { Injectable, inject } from '@angular/core';
import type { StickyBoxMessage } from 'app/core/feedback/sticky-box.actions';
import * as Rules from './document-upload-rules';
import { ImageUtilsService } from './image-utils.service';

interface DocumentType {
  type: number;
  /** Translated. */
  label: string;
}

const refusal = (reason: string, options?: Record<string, unknown>): StickyBoxMessage => ({
  text: `health.request.step.uploadDocuments.error.${reason}`,
  options,
});

/** Decides what becomes of a file that a customer attaches to a request. */
@Injectable({ providedIn: 'root' })
export class AttachmentService {
  private readonly images = inject(ImageUtilsService);

  /** The file to keep, which is a smaller copy of a big photo; else the message that says why there is none. */
  async check(
    file: File,
    documentType: DocumentType,
    attached: Rules.UploadedDocument<DocumentType>[],
    isTooBig: (file: File) => boolean = Rules.isFileTooBig,
  ): Promise<File | StickyBoxMessage> {
    const isImage = Rules.isImageFileType(file);
    // A document that is still in the cloud may arrive empty.
    if (!Rules.isUploadableFileForFendrel(file) || file.size === 0) return refusal('unauthorizedFile');
    if (!isImage && isTooBig(file)) return refusal('fileSizeTooBig');
    if (Rules.hasTooMuchFile(attached)) return refusal('fileMaxNumber');
    if (Rules.hasTooMuchFilePerType(attached, (document) => document.documentType.type === documentType.type)) {
      return refusal('fileMaxNumberPerType', { type: documentType.label });
    }
    if (!isImage || !Rules.isFileTooBig(file)) return file;
    // What can't be read can't be made smaller.
    const resized = await this.images.resizeImage(file).catch(() => file);
    return isTooBig(resized) ? refusal('fileSizeTooBig') : resized;
  }
}
