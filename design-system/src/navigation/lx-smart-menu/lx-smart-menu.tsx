import { Component, Element, Event, EventEmitter, Prop, State, h } from '@stencil/core';
import { iconUrl } from '../../shared/icons';
import { closeOnEscape, focusOpener } from '../../shared/opener';
import { words } from '../../shared/words';

const MOST = 6;

export interface SmartMenuItem {
  text: string;
  /** Name of the icon. */
  icon: string;
}

/** A round button that floats over the page and opens a column of choices in front of a backdrop. */
@Component({ tag: 'lx-smart-menu', styleUrl: 'lx-smart-menu.scss', shadow: true })
export class LxSmartMenu {
  /** The choices from top to bottom; only the first six are kept. */
  @Prop({ mutable: true }) smartMenuIcons: SmartMenuItem[] = [];
  /** The button's picture while the menu is closed: the name of an icon, or a URL if `isIconOpenAnAsset` is false. */
  @Prop() iconOpen?: string;
  /** The button's picture while the menu is open: the name of an icon, or a URL if `isIconCloseAnAsset` is false. */
  @Prop() iconClose?: string;
  /** Whether `iconOpen` is the name of an icon and not a URL. */
  @Prop() isIconOpenAnAsset = true;
  /** Whether `iconClose` is the name of an icon and not a URL. */
  @Prop() isIconCloseAnAsset = true;

  /** Sent when a choice is tapped; the detail is that choice. */
  @Event() smartMenuItemClicked!: EventEmitter<SmartMenuItem>;

  @State() private isMenuOpen = false;

  @Element() private readonly host!: HTMLElement;

  componentWillRender() {
    if (this.smartMenuIcons?.length > MOST) this.smartMenuIcons = this.smartMenuIcons.slice(0, MOST);
  }

  private readonly turn = () => {
    this.isMenuOpen = !this.isMenuOpen;
  };

  private choose(item: SmartMenuItem) {
    focusOpener(this.host);
    this.smartMenuItemClicked.emit(item);
    this.turn();
  }

  private readonly renderItem = (item: SmartMenuItem) => (
    <li>
      <button type="button" class="item" onClick={() => this.choose(item)}>
        <span class="label">{item.text}</span>
        <span class="frame">
          <img src={iconUrl(item.icon)} alt="" />
        </span>
      </button>
    </li>
  );

  render() {
    const { isMenuOpen } = this;
    const [picture, isAsset] = isMenuOpen ? [this.iconClose, this.isIconCloseAnAsset] : [this.iconOpen, this.isIconOpenAnAsset];
    return (
      <div onKeyDown={closeOnEscape(this.host, this.turn)}>
        {isMenuOpen && <div class="backdrop" />}
        <div class="place">
          <button type="button" class="disc" aria-label={words.menu} aria-expanded={String(isMenuOpen)} onClick={this.turn}>
            {picture && <img src={isAsset ? iconUrl(picture) : picture} alt="" />}
          </button>
          {isMenuOpen && <ul>{this.smartMenuIcons?.map(this.renderItem)}</ul>}
        </div>
      </div>
    );
  }
}
