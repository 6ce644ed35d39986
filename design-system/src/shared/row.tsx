import { FunctionalComponent, h } from '@stencil/core';
import { clickByKey } from './events';

/** The initials of a person, with their colours. */
export interface NameBox {
  firstLetter: string;
  secondLetter: string;
  /** Shows white letters on red, rather than red letters on a light background. */
  isBoxRed: boolean;
}

const BACKGROUNDS = ['transparent', 'grey', 'white'];

/** Returns the CSS class for the background in `colorBg`, or "" for an unknown value: the row then keeps its own background. */
export const rowBackground = (colorBg = ''): string => (BACKGROUNDS.includes(colorBg) ? colorBg : '');

/** Draws the icon at the end of a row: a glyph of the icon font, or else the picture at a URL. */
export const rowIcon = (glyph: string | false | undefined, color: string, address: string | undefined, size = '2.954rem') =>
  glyph ? <lx-ionicon name={glyph} size={size} color={color} /> : <img src={address} alt="" />;

/** Draws a picture or an icon of a row that has an action of its own. `label` describes the button to screen readers. */
export const iconButton = (drawn: unknown, label: string | undefined, onClick: (event: MouseEvent) => void, look = 'icon') => (
  <button type="button" class={`${look} own`} aria-label={label} onClick={onClick}>
    {drawn}
  </button>
);

/** Draws the badge of a row. A long badge text is cut, to leave room for the row's texts. `more` holds further properties of the badge. */
export const statusBadge = (text: string | undefined, color: string | undefined, more: object = {}) => (
  <lx-badge id="badge" class="badge" badgeText={text} backgroundColor={color} isEllipsisActive {...more} />
);

/** Draws the badge of a row as a button with an action of its own. */
export const badgeButton = (text: string | undefined, color: string | undefined, onClick: (event: MouseEvent) => void, more: object = {}) =>
  statusBadge(text, color, { ...more, class: 'badge own', role: 'button', tabIndex: 0, onClick, onKeyDown: clickByKey });

/** Draws a circle with initials. Screen readers skip it, as the name is in the texts beside it. */
export const initials = (nameBox: Partial<NameBox> | null | undefined) => (
  <span class={`picture big initials ${nameBox?.isBoxRed ? 'red' : ''}`} aria-hidden="true">
    {nameBox?.firstLetter}
    {nameBox?.secondLetter}
  </span>
);

interface RowTextsProps {
  host: HTMLElement;
  /** Whether a tap on the row does something. */
  isButton: boolean;
  isDisabled?: boolean;
  /** Whether screen readers read the row's badge as a description of the row. */
  hasBadge?: boolean;
  /** Id of an element that screen readers read as the description, in place of the badge. */
  description?: string;
  /** For a row that opens and closes a section: whether the section is open. */
  isExpanded?: boolean;
  onClick?: (event: MouseEvent) => void;
}

/**
 * Draws the texts of a row. A tap works anywhere on the row; for the keyboard and screen readers, the texts are its button. Within a link,
 * a button or a summary, that element is the control, so the texts are no button.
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
