/*
 * Turns the customer's consent flags into one translated text. Both exported functions pass their
 * own table of flags to the same helper, which keeps the flags that are set and joins their
 * translated labels with commas. They return "-" while the preferences are missing, which differs
 * from preferences in which nothing is accepted.
 */
import type { Translator } from 'app/core/i18n/translator';
import type { ContactPreferences } from 'app/customer/api/personal-data-records';

type Choices = Partial<Record<keyof ContactPreferences, string>>;

const CHANNELS: Choices = { contactCourrier: 'mail', contactEmail: 'email', contactSms: 'sms', contactTel: 'phone' };
const COMPANIES: Choices = { demarchageTavrel: 'tavrel', demarchageVelnor: 'orvantis.iard', demarchageVelsam: 'orvantis.vie' };

const TEXTS = 'profile.section.contact.preferences';

/**
 * The labels follow the order of `choices`, not of the data: contactEmail given before
 * contactCourrier still yields mail, then email.
 */
const chosen = (contacts: ContactPreferences, choices: Choices, topic: string, translate: Translator): string =>
  Object.entries(choices)
    .filter(([name]) => contacts[name as keyof ContactPreferences])
    .map(([, label]) => translate(`${TEXTS}.${topic}.choice.${label}.label`))
    .join(', ');

/** Returns the channels through which the customer accepts offers. */
export function getChannelsPreference(contacts: ContactPreferences | undefined, translate: Translator): string {
  if (!contacts) return '-';
  return chosen(contacts, CHANNELS, 'channel', translate) || translate(`${TEXTS}.channel.no.choice.label`);
}

/** Returns the companies of the group from which the customer accepts offers. */
export function getCanvassingPreference(contacts: ContactPreferences | undefined, translate: Translator): string {
  if (!contacts) return '-';
  const companies = chosen(contacts, COMPANIES, 'canvassing', translate);
  const key = companies ? 'choice.init' : 'no.choice';
  // Without a company, the text would end in the space of the template, so it is trimmed.
  return `${translate(`${TEXTS}.canvassing.${key}.label`)} ${companies}`.trim();
}
