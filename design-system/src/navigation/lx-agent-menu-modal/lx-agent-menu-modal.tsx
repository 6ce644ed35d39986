import { Component, Event, EventEmitter, Method, Prop, h } from '@stencil/core';
import { barMenu, showBarMenu } from '../../shared/bar-menu';
import { pictureByType } from '../../shared/picture-by-type';
import { words } from '../../shared/words';

export interface AgentInfo {
  /** URL of the photo; without a photo, the initials are shown. */
  image?: string;
  name?: string;
  surname?: string;
  description?: string;
}

export interface AgentMenuItem {
  title: string;
  image: string;
  /** Kind of `image`: "iconName" for the icon font, "fullPath" for a URL, otherwise the name of an icon file. */
  imageType?: string;
}

export interface AgentMenu {
  agentInfo?: AgentInfo;
  agentMenuItems?: AgentMenuItem[];
  /** Whether the menu also covers the bottom bar. */
  openWithFullHeight?: boolean;
}

/** The customer's agent and the ways to get in touch. The bottom bar opens this menu over the page. */
@Component({ tag: 'lx-agent-menu-modal', styleUrl: 'lx-agent-menu-modal.scss', shadow: true })
export class LxAgentMenuModal {
  /** Element into which the menu is moved while it is open; the page's body by default. */
  @Prop() targetElement?: HTMLElement;
  @Prop() agentMenu?: AgentMenu;

  @Event({ composed: false }) agentMenuItemClick!: EventEmitter<{ event: MouseEvent; item: AgentMenuItem; index: number }>;
  /** Escape was pressed, or the page beside the menu was tapped. The element that opened the menu has to close it. */
  @Event({ bubbles: false, composed: false }) escaped!: EventEmitter<void>;

  modal?: HTMLLxModalElement;
  panel?: HTMLElement;

  @Method()
  async create(): Promise<void> {
    showBarMenu(this);
  }

  @Method()
  async dismiss(): Promise<void> {
    this.modal?.dismiss();
  }

  private readonly tapBeside = (event: MouseEvent) => {
    if (event.target === event.currentTarget) this.escaped.emit();
  };

  private renderAgent({ description, image, name, surname }: AgentInfo) {
    const names = [name, surname].filter((part) => !!part) as string[];
    return (
      <div class="agent">
        {image ? (
          <img class="photo" src={image} alt="" />
        ) : (
          <span class="photo initials" aria-hidden="true">
            {names.map((part) => part.charAt(0))}
          </span>
        )}
        <div class="texts">
          <p class="name">{names.join(' ')}</p>
          <p class="description">{description}</p>
        </div>
      </div>
    );
  }

  private renderItem(item: AgentMenuItem, index: number) {
    return (
      <li>
        <button type="button" class="item" onClick={(event) => this.agentMenuItemClick.emit({ event, item, index })}>
          {pictureByType(item.imageType, item.image, { size: '3.2rem', color: 'var(--lx-bottom-bar-agent-menu-item-icon-color)' })}
          <span class="title">{item.title}</span>
        </button>
      </li>
    );
  }

  render() {
    const { agentInfo, agentMenuItems, openWithFullHeight } = this.agentMenu ?? {};
    const label = [agentInfo?.name, agentInfo?.surname].filter(Boolean).join(' ') || words.contact;
    return barMenu(
      this,
      { isFull: !!openWithFullHeight, label },
      this.agentMenu && (
        <div class="veil" onClick={this.tapBeside}>
          <div class="sheet">
            <div class="content">
              {agentInfo && this.renderAgent(agentInfo)}
              {agentMenuItems && <ul>{agentMenuItems.map((item, at) => this.renderItem(item, at))}</ul>}
            </div>
          </div>
        </div>
      ),
    );
  }
}
