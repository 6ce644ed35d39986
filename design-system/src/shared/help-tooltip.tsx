import { EventEmitter, h } from '@stencil/core';

/** What an element with a tooltip has: what the tooltip shows, and the two events that a tap on it may send. */
interface WithTooltip {
  tooltipText?: string;
  /** Name of the icon while the bubble is open; fields call it `iconTooltipClosed`. */
  iconOne?: string;
  iconTooltipClosed?: string;
  /** Name of the icon while it is closed; fields call it `iconTooltipOpened`. */
  iconTwo?: string;
  iconTooltipOpened?: string;
  isEmitOnTooltipDifferent?: boolean;
  tooltipClick?: EventEmitter<MouseEvent>;
  /** Cards call it `onTap`. */
  onTap?: EventEmitter<MouseEvent>;
  /** Lists of choices call it `iconClick`. */
  iconTap?: EventEmitter<MouseEvent>;
  iconClick?: EventEmitter<MouseEvent>;
}

/** The tooltip beside a title or a field; each tap on it is sent on as the element's own event. `more` are further members of it. */
export const helpTooltip = (element: WithTooltip, more: object = {}) => (
  <lx-tooltip
    class="tooltip"
    tooltipText={element.tooltipText}
    iconOne={element.iconOne ?? element.iconTooltipClosed}
    iconTwo={element.iconTwo ?? element.iconTooltipOpened}
    differentEmitOnTooltip={element.isEmitOnTooltipDifferent}
    onClick={(element.isEmitOnTooltipDifferent ? (element.iconTap ?? element.iconClick) : (element.tooltipClick ?? element.onTap))!.emit}
    {...more}
  />
);
