import { Component, Element, Event, EventEmitter, Prop, h } from '@stencil/core';
import { readMoment, relativeDay, writeDate } from '../../shared/date-patterns';
import { languageOf } from '../../shared/dates';
import { iconUrl } from '../../shared/icons';
import { RowTexts } from '../../shared/row';

export interface Conversation {
  /** "sp_chat", "prospect_chat", "chat" or "claim_update". */
  type?: string;
  /**
   * If this or `type` is "prospect_chat", the agent sees the prospect's surname, then the first name, or `username` if there is no surname.
   */
  chatType?: string;
  /** Time of the last message. */
  chatDate?: string | number | Date;
  /** URL of the person's picture. */
  avatar?: string;
  username?: string;
  name?: string;
  surname?: string;
  /** Text of the last message. */
  body?: string;
  nps?: string | number;
  level?: string | number;
  addressStreet?: string;
  addressNumber?: string;
  addressZipCode?: string;
  addressCity?: string;
  numberOfMessagesNotSeen?: number;
  /** Name of the icon shown to the customer. */
  icon?: string;
  salespointDescription?: string;
  agentUsername?: string;
}

/** A conversation in a list. */
@Component({ tag: 'lx-user', styleUrl: 'lx-user.scss', shadow: true })
export class LxUser {
  /** The conversation. */
  @Prop() user!: Conversation;
  /** Whether the agent sees the list, not the customer. */
  @Prop() appAgent = true;
  /** Shows the last message. */
  @Prop() lastMessage = false;
  /** Shows the agent the customer's NPS and level. */
  @Prop() level = false;
  /** Shows the agent the customer's address. */
  @Prop() street = false;
  /** Shows the agent a customer's `username` instead of first name and surname. */
  @Prop() showPersonalUserInformation?: boolean;
  /** Language of the word for yesterday; English by default. */
  @Prop() locale = '';

  /** Sent when the conversation is tapped; the detail is the conversation. */
  @Event() eventOpenChat!: EventEmitter<Conversation>;

  @Element() private readonly host!: HTMLElement;

  private get dateText(): string {
    const moment = readMoment(this.user.chatDate);
    if (!moment) return '';
    const day = relativeDay(moment);
    if (day === 'yesterday') return new Intl.RelativeTimeFormat(languageOf(this.locale || 'en'), { numeric: 'auto' }).format(-1, 'day');
    return writeDate(moment, day ? 'HH:mm' : 'DD/MM/YY');
  }

  private get title(): string | undefined {
    const { type, chatType, username, name, surname, salespointDescription, agentUsername, body } = this.user;
    if (!this.appAgent) {
      const titles: Partial<Record<string, string>> = { sp_chat: salespointDescription, chat: agentUsername, claim_update: body };
      return titles[type ?? ''];
    }
    if (type === 'prospect_chat' || chatType === 'prospect_chat') return surname ? [surname, name].filter(Boolean).join(', ') : username;
    return this.showPersonalUserInformation ? username : [name, surname].filter(Boolean).join(' ');
  }

  private get lines(): (string | undefined | false)[] {
    const { body, nps, level, addressStreet, addressNumber, addressZipCode, addressCity } = this.user;
    return [
      this.lastMessage && body,
      this.appAgent && this.level && `NPS: ${nps ?? ''}, Level: ${level ?? ''}`,
      this.appAgent && this.street && [addressStreet, addressNumber, addressZipCode, addressCity].filter(Boolean).join(', '),
    ];
  }

  private renderPicture() {
    const { type, avatar, icon } = this.user;
    if (!this.appAgent) return icon && <img class="picture" src={iconUrl(icon)} alt="" />;
    const address = type === 'prospect_chat' ? iconUrl('user-quillmoor', '.png') : avatar;
    return address && <img class="picture round" src={address} alt="" />;
  }

  render() {
    if (!this.user) return;
    const unread = this.user.numberOfMessagesNotSeen;
    return (
      <div class="item tappable" onClick={() => this.eventOpenChat.emit(this.user)}>
        {this.renderPicture()}
        <RowTexts host={this.host} isButton description="end">
          <span class="name">{this.title}</span>
          {this.lines.map((line) => line && <span class="line">{line}</span>)}
        </RowTexts>
        <span id="end" class="end">
          <span class="date">{this.dateText}</span>
          {unread !== 0 && <span class="unread">{unread}</span>}
        </span>
      </div>
    );
  }
}
