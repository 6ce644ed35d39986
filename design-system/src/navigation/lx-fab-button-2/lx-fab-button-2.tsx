import { Component, Element, Event, EventEmitter, Prop, State, h } from '@stencil/core';
import { iconUrl } from '../../shared/icons';
import { closeOnEscape, focusOpener } from '../../shared/opener';
import { words } from '../../shared/words';

export interface FabMenuItem {
  /** URL of the picture. */
  image: string;
  imageRound?: boolean;
  text: string;
  notificationNumber?: number;
}

/** A large round button that floats over the page. It opens a panel with a short text and ways to get in touch. */
@Component({ tag: 'lx-fab-button-2', styleUrl: 'lx-fab-button-2.scss', shadow: true })
export class LxFabButton2 {
  /** Whether the picture fills the button, and the CSS colour behind it. */
  @Prop() iconSettings: { fullIcon: boolean; color: string } = { fullIcon: true, color: '' };
  /** The button's picture: a file name with its extension, or a URL with `isUrlIconExternal`. */
  @Prop() agentIcon?: string;
  /** Whether `agentIcon` is a URL. */
  @Prop() isUrlIconExternal = false;
  /** Name of the button for screen readers. */
  @Prop() agentText?: string;
  /** First line at the head of the panel; `text1` and `text2` follow. */
  @Prop() text?: string;
  @Prop() text1?: string;
  @Prop() text2?: string;
  @Prop() notificationNumber?: number;
  /** Shows `notificationNumber` on the button while the panel is closed. */
  @Prop() showNotification = false;
  @Prop() menuItemsArray!: FabMenuItem[];
  /** Opens the panel below the button. */
  @Prop() buttonBottom = false;
  /** Covers the page behind the open panel with a backdrop. */
  @Prop() showBackground = false;

  /** The button was tapped; `isMenuOpen` tells whether the panel was open before. */
  @Event() fabButtonOnClick!: EventEmitter<{ event: MouseEvent; isMenuOpen: boolean }>;
  @Event() listItemOnClick!: EventEmitter<{ event: MouseEvent; itemIndex: number }>;

  @State() private isMenuOpen = false;

  @Element() private readonly host!: HTMLElement;

  private readonly turn = () => {
    this.isMenuOpen = !this.isMenuOpen;
  };

  private readonly tap = (event: MouseEvent) => {
    this.fabButtonOnClick.emit({ event, isMenuOpen: this.isMenuOpen });
    this.turn();
  };

  private choose(event: MouseEvent, itemIndex: number) {
    focusOpener(this.host);
    this.listItemOnClick.emit({ event, itemIndex });
    this.turn();
  }

  private readonly renderItem = ({ image, imageRound, text, notificationNumber }: FabMenuItem, at: number) => (
    <li>
      <button type="button" class="item" onClick={(event) => this.choose(event, at)}>
        <img class={{ round: !!imageRound }} src={image} alt="" />
        <span class="label">{text}</span>
        {!!notificationNumber && <span class="count">{notificationNumber}</span>}
      </button>
    </li>
  );

  private renderButton() {
    const { agentIcon, iconSettings, isMenuOpen, notificationNumber } = this;
    return (
      <button
        type="button"
        class={{ disc: true, full: !!iconSettings?.fullIcon }}
        style={{ backgroundColor: iconSettings?.color }}
        aria-label={this.agentText || words.contact}
        aria-expanded={String(isMenuOpen)}
        aria-describedby="count"
        onClick={this.tap}
      >
        {agentIcon && <img src={this.isUrlIconExternal ? agentIcon : iconUrl(agentIcon, '')} alt="" />}
        {this.showNotification && !isMenuOpen && (
          <span id="count" class="count">
            {notificationNumber}
          </span>
        )}
      </button>
    );
  }

  render() {
    const { isMenuOpen, text, text1, text2 } = this;
    return (
      <div class={{ place: true, notified: this.showNotification }} onKeyDown={closeOnEscape(this.host, this.turn)}>
        {isMenuOpen && this.showBackground && <div class="backdrop" />}
        {this.renderButton()}
        {isMenuOpen && (
          <div class={{ panel: true, below: this.buttonBottom }}>
            {text && <p class="first">{text}</p>}
            {text1 && <p class="title">{text1}</p>}
            {text2 && <p class="subtitle">{text2}</p>}
            <ul>{this.menuItemsArray?.map(this.renderItem)}</ul>
          </div>
        )}
      </div>
    );
  }
}
