import { Component, Element, Event, EventEmitter, Prop, State, h } from '@stencil/core';
import { iconUrl } from '../../shared/icons';
import { closeOnEscape, focusOpener } from '../../shared/opener';
import { words } from '../../shared/words';

export interface FabMenuItem {
  /** Address of the picture. */
  image: string;
  imageRound?: boolean;
  text: string;
  notificationNumber?: number;
}

/** A large round button that floats over the page and opens a panel: who is there, and ways to get in touch. */
@Component({ tag: 'lx-fab-button-2', styleUrl: 'lx-fab-button-2.scss', shadow: true })
export class LxFabButton2 {
  /** Whether the picture fills the button, and the CSS colour behind it. */
  @Prop() iconSettings: { fullIcon: boolean; color: string } = { fullIcon: true, color: '' };
  /** File name of the button's picture, with its extension, or its address. */
  @Prop() agentIcon?: string;
  /** `agentIcon` is an address. */
  @Prop() isUrlIconExternal = false;
  /** Read out, not shown. */
  @Prop() agentText?: string;
  /** The lines at the head of the panel. */
  @Prop() text?: string;
  @Prop() text1?: string;
  @Prop() text2?: string;
  @Prop() notificationNumber?: number;
  /** Shows that number while the panel is closed. */
  @Prop() showNotification = false;
  @Prop() menuItemsArray!: FabMenuItem[];
  /** The panel opens below the button. */
  @Prop() buttonBottom = false;
  /** The open panel lies on a veil over the page. */
  @Prop() showBackground = false;

  /** The detail tells whether the panel was open before the tap. */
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
