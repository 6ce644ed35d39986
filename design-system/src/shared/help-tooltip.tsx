import { EventEmitter, h } from '@stencil/core';

/** The members of an element with a tooltip: the tooltip's text and icons, and the two events for a tap on it. */
interface WithTooltip {
  tooltipText?: string;
  /** Name of the icon while the tooltip is open. Fields call this property `iconTooltipClosed`. */
  iconOne?: string;
  iconTooltipClosed?: string;
  /** Name of the icon while the tooltip is closed. Fields call this property `iconTooltipOpened`. */
  iconTwo?: string;
  iconTooltipOpened?: string;
  isEmitOnTooltipDifferent?: boolean;
  tooltipClick?: EventEmitter<MouseEvent>;
  /** The name of `tooltipClick` in cards. */
  onTap?: EventEmitter<MouseEvent>;
  /** Sent in place of `tooltipClick` if `isEmitOnTooltipDifferent` is set. Lists of choices call this event `iconClick`. */
  iconTap?: EventEmitter<MouseEvent>;
  iconClick?: EventEmitter<MouseEvent>;
}

/** Draws the tooltip beside a title or a field. The element reports each tap on it. `more` holds further properties of the tooltip. */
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
