import { Component, Element, Event, EventEmitter, Prop, State, h } from '@stencil/core';
import { followLargeWindow } from '../../shared/breakpoints';

/** An invitation across the page with a button, and optionally with a field or a picture. */
@Component({ tag: 'lx-banner', styleUrl: 'lx-banner.scss', shadow: true })
export class LxBanner {
  /** Title. */
  @Prop() componentText?: string;
  @Prop() description?: string;
  @Prop() buttonText?: string;
  /** Label of the field; without a label, there is no field. */
  @Prop() inputText?: string;
  @Prop() inputPlaceholder?: string;
  /** URL of the picture. With a picture, the banner shows `transparentButtonText` in place of `buttonText`, and no field. */
  @Prop() leftImage?: string;
  /** Text above the button of a banner with a picture. */
  @Prop() rightDescription?: string;
  /** Text of the button of a banner with a picture. */
  @Prop() transparentButtonText?: string;

  /** Sent when the button of a banner without a picture is tapped; the detail is the click event. */
  @Event() buttonClicked!: EventEmitter<MouseEvent>;

  @State() private isLarge = false;

  @Element() private readonly host!: HTMLElement;

  private stopFollowing?: () => void;

  connectedCallback() {
    this.stopFollowing = followLargeWindow(this.host, (isLarge) => (this.isLarge = isLarge));
  }

  disconnectedCallback() {
    this.stopFollowing?.();
  }

  private renderTexts() {
    const { componentText, description } = this;
    return [componentText && <p class="title">{componentText}</p>, description && <p class="description">{description}</p>];
  }

  private renderForm() {
    const { inputText, buttonText } = this;
    return [
      this.renderTexts(),
      inputText && <lx-input label={inputText} placeholder={this.inputPlaceholder} padding={false} isBackground />,
      buttonText && <lx-primary-button big whiteButton padding={false} text={buttonText} onClick={this.buttonClicked.emit} />,
    ];
  }

  private renderWithPicture() {
    const { rightDescription, transparentButtonText, isLarge } = this;
    return [
      <img src={this.leftImage} alt="" />,
      <div class="texts">{this.renderTexts()}</div>,
      <div class="offer">
        {rightDescription && <p class="right">{rightDescription}</p>}
        {transparentButtonText && (
          <lx-primary-button big padding={false} backgroundButton={isLarge} whiteButton={!isLarge} text={transparentButtonText} />
        )}
      </div>,
    ];
  }

  render() {
    return (
      <div class={{ banner: true, large: this.isLarge, form: !this.leftImage, 'with-field': !!this.inputText }}>
        {this.leftImage ? this.renderWithPicture() : this.renderForm()}
      </div>
    );
  }
}
