/** The requests that a customer has sent: each an event of the first step. */
export interface FastTrackingWorkflow {
  workflow?: { step?: { stepEventList?: FastTrackingEvent[] | null }[] | null } | null;
}

export interface FastTrackingEvent {
  /** "IN_PROGRESS", "TERMINATED" or "WAITING". */
  status: string;
  attribute?: FastTrackingAttribute[] | null;
}

export interface FastTrackingAttribute {
  key: string;
  value: string;
  /** ISO 8601, with its zone. */
  timestamp: string;
}
