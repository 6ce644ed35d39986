import { type PresentationFile, VIDEOS } from './service-media';

/** The reader of the page: a private customer, or a company that informs its employees. */
export type Audience = 'individual' | 'company';

/** A service that is included in health contracts, with the contents of its page for one audience. */
export interface HealthService {
  audience: Audience;
  /** Prefix of the translation keys. */
  base: string;
  /** Prefix of the analytics events. */
  tracking: string;
  /** Name of an icon. */
  picture: string;
  video: string;
  /** Prefix of the translation keys for the section with the video and the files. */
  media: string;
  files: PresentationFile[];
}

const SERVICES = {
  teleconsultation: {
    texts: 'teleconsultation',
    card: 'teleconsultation',
    picture: 'teleconsultation_carousel',
    video: VIDEOS.teleconsultation,
    /** For each file: the end of its translation key, the end of its analytics event, and its path. */
    files: [
      ['presentation', 'presentation.pdf', 'teleconsultation/presentation-teleconsultation.pdf'],
      ['second.quotation', 'second.quotation.pdf', 'teleconsultation/second-avis-medical.pdf'],
      ['hospitalization', 'hospitalisation.pdf', 'teleconsultation/programme-hospitalisation.pdf'],
    ],
  },
  healthNetwork: {
    texts: 'whiteCard',
    card: 'white-card',
    picture: 'white_card_carousel',
    video: VIDEOS.healthNetwork,
    files: [
      ['presentation.audioprothese', 'presentation.pdf.audioprothese', 'reseau-de-soins/fiche-audioprothese.pdf'],
      ['presentation.optical', 'presentation.pdf.optical', 'reseau-de-soins/fiche-optique.pdf'],
      ['presentation.dental', 'presentation.pdf.dental', 'reseau-de-soins/fiche-dentaire.pdf'],
    ],
  },
};

export function healthService(name: keyof typeof SERVICES, audience: Audience): HealthService {
  const { texts, card, picture, video, files } = SERVICES[name];
  const base = `services.${texts}.page.${audience}`;
  const tracking = `services.${card}-${audience}`;
  const media = `${base}.${audience === 'individual' ? 'section3' : 'section2'}`;
  return {
    audience,
    base,
    tracking,
    picture,
    video,
    media,
    files: files.map(([label, trackId, filePath]) => ({
      label: `${media}.download.${label}`,
      filePath,
      trackId: `${tracking}.${trackId}`,
    })),
  };
}
