import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { actionLink } from '../../shared/events';

export interface Risk {
  /** Name of the risk. */
  riskMainText?: string;
  /** Level from 1 (low) to 4 (very high); any other number leaves the gauge empty. */
  riskLevel?: number;
  /** The level in words. */
  riskDescriptionText?: string;
}

const LEVELS = ['low', 'medium', 'high', 'very-high'];

const renderRisk = ({ riskMainText, riskLevel = 0, riskDescriptionText }: Risk) => {
  const level = LEVELS[riskLevel - 1];
  return (
    <li class={level}>
      <p class="name">{riskMainText}</p>
      <div class="level">
        <span class="gauge">
          {LEVELS.map((_, at) => (
            <span class={{ lit: !!level && at < riskLevel }} />
          ))}
        </span>
        <span class="value">{riskDescriptionText}</span>
      </div>
    </li>
  );
};

/** The risks against which a customer needs cover, with their levels. */
@Component({ tag: 'lx-need-assessment', styleUrl: 'lx-need-assessment.scss', shadow: true })
export class LxNeedAssessment {
  /** Adds space around the content. */
  @Prop() padding?: boolean;
  /** Small text above `mainText`. */
  @Prop() topText = '';
  /** URL of the picture. */
  @Prop() leftTopImg = '';
  @Prop() mainText = '';
  /** Text under `mainText`. */
  @Prop() subText = '';
  @Prop() riskArray: Risk[] = [];
  @Prop() textLink = '';
  /** Name of the link's icon in the icon font. */
  @Prop() iconLink = '';

  /** Sent when the link is tapped; the detail is the link's event. */
  @Event() linkEventClick!: EventEmitter<CustomEvent<MouseEvent>>;

  render() {
    const { iconLink, textLink } = this;
    return (
      <div class={{ item: true, padded: !!this.padding }}>
        <img class="picture" src={this.leftTopImg} alt="" />
        <div class="texts">
          <p class="top-text">{this.topText}</p>
          <p class="main-text">{this.mainText}</p>
          <p class="sub-text">{this.subText}</p>
          <ul>{this.riskArray?.map(renderRisk)}</ul>
          {actionLink(
            { padding: false, background: false, componentText: textLink, icon: iconLink, hidden: !textLink && !iconLink },
            this.linkEventClick.emit,
          )}
        </div>
      </div>
    );
  }
}
