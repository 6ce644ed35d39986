import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';

export interface SocialIcon {
  /** Address of the picture. */
  icon: string;
  /** Sent with a tap. */
  urlAddress: string;
  /** The entry has a place in the grid. */
  showIcon?: boolean;
}

/** Only so many entries of the list can show their picture. */
const MOST = 6;

/** The insurer on social networks. */
@Component({ tag: 'lx-web-social-profiles', styleUrl: 'lx-web-social-profiles.scss', shadow: true })
export class LxWebSocialProfiles {
  /** Title above the pictures. */
  @Prop() titleComponent?: string;
  /** Space around the title. */
  @Prop() padding?: boolean;
  /** The networks, in order. */
  @Prop() socialIcons?: SocialIcon[];

  /** A network was tapped; the detail is its address, which the page opens. */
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
