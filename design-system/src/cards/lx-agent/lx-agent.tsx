import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';

export interface AgentMenuItem {
  /** URL of the picture. */
  image?: string;
  imageRound?: boolean;
  text?: string;
  /** Number of new items, shown as a badge; the number 0 shows no badge. */
  notificationNumber?: number | string;
}

/** A customer's agent, with a menu of actions. */
@Component({ tag: 'lx-agent', styleUrl: 'lx-agent.scss', shadow: true })
export class LxAgent {
  /** Second line. */
  @Prop() titleText?: string;
  /** First line. */
  @Prop() overTitleText?: string;
  /** Third line. */
  @Prop() subtitle?: string;
  @Prop() menuItemsArray?: AgentMenuItem[];

  /** Sent when a row of the menu is tapped; `itemIndex` counts from 0. */
  @Event() listItemOnClick!: EventEmitter<{ event: MouseEvent; itemIndex: number }>;

  private renderItem({ image, imageRound, text, notificationNumber }: AgentMenuItem, itemIndex: number) {
    return (
      <li>
        <button type="button" class="item padded tappable" onClick={(event) => this.listItemOnClick.emit({ event, itemIndex })}>
          <img class={{ picture: true, round: !!imageRound }} src={image} alt="" />
          <span class="texts text">{text}</span>
          {!!notificationNumber && <span class="count">{notificationNumber}</span>}
        </button>
      </li>
    );
  }

  render() {
    const { overTitleText, titleText, subtitle } = this;
    return (
      <div class="panel">
        <div class="information">
          {overTitleText && <p class="over-title">{overTitleText}</p>}
          {titleText && <p class="title">{titleText}</p>}
          {subtitle && <p class="subtitle">{subtitle}</p>}
        </div>
        <ul>{this.menuItemsArray?.map((item, at) => this.renderItem(item, at))}</ul>
      </div>
    );
  }
}
