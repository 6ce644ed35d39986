import { Component, Event, EventEmitter, Listen, Prop, h } from '@stencil/core';
import { readMoment, writeDate } from '../../shared/date-patterns';
import { iconUrl } from '../../shared/icons';
import { cleanMarkup } from '../../shared/markup';
import { words } from '../../shared/words';

export interface ChatMessage {
  /** The agent has written it. */
  agent?: boolean;
  /** "sp_chat" with a sales point, "prospect_chat" with a prospect; any other word with an agent. */
  chatType?: string;
  type: 'message' | 'image' | 'file';
  username?: string;
  /** The text with its markup, or the name of the file. */
  content?: string;
  /** Caption of the image, with its markup. */
  description?: string;
  /** Address of the small image. */
  thumbnail?: string;
  /** The other side has read it. */
  read?: boolean;
  createdAt?: string | number | Date;
  /** The balloon of the other side shows who speaks. */
  showAvatar?: boolean;
}

/** Milliseconds that a finger stays for a long press, and the pixels that it may move. */
const HOLD = 500;
const STILL = 10;

/** One message of a chat, on the side of who has written it. */
@Component({ tag: 'lx-messages-baloon', styleUrl: 'lx-messages-baloon.scss', shadow: true })
export class LxMessagesBaloon {
  /** The message. */
  @Prop() msg!: ChatMessage;
  /** The agent sees it, not the customer. */
  @Prop() appAgent?: boolean;
  /** Leaves room for pictures at the left of the other side's balloons. */
  @Prop() showAvatar = false;
  /** Address of the other side's picture. */
  @Prop() avatar = '';
  /** Surname of a prospect. */
  @Prop() surname = '';
  /** First name of a prospect. */
  @Prop() name = '';
  /** Address of the mark of a message that was read. */
  @Prop() checkReadSvg = iconUrl('check_read');
  /** Address of the mark of one that was not. */
  @Prop() checkUnreadSvg = iconUrl('check_unread');
  /** Address of the icon of a file. */
  @Prop() fileSvg = iconUrl('file');
  /** Address of the other side's tail. */
  @Prop() greyTrnglSvg = iconUrl('triangle-baloon-agent', '.png');
  /** Address of the own tail. */
  @Prop() whiteTrnglSvg = iconUrl('triangle-baloon-user', '.png');
  /** Has no effect: the message brings its texts. */
  @Prop() locale = 'en';

  /** The image or the file was tapped. */
  @Event() eventDownloadFile!: EventEmitter<ChatMessage>;
  /** The message was pressed for a while; the detail is the press. */
  @Event() longPress!: EventEmitter<Event>;

  private holding?: ReturnType<typeof setTimeout>;
  private start?: PointerEvent;

  disconnectedCallback() {
    this.letGo();
  }

  @Listen('press')
  tellPress(event: Event) {
    this.longPress.emit(event);
  }

  @Listen('pointerdown')
  press(event: PointerEvent) {
    this.letGo();
    if (event.button) return;
    this.start = event;
    this.holding = setTimeout(() => this.longPress.emit(event), HOLD);
  }

  @Listen('pointermove')
  follow({ clientX, clientY }: PointerEvent) {
    if (this.start && Math.hypot(clientX - this.start.clientX, clientY - this.start.clientY) > STILL) this.letGo();
  }

  @Listen('pointerup')
  @Listen('pointercancel')
  letGo() {
    clearTimeout(this.holding);
    this.start = undefined;
  }

  private get isOwn(): boolean {
    return !this.msg.agent === !this.appAgent;
  }

  private get writer(): string | undefined {
    const { chatType, username } = this.msg;
    if (chatType === 'sp_chat') return this.isOwn === !!this.appAgent ? username : '';
    if (this.isOwn) return '';
    return chatType === 'prospect_chat' && this.surname ? [this.surname, this.name].filter(Boolean).join(' ') : username;
  }

  private renderContent() {
    const { msg } = this;
    const isAgentText = msg.chatType === 'sp_chat' ? msg.agent : !this.isOwn;
    const text = msg.type === 'image' ? msg.description : msg.content;
    const download = () => this.eventDownloadFile.emit(msg);
    return [
      msg.type === 'image' && (
        <button type="button" class="thumbnail" onClick={download}>
          <img src={msg.thumbnail} alt="thumbnail" />
        </button>
      ),
      msg.type === 'file' ? (
        <button type="button" class="file" onClick={download}>
          <img src={this.fileSvg} alt="" />
          <span innerHTML={cleanMarkup(text)} />
        </button>
      ) : (
        text && <div class={isAgentText ? 'agent' : 'user'} innerHTML={cleanMarkup(text)} />
      ),
    ];
  }

  render() {
    const { msg } = this;
    if (!msg) return;
    const { isOwn } = this;
    const moment = readMoment(msg.createdAt);
    const tail = isOwn ? this.whiteTrnglSvg : msg.showAvatar && msg.read && this.greyTrnglSvg;
    return (
      <div class={{ message: true, own: isOwn, room: this.showAvatar }}>
        {!isOwn && this.showAvatar && (
          <img class={{ avatar: true, none: !msg.showAvatar }} src={this.avatar || iconUrl('default', '.jpg')} alt="" />
        )}
        <div class="balloon">
          {this.writer && <div class="name">{this.writer}</div>}
          {this.renderContent()}
          <div class="foot">
            {isOwn && <img src={msg.read ? this.checkReadSvg : this.checkUnreadSvg} alt={msg.read ? words.read : words.unread} />}
            {moment && writeDate(moment, 'HH:mm')}
          </div>
          {tail && <img class="tail" src={tail} alt="" />}
        </div>
      </div>
    );
  }
}
