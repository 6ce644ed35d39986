/** Reads a number as back ends send it, such as 12.5, "12.5" or "12,5". Anything that isn't a number counts as 0. */
export const numberOf = (value: unknown): number => Number(String(value ?? '').replace(',', '.')) || 0;

/** Reads a number for a line graph. A missing value is `NaN`, which leaves a gap in the line. */
export const pointOf = (value: unknown): number => (value === null || value === undefined ? NaN : numberOf(value));

/** Returns the sum without the additional digits that binary fractions produce. */
export function sumOf(amounts: number[]): number {
  const digits = amounts.map((amount) => String(amount).split('.')[1]?.length ?? 0);
  return Number(amounts.reduce((sum, amount) => sum + amount, 0).toFixed(Math.min(100, Math.max(0, ...digits))));
}

/** Returns the share of each amount in their sum, in percent. */
export function sharesOf(amounts: number[]): number[] {
  const total = sumOf(amounts);
  return amounts.map((amount) => (total ? (100 * amount) / total : 0));
}

export const between = (low: number, value: number, high: number): number => Math.max(low, Math.min(value, high));
