import { Component, Event, EventEmitter, Method, Prop, State, h } from '@stencil/core';
import type { TimerInputs, TimerThreshold } from '../../feedback/lx-timer-card/lx-timer-card';
import { iconUrl } from '../../shared/icons';
import { titleOf } from '../../shared/text';

const renderDetail = ([label, detail]: [label: string, detail?: string]) => (
  <p>
    {label} <span class="detail">{detail}</span>
  </p>
);

/** The head of a contract's page: what the contract is called, its state, its number and what else must be in view. */
@Component({ tag: 'lx-contract-card-second-level', styleUrl: 'lx-contract-card-second-level.scss', shadow: true })
export class LxContractCardSecondLevel {
  /** White ground, and space around the content. */
  @Prop() padding?: boolean;
  /** Line above the title. */
  @Prop({ attribute: 'title' }) componentTitle?: string;
  /** Shown in place of that line. */
  @Prop() componentText?: string;
  /** Name of the picture that turns the editing of the title on and off. */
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
  /** Shows the picture `icon`. */
  @Prop() iconRight?: boolean;
  /** Text of the badge. */
  @Prop() badgetitle?: string;
  /** Colour of the badge. */
  @Prop() colorbadge?: string;
  /** Shows the badge. */
  @Prop() badgeActive?: boolean;
  /** On large screens the badge stands at the right edge in place of beside the title. */
  @Prop() badgeRight?: boolean;
  /** Colour of the first date. */
  @Prop() colordate1?: string;
  /** Colour of the second date. */
  @Prop() colordate2?: string;
  /** Name of a picture in the badge. */
  @Prop() exclamationIcon?: string;
  /** The title. */
  @Prop({ mutable: true }) placeholder = '';
  /** A title that is longer when the card loads is cut. */
  @Prop() maxlength?: number;
  /** Shows the title as wrong. */
  @Prop() formHasError = false;
  /** Settings of the countdown. */
  @Prop() timerInputs?: TimerInputs;
  /** Shows the countdown. */
  @Prop() isTimerPresent?: boolean;
  /** The badge and the dates invite a tap. */
  @Prop() pointer = false;
  /** Narrower columns, with one for the second detail. */
  @Prop() newConf = false;

  /** The title was cut, or a key was released in it; the detail is its text. */
  @Event() update!: EventEmitter<string>;
  /** The badge was tapped; the detail is the click. */
  @Event() selectedBadge!: EventEmitter<MouseEvent>;
  /** The editing of the title was turned on or off; the detail is the click, or the release of the Enter key. */
  @Event() selectedIcon!: EventEmitter<MouseEvent | KeyboardEvent>;
  /** The first date was tapped; the detail is the click. */
  @Event() selectedFirstDate!: EventEmitter<MouseEvent>;
  /** The second date was tapped; the detail is the click. */
  @Event() selectedSecondDate!: EventEmitter<MouseEvent>;
  /** The title has lost the focus; the detail is its text. */
  @Event() newTitle!: EventEmitter<string>;
  /** The countdown has passed a threshold: "normal", "orange", "red" or "empty". */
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

  /** The text is written by hand, as the browser changes what it finds in a title that is being edited. */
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

  /** An unchanged text stays as it is, and the caret in it. */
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

  /** Labels with their details. Without the first detail, the labels stand alone. */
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

  /** A part that reports its taps; it is a button where it invites them. */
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
    const name = titleOf(this.componentText, this.componentTitle);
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
