import { CalendarDate } from 'app/core/formats/calendar-date';
import type { FastTrackingWorkflow } from '../api/fast-tracking-records';
import { KnownRequest, knownRequests } from './known-requests';

/** A sent request as lists show it. */
export interface FastTrackingItem {
  /** Counted from the oldest request on, so that a new one doesn't change it. Two requests may share the back end's own identifier. */
  id: number;
  libelle: string;
  /** "18 septembre 2023" */
  formatedDate: string;
  /** Both texts are empty for an unknown status. */
  status: { title: string; color: string };
  /** `information` tells what happens next: a translation key, or an empty text. */
  detail: { title: string; information: string; informationAttributes: string };
}

const COLORS: Partial<Record<string, string>> = { IN_PROGRESS: 'white', TERMINATED: 'green', WAITING: 'orange' };

/** Returns the requests that have all details, the last processed one first. */
export function fastTrackingItems(sent: FastTrackingWorkflow): FastTrackingItem[] {
  return knownRequests(sent)
    .map((request) => ({
      item: itemOf(request),
      time: Math.max(...request.treatments.map(({ timestamp }) => Date.parse(timestamp ?? '') || 0)),
    }))
    .sort((one, other) => other.time - one.time)
    .map(({ item }, index, all) => ({ ...item, id: all.length - index }));
}

function itemOf({ status, values, delay }: KnownRequest): Omit<FastTrackingItem, 'id'> {
  const [libelle = '-', sentAt = '', channel, referenceType, reference] = values;
  return {
    libelle,
    formatedDate: CalendarDate.read(sentAt.slice(0, 10))?.format('DD MMMM YYYY').replace(' ', '\u00a0') ?? '-',
    status: { title: status in COLORS ? status : '', color: COLORS[status] ?? '' },
    detail: { title: [referenceType, reference && `n° ${reference}`].filter(Boolean).join(' '), ...informationOf(channel, status, delay) },
  };
}

/** Returns the text about the next step. `delay` is the number of working days within which an answer is promised. */
function informationOf(channel: string | undefined, status: string, delay = '') {
  const promise = (key: string) => ({ information: `${key}.${delay ? 'delai' : 'no_delai'}`, informationAttributes: delay });
  const plain = (information: string) => ({ information, informationAttributes: '' });
  switch (channel) {
    case 'TRF_SANTE':
      return promise('fast.tracking.detail.TRF_SANTE');
    case 'TRF_INTERMEDIAIRE':
    case 'TRF_GESTION':
      return plain(`fast.tracking.detail.${channel}`);
    case 'BT_FENDREL':
      if (status === 'IN_PROGRESS') return promise('fast.tracking.detail.BT_FENDREL.IN_PROGRESS');
      return plain(status in COLORS ? `fast.tracking.detail.BT_FENDREL.${status}` : '');
    default:
      return plain('');
  }
}
