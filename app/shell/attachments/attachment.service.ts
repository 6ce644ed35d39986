import { Injectable, inject } from '@angular/core';
import type { StickyBoxMessage } from 'app/core/feedback/sticky-box.actions';
import type { AttachmentLimits } from './attachment-limits';
import {
  type UploadedDocument,
  hasTooMuchFile,
  hasTooMuchFilePerType,
  isImageFileType,
  isUploadableFileForFendrel,
} from './document-upload-rules';
import { ImageUtilsService } from './image-utils.service';

/** Type of a document in a request. */
export interface DocumentType {
  type: number;
  /** The label itself, not its translation key. */
  label: string;
}

const ERROR = 'health.request.step.uploadDocuments.error';
export const TOO_MANY_OF_TYPE = `${ERROR}.fileMaxNumberPerType`;

/** Checks the files that a customer attaches to a request. */
@Injectable({ providedIn: 'root' })
export class AttachmentService {
  private readonly images = inject(ImageUtilsService);

  /** Returns the file to attach, or the message that explains the refusal. A photo that is too big is replaced with a smaller copy. */
  async check(
    file: File,
    documentType: DocumentType,
    attached: UploadedDocument<DocumentType>[],
    limits: AttachmentLimits,
  ): Promise<File | StickyBoxMessage> {
    const { hasMaxNumber, isFileTooBig, isTotalTooBig, tooBig, unreadable = tooBig, wrongType } = limits;
    const isTooBig = (each: File) => isFileTooBig(each) || !!isTotalTooBig?.(attached, each);
    const isImage = isImageFileType(file);
    if (!isUploadableFileForFendrel(file)) return wrongType;
    // A document that is still in the cloud may arrive empty.
    if (file.size === 0) return { text: 'app.attachments.empty', options: { name: file.name } };
    if (!isImage && isTooBig(file)) return tooBig;
    if (hasMaxNumber && hasTooMuchFile(attached)) return { text: `${ERROR}.fileMaxNumber` };
    if (hasMaxNumber && hasTooMuchFilePerType(attached, (document) => document.documentType.type === documentType.type)) {
      return { text: TOO_MANY_OF_TYPE, options: { type: documentType.label } };
    }
    if (!isImage || !isFileTooBig(file)) return file;
    const resized = await this.images.resizeImage(file).catch(() => undefined);
    if (!resized) return unreadable;
    return isTooBig(resized) ? tooBig : resized;
  }
}
