import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { iconUrl } from '../../shared/icons';

export interface StatusBadgeItem {
  /** File name of the icon, without extension. */
  icon: string;
  /** CSS background of the circle. */
  circleColor: string;
  hasCircleShadow?: boolean;
  textLabel: string;
  secondLabel: string;
  /** Whether the badge is active; an inactive one is dimmed. */
  isActive?: boolean;
}

/** A row of badges, such as for goals that have been reached. Each has an icon in a circle and two labels. */
@Component({ tag: 'lx-status-badge', styleUrl: 'lx-status-badge.scss', shadow: true })
export class LxStatusBadge {
  /** The badges. */
  @Prop() statusBadgeItems: StatusBadgeItem[] = [];
  /** Adds space around the row. */
  @Prop() padding?: boolean;
  /** File extension of the icons. */
  @Prop() ext = '.png';

  /** Sent when a badge is tapped; the detail is its item. */
  @Event() badgeSelected!: EventEmitter<StatusBadgeItem>;

  private renderBadge(item: StatusBadgeItem) {
    return (
      <li class="col-xs">
        <button type="button" class={{ dimmed: !item.isActive }} onClick={() => this.badgeSelected.emit(item)}>
          <span class={{ circle: true, shadow: !!item.hasCircleShadow }} style={{ background: item.circleColor }}>
            <img src={iconUrl(item.icon, this.ext)} alt="" />
          </span>
          <span class="labels">
            <span class="label">{item.textLabel}</span>
            <span class="second">{item.secondLabel}</span>
          </span>
        </button>
      </li>
    );
  }

  render() {
    return (
      <div class={{ 'shape-padding': !!this.padding }}>
        <ul class="row center-xs">{this.statusBadgeItems?.map((item) => this.renderBadge(item))}</ul>
      </div>
    );
  }
}
