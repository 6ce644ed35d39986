import type { Read } from 'app/core/http/in-form';

const FAST_TRACKING_ATTRIBUTE = {
  'key!': 'text',
  value: 'text',
  /** ISO 8601, with the time zone. */
  timestamp: 'text',
} as const;
export type FastTrackingAttribute = Read<typeof FAST_TRACKING_ATTRIBUTE>;

const FAST_TRACKING_EVENT = {
  /** "IN_PROGRESS", "TERMINATED" or "WAITING". */
  status: 'text',
  attribute: [FAST_TRACKING_ATTRIBUTE],
} as const;
export type FastTrackingEvent = Read<typeof FAST_TRACKING_EVENT>;

/** The requests that the customer has sent. Each one is an event of the first step. */
export const FAST_TRACKING_WORKFLOW = {
  workflow: {
    step: [
      {
        stepEventList: [FAST_TRACKING_EVENT],
      },
    ],
  },
} as const;
export type FastTrackingWorkflow = Read<typeof FAST_TRACKING_WORKFLOW>;
