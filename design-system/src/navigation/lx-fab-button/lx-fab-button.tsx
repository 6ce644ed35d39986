import { Component, Element, Event, EventEmitter, Prop, State, h } from '@stencil/core';
import { iconUrl } from '../../shared/icons';
import { closeOnEscape, focusOpener } from '../../shared/opener';
import { words } from '../../shared/words';

/** A round button that floats over the page and opens up to three ways to get in touch. */
@Component({ tag: 'lx-fab-button', styleUrl: 'lx-fab-button.scss', shadow: true })
export class LxFabButton {
  /** URL of the button's picture; without it, the button shows the icon of a person. */
  @Prop() imagePath = '';
  /** Name of the icon for calls; without it, calls aren't offered. */
  @Prop() telephone?: string;
  /** Name of the icon for the chat; without it, the chat isn't offered. */
  @Prop() chat?: string;
  /** Name of the icon for information; without it, information isn't offered. */
  @Prop() info?: string;
  /** Shows a dot that tells whether somebody is available. */
  @Prop() presence = false;
  /** CSS colour of the dot shown with `presence`. */
  @Prop() colorDot?: string;

  /** A way to get in touch was tapped. The detail is the click event; its target is the picture, whose URL tells which way was chosen. */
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

  // The page reads the picture's URL from the click. If the picture were inside a button, a click by keyboard wouldn't have this URL.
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
