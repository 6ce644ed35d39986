import { Component, Element, Event, EventEmitter, Prop, State, h } from '@stencil/core';
import { followLargeWindow } from '../../shared/breakpoints';

type Tapped = EventEmitter<{ id: number }>;

/** The foot of a page: links, social networks, app stores and a legal row. The element only reports taps; the page opens the links. */
@Component({ tag: 'lx-footer', styleUrl: 'lx-footer.scss', shadow: true })
export class LxFooter {
  /** URL of the logo. */
  @Prop() logoImage?: string;
  /** URLs of the pictures of the social networks. */
  @Prop() socialIcons: string[] = [];
  /** Labels of the social networks for screen readers. */
  @Prop() socialActions?: string[];
  /** Title above the social networks. */
  @Prop() socialText?: string;
  /** Title above the app stores. */
  @Prop() appText?: string;
  /** URLs of the badges of the app stores. */
  @Prop() appIcons: string[] = [];
  /** Labels of the app stores for screen readers. */
  @Prop() appActions?: string[];
  /** Texts of the links at the left, shown on large screens only. */
  @Prop() operationalLink: string[] = [];
  /** Texts of the help links. */
  @Prop() footerLink: string[] = [];
  /** Texts of the links in the legal row. */
  @Prop() linksArea: string[] = [];
  /** Text about the company in the legal row. */
  @Prop() companyInfo?: string;
  /** URL of the picture after each help link, on small screens. */
  @Prop() rightIcon?: string;

  /** A link at the left was tapped; `id` is its index. */
  @Event() linkLeftClicked!: Tapped;
  /** A help link was tapped; `id` is its index. */
  @Event() linkRightClicked!: Tapped;
  /** A social network was tapped; `id` is its index. */
  @Event() socialIconClick!: Tapped;
  /** An app store was tapped; `id` is its index. */
  @Event() appIconClick!: Tapped;
  /** A link of the legal row was tapped; `id` is its index. */
  @Event() lastRowClick!: Tapped;
  /** The text about the company was tapped; the detail is the click event. */
  @Event() companyLinkClick!: EventEmitter<MouseEvent>;
  /** Never sent: each kind of link has its own event. */
  @Event() linkClicked!: EventEmitter<number>;

  @State() private isLarge = false;

  @Element() private host!: HTMLElement;

  private stopFollowing?: () => void;

  connectedCallback() {
    this.stopFollowing = followLargeWindow(this.host, (isLarge) => (this.isLarge = isLarge));
  }

  disconnectedCallback() {
    this.stopFollowing?.();
  }

  private renderLinks(kind: string, texts: string[], tapped: Tapped, icon?: string) {
    return (
      <ul class={kind}>
        {texts?.map((text, id) => (
          <li>
            <button type="button" class="link" onClick={() => tapped.emit({ id })}>
              {text}
              {icon && <img src={icon} alt="" />}
            </button>
          </li>
        ))}
      </ul>
    );
  }

  private renderIcons(kind: string, title: string | undefined, icons: string[], actions: string[] | undefined, tapped: Tapped) {
    return [
      title && <p>{title}</p>,
      icons?.length > 0 && (
        <ul class={kind}>
          {icons.map((icon, id) => (
            <li>
              <button type="button" aria-label={actions?.[id] ?? `${title ?? ''} ${id + 1}`} onClick={() => tapped.emit({ id })}>
                <img src={icon} alt="" role="none" />
              </button>
            </li>
          ))}
        </ul>
      ),
    ];
  }

  render() {
    const { isLarge, logoImage } = this;
    const legal = [
      this.companyInfo && (
        <button type="button" class="link" onClick={this.companyLinkClick.emit}>
          {this.companyInfo}
        </button>
      ),
      this.renderLinks('links', this.linksArea, this.lastRowClick),
    ];
    return (
      <footer class={{ large: isLarge }}>
        <div class="main">
          <div class="inside">
            {logoImage && <img class="logo" src={logoImage} alt="" role="none" />}
            <div class="areas">
              {isLarge && (
                <lx-responsive breakpoints={['L', 'XL']}>
                  {this.renderLinks('operational', this.operationalLink, this.linkLeftClicked)}
                </lx-responsive>
              )}
              {this.renderLinks('support', this.footerLink, this.linkRightClicked, isLarge ? undefined : this.rightIcon)}
              <div>
                {this.renderIcons('social', this.socialText, this.socialIcons, this.socialActions, this.socialIconClick)}
                {this.renderIcons('apps', this.appText, this.appIcons, this.appActions, this.appIconClick)}
              </div>
            </div>
          </div>
        </div>
        <div class="legal">
          <div class="inside">{isLarge ? legal : legal.reverse()}</div>
        </div>
      </footer>
    );
  }
}
