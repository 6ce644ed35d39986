import type { InfoLine } from 'app/shell/blocks/info-lines/info-lines.component';

/** A fund that holds part of a contract's savings. */
export interface FundShare {
  label: string;
  /** The fund's share of the savings; missing if it's unknown. */
  percent?: number;
  /** Lines with the details of the fund. */
  lines: InfoLine[];
}
