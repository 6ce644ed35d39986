import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { iconUrl } from '../../shared/icons';

/** A person's picture over a disc with the name, which can be changed there. */
@Component({ tag: 'lx-circular-profile', styleUrl: 'lx-circular-profile.scss', shadow: true })
export class LxCircularProfile {
  /** Address of the picture. */
  @Prop() imgProfile = 'upload-pic@1,5x';
  /** The name. */
  @Prop() valueInput = '';
  /** Shown while there is no name; it also names the field. */
  @Prop() placeholder = '';
  /** The name can't be changed. */
  @Prop() inputDiasable = false;
  /** Text under the icon; without it there is no icon. */
  @Prop() textIcon = '';
  /** File of the icon, which becomes its address when the element loads. */
  @Prop({ mutable: true }) icon = '';
  /** Text of the link. */
  @Prop() link = '';
  /** CSS background of the disc. */
  @Prop() backgroundColor = '';

  /** The picture was tapped; the detail is the click. */
  @Event() eventImgProfile!: EventEmitter<MouseEvent>;
  /** The name was typed in; the detail is the text in its field. */
  @Event() eventInputText!: EventEmitter<string>;
  /** The icon was tapped; the detail is the click. */
  @Event() eventIcon!: EventEmitter<MouseEvent>;
  /** The link was tapped; the detail is the click. */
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
