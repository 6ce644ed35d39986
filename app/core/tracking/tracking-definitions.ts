/*
 * Flattens the areas' nested tables into one map from event key to category, action and label
 * while the module loads, and passes on the page table. `TrackService` awaits this module as its
 * `definitions` and reads both tables from it.
 */
import { events as accountAccess } from './events/account-access';
import { events as authentication } from './events/authentication';
import { events as claims } from './events/claims';
import { events as contracts } from './events/contracts';
import { events as dataCollection } from './events/data-collection';
import { events as documents } from './events/documents';
import { events as health } from './events/health';
import { events as home } from './events/home';
import { events as individualRetirement } from './events/individual-retirement';
import { events as onlineForms } from './events/online-forms';
import { events as services } from './events/services';
import { events as settings } from './events/settings';
import { events as shell } from './events/shell';
import type { TrackEventDefinition } from './track-records';

export { TRACK_ROUTE_DEFINITIONS } from './pages';

/** The labels of an area's events, by category, action and event key. */
export type EventTable = Record<string, Record<string, Record<string, string>>>;

/**
 * The order matters only for a key that occurs in two areas: the map keeps the row of the later
 * one.
 */
const AREAS: EventTable[] = [
  accountAccess,
  authentication,
  claims,
  contracts,
  dataCollection,
  documents,
  health,
  home,
  individualRetirement,
  onlineForms,
  services,
  settings,
  shell,
];

/** Every event that the app can send, by its key. */
export const TRACK_EVENT_DEFINITIONS = new Map<string, TrackEventDefinition>(AREAS.flatMap(rowsOf));

/**
 * Turns each label into a row of its own: `{ ec_numeros_urgence: { clic: { 'emergency.call':
 * '{{label}}' } } }` becomes `['emergency.call', { category: 'ec_numeros_urgence', action: 'clic',
 * label: '{{label}}' }]`. Placeholders stay in the text until `interpolate` fills them.
 */
function rowsOf(area: EventTable): [string, TrackEventDefinition][] {
  return Object.entries(area).flatMap(([category, actions]) =>
    Object.entries(actions).flatMap(([action, labels]) =>
      Object.entries(labels).map(([key, label]): [string, TrackEventDefinition] => [key, { category, action, label }]),
    ),
  );
}
