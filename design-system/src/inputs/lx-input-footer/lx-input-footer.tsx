import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { iconUrl } from '../../shared/icons';
import { platform } from '../../shared/platform';
import { words } from '../../shared/words';

const FILES = 'application/msword, application/vnd.ms-excel, application/vnd.ms-powerpoint, text/plain, application/pdf, image/*, video/*';
const MICROPHONE = 'ios-mic-outline';

/** The bar under a chat in which a message is written. */
@Component({ tag: 'lx-input-footer', styleUrl: 'lx-input-footer.scss', shadow: true })
export class LxInputFooter {
  /** The message; the element empties it after sending. */
  @Prop({ mutable: true }) userMessage = '';
  /** Shown while there is no message. */
  @Prop() placeholderInputValue = '';
  /** Longer messages can't be sent. */
  @Prop() maxChars = 80;
  /** The bar can be used. */
  @Prop() activeInput = false;
  /** The bar stands at the foot of a page, with a button for files; otherwise it lies over the foot of what it is in. */
  @Prop() isFooter = true;
  /** Enter begins a new line; otherwise it sends. */
  @Prop() isNativeApp = true;
  /** Offers a photo while there is no message. */
  @Prop() showIconPhoto = false;
  /** Offers to speak, on phones and while there is no message. */
  @Prop() micActive?: boolean;
  /** "ios-mic-outline" is a microphone that waits; the element writes another word while it is held. */
  @Prop({ mutable: true }) micIcon = MICROPHONE;
  /** Address of the icon for files. */
  @Prop() uploadSvg = iconUrl('upload-circle-g');
  /** Address of the icon for photos. */
  @Prop() photoSvg = iconUrl('g57-photo-r');
  /** Address of the icon that sends. */
  @Prop() sendMessageSvg = iconUrl('g72-agency-Al-line-r');
  /** The field takes the focus when the element loads. */
  @Prop() onFocus?: boolean;
  /** Title of the link in the message. */
  @Prop() titlePreview = '';
  /** Address of that link. */
  @Prop() url = '';
  /** Address of its picture. */
  @Prop() imgPreview = '';
  /** "show" or "hide": whether the link is shown; the element writes "hide" when it is closed. */
  @Prop({ mutable: true }) animationShowPreviewLink?: string;

  /** The message is to be sent. */
  @Event() eventMessage!: EventEmitter<string>;
  /** A key has come up; the detail is the message, which may hold a link to show. */
  @Event() eventShowPreview!: EventEmitter<string>;
  /** A file is to be chosen. */
  @Event() eventShowFile!: EventEmitter<void>;
  /** A file was chosen; the detail is the browser's event. */
  @Event() eventPostFile!: EventEmitter<Event>;
  /** A photo is to be taken. */
  @Event() eventTakePicture!: EventEmitter<void>;
  /** The microphone was tapped; the detail is the click. */
  @Event() eventMic!: EventEmitter<MouseEvent>;
  /** The microphone is held. */
  @Event() eventMicStarted!: EventEmitter<void>;
  /** The microphone was let go. */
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
