import { type PresentationFile, VIDEOS } from './service-media';

/** Who reads of the service: customers for themselves, or a company for its employees. */
export type Audience = 'individual' | 'company';

/** A service that comes with health contracts, as its page presents it to one audience. */
export interface HealthService {
  audience: Audience;
  /** What its translation keys begin with. */
  base: string;
  /** What its analytics keys begin with. */
  tracking: string;
  /** Name of an icon. */
  picture: string;
  video: string;
  /** Translation key of the part with the video and the presentations. */
  media: string;
  files: PresentationFile[];
}

const SERVICES = {
  teleconsultation: {
    texts: 'teleconsultation',
    card: 'teleconsultation',
    picture: 'teleconsultation_carousel',
    video: VIDEOS.teleconsultation,
    /** The end of their translation keys and of their analytics keys, and their address. */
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
