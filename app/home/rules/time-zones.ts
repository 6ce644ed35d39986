import type { IntermediaryOffice } from 'app/customer/api/customer-records';

/** Where the insurer's own services work. */
export const PARIS = 'Europe/Paris';

/** By the beginning of the postcode. */
const OVERSEAS: Record<string, string> = {
  971: 'America/Guadeloupe',
  972: 'America/Martinique',
  973: 'America/Cayenne',
  974: 'Indian/Reunion',
  975: 'America/Miquelon',
  976: 'Indian/Mayotte',
  977: 'America/St_Barthelemy',
  978: 'America/Marigot',
  986: 'Pacific/Wallis',
  987: 'Pacific/Tahiti',
  988: 'Pacific/Noumea',
};

/** The time zone that an office lies in, whose postcode may stand in any line of its address. */
export function timeZoneOf(address: IntermediaryOffice['adresse']): string {
  const [, area = ''] =
    /\b(\d{3})\d\d\b/.exec(
      Object.values(address ?? {})
        .reverse()
        .join(' '),
    ) ?? [];
  return OVERSEAS[area] ?? PARIS;
}
