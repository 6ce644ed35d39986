import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';

export interface SocialIcon {
  /** URL of the picture. */
  icon: string;
  /** URL of the insurer's page, sent with `checkEvent`. */
  urlAddress: string;
  /** Whether the network has a place in the grid. */
  showIcon?: boolean;
}

/** Number of entries, from the start of the list, that can show their picture. Later ones leave an empty place. */
const MOST = 6;

/** The insurer's pages on social networks. */
@Component({ tag: 'lx-web-social-profiles', styleUrl: 'lx-web-social-profiles.scss', shadow: true })
export class LxWebSocialProfiles {
  /** Title above the pictures. */
  @Prop() titleComponent?: string;
  /** Adds space around the title. */
  @Prop() padding?: boolean;
  /** The networks, in order. */
  @Prop() socialIcons?: SocialIcon[];

  /** Sent when a network is tapped; the detail is its URL, which the page has to open. */
  @Event() checkEvent!: EventEmitter<string>;

  private renderCell({ icon, urlAddress, showIcon }: SocialIcon, at: number) {
    return (
      showIcon && (
        <li>
          {at < MOST && (
            <button type="button" aria-label={urlAddress} onClick={() => this.checkEvent.emit(urlAddress)}>
              <img src={icon} alt="" />
            </button>
          )}
        </li>
      )
    );
  }

  render() {
    return [
      <p class={{ padded: !!this.padding }}>{this.titleComponent}</p>,
      this.socialIcons && <ul>{this.socialIcons.map((each, at) => this.renderCell(each, at))}</ul>,
    ];
  }
}
