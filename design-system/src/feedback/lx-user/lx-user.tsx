import { Component, Element, Event, EventEmitter, Prop, h } from '@stencil/core';
import { readMoment, relativeDay, writeDate } from '../../shared/date-patterns';
import { languageOf } from '../../shared/dates';
import { iconUrl } from '../../shared/icons';
import { RowTexts } from '../../shared/row';

export interface Conversation {
  /** "sp_chat", "prospect_chat", "chat" or "claim_update". */
  type?: string;
  /** The same word: it decides how a prospect is called. */
  chatType?: string;
  /** The last time that something was said. */
  chatDate?: string | number | Date;
  /** Address of the person's picture. */
  avatar?: string;
  username?: string;
  name?: string;
  surname?: string;
  /** The last message. */
  body?: string;
  nps?: string | number;
  level?: string | number;
  addressStreet?: string;
  addressNumber?: string;
  addressZipCode?: string;
  addressCity?: string;
  numberOfMessagesNotSeen?: number;
  /** Name of the icon that the customer sees. */
  icon?: string;
  salespointDescription?: string;
  agentUsername?: string;
}

/** One conversation in a list of them. */
@Component({ tag: 'lx-user', styleUrl: 'lx-user.scss', shadow: true })
export class LxUser {
  /** The conversation. */
  @Prop() user!: Conversation;
  /** The agent sees it, not the customer. */
  @Prop() appAgent = true;
  /** Shows the last message. */
  @Prop() lastMessage = false;
  /** Shows the agent how content the customer is. */
  @Prop() level = false;
  /** Shows the agent the address. */
  @Prop() street = false;
  /** Shows the user name in place of the person's names. */
  @Prop() showPersonalUserInformation?: boolean;
  /** Language of the word for yesterday. */
  @Prop() locale = '';

  /** The conversation was tapped. */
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
