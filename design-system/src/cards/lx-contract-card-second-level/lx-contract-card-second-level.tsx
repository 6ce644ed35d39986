import { Component, Event, EventEmitter, Method, Prop, State, h } from '@stencil/core';
import type { TimerInputs, TimerThreshold } from '../../feedback/lx-timer-card/lx-timer-card';
import { iconUrl } from '../../shared/icons';

const renderDetail = ([label, detail]: [label: string, detail?: string]) => (
  <p>
    {label} <span class="detail">{detail}</span>
  </p>
);

/** The head of a contract's page, with the contract's title, state, number and dates, and optionally a countdown. */
@Component({ tag: 'lx-contract-card-second-level', styleUrl: 'lx-contract-card-second-level.scss', shadow: true })
export class LxContractCardSecondLevel {
  /** Adds a white background and space around the content. */
  @Prop() padding?: boolean;
  /** Line above the title. */
  @Prop({ attribute: 'title' }) componentTitle?: string;
  /** Shown in place of the line above the title. */
  @Prop() componentText?: string;
  /** Name of the picture in the button that starts and ends the editing of the title. */
  @Prop() icon?: string;
  /** Label of the policy number. */
  @Prop() item1?: string;
  /** The policy number. */
  @Prop() numberPolicy?: string;
  /** Label of the first detail. */
  @Prop() details1?: string;
  /** Label of the second detail. */
  @Prop() details2?: string;
  /** The first detail. */
  @Prop() detailedContent1?: string;
  /** The second detail. */
  @Prop() detailedContent2?: string;
  /** Text before the first date. */
  @Prop() text1?: string;
  /** Text before the second date. */
  @Prop() text2?: string;
  /** First date, as it is shown. */
  @Prop() date1?: string;
  /** Second date, as it is shown. */
  @Prop() date2?: string;
  /** Shows the button that starts and ends the editing of the title. */
  @Prop() iconRight?: boolean;
  /** Text of the badge. */
  @Prop() badgetitle?: string;
  /** Colour of the badge. */
  @Prop() colorbadge?: string;
  /** Shows the badge. */
  @Prop() badgeActive?: boolean;
  /** Shows the badge at the right edge on large screens, instead of beside the title. */
  @Prop() badgeRight?: boolean;
  /** Colour of the first date. */
  @Prop() colordate1?: string;
  /** Colour of the second date. */
  @Prop() colordate2?: string;
  /** Name of the picture in the badge. */
  @Prop() exclamationIcon?: string;
  /** The title. */
  @Prop({ mutable: true }) placeholder = '';
  /** Maximum length of the title. A longer one is cut when the card loads, but not later. */
  @Prop() maxlength?: number;
  /** Shows the title as invalid. */
  @Prop() formHasError = false;
  /** Settings of the countdown. */
  @Prop() timerInputs?: TimerInputs;
  /** Shows the countdown; `timerInputs` must be set, too. */
  @Prop() isTimerPresent?: boolean;
  /** Turns the badge and the dates into buttons. */
  @Prop() pointer = false;
  /** On large screens, shows the details in four columns instead of three, with one of its own for the second detail. */
  @Prop() newConf = false;

  /**
   * Sent when the title is cut while the card loads, and when a key other than Enter is released in the title; the detail is the title's
   * text.
   */
  @Event() update!: EventEmitter<string>;
  /** Sent when the badge is tapped; the detail is the click event. */
  @Event() selectedBadge!: EventEmitter<MouseEvent>;
  /** Sent when the editing of the title starts or ends; the detail is the click event, or the `keyup` event of Enter. */
  @Event() selectedIcon!: EventEmitter<MouseEvent | KeyboardEvent>;
  /** Sent when the first date is tapped; the detail is the click event. */
  @Event() selectedFirstDate!: EventEmitter<MouseEvent>;
  /** Sent when the second date is tapped; the detail is the click event. */
  @Event() selectedSecondDate!: EventEmitter<MouseEvent>;
  /** Sent when the title loses the focus; the detail is its text. */
  @Event() newTitle!: EventEmitter<string>;
  /** Sent when the countdown passes a threshold; the detail is "normal", "orange", "red" or "empty". */
  @Event() timerThresholdUpdate!: EventEmitter<TimerThreshold>;

  @State() private isTitleEditable = false;

  private heading!: HTMLElement;
  private writtenTitle?: string;
  private lastGoodTitle = '';
  private isEmptied = false;

  componentWillLoad() {
    const title = this.placeholder ?? '';
    this.lastGoodTitle = title.slice(0, this.maxlength ?? undefined);
    if (this.lastGoodTitle === title) return;
    this.placeholder = this.lastGoodTitle;
    this.update.emit(this.placeholder);
  }

  /** Writes the title here instead of in `render`, as the browser changes the nodes of a text that is being edited. */
  componentDidRender() {
    if (this.placeholder === this.writtenTitle) return;
    this.writtenTitle = this.placeholder;
    this.writeTitle(this.placeholder);
  }

  /** Puts the caret at the end of the title. */
  @Method()
  async focusOnContentEditable() {
    const text = this.heading.firstChild;
    if (text) getSelection()?.collapse(text, text.textContent!.length);
  }

  /** Writes the title into the page, but only if it has changed, as writing moves the caret. */
  private writeTitle(text: string | undefined) {
    if (this.heading.textContent !== (text ?? '')) this.heading.textContent = text ?? '';
  }

  private readonly releaseKey = (event: KeyboardEvent) => {
    if (event.key === 'Enter') {
      this.writeTitle(this.isEmptied ? this.lastGoodTitle : this.placeholder);
      this.toggleEditing(event);
      return;
    }
    const text = this.heading.textContent;
    this.isEmptied = !text;
    this.focusOnContentEditable();
    this.update.emit(text);
  };

  private readonly leaveTitle = () => {
    const text = this.heading.textContent;
    if (!text) this.writeTitle(this.lastGoodTitle);
    else if (!this.isEmptied) this.lastGoodTitle = text;
    this.newTitle.emit(this.heading.textContent);
  };

  private readonly toggleEditing = (event: MouseEvent | KeyboardEvent) => {
    this.isTitleEditable = !this.isTitleEditable;
    this.selectedIcon.emit(event);
  };

  /**
   * Returns the labels with their details, or only the labels if there is no first detail. With `newConf`, leaves out the second label and
   * detail, which have a column of their own.
   */
  private composeDetails(): [label: string, detail?: string][] {
    const { details1, detailedContent1, detailedContent2 } = this;
    const details2 = this.newConf ? '' : this.details2;
    if (!detailedContent1) return [details1, details2].flatMap((label) => (label ? [[label]] : []));
    if (!details1) return [];
    return details2 && detailedContent2
      ? [
          [details1, detailedContent1],
          [details2, detailedContent2],
        ]
      : [[details1, detailedContent1]];
  }

  /** Renders a part that reports its taps. With `pointer`, the part is a button. */
  private renderTappable(name: string, event: EventEmitter<MouseEvent>, content: unknown, color?: string) {
    const Part = this.pointer ? 'button' : 'span';
    return (
      <Part class={name} type={this.pointer ? 'button' : undefined} style={{ color }} onClick={event.emit}>
        {content}
      </Part>
    );
  }

  private renderHeading() {
    return (
      <div class="heading">
        <h2
          id="title"
          class={{ title: true, wrong: this.formHasError }}
          role={this.isTitleEditable ? 'textbox' : undefined}
          aria-invalid={this.formHasError && this.isTitleEditable ? 'true' : undefined}
          aria-labelledby={this.isTitleEditable ? 'name' : undefined}
          contentEditable={String(this.isTitleEditable)}
          ref={(title) => (this.heading = title!)}
          onKeyDown={(event) => event.key === 'Enter' && event.preventDefault()}
          onKeyUp={this.releaseKey}
          onBlur={this.leaveTitle}
        />
        {this.iconRight && (
          <button
            type="button"
            class="edit"
            aria-labelledby="title"
            aria-pressed={String(this.isTitleEditable)}
            onClick={this.toggleEditing}
          >
            <img src={iconUrl(this.icon)} alt="" />
          </button>
        )}
        {this.badgeActive &&
          this.renderTappable(
            this.badgeRight ? 'badge right' : 'badge',
            this.selectedBadge,
            <lx-badge
              badgeText={this.badgetitle}
              backgroundColor={this.colorbadge}
              widthVersion="normal"
              badgeImage={iconUrl(this.exclamationIcon)}
              textLineHeight={this.exclamationIcon ? '19px' : ''}
            />,
          )}
      </div>
    );
  }

  private renderDates() {
    const dates = [
      { text: this.text1, date: this.date1, color: this.colordate1, event: this.selectedFirstDate },
      { text: this.text2, date: this.date2, color: this.colordate2, event: this.selectedSecondDate },
    ].filter(({ text, date }) => text || date);
    return (
      dates.length > 0 && (
        <div class="dates">
          {dates.map(({ text, date, color, event }) => (
            <p>
              {text} {date && this.renderTappable('date', event, date, color)}
            </p>
          ))}
        </div>
      )
    );
  }

  private renderFacts() {
    const details = this.composeDetails();
    return (
      <div class={{ facts: true, many: this.newConf }}>
        {this.item1 && this.numberPolicy && (
          <p class="policy">
            {this.item1} <span class="number">{this.numberPolicy}</span>
          </p>
        )}
        {details.length > 0 && <div class="details">{details.map(renderDetail)}</div>}
        {this.renderDates()}
        {this.newConf && this.details2 && <div class="details second">{renderDetail([this.details2, this.detailedContent2])}</div>}
      </div>
    );
  }

  private renderTimer() {
    return (
      <lx-timer-card
        {...this.timerInputs}
        areSecondsVisible={false}
        onThresholdEvent={({ detail }) => this.timerThresholdUpdate.emit(detail.threshold)}
      />
    );
  }

  render() {
    const name = this.componentText || this.componentTitle;
    const isTimed = !!this.isTimerPresent && !!this.timerInputs;
    return (
      <div class={{ card: true, padded: !!this.padding, pointer: this.pointer }} title=" ">
        {name && (
          <p id="name" class="name">
            {name}
          </p>
        )}
        {this.renderHeading()}
        <div class={{ lower: true, timed: isTimed }}>
          {this.renderFacts()}
          {isTimed && this.renderTimer()}
        </div>
      </div>
    );
  }
}
