const DAY = 86_400_000;

/** Returns Easter Sunday in the Gregorian calendar, at midnight UTC. */
function easter(year: number): number {
  const century = Math.floor(year / 100);
  const moon = (19 * (year % 19) + century - Math.floor(century / 4) - Math.floor((8 * century + 13) / 25) + 15) % 30;
  const full = moon - Math.floor(moon / 28) * (1 - Math.floor(29 / (moon + 1)) * Math.floor((21 - (year % 19)) / 11));
  const weekday = (year + Math.floor(year / 4) + full + 2 - century + Math.floor(century / 4)) % 7;
  return Date.UTC(year, 2, 28 + full - weekday);
}

/** Returns the names of the year's public holidays in metropolitan France, by date. */
export function bankHolidays(year: number): Record<string, string> {
  const after = (days: number) => new Date(easter(year) + days * DAY).toISOString().slice(0, 10);
  return {
    [`${year}-01-01`]: '1er janvier',
    [after(1)]: 'Lundi de Pâques',
    [`${year}-05-01`]: '1er mai',
    [`${year}-05-08`]: '8 mai',
    [after(39)]: 'Ascension',
    [after(50)]: 'Lundi de Pentecôte',
    [`${year}-07-14`]: '14 juillet',
    [`${year}-08-15`]: 'Assomption',
    [`${year}-11-01`]: 'Toussaint',
    [`${year}-11-11`]: '11 novembre',
    [`${year}-12-25`]: 'Jour de Noël',
  };
}
