/** Limits for the files of a claim or a health request, with the size in bytes. Online forms have their own limit. */

const MAX_SIZE = 31_457_280;
const MAX_FILES = 12;
const MAX_FILES_PER_TYPE = 5;

const IMAGE_TYPES = ['image/jpeg', 'image/png', '.jpeg', '.jpg', '.png'];
const ACCEPTED_TYPES = [
  'application/pdf',
  '.pdf',
  'application/msword',
  'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
  '.docx',
  '.doc',
  ...IMAGE_TYPES,
];

/** A chosen file with its type of document. */
export interface UploadedDocument<DocumentType = unknown> {
  documentType: DocumentType;
  file: File;
}

/** For the `accept` attribute of a file field. */
export const inputAccept = ACCEPTED_TYPES.join(',');

/** Checks only the type that the browser reports, not the file's name. */
export const isUploadableFileForFendrel = ({ type }: File): boolean => ACCEPTED_TYPES.includes(type.toLowerCase());
export const isImageFileType = ({ type }: File): boolean => IMAGE_TYPES.includes(type.toLowerCase());

export const isFileTooBig = ({ size }: File): boolean => size >= MAX_SIZE;

/** Whether the file is too big by itself or together with those already attached. */
export const isCumulativeSizeTooBig = (attached: UploadedDocument[], file: File): boolean =>
  attached.reduce((total, { file: { size } }) => total + size, file.size) >= MAX_SIZE;

export const hasTooMuchFile = (attached: UploadedDocument[]): boolean => attached.length >= MAX_FILES;

export const hasTooMuchFilePerType = <DocumentType>(
  attached: UploadedDocument<DocumentType>[],
  isOfType: (document: UploadedDocument<DocumentType>) => boolean,
): boolean => attached.filter(isOfType).length >= MAX_FILES_PER_TYPE;
