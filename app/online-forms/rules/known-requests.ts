import type { FastTrackingAttribute, FastTrackingEvent, FastTrackingWorkflow } from '../api/fast-tracking-records';

const ONCE = ['acte', 'dateEnvoi', 'canalDeRoutage', 'typeReference', 'reference'] as const;

/** A sent request. `values` holds a value for each key in `ONCE`, in the same order. */
export interface KnownRequest {
  status: string;
  treatments: FastTrackingAttribute[];
  values: (string | undefined)[];
  delay?: string;
}

/** Returns the sent requests that can be shown: those with a treatment, and with each detail in `ONCE` exactly once. */
export function knownRequests({ workflow }: FastTrackingWorkflow): KnownRequest[] {
  return (workflow?.step?.[0]?.stepEventList ?? []).flatMap(requestOf);
}

function requestOf({ status = '', attribute }: FastTrackingEvent): KnownRequest[] {
  const all = (wanted: string): FastTrackingAttribute[] => (attribute ?? []).filter(({ key }) => key === wanted);
  const treatments = all('idFendrel');
  if (!treatments.length || ONCE.some((key) => all(key).length !== 1)) return [];
  return [{ status, treatments, values: ONCE.map((key) => all(key)[0].value), delay: all('delaiEngagement')[0]?.value }];
}
