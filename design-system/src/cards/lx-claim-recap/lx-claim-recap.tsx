import { Component, Element, Event, EventEmitter, Prop, State, Watch, h } from '@stencil/core';
import { actionLink, tap } from '../../shared/events';
import { RowTexts, iconButton, badgeButton } from '../../shared/row';
import { written } from '../../shared/toggled';
import { fill, words } from '../../shared/words';

export interface ClaimStep {
  /** The claim has come this far. */
  active?: boolean;
  /** The claim stands here. */
  current?: boolean;
  /** Address of a picture in the dot, while the claim stands here. */
  iconPath?: string;
  /** The place of the step; the card writes it. */
  id?: number;
}

/** With more steps than these, their dots would be too close. */
const MOST_DOTS = 8;

/** One claim in short: what it is about, how far it has come, and what to do next. */
@Component({ tag: 'lx-claim-recap', styleUrl: 'lx-claim-recap.scss', shadow: true })
export class LxClaimRecap {
  /** Address of the left icon. */
  @Prop() leftIconPath?: string;
  /** Line above the title. */
  @Prop() topText?: string;
  /** Address of the icon at the top right. */
  @Prop() topIconPath?: string;
  @Prop() titleText?: string;
  /** Label of the date. */
  @Prop() leftDateText?: string;
  @Prop() dateText?: string;
  /** Label of the step's name. */
  @Prop() leftStepNameText?: string;
  /** Name of the step at which the claim stands. */
  @Prop() stepNameText?: string;
  /** Text on a coloured strip. */
  @Prop() alertText?: string;
  /** "red" or "green"; any other word leaves the strip without a colour. */
  @Prop() alertTextBackgroundColor = 'green';
  @Prop() hideBadge?: boolean;
  /** The badge stands beside the line above the title. */
  @Prop() showBadgeOnRight?: boolean;
  @Prop() badgeText?: string;
  @Prop() badgeColor = 'green';
  /** Shows a bar, however few the steps are. */
  @Prop() enableLinearProgressBar?: boolean;
  /** The card invites a tap. */
  @Prop() enableAllCardCursorPointer?: boolean;
  /** Address of the picture in the bar. */
  @Prop() linearProgressBarIconPath?: string;
  /** Text of the button. */
  @Prop() buttonText?: string;
  /** Text of the link, which stands in for a button. */
  @Prop() bottomLinkText?: string;
  /** Name of the link's glyph. */
  @Prop() bottomLinkIcon?: string;
  /** The claim's steps, in order; the card writes into them which ones count as reached. */
  @Prop() progressBar: ClaimStep[] = [];
  /** Flat, without round corners. */
  @Prop() cardInactive?: boolean;
  /** One line for the title in place of two. */
  @Prop() ellipsisTitleOneLine = false;

  /** The badge was tapped; the detail is the click, as in all events but two. */
  @Event() emitBadgeClick!: EventEmitter<MouseEvent>;
  /** The left icon was tapped; `emitCardClick` follows, as after the events below. */
  @Event() emitLeftIconClick!: EventEmitter<MouseEvent>;
  /** The icon at the top right was tapped. */
  @Event() emitRightIconClick!: EventEmitter<MouseEvent>;
  /** The picture of the current step was tapped. */
  @Event() emitCurrentDotIconClick!: EventEmitter<MouseEvent>;
  /** The button was tapped; the detail is its event. */
  @Event() emitButtonClick!: EventEmitter<CustomEvent<MouseEvent>>;
  /** The link was tapped; the detail is its event. */
  @Event() emitLinkClick!: EventEmitter<CustomEvent<MouseEvent>>;
  /** The card was tapped anywhere but on its badge. */
  @Event() emitCardClick!: EventEmitter<MouseEvent>;

  @State() private steps: ClaimStep[] = [];

  @Element() private readonly host!: HTMLElement;

  /** The place of the current step. */
  private current = 0;

  /** A step that is reached has all those before it reached, too. */
  @Watch('progressBar')
  componentWillLoad() {
    const given = this.progressBar ?? [];
    const reached = given.findLastIndex(({ active }) => active);
    const current = Math.max(
      0,
      given.findLastIndex((step) => step.current),
    );
    this.current = current;
    this.steps = given.map((step, id) =>
      written(step, {
        id,
        active: reached >= 0 && id <= Math.max(reached, current),
        current: id === current && (reached >= 0 || !current),
      }),
    );
  }

  /** The dot at which the claim stands; with a picture, it takes taps. */
  private renderCurrent(picture: string | undefined, isReached = true) {
    const look = { dot: true, current: true, reached: isReached };
    const name = fill(words.pageOf, { index: this.current + 1, slidesLength: this.steps.length });
    return picture ? (
      <button type="button" class={{ ...look, own: true }} aria-label={name} onClick={tap(this.emitCurrentDotIconClick)}>
        <img src={picture} alt="" />
      </button>
    ) : (
      <span class={look} role="img" aria-label={name} />
    );
  }

  private renderDots() {
    return (
      <div class="progress">
        {this.steps.map(({ active, current, iconPath }, at) => [
          at > 0 && <span class={{ line: true, reached: !!active }} />,
          current ? this.renderCurrent(iconPath, active) : <span class={{ dot: true, reached: !!active }} />,
        ])}
      </div>
    );
  }

  private renderBar() {
    const { current, steps } = this;
    const width = `${((current + 1) / steps.length) * 77 + 4}%`;
    const isAtStart = current === 0;
    return (
      <div class="progress bar">
        {!isAtStart && [<span class="dot reached" />, <span class="line reached" style={{ flex: `0 1 ${width}` }} />]}
        {this.renderCurrent(this.linearProgressBarIconPath)}
        {(isAtStart || current < steps.length - 1) && [<span class="line" />, <span class="dot" />]}
      </div>
    );
  }

  private renderBadge() {
    return badgeButton(this.badgeText, this.badgeColor, tap(this.emitBadgeClick, { stop: true }));
  }

  private renderDetails() {
    const { steps, alertText } = this;
    const isMany = steps.length > MOST_DOTS;
    return (
      <div class="details">
        {!this.hideBadge && !this.showBadgeOnRight && this.renderBadge()}
        {alertText && <p class={`alert ${this.alertTextBackgroundColor}`}>{alertText}</p>}
        <p class="fact">
          <span class="left-date-text">{this.leftDateText}</span> <span class="date-text">{this.dateText}</span>
        </p>
        <p class="fact">
          <span class="left-step-name-text">{this.leftStepNameText}</span> <span class="step-name-text">{this.stepNameText}</span>
        </p>
        {steps.length > 0 && !isMany && this.renderDots()}
        {steps.length > 0 && (isMany || this.enableLinearProgressBar) && this.renderBar()}
      </div>
    );
  }

  private renderAction() {
    const { buttonText, bottomLinkText } = this;
    return (
      (buttonText || bottomLinkText) && (
        <div class="action">
          <lx-divider hrShow fullWidth />
          {buttonText ? (
            <lx-primary-button big redButton padding={false} text={buttonText} onButtonClicked={this.emitButtonClick.emit} />
          ) : (
            actionLink({ componentText: bottomLinkText, icon: this.bottomLinkIcon }, this.emitLinkClick.emit)
          )}
        </div>
      )
    );
  }

  render() {
    const { leftIconPath, topIconPath, topText, titleText } = this;
    return (
      <div
        class={{ card: true, flat: !!this.cardInactive, tappable: !!this.enableAllCardCursorPointer }}
        onClick={tap(this.emitCardClick, { stop: true })}
      >
        <div class="main">
          {leftIconPath && iconButton(<img src={leftIconPath} alt="" />, titleText, tap(this.emitLeftIconClick), 'picture')}
          <div class="head">
            <RowTexts host={this.host} isButton hasBadge={!this.hideBadge}>
              {topText && <span class="top-text">{topText}</span>}
              <span class={{ 'title-text': true, short: this.ellipsisTitleOneLine }}>{titleText}</span>
            </RowTexts>
            {!this.hideBadge && this.showBadgeOnRight && this.renderBadge()}
            {topIconPath && iconButton(<img src={topIconPath} alt="" />, titleText, tap(this.emitRightIconClick))}
          </div>
          {this.renderDetails()}
        </div>
        {this.renderAction()}
      </div>
    );
  }
}
