import type { ValidatorFn } from '@angular/forms';

/** Returns a formatter for French numbers. It writes "-" if there is no number. */
const french = (options: Intl.NumberFormatOptions) => {
  const { format } = new Intl.NumberFormat('fr-FR', options);
  return (value: number | undefined): string => (Number.isFinite(value) ? format(value!) : '-');
};

/** "1 698,42 €" */
export const euro = french({ style: 'currency', currency: 'EUR' });

/** "1 698,5 €", "500 €" */
export const shortEuro = french({ style: 'currency', currency: 'EUR', minimumFractionDigits: 0 });

/** An amount as the back end wrote it: "104943.00 €". */
export const euroText = (amount: string | number): string => `${amount} €`;

/** "1 234,5", "66,67", "100" */
export const shortNumber = french({ maximumFractionDigits: 2 });

/** "1 698,50", for a text that adds the unit */
export const twoDecimals = french({ minimumFractionDigits: 2, maximumFractionDigits: 2 });

/** "44,80 %" for 44.8 */
export const percent2 = (percentage: number): string => `${twoDecimals(percentage)}\u00a0%`;

/** Removes the rounding errors of binary fractions: 112.99999999999999 becomes 113. Doesn't round otherwise. */
export const plainNumber = (value: number): number => Number(value.toPrecision(15));

/** Returns the number at the beginning of a typed or displayed text ("1 234,5 €"), or NaN if there is none. */
export const readNumber = (text: unknown): number => parseFloat(String(text).replace(/\s/g, '').replace(',', '.'));

/** Reads a number or an amount's text, and rounds it to two decimals. Returns 0 if it isn't an amount. */
export const parseAmount = (value: unknown): number => Number(readNumber(value).toFixed(2)) || 0;

/**
 * Converts a typed number for calculations: "1250.50" for "1.250,50". The last point or comma begins the decimals, unless it separates
 * thousands, as in "85.000" and "1.000.000". With a comma in `signs`, for fields without decimals, this also applies to "85,000". Points and
 * commas at the end are ignored, as they may come from a copied sentence. Returns an empty text if there is no digit.
 */
export function typedNumber(text: string, signs = '.'): string {
  if (!/\d/.test(text)) return '';
  const number = text.replace(/[.,]+$/, '');
  const [, start, sign, end] = /^(.*)([.,])(.*)$/.exec(number) ?? [];
  if (!sign) return number;
  const isThousands = start.includes(sign) || (signs.includes(sign) && /^[+-]?[1-9]\d{0,2}\D\d{3}$/.test(number));
  return start.replace(/[.,]/g, '') + (isThousands ? '' : '.') + end;
}

/**
 * Converts a typed number, without its decimals: "85000" for "85.000" and for "85000,5". Drops a minus that stands alone or before zeros
 * only.
 */
export const typedWhole = (text: string): string =>
  typedNumber(text, '.,')
    .replace(/\..*/, '')
    .replace(/^-(?=0*$)/, '');

/** Writes a converted number for customers: "12,5" for "12.5". */
export const shownNumber = (text: string): string => text.replace('.', ',');

/**
 * Returns the mask of a number field. It shows the number as typed and, once the field has lost the focus, as `read` has understood it. To
 * use the field's value, convert it with `typedNumber` or `typedWhole`. An input of the type "number" would drop the comma if the browser
 * isn't French.
 */
const maskRead = (mask: RegExp, read: (text: string) => string) => ({
  mask,
  commit(text: string, masked: { value: string }): void {
    const understood = read(text);
    if (understood !== text) masked.value = understood;
  },
});

export const numberMask = maskRead(/^[+-]?[\d.,]*$/, (text) => shownNumber(typedNumber(text)));
export const wholeNumberMask = maskRead(/^-?[\d.,]*$/, typedWhole);

/** Mask for `lx-input`: digits in groups of three, and a decimal comma, also for a typed point. */
export const amountMask = ({ max = Infinity } = {}) => ({
  mask: Number,
  scale: 2,
  thousandsSeparator: ' ',
  radix: ',',
  mapToRadix: ['.'],
  min: 0,
  max,
  overwrite: 'shift' as const,
});

/**
 * Added to the mask of a whole amount. Lets decimals be typed, as "12,5" would become 125 otherwise, and removes them when the field loses
 * the focus. If a third digit follows, the sign before them separates thousands, as in "350.000".
 */
export const wholeAmount = {
  prepareChar(typed: string, masked: { value: string }, { tail }: { tail?: unknown } = {}): string {
    if (!tail && /\d/.test(typed) && /[1-9].*,\d\d$/.test(masked.value)) masked.value = masked.value.replace(',', '');
    return typed;
  },
  commit(text: string, masked: { value: string }): void {
    const whole = text.replace(/,.*/, '');
    if (whole !== text) masked.value = whole;
  },
};

/** Refuses an amount below the minimum. An empty field is valid here: another validator checks that. */
export const minValue =
  (min: number): ValidatorFn =>
  ({ value }) => {
    const actualValue = readNumber(value);
    return actualValue < min ? { min: { min, actualValue } } : null;
  };

export const maxValue =
  (max: number): ValidatorFn =>
  ({ value }) => {
    const actualValue = readNumber(value);
    return actualValue > max ? { max: { max, actualValue } } : null;
  };
