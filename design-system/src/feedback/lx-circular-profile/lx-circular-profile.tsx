import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { iconUrl } from '../../shared/icons';

/** A person's picture above a disc with the name, which can be edited there. */
@Component({ tag: 'lx-circular-profile', styleUrl: 'lx-circular-profile.scss', shadow: true })
export class LxCircularProfile {
  /** URL of the picture. */
  @Prop() imgProfile = 'upload-pic@1,5x';
  /** The name. */
  @Prop() valueInput = '';
  /** Text of the empty name field, and its label for screen readers. */
  @Prop() placeholder = '';
  /** Prevents editing the name. */
  @Prop() inputDiasable = false;
  /** Text below the icon; without a text, the icon isn't shown. */
  @Prop() textIcon = '';
  /** File name of the icon, with its extension. The element replaces this name with the icon's URL when it loads. */
  @Prop({ mutable: true }) icon = '';
  /** Text of the link. */
  @Prop() link = '';
  /** CSS background of the disc. */
  @Prop() backgroundColor = '';

  /** Sent when the picture is tapped; the detail is the click event. */
  @Event() eventImgProfile!: EventEmitter<MouseEvent>;
  /** Sent when the name is edited; the detail is the text of the field. */
  @Event() eventInputText!: EventEmitter<string>;
  /** Sent when the icon is tapped; the detail is the click event. */
  @Event() eventIcon!: EventEmitter<MouseEvent>;
  /** Sent when the link is tapped; the detail is the click event. */
  @Event() eventlink!: EventEmitter<MouseEvent>;

  componentWillLoad() {
    this.icon = iconUrl(this.icon, '');
  }

  render() {
    const { textIcon, placeholder, valueInput, link } = this;
    const name = placeholder || valueInput;
    return (
      <div class={{ profile: true, compact: !!textIcon }}>
        <button type="button" class="picture" aria-label={valueInput || placeholder} onClick={this.eventImgProfile.emit}>
          <img src={this.imgProfile} alt="" />
        </button>
        <div class="disc" style={{ background: this.backgroundColor }}>
          <input
            type="text"
            value={valueInput}
            placeholder={placeholder}
            aria-label={name}
            disabled={this.inputDiasable}
            onInput={({ target }) => this.eventInputText.emit((target as HTMLInputElement).value)}
          />
          {textIcon && [
            <button type="button" class="icon" aria-label={textIcon} onClick={this.eventIcon.emit}>
              {this.icon && <img src={this.icon} alt="" />}
            </button>,
            <span class="icon-text">{textIcon}</span>,
          ]}
          {link && (
            <button type="button" class="link" onClick={this.eventlink.emit}>
              {link}
            </button>
          )}
        </div>
      </div>
    );
  }
}
