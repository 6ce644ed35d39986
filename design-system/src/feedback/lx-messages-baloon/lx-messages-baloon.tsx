import { Component, Event, EventEmitter, Listen, Prop, h } from '@stencil/core';
import { readMoment, writeDate } from '../../shared/date-patterns';
import { iconUrl } from '../../shared/icons';
import { cleanMarkup } from '../../shared/markup';
import { words } from '../../shared/words';

export interface ChatMessage {
  /** Whether the agent has written the message. */
  agent?: boolean;
  /** "sp_chat" for a chat with a sales point, "prospect_chat" for one with a prospect. Any other value stands for a chat with an agent. */
  chatType?: string;
  type: 'message' | 'image' | 'file';
  username?: string;
  /** Text with HTML markup, or the name of the file. */
  content?: string;
  /** Caption of the image, with HTML markup. */
  description?: string;
  /** URL of the thumbnail. */
  thumbnail?: string;
  /** Whether the message has been read. */
  read?: boolean;
  createdAt?: string | number | Date;
  /** Shows the other person's picture beside the message, if the element's `showAvatar` is set. */
  showAvatar?: boolean;
}

/** HOLD: milliseconds after which a press is a long one. STILL: pixels by which the finger may move meanwhile. */
const HOLD = 500;
const STILL = 10;

/** A message of a chat. The user's own messages are at the right, those of the other person at the left. */
@Component({ tag: 'lx-messages-baloon', styleUrl: 'lx-messages-baloon.scss', shadow: true })
export class LxMessagesBaloon {
  /** The message. */
  @Prop() msg!: ChatMessage;
  /** Whether the user is the agent, not the customer. */
  @Prop() appAgent?: boolean;
  /** Leaves room at the left for the other person's picture. */
  @Prop() showAvatar = false;
  /** URL of the other person's picture. */
  @Prop() avatar = '';
  /** Surname of a prospect. */
  @Prop() surname = '';
  /** First name of a prospect. */
  @Prop() name = '';
  /** URL of the icon of a read message. */
  @Prop() checkReadSvg = iconUrl('check_read');
  /** URL of the icon of an unread message. */
  @Prop() checkUnreadSvg = iconUrl('check_unread');
  /** URL of the icon of a file. */
  @Prop() fileSvg = iconUrl('file');
  /** URL of the tail of the other person's balloons. */
  @Prop() greyTrnglSvg = iconUrl('triangle-baloon-agent', '.png');
  /** URL of the tail of the user's own balloons. */
  @Prop() whiteTrnglSvg = iconUrl('triangle-baloon-user', '.png');
  /** Has no effect. */
  @Prop() locale = 'en';

  /** Sent when the image or file is tapped; the detail is the message. */
  @Event() eventDownloadFile!: EventEmitter<ChatMessage>;
  /** Sent when the message is pressed for a long time; the detail is the event of the press. */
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
