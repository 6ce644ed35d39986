/** The number in a value as back ends send it, such as 12.5, "12.5" or "12,5"; what is none counts as 0. */
export const numberOf = (value: unknown): number => Number(String(value ?? '').replace(',', '.')) || 0;

/** The same for a line, which has a gap where a value is missing. */
export const pointOf = (value: unknown): number => (value === null || value === undefined ? NaN : numberOf(value));

/** The sum as it would be written by hand: binary fractions add digits of their own. */
export function sumOf(amounts: number[]): number {
  const digits = amounts.map((amount) => String(amount).split('.')[1]?.length ?? 0);
  return Number(amounts.reduce((sum, amount) => sum + amount, 0).toFixed(Math.min(100, Math.max(0, ...digits))));
}

/** The share of each amount in their sum, in percent. */
export function sharesOf(amounts: number[]): number[] {
  const total = sumOf(amounts);
  return amounts.map((amount) => (total ? (100 * amount) / total : 0));
}

export const between = (low: number, value: number, high: number): number => Math.max(low, Math.min(value, high));
