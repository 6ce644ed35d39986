/** A PDF that presents a service. */
export interface PresentationFile {
  /** Translation key. */
  label: string;
  /** Below the address of the insurer's documents. */
  filePath: string;
  trackId?: string;
}

/** The video site's names of the videos. They are made up until the operator fills them in. */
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
