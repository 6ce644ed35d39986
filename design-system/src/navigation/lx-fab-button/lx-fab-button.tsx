import { Component, Element, Event, EventEmitter, Prop, State, h } from '@stencil/core';
import { iconUrl } from '../../shared/icons';
import { closeOnEscape, focusOpener } from '../../shared/opener';
import { words } from '../../shared/words';

/** A round button that floats over the page, with three ways to get in touch under it. */
@Component({ tag: 'lx-fab-button', styleUrl: 'lx-fab-button.scss', shadow: true })
export class LxFabButton {
  /** Address of the button's picture; a drawn person when empty. */
  @Prop() imagePath = '';
  /** Name of the icon for a call. */
  @Prop() telephone?: string;
  /** Name of the icon for a chat. */
  @Prop() chat?: string;
  /** Name of the icon for information. */
  @Prop() info?: string;
  /** Shows a dot that tells whether somebody is there. */
  @Prop() presence = false;
  /** CSS colour of that dot. */
  @Prop() colorDot?: string;

  /** The detail is the click; its target, the picture, tells which way it is. */
  @Event({ composed: false }) redirect!: EventEmitter<MouseEvent>;

  @State() private isMenuOpen = false;

  @Element() private readonly host!: HTMLElement;

  private readonly turn = () => {
    this.isMenuOpen = !this.isMenuOpen;
  };

  private readonly choose = (event: MouseEvent) => {
    focusOpener(this.host);
    this.redirect.emit(event);
    this.turn();
  };

  // A picture that is a button itself: it is the click's target, also when a key taps it.
  private renderWay(name: string | undefined, label: string) {
    return name && <input type="image" src={iconUrl(name)} alt={label} onClick={this.choose} />;
  }

  render() {
    const { chat, imagePath, info, isMenuOpen, telephone } = this;
    return (
      <div class="place" onKeyDown={closeOnEscape(this.host, this.turn)}>
        <button type="button" class="disc" aria-label={words.contact} aria-expanded={String(isMenuOpen)} onClick={this.turn}>
          {imagePath ? (
            <img src={imagePath} alt="" />
          ) : (
            <lx-ionicon name="person" size="2.8rem" color="var(--orvantis, var(--color-brand-primary-01))" />
          )}
          {this.presence && <span class="dot" style={{ background: this.colorDot }} />}
        </button>
        {isMenuOpen && (
          <div class="ways">
            {this.renderWay(telephone, words.call)}
            {this.renderWay(chat, words.chat)}
            {this.renderWay(info, words.information)}
          </div>
        )}
      </div>
    );
  }
}
