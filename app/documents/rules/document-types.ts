export const DocumentType = {
  ATTESTATION: 'ATTESTATION',
  COTISATION: 'COTISATION',
  FORMULAIRES: 'FORMULAIRES',
  AUTRES: 'AUTRES',
  EXCLUS: 'EXCLUS',
  /** The key information document of savings: no back end lists it. */
  PRIIPS: 'PRIIPS',
} as const;
export type DocumentType = (typeof DocumentType)[keyof typeof DocumentType];
