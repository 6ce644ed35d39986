import type { InfoLine } from 'app/shell/blocks/info-lines/info-lines.component';

/** A fund among those that hold a contract's savings. */
export interface FundShare {
  label: string;
  /** Of the savings; missing where the back end names none. */
  percent?: number;
  /** What is known of it. */
  lines: InfoLine[];
}
