import { EventEmitter, h } from '@stencil/core';

/** What an element with a tooltip has: what the tooltip shows, and the two events that a tap on it may send. */
interface WithTooltip {
  tooltipText?: string;
  iconOne?: string;
  iconTwo?: string;
  isEmitOnTooltipDifferent?: boolean;
  tooltipClick: EventEmitter<MouseEvent>;
  iconTap: EventEmitter<MouseEvent>;
}

/** The tooltip beside a title or a label; each tap on it is sent on as the element's own event. */
export const helpTooltip = ({ tooltipText, iconOne, iconTwo, isEmitOnTooltipDifferent, tooltipClick, iconTap }: WithTooltip) => (
  <lx-tooltip
    class="tooltip"
    tooltipText={tooltipText}
    iconOne={iconOne}
    iconTwo={iconTwo}
    differentEmitOnTooltip={isEmitOnTooltipDifferent}
    onClick={(isEmitOnTooltipDifferent ? iconTap : tooltipClick).emit}
  />
);
