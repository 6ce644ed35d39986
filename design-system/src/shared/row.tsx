import { FunctionalComponent, h } from '@stencil/core';
import { clickByKey } from './events';

/** Someone's initials, as a row's caller gives them. */
export interface NameBox {
  firstLetter: string;
  secondLetter: string;
  /** White letters on red; red letters on white otherwise. */
  isBoxRed: boolean;
}

const BACKGROUNDS = ['transparent', 'grey', 'white'];

/** The class of the background that `colorBg` names; any other word leaves the row its own. */
export const rowBackground = (colorBg = ''): string => (BACKGROUNDS.includes(colorBg) ? colorBg : '');

/** The icon at the end of a row: a glyph of the icon font, or else the picture at this address. */
export const rowIcon = (glyph: string | false | undefined, color: string, address: string | undefined, size = '2.954rem') =>
  glyph ? <lx-ionicon name={glyph} size={size} color={color} /> : <img src={address} alt="" />;

/** A picture or glyph of a row with a use of its own; the row's text tells what it is about. */
export const iconButton = (drawn: unknown, label: string | undefined, onClick: (event: MouseEvent) => void, look = 'icon') => (
  <button type="button" class={`${look} own`} aria-label={label} onClick={onClick}>
    {drawn}
  </button>
);

/** The badge of a row; a long text is cut before it squeezes the texts. `more` are further members of the badge. */
export const statusBadge = (text: string | undefined, color: string | undefined, more: object = {}) => (
  <lx-badge id="badge" class="badge" badgeText={text} backgroundColor={color} isEllipsisActive {...more} />
);

/** The same, with a use of its own. */
export const badgeButton = (text: string | undefined, color: string | undefined, onClick: (event: MouseEvent) => void, more: object = {}) =>
  statusBadge(text, color, { ...more, class: 'badge own', role: 'button', tabIndex: 0, onClick, onKeyDown: clickByKey });

/** A circle with initials; whose they are stands in the texts beside it. */
export const initials = (nameBox: Partial<NameBox> | null | undefined) => (
  <span class={`picture big initials ${nameBox?.isBoxRed ? 'red' : ''}`} aria-hidden="true">
    {nameBox?.firstLetter}
    {nameBox?.secondLetter}
  </span>
);

interface RowTextsProps {
  host: HTMLElement;
  /** The row does something when it is tapped. */
  isButton: boolean;
  isDisabled?: boolean;
  /** The row's badge belongs to what is read out. */
  hasBadge?: boolean;
  /** The id of what else is read out, in place of the badge. */
  description?: string;
  /** Whether the row has opened what follows it, where it opens something. */
  isExpanded?: boolean;
  onClick?: (event: MouseEvent) => void;
}

/**
 * The texts of a row. The row takes the taps on its whole surface; for the keyboard and for screen readers its texts are the button.
 * Within a link, a button or a summary they are not, as that is already the control.
 */
export const RowTexts: FunctionalComponent<RowTextsProps> = (
  { host, isButton, isDisabled, hasBadge, description, isExpanded, onClick },
  texts,
) =>
  isButton && !host.closest('a, button, summary') ? (
    <button
      type="button"
      class="texts"
      disabled={isDisabled}
      aria-expanded={isExpanded?.toString()}
      aria-describedby={description ?? (hasBadge ? 'badge' : undefined)}
      onClick={onClick}
    >
      {texts}
    </button>
  ) : (
    <span class="texts" onClick={onClick}>
      {texts}
    </span>
  );
