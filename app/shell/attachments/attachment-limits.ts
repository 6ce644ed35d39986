import type { StickyBoxMessage } from 'app/core/feedback/sticky-box.actions';
import { isCumulativeSizeTooBig, isFileTooBig, type UploadedDocument } from './document-upload-rules';

/** How many files a request takes, how big they may be, and what tells a customer of one that it doesn't take. */
export interface AttachmentLimits {
  /** A document by itself; a photo over it is made smaller. */
  isFileTooBig: (file: File) => boolean;
  /** Together with those attached already; for documents, and photos that were made smaller. */
  isTotalTooBig?: (attached: UploadedDocument[], file: File) => boolean;
  /** Takes twelve files in all, and five of a type. */
  hasMaxNumber?: boolean;
  /** For how long a customer reads that there are too many files of a type, if not as long as all else. */
  tooManyShownMs?: number;
  wrongType: StickyBoxMessage;
  tooBig: StickyBoxMessage;
  /** For a photo that can't be made smaller; without it, the photo is too big. */
  unreadable?: StickyBoxMessage;
}

const ERROR = 'health.request.step.uploadDocuments.error';

const LIMITS: AttachmentLimits = {
  isFileTooBig,
  hasMaxNumber: true,
  wrongType: { text: `${ERROR}.unauthorizedFile` },
  tooBig: { text: `${ERROR}.fileSizeTooBig` },
};

/** Each file counts by itself. */
export const CLAIM_LIMITS: AttachmentLimits = { ...LIMITS, tooManyShownMs: 3000 };

/** There is a limit for all files together, too. */
export const HEALTH_LIMITS: AttachmentLimits = {
  ...LIMITS,
  isTotalTooBig: isCumulativeSizeTooBig,
  unreadable: { text: 'app.error.default.technical.message' },
};

/** An online form has a limit for each file, in MiB, and no other. */
export const formLimits = (maxSize: number): AttachmentLimits => ({
  isFileTooBig: ({ size }) => size > maxSize * 1_048_576,
  wrongType: { text: 'fast.form.error.unauthorizedFile' },
  tooBig: { text: 'fast.form.error.maxFileSize', options: { maxSize } },
  unreadable: { text: 'app.error.default.technical.message' },
});
