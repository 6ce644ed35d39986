import { Component, Element, Event, EventEmitter, Prop, State, Watch, h } from '@stencil/core';
import { actionLink } from '../../shared/events';
import { iconUrl } from '../../shared/icons';
import { stepRail } from '../../shared/step-rail';
import { tappableIcon } from '../../shared/tappable-icon';

export interface FlowButton {
  id: unknown;
  label: string;
  /** Name of the button's icon, from the icon font. */
  icon: string;
}

export interface FlowStep {
  /** 0 for a blocked step, 1 for one in progress, 2 for a completed one. */
  status: number;
  label?: string;
  /** Text before the date. */
  description?: string;
  date?: string;
  text?: string;
  id?: unknown;
  /** Cuts a long text and adds a link that shows the rest. */
  readMore?: boolean;
  /** Text of the link that shows the rest of a long text. */
  readMoreString?: string;
  /** Text of the link that cuts the text again; "less" by default. */
  readLessString?: string;
  button?: FlowButton;
}

/** Number of lines shown of a long text before its link is tapped. */
const LINES = 3;

const LOOKS = ['blocked', 'progress', 'completed'];

/** Returns the number of lines that a text has, including lines that are cut. */
const linesOf = (text: HTMLElement): number => Math.round(text.scrollHeight / parseFloat(getComputedStyle(text).lineHeight));

/** Returns the look of the line below a step, which depends on the step's status. */
const lineOf = ({ status }: FlowStep) => ({ done: status === 2, dashed: status !== 2, other: status === 1 });

/** The progress of a file such as a claim, step by step, with a text and a button for each step. */
@Component({ tag: 'lx-vertical-flow', styleUrl: 'lx-vertical-flow.scss', shadow: true })
export class LxVerticalFlow {
  /** The steps, in order. */
  @Prop() claimTracking?: FlowStep[];
  /** Adds space around the content. */
  @Prop() padding?: boolean;
  /** Title, unless `componentText` is set. */
  @Prop({ attribute: 'title' }) firstTitle?: string;
  /** Title that replaces `title`. */
  @Prop() componentText?: string;
  /** Line below the title. */
  @Prop() subtitle?: string;
  /** Shows the title in black instead of grey. */
  @Prop() titleBlack = false;
  /** Shows `iconLeft` before the title. */
  @Prop() iconLeftActive?: boolean;
  /** Shows `iconRight` after the title, on small screens. */
  @Prop() iconRightActive?: boolean;
  /** Name of the icon after the title, from the icon font. */
  @Prop() iconRight?: string;
  /** Label of `iconRight` for screen readers, which makes the icon a button. */
  @Prop() iconRightAction?: string;
  /** Name of the picture before the title. */
  @Prop() iconLeft?: string;
  /** Label of `iconLeft` for screen readers, which makes the picture a button. */
  @Prop() iconLeftAction?: string;
  /** Text of the link at the foot. */
  @Prop() linkText?: string;
  /** Name of the icon of the link at the foot, from the icon font. */
  @Prop() linkIcon?: string;
  /** Text between the title and the subtitle. */
  @Prop() overlineSubtitle?: string;
  /** Shows one or two steps on a card on small screens, too. */
  @Prop() cardActive?: boolean;
  /** Text of the badge. */
  @Prop() badgetitle?: string;
  /** Colour of the badge. */
  @Prop() colorbadge?: string;
  /** Name of the badge's picture. */
  @Prop() iconBadge = '';
  /** Shows the link at the foot. */
  @Prop() linkWithIconActive?: boolean;
  /** Shows the badge. */
  @Prop() badgeActive?: boolean;
  /** Has no effect: the badge has its own colour. */
  @Prop() backgroundBadgeWhite?: boolean;
  /** Text of a notice above the steps. */
  @Prop() notificationText = '';
  /** Shows the notice in the colours of a success rather than an error. */
  @Prop() isNotificationPositive = true;
  /** CSS colour behind the notice and the steps. */
  @Prop() fixedListBackgroundColor?: string;
  /** Never shows the steps on a card. */
  @Prop() lockFullWidth?: boolean;
  /** Keeps the line breaks in the texts of the steps. */
  @Prop() allowEscapeForText?: boolean;

  /** Sent when the picture before the title is tapped; the detail is the click event. */
  @Event() onSelectIconLeft!: EventEmitter<MouseEvent>;
  /** Sent when the icon after the title is tapped; the detail is the click event. */
  @Event() onSelectIconRight!: EventEmitter<MouseEvent>;
  /** Sent when the badge is tapped; the detail is the click event. */
  @Event() selectedBadge!: EventEmitter<MouseEvent>;
  /**
   * Sent when the button of a step or the link at the foot is tapped. For a button, the detail holds its `id`, its `label` and the step's
   * index; for the link, it is the event of `lx-link-with-icon`.
   */
  @Event() checkEvent!: EventEmitter<{ id: unknown; label: string; index: number } | CustomEvent<MouseEvent>>;

  /** Indexes of the steps with `readMore` whose text has more than three lines. */
  @State() private tall: number[] = [];
  /** Indexes of the long texts that are shown in full after a tap. */
  @State() private opened: number[] = [];

  @Element() private host!: HTMLElement;

  private readonly texts: (HTMLElement | undefined)[] = [];
  private readonly observer = new ResizeObserver(() => this.measure());

  connectedCallback() {
    this.observer.observe(this.host);
  }

  /** Measures again once the page's font is loaded, as it changes the height of the texts. */
  async componentDidLoad() {
    await document.fonts.ready;
    this.measure();
  }

  componentDidRender() {
    this.measure();
  }

  disconnectedCallback() {
    this.observer.disconnect();
  }

  @Watch('claimTracking')
  closeTexts() {
    this.opened = [];
  }

  private measure() {
    const isTall = (text?: HTMLElement) => !!text && linesOf(text) > LINES;
    const tall = (this.claimTracking ?? []).flatMap(({ readMore, text }, at) => (readMore && text && isTall(this.texts[at]) ? [at] : []));
    if (tall.join() !== this.tall.join()) this.tall = tall;
  }

  private toggle(at: number) {
    this.opened = this.opened.includes(at) ? this.opened.filter((each) => each !== at) : [...this.opened, at];
  }

  private readonly renderStep = (step: FlowStep, index: number, steps: FlowStep[]) => {
    const { status, label, description, date, text, button } = step;
    return (
      <li class={LOOKS[status]} style={{ backgroundColor: this.fixedListBackgroundColor }} aria-current={status === 1 ? 'step' : undefined}>
        {stepRail({
          above: index ? lineOf(steps[index - 1]) : undefined,
          below: index < steps.length - 1 ? lineOf(step) : undefined,
          done: status === 2,
          other: status === 1,
        })}
        <div>
          {label && <p class="label">{label}</p>}
          {(description || date) && <p class="date">{[description, date].filter(Boolean).join(' ')}</p>}
          {text && this.renderText(step, index)}
          {button &&
            actionLink({ componentText: button.label, icon: button.icon }, () =>
              this.checkEvent.emit({ id: button.id, label: button.label, index }),
            )}
        </div>
      </li>
    );
  };

  private renderHead(title: string) {
    return (
      <div class={{ head: true, indented: !!this.iconLeftActive }}>
        {this.iconLeftActive &&
          tappableIcon(<img src={iconUrl(this.iconLeft)} alt="" />, this.iconLeftAction, this.onSelectIconLeft, { look: 'icon left' })}
        <div class="titles">
          <p class={{ title: true, black: this.titleBlack }}>{title}</p>
          {this.overlineSubtitle && <p class="overline">{this.overlineSubtitle}</p>}
          {this.subtitle && <p class="subtitle">{this.subtitle}</p>}
        </div>
        {this.iconRightActive &&
          tappableIcon(<lx-ionicon name={this.iconRight} size="24px" />, this.iconRightAction, this.onSelectIconRight, {
            look: 'icon right',
          })}
      </div>
    );
  }

  private renderBadge() {
    return (
      <button type="button" class="badge" onClick={this.selectedBadge.emit}>
        <lx-badge
          isEllipsisActive
          badgeText={this.badgetitle}
          backgroundColor={this.colorbadge}
          badgeImage={iconUrl(this.iconBadge)}
          textLineHeight={this.iconBadge ? '1.7rem' : '1.4rem'}
        />
      </button>
    );
  }

  private renderText({ text, readMore, readMoreString, readLessString }: FlowStep, at: number) {
    const isTall = this.tall.includes(at);
    const isOpened = isTall && this.opened.includes(at);
    const look = { text: true, long: !!readMore, cut: isTall && !isOpened, opened: isOpened, lines: !!this.allowEscapeForText };
    return [
      <p class={look} ref={(drawn) => (this.texts[at] = drawn)}>
        {text}
      </p>,
      isTall && (
        <button type="button" class="more" aria-expanded={String(isOpened)} onClick={() => this.toggle(at)}>
          {isOpened ? readLessString || 'less' : readMoreString}
        </button>
      ),
    ];
  }

  render() {
    const title = this.componentText || this.firstTitle;
    const steps = this.claimTracking;
    return (
      <div
        class={{
          flow: true,
          padded: !!this.padding,
          card: !!steps && steps.length <= 2 && !this.lockFullWidth,
          always: !!this.cardActive,
          narrowed: !!this.iconRightActive,
        }}
      >
        {title && this.renderHead(title)}
        {this.badgeActive && this.renderBadge()}
        {this.notificationText && (
          <p class={{ notice: true, negative: !this.isNotificationPositive }} style={{ backgroundColor: this.fixedListBackgroundColor }}>
            <span>{this.notificationText}</span>
          </p>
        )}
        <ol>{steps?.map(this.renderStep)}</ol>
        {this.linkWithIconActive && (
          <div class="foot">
            {actionLink({ componentText: this.linkText, icon: this.linkIcon }, (event) => this.checkEvent.emit(event))}
          </div>
        )}
      </div>
    );
  }
}
