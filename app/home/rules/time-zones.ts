import type { IntermediaryOffice } from 'app/customer/api/customer-records';

/** Time zone of the insurer's own services. */
export const PARIS = 'Europe/Paris';

/** Time zones by the first three digits of the postcode. */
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

/** Returns the time zone of an office. The postcode may be in any line of the address. */
export function timeZoneOf(address: IntermediaryOffice['adresse']): string {
  const [, area = ''] =
    /\b(\d{3})\d\d\b/.exec(
      Object.values(address ?? {})
        .reverse()
        .join(' '),
    ) ?? [];
  return OVERSEAS[area] ?? PARIS;
}
