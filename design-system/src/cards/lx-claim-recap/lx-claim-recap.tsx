import { Component, Element, Event, EventEmitter, Prop, State, Watch, h } from '@stencil/core';
import { actionLink, ownTap } from '../../shared/events';
import { RowTexts, iconButton, badgeButton } from '../../shared/row';
import { written } from '../../shared/toggled';
import { fill, words } from '../../shared/words';

export interface ClaimStep {
  /** Whether the claim has reached this step. */
  active?: boolean;
  /** Whether this is the claim's current step. */
  current?: boolean;
  /** URL of a picture in the dot, shown while this is the current step. */
  iconPath?: string;
  /** Index of the step, set by the card. */
  id?: number;
}

/** Maximum number of steps shown as dots; with more, the dots would be too close. */
const MOST_DOTS = 8;

/** A summary of a claim: its subject, its progress and the next action. */
@Component({ tag: 'lx-claim-recap', styleUrl: 'lx-claim-recap.scss', shadow: true })
export class LxClaimRecap {
  /** URL of the left icon. */
  @Prop() leftIconPath?: string;
  /** Line above the title. */
  @Prop() topText?: string;
  /** URL of the icon at the top right. */
  @Prop() topIconPath?: string;
  @Prop() titleText?: string;
  /** Label of the date. */
  @Prop() leftDateText?: string;
  @Prop() dateText?: string;
  /** Label of the step's name. */
  @Prop() leftStepNameText?: string;
  /** Name of the claim's current step. */
  @Prop() stepNameText?: string;
  /** Alert text in a coloured box. */
  @Prop() alertText?: string;
  /** Colour of the alert's box: "red" or "green"; with any other value, the box has no colour. */
  @Prop() alertTextBackgroundColor = 'green';
  @Prop() hideBadge?: boolean;
  /** Shows the badge at the right of the title. */
  @Prop() showBadgeOnRight?: boolean;
  @Prop() badgeText?: string;
  @Prop() badgeColor = 'green';
  /** Shows a progress bar even for few steps, below their dots. */
  @Prop() enableLinearProgressBar?: boolean;
  /** Shows that the card can be tapped. */
  @Prop() enableAllCardCursorPointer?: boolean;
  /** URL of the picture in the progress bar. */
  @Prop() linearProgressBarIconPath?: string;
  /** Text of the button. */
  @Prop() buttonText?: string;
  /** Text of the link, which is shown only without `buttonText`. */
  @Prop() bottomLinkText?: string;
  /** Name of the link's icon in the icon font. */
  @Prop() bottomLinkIcon?: string;
  /** Steps of the claim, in order. The card sets `id`, `active` and `current` in them. */
  @Prop() progressBar: ClaimStep[] = [];
  /** Shows the card without shadow and round corners. */
  @Prop() cardInactive?: boolean;
  /** Limits the title to one line. */
  @Prop() ellipsisTitleOneLine = false;

  /** Sent when the badge is tapped; the detail is the click event. */
  @Event() emitBadgeClick!: EventEmitter<MouseEvent>;
  /** Sent when the left icon is tapped; the detail is the click event. `emitCardClick` follows. */
  @Event() emitLeftIconClick!: EventEmitter<MouseEvent>;
  /** Sent when the icon at the top right is tapped; the detail is the click event. `emitCardClick` follows. */
  @Event() emitRightIconClick!: EventEmitter<MouseEvent>;
  /** Sent when the picture of the current step is tapped; the detail is the click event. `emitCardClick` follows. */
  @Event() emitCurrentDotIconClick!: EventEmitter<MouseEvent>;
  /** Sent when the button is tapped; the detail is the button's event. `emitCardClick` follows. */
  @Event() emitButtonClick!: EventEmitter<CustomEvent<MouseEvent>>;
  /** Sent when the link is tapped; the detail is the link's event. `emitCardClick` follows. */
  @Event() emitLinkClick!: EventEmitter<CustomEvent<MouseEvent>>;
  /** Sent when the card is tapped, but not on its badge; the detail is the click event. */
  @Event() emitCardClick!: EventEmitter<MouseEvent>;

  @State() private steps: ClaimStep[] = [];

  @Element() private readonly host!: HTMLElement;

  /** Index of the current step. */
  private current = 0;

  /**
   * Sets the state of each step. If the page marks no step as `active`, none counts as reached, and only the first one can be the current
   * one. Otherwise, all steps up to the last `active` or `current` one count as reached.
   */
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

  /** Renders the dot of the current step. With a picture, the dot is a button. */
  private renderCurrent(picture: string | undefined, isReached = true) {
    const look = { dot: true, current: true, reached: isReached };
    const name = fill(words.pageOf, { index: this.current + 1, slidesLength: this.steps.length });
    return picture ? (
      <button type="button" class={{ ...look, own: true }} aria-label={name} onClick={this.emitCurrentDotIconClick.emit}>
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
    return badgeButton(this.badgeText, this.badgeColor, ownTap(this.emitBadgeClick));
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
        onClick={ownTap(this.emitCardClick)}
      >
        <div class="main">
          {leftIconPath && iconButton(<img src={leftIconPath} alt="" />, titleText, this.emitLeftIconClick.emit, 'picture')}
          <div class="head">
            <RowTexts host={this.host} isButton hasBadge={!this.hideBadge}>
              {topText && <span class="top-text">{topText}</span>}
              <span class={{ 'title-text': true, short: this.ellipsisTitleOneLine }}>{titleText}</span>
            </RowTexts>
            {!this.hideBadge && this.showBadgeOnRight && this.renderBadge()}
            {topIconPath && iconButton(<img src={topIconPath} alt="" />, titleText, this.emitRightIconClick.emit)}
          </div>
          {this.renderDetails()}
        </div>
        {this.renderAction()}
      </div>
    );
  }
}
