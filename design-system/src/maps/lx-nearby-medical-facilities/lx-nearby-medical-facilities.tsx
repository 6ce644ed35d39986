import { Component, Element, Event, EventEmitter, Prop, h } from '@stencil/core';
import { iconUrl } from '../../shared/icons';
import { RowTexts } from '../../shared/row';

/** A practice, a hospital or a pharmacy nearby. */
@Component({ tag: 'lx-nearby-medical-facilities', styleUrl: 'lx-nearby-medical-facilities.scss', shadow: true })
export class LxNearbyMedicalFacilities {
  /** Name of the icon. */
  @Prop() icon?: string;
  /** Shows the icon. */
  @Prop() iconLeftActive?: boolean;
  /** Title. */
  @Prop({ attribute: 'title' }) componentTitle?: string;
  /** Title that replaces `title` when set. */
  @Prop() componentText?: string;
  /** Second line. */
  @Prop() subtitle?: string;
  /** Third line. */
  @Prop() details1?: string;
  /** Has no effect. */
  @Prop() details2?: string;
  /** Last line. */
  @Prop() details3?: string;
  /** Adds space around the content. */
  @Prop() padding?: boolean;

  /** The icon or the title was tapped; the detail is the click event. */
  @Event() selectedIcon!: EventEmitter<MouseEvent>;

  @Element() private readonly host!: HTMLElement;

  render() {
    return (
      <div class={{ item: true, padded: !!this.padding }} title=" ">
        {this.iconLeftActive && <img class="picture" src={iconUrl(this.icon)} alt="" onClick={this.selectedIcon.emit} />}
        <div class="texts">
          <RowTexts host={this.host} isButton onClick={this.selectedIcon.emit}>
            <span class="title">{this.componentText || this.componentTitle}</span>
          </RowTexts>
          {this.subtitle && <span class="subtitle">{this.subtitle}</span>}
          {this.details1 && <span class="details">{this.details1}</span>}
          {this.details3 && <span class="last">{this.details3}</span>}
        </div>
      </div>
    );
  }
}
