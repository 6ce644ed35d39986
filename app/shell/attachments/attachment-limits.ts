import type { StickyBoxMessage } from 'app/core/feedback/sticky-box.actions';
import { isCumulativeSizeTooBig, isFileTooBig, type UploadedDocument } from './document-upload-rules';

/** How many files a request accepts, how large they may be, and the messages about refused files. */
export interface AttachmentLimits {
  /** Limit for a single file. Above it, a document is refused and a photo is made smaller. */
  isFileTooBig: (file: File) => boolean;
  /** Limit for a file together with those already attached. Applies to documents and to photos that were made smaller. */
  isTotalTooBig?: (attached: UploadedDocument[], file: File) => boolean;
  /** Limits the request to twelve files, and to five of each type. */
  hasMaxNumber?: boolean;
  /** Display time of the message about too many files of a type, if it isn't the usual one. */
  tooManyShownMs?: number;
  wrongType: StickyBoxMessage;
  tooBig: StickyBoxMessage;
  /** Message for a photo that can't be made smaller. Without it, `tooBig` is shown. */
  unreadable?: StickyBoxMessage;
}

const ERROR = 'health.request.step.uploadDocuments.error';

const LIMITS: AttachmentLimits = {
  isFileTooBig,
  hasMaxNumber: true,
  wrongType: { text: `${ERROR}.unauthorizedFile` },
  tooBig: { text: `${ERROR}.fileSizeTooBig` },
};

/** Limits of a claim, for the number of files and the size of each one. */
export const CLAIM_LIMITS: AttachmentLimits = { ...LIMITS, tooManyShownMs: 3000 };

/** Limits of a health request, for the number of files, the size of each one and their total size. */
export const HEALTH_LIMITS: AttachmentLimits = {
  ...LIMITS,
  isTotalTooBig: isCumulativeSizeTooBig,
  unreadable: { text: 'app.error.default.technical.message' },
};

/** Returns the limits of an online form, which only has one for the size of each file, in MiB. */
export const formLimits = (maxSize: number): AttachmentLimits => ({
  isFileTooBig: ({ size }) => size > maxSize * 1_048_576,
  wrongType: { text: 'fast.form.error.unauthorizedFile' },
  tooBig: { text: 'fast.form.error.maxFileSize', options: { maxSize } },
  unreadable: { text: 'app.error.default.technical.message' },
});
