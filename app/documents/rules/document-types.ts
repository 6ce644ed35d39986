export const DocumentType = {
  ATTESTATION: 'ATTESTATION',
  COTISATION: 'COTISATION',
  FORMULAIRES: 'FORMULAIRES',
  AUTRES: 'AUTRES',
  EXCLUS: 'EXCLUS',
  /** Key information document of a savings product. No back end lists it. */
  PRIIPS: 'PRIIPS',
} as const;
export type DocumentType = (typeof DocumentType)[keyof typeof DocumentType];
