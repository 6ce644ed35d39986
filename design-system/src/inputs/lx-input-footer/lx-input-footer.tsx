import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { iconUrl } from '../../shared/icons';
import { platform } from '../../shared/platform';
import { words } from '../../shared/words';

const FILES = 'application/msword, application/vnd.ms-excel, application/vnd.ms-powerpoint, text/plain, application/pdf, image/*, video/*';
const MICROPHONE = 'ios-mic-outline';

/** The bar below a chat, with a field for a new message. */
@Component({ tag: 'lx-input-footer', styleUrl: 'lx-input-footer.scss', shadow: true })
export class LxInputFooter {
  /** The message. The element clears this property after sending. */
  @Prop({ mutable: true }) userMessage = '';
  /** Text shown while there is no message. */
  @Prop() placeholderInputValue = '';
  /** Maximum number of characters. A longer message isn't sent. */
  @Prop() maxChars = 80;
  /** Enables the bar. */
  @Prop() activeInput = false;
  /**
   * Shows the bar at its own place in the page, with a button for files. If false, the enabled bar lies over the bottom of the surrounding
   * element, without this button.
   */
  @Prop() isFooter = true;
  /** Lets Enter begin a new line instead of sending the message. */
  @Prop() isNativeApp = true;
  /** Shows a photo button in place of the send button while there is no message. */
  @Prop() showIconPhoto = false;
  /** Shows a microphone button on phones and tablets while there is no message. */
  @Prop() micActive?: boolean;
  /** Icon of the microphone button: "ios-mic-outline", or "ios-mic" while the button is held. The element updates this property. */
  @Prop({ mutable: true }) micIcon = MICROPHONE;
  /** URL of the icon on the file button. */
  @Prop() uploadSvg = iconUrl('upload-circle-g');
  /** URL of the icon on the photo button. */
  @Prop() photoSvg = iconUrl('g57-photo-r');
  /** URL of the icon on the send button. */
  @Prop() sendMessageSvg = iconUrl('g72-agency-Al-line-r');
  /** Focuses the text field when the element loads. */
  @Prop() onFocus?: boolean;
  /** Title in the preview of a link. */
  @Prop() titlePreview = '';
  /** URL of the link in the preview. */
  @Prop() url = '';
  /** URL of the picture in the preview of a link. */
  @Prop() imgPreview = '';
  /** "show" or "hide" for the preview of a link. The element sets "hide" when the customer closes the preview. */
  @Prop({ mutable: true }) animationShowPreviewLink?: string;

  /** The customer has sent the message; the detail is its text. */
  @Event() eventMessage!: EventEmitter<string>;
  /** Sent on `keyup`; the detail is the message, in which the page can look for a link to preview. */
  @Event() eventShowPreview!: EventEmitter<string>;
  /** The file button was tapped. */
  @Event() eventShowFile!: EventEmitter<void>;
  /** A file was chosen; the detail is the browser's event. */
  @Event() eventPostFile!: EventEmitter<Event>;
  /** The photo button was tapped. */
  @Event() eventTakePicture!: EventEmitter<void>;
  /** The microphone button was tapped; the detail is the click event. */
  @Event() eventMic!: EventEmitter<MouseEvent>;
  /** The customer has begun to hold the microphone button. */
  @Event() eventMicStarted!: EventEmitter<void>;
  /** The customer has let go of the microphone button. */
  @Event() eventMicEnded!: EventEmitter<void>;
  /** Never sent. */
  @Event() eventIsTyping!: EventEmitter<void>;

  private field!: HTMLTextAreaElement;

  componentDidLoad() {
    if (this.onFocus) this.field.focus();
  }

  private readonly takeText = () => (this.userMessage = this.field.value);

  private readonly send = () => {
    const message = this.field.value;
    if (message.length > this.maxChars) return;
    this.eventMessage.emit(message);
    this.userMessage = this.field.value = '';
  };

  private readonly pressKey = (event: KeyboardEvent) => {
    if (event.key !== 'Enter' || event.isComposing || this.isNativeApp) return;
    event.preventDefault();
    if (!event.repeat) this.send();
  };

  private readonly hold = () => {
    this.micIcon = 'ios-mic';
    this.eventMicStarted.emit();
  };

  private readonly letGo = () => {
    this.micIcon = MICROPHONE;
    this.eventMicEnded.emit();
  };

  private renderButton(icon: string, label: string, onClick: () => void) {
    return (
      <button type="button" aria-label={label} disabled={!this.activeInput} onClick={onClick}>
        <img src={icon} alt="" />
      </button>
    );
  }

  render() {
    const { activeInput, isFooter, userMessage, showIconPhoto, placeholderInputValue } = this;
    return [
      <lx-preview-link
        componentText={this.titlePreview}
        url={this.url}
        img={this.imgPreview}
        previewAnimationStatus={this.animationShowPreviewLink ?? 'hide'}
        onEventClosePreview={() => (this.animationShowPreviewLink = 'hide')}
      />,
      <div class={{ bar: true, inactive: !activeInput, overlay: activeInput && !isFooter }}>
        {isFooter && this.renderButton(this.uploadSvg, words.addFile, () => this.eventShowFile.emit())}
        <input type="file" id="chat-file-upload-input" accept={FILES} hidden onChange={this.eventPostFile.emit} />
        <textarea
          rows={2}
          name="userMessage"
          ref={(field) => (this.field = field!)}
          value={userMessage}
          placeholder={placeholderInputValue}
          aria-label={placeholderInputValue || words.message}
          disabled={!activeInput}
          onKeyDown={this.pressKey}
          onInput={this.takeText}
          onKeyUp={() => this.eventShowPreview.emit(this.takeText())}
        />
        {platform.mobile() && this.micActive && !userMessage && (
          <button
            type="button"
            class={{ microphone: true, parted: showIconPhoto }}
            aria-label={words.microphone}
            onClick={this.eventMic.emit}
            onTouchStart={this.hold}
            onTouchEnd={this.letGo}
          >
            <lx-ionicon name={this.micIcon === MICROPHONE ? 'lx-i-mic-outline' : 'lx-i-mic'} size="2.2rem" />
          </button>
        )}
        {showIconPhoto && !userMessage
          ? this.renderButton(this.photoSvg, words.photo, () => this.eventTakePicture.emit())
          : this.renderButton(this.sendMessageSvg, words.send, this.send)}
      </div>,
    ];
  }
}
