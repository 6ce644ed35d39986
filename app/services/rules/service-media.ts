/** A PDF that presents a service. */
export interface PresentationFile {
  /** Translation key. */
  label: string;
  /** Path below the URL of the insurer's document database. */
  filePath: string;
  trackId?: string;
}

/** IDs of the videos on the video site. The operator has to replace these placeholders. */
export const VIDEOS = {
  teleconsultation: 'exemplevid1',
  healthNetwork: 'exemplevid2',
  digitalIncidents: 'exemplevid3',
  technicalScan: 'exemplevid4',
  phishing: 'exemplevid5',
  programme: 'exemplevid6',
};

export const SECURITY_AUDIT_FILE: PresentationFile = {
  label: 'services.cyber.prevention.page.section2.download.second.quotation1',
  filePath: 'risques-numeriques/audit-de-securite.pdf',
};
export const PHISHING_FILE: PresentationFile = {
  label: 'services.cyber.prevention.page.section2.download.second.quotation2',
  filePath: 'risques-numeriques/faux-phishing.pdf',
  trackId: 'services.cyber.prevention.phishing.file.pdf',
};

export const PROGRAMME_TERMS_PATH = 'pulsaria/conditions-generales-utilisation.pdf';
