import { isCompanyContract } from 'app/contracts/rules/group-contracts';
import type { Translator } from 'app/core/i18n/translator';
import type {
  ClientReferent,
  Contract,
  Intermediary,
  IntermediaryOffice,
  OpeningHours,
  WeekdayName,
} from 'app/customer/api/customer-records';
import * as points from './contact-points';
import { NetworkType } from './network-types';
import { timeZoneOf } from './time-zones';

/** Opening hours of one or several days, with up to two pairs of opening and closing times. */
export interface OpeningHoursRow {
  weekdays: string;
  time1?: string | null;
  time2?: string | null;
  time3?: string | null;
  time4?: string | null;
}

export type WeekendHoursRow = Omit<OpeningHoursRow, 'weekdays'> & { weekenddays: string; openWeekend: boolean };

/** Contact details of an intermediary or a service, for the contact page. */
export interface IntermediaryContact {
  phone?: string;
  email: string | null;
  name: string;
  address: points.ContactAddress | null;
  displayLocation: boolean;
  displayOpeningHours: boolean;
  /** Opening hours of the week, as a single row for Monday to Friday or as a row for each day, and those of the weekend. */
  weekGroupedHours?: OpeningHoursRow;
  weekSplittedHours?: OpeningHoursRow[];
  weekendHours?: WeekendHoursRow;
  /** Time zone of the opening hours. */
  timeZone?: string;
  hasCallback: boolean;
  /** Texts about what the intermediary can help with. */
  sideContentHelps: string[];
}

interface NetworkContact {
  /** Whether customers contact the office of their intermediary. If not, the insurer answers. */
  isOffice?: boolean;
  hasDailyHours?: boolean;
  hasCallback?: boolean;
  phone?: string;
  email?: string;
  name?: string;
  address?: points.ContactAddress;
  /** Opening and closing times from Monday to Friday. */
  hours?: string[];
}

const REMOTE_CENTRE: NetworkContact = {
  phone: points.REMOTE_CENTRE_PHONE,
  name: 'intermediary.name.PMC',
  address: points.REMOTE_CENTRE_POSTAL_ADDRESS,
  hours: ['08:00', '20:00'],
  hasCallback: true,
};

const CONTACTS = new Map<string | undefined, NetworkContact>([
  [NetworkType.AGENT, { isOffice: true, hasDailyHours: true, hasCallback: true }],
  [NetworkType.AGENT_QB, { isOffice: true, hasDailyHours: true }],
  [NetworkType.LFA, { isOffice: true, hasDailyHours: true, hasCallback: true }],
  [NetworkType.BROKER, { isOffice: true }],
  [NetworkType.CGPI, { isOffice: true }],
  [
    NetworkType.COLLABORATOR,
    {
      phone: points.COLLABORATOR_SERVICE_PHONE,
      email: points.COLLABORATOR_SERVICE_EMAIL,
      name: 'intermediary.name.orvantisCo',
      address: points.COLLABORATOR_POSTAL_ADDRESS,
      hours: ['08:30', '12:30', '13:30', '17:30'],
      hasCallback: true,
    },
  ],
  [NetworkType.DIRECT, REMOTE_CENTRE],
  [NetworkType.PMC_IARD, { ...REMOTE_CENTRE, email: points.REMOTE_CENTRE_EMAIL }],
]);

export function intermediaryContact(intermediary: Intermediary, customer: ClientReferent, translate: Translator): IntermediaryContact {
  const network = intermediary.reseau?.libelle;
  if (network === NetworkType.EMPLOYEE) return adviserContact(intermediary, customer, translate);
  const { isOffice = false, hasDailyHours = false, hasCallback = false, ...own } = CONTACTS.get(network) ?? {};
  const { bureau } = intermediary;
  const office = isOffice ? bureau : undefined;
  return {
    phone: own.phone ?? office?.telephone1 ?? undefined,
    email: own.email ?? office?.email ?? null,
    name: isOffice ? (bureau?.nom ?? '') : translate(own.name ?? 'intermediary.name.orvantis'),
    address: own.address ?? (office?.adresse ? officeAddress(office.adresse) : null),
    displayLocation: isOffice,
    displayOpeningHours: hasDailyHours || !!own.hours,
    ...(own.hours && groupedHours(own.hours, translate)),
    ...(hasDailyHours && dailyHours(bureau?.horaires, translate)),
    timeZone: timeZoneOf(office?.adresse),
    hasCallback,
    sideContentHelps: CONTACTS.has(network) ? [translate('intermediary.notice1'), translate('intermediary.notice2')] : [],
  };
}

/** Returns the contact data of a salaried adviser, whose office isn't shown. */
function adviserContact({ email }: Intermediary, { conseillerCommercial }: ClientReferent, translate: Translator): IntermediaryContact {
  const { prenom, nom, telephoneMobile } = conseillerCommercial ?? {};
  return {
    phone: telephoneMobile,
    email: email ?? null,
    name: [prenom, nom].filter(Boolean).join(' '),
    address: null,
    displayLocation: false,
    displayOpeningHours: false,
    hasCallback: false,
    sideContentHelps: [translate('intermediary.notice1')],
  };
}

function officeAddress(lines: NonNullable<IntermediaryOffice['adresse']>): points.ContactAddress {
  const { ligne1, ligne2, ligne3, ligne4, ligne5 } = lines;
  return {
    line1: ligne1 || ligne2 || null,
    line2: ligne3 || ligne4 || null,
    line3: [ligne4, ligne5].filter(Boolean).join(' - ') || null,
  };
}

/** Returns the opening hours of the insurer's own services, which are closed at the weekend. */
export const groupedHours = ([time1, time2, time3, time4]: string[], translate: Translator) => ({
  weekGroupedHours: { weekdays: translate('intermediary.mondaytofriday'), time1, time2, time3, time4 },
  weekendHours: { weekenddays: translate('intermediary.weekend'), openWeekend: false },
});

const NOT_AVAILABLE = 'ND';
const WEEKDAYS: [WeekdayName, string][] = [
  ['lundi', 'intermediary.monday'],
  ['mardi', 'intermediary.tuesday'],
  ['mercredi', 'intermediary.wednesday'],
  ['jeudi', 'intermediary.thursday'],
  ['vendredi', 'intermediary.friday'],
  ['samedi', 'intermediary.saturday'],
];

/** Returns the opening hours for each day. If the office is open on Saturday, only Sunday is left as the weekend. */
function dailyHours(hours: IntermediaryOffice['horaires'], translate: Translator) {
  const isOpenOnSaturday = hours?.samedi && hours.samedi.heureOuverture1 !== NOT_AVAILABLE;
  const rows = WEEKDAYS.flatMap(([day, name]) => {
    const times = hours?.[day];
    return times && (day !== 'samedi' || isOpenOnSaturday) ? [{ weekdays: translate(name), ...timesOf(times, translate) }] : [];
  });
  const weekend = isOpenOnSaturday ? 'intermediary.sunday' : 'intermediary.weekend';
  return {
    weekSplittedHours: rows.length ? rows : undefined,
    weekendHours: hours?.samedi ? { weekenddays: translate(weekend), openWeekend: false } : undefined,
  };
}

function timesOf({ heureOuverture1, heureFermeture1, heureOuverture2, heureFermeture2 }: OpeningHours, translate: Translator) {
  const shown = (time?: string | null) => (time === NOT_AVAILABLE ? translate('intermediary.notAvailable') : time);
  return {
    time1: shown(heureOuverture1),
    time2: shown(heureFermeture1),
    time3: shown(heureOuverture2),
    time4: shown(heureFermeture2),
  };
}

/** Returns the insurer's own phone number for customers of a sales network, or null if there is none. */
export function getPhone(network: string | undefined, isEmployeeAffiliated: boolean, isHealthRelations = false): string | null {
  if (isHealthRelations || network === NetworkType.BROKER) return points.HEALTH_RELATIONS_PHONE;
  if (network === NetworkType.EMPLOYEE) return isEmployeeAffiliated ? points.HEALTH_RELATIONS_PHONE : points.CUSTOMER_SERVICE_PHONE;
  return CONTACTS.get(network)?.phone ?? null;
}

/** Whether customers of the sales network have an office that they can visit. */
export const isPhysicalOffice = (network: string | undefined, isUESAffiliated: boolean): boolean =>
  network === NetworkType.BROKER ? !isUESAffiliated : [NetworkType.AGENT, NetworkType.LFA, NetworkType.CGPI].some((one) => one === network);

/** Whether the customer has a salaried adviser with a mobile phone number or an e-mail address. */
export const hasCounselor = ([first]: readonly Intermediary[], { conseillerCommercial }: ClientReferent): boolean =>
  first?.reseau?.libelle === NetworkType.EMPLOYEE && !!conseillerCommercial && !!(conseillerCommercial.telephoneMobile || first.email);

const isAffiliation = isCompanyContract(['1', '2', '3', '13', '15']);

/** Whether the customer works for the insurer's group and only has contracts from the employer. */
export const isUESAffiliated = ({ donneesAffilie }: ClientReferent, contracts: readonly Contract[]): boolean =>
  contracts.every(isAffiliation) && !!donneesAffilie?.flagAffilieUES;

export const isEmployeeAffiliated = ({ infosGeneralesClient }: ClientReferent, contracts: readonly Contract[]): boolean =>
  contracts.every(isAffiliation) && infosGeneralesClient?.reseau?.libelle === NetworkType.EMPLOYEE;

/** Whether the intermediary has an e-mail address. */
export const isEmailAvailable = ([first]: readonly Intermediary[]): boolean => !!(first?.email || first?.bureau?.email);
