import type { ValidatorFn } from '@angular/forms';

/** What is no number reads "-". */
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

/** "1 698,50", for a text that has its own "€" */
export const twoDecimals = french({ minimumFractionDigits: 2, maximumFractionDigits: 2 });

/** "44,80 %" for 44.8 */
export const percent2 = (percentage: number): string => `${twoDecimals(percentage)}\u00a0%`;

/** A computed number without the noise of binary fractions: 112.99999999999999 is 113. Not rounded otherwise. */
export const plainNumber = (value: number): number => Number(value.toPrecision(15));

/** The number that a typed or displayed text begins with ("1 234,5 €"); NaN when there is none. */
export const readNumber = (text: unknown): number => parseFloat(String(text).replace(/\s/g, '').replace(',', '.'));

/** A number or an amount's text to the nearest hundredth; 0 for what is no amount. */
export const parseAmount = (value: unknown): number => Number(readNumber(value).toFixed(2)) || 0;

/**
 * A number as people type it, for machines: "1250.50" for "1.250,50". The last sign begins the decimals, unless it stands between
 * thousands, as in "85.000" and "1.000.000"; where nobody types decimals, "85,000" is meant so, too.
 */
export function typedNumber(text: string, signs = '.'): string {
  const [, start, sign, end] = /^(.*)([.,])(.*)$/.exec(text) ?? [];
  if (!sign) return text;
  const isThousands = start.includes(sign) || (signs.includes(sign) && /^[+-]?[1-9]\d{0,2}\D\d{3}$/.test(text));
  return start.replace(/[.,]/g, '') + (end && !isThousands ? '.' : '') + end;
}

/** The same without its decimals: "85000" for "85.000" and for "85000,5". A minus alone is no number yet. */
export const typedWhole = (text: string): string =>
  typedNumber(text, '.,')
    .replace(/\..*/, '')
    .replace(/^-(?=0*$)/, '');

/** From machines to people: "12,5" for "12.5". */
export const shownNumber = (text: string): string => text.replace('.', ',');

/**
 * Mask of a number that shows as it is typed, and as it was understood once the field is left. What it holds is read by the same
 * function. A field for numbers would drop a comma where the browser isn't French.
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

/** Mask for `lx-input`: digits in groups of three, and a decimal comma that a typed point gives too. */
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
 * For the mask of a whole amount. Without a comma to type, "12,5" would become 125: so its decimals go once the field is left. A third
 * one tells that the sign before them, as in "350.000", stood between thousands.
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

/** Refuses an amount below the given one; an empty field is another rule's matter. */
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
