import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { iconUrl } from '../../shared/icons';

/** A bubble above the centre of a map, for the customer's position. */
@Component({ tag: 'lx-marker-popover', styleUrl: 'lx-marker-popover.scss', shadow: true })
export class LxMarkerPopover {
  /** First line. */
  @Prop() topText = "I'm here!";
  /** Second line, shown only without `isTooltipMarker`. */
  @Prop() bottomText?: string;
  /** Shows a box with `arrayBottomText` and a link. */
  @Prop() isTooltipMarker?: boolean;
  /** Lines under the first one, shown only with `isTooltipMarker`. */
  @Prop() arrayBottomText?: string[];
  /** Text of the link, shown only with `isTooltipMarker`. */
  @Prop() textLink?: string;
  /** Name of the icon. */
  @Prop() iconName?: string;
  /** File extension of the icon. */
  @Prop() iconExtension = '.svg';
  /** Hides the icon. */
  @Prop() hideIcon = false;
  /** Takes the icon from the icon font, unless `isTooltipMarker` is set. */
  @Prop() isIonicIcon = false;

  /** The icon or the link was tapped. */
  @Event() iconClick!: EventEmitter<MouseEvent>;

  private renderIcon() {
    if (this.isIonicIcon && !this.isTooltipMarker) {
      return this.iconName && <lx-ionicon name={this.iconName} size="2.4rem" color="white" />;
    }
    return <img src={iconUrl(this.iconName || 'chevron-right-circle-white', this.iconExtension)} alt="" />;
  }

  private renderLine() {
    const { topText, bottomText } = this;
    return (
      <div class="label">
        <span class="texts">
          <span class="top">{topText}</span>
          {bottomText && <span class="bottom">{bottomText}</span>}
        </span>
        {this.hideIcon ? (
          <span class="icon" />
        ) : (
          <button type="button" class="icon" aria-label={topText} onClick={this.iconClick.emit}>
            {this.renderIcon()}
          </button>
        )}
      </div>
    );
  }

  private renderBox() {
    return (
      <div class="label box">
        <span class="top">{this.topText}</span>
        {this.arrayBottomText?.map((line) => (
          <span class="bottom">{line}</span>
        ))}
        {this.textLink && (
          <button type="button" class="link bottom" onClick={this.iconClick.emit}>
            {this.textLink}
            {!this.hideIcon && <span class="icon">{this.renderIcon()}</span>}
          </button>
        )}
      </div>
    );
  }

  render() {
    return [this.isTooltipMarker ? this.renderBox() : this.renderLine(), <div class="pointer" />];
  }
}
