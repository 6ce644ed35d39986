import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { iconUrl } from '../../shared/icons';
import { stepRail } from '../../shared/step-rail';
import { textButton } from '../../shared/text-runs';
import { foldSteps } from './fold-steps';

interface ClaimData {
  date?: string;
  text?: string;
}

export interface ClaimDescriptionPart {
  text: string;
  clickable?: boolean;
}

export interface ClaimSubstep {
  claimData?: ClaimData;
  claimDescriptionText?: string;
}

export interface ClaimStepItem {
  titleClaimText?: string;
  /** "completed", "current", "rejected" or "suspended" for a reached step, "uncompleted" for a future one. */
  status?: string;
  /** File name, with its extension, of a picture in place of the point; not shown for completed and future steps. */
  icon?: string;
  /** Draws the step in the alternative colours. */
  hasAlternativeColors?: boolean;
  claimData?: ClaimData;
  claimDescriptionText?: string | ClaimDescriptionPart[];
  substeps?: ClaimSubstep[];
}

const REACHED = ['completed', 'current', 'rejected', 'suspended'];
const isReached = ({ status = '' }: ClaimStepItem) => REACHED.includes(status);

/** The progress of a claim, step by step. */
@Component({ tag: 'lx-claim-stepper', styleUrl: 'lx-claim-stepper.scss', shadow: true })
export class LxClaimStepper {
  /** The steps, in order; an empty list leaves the steps shown before. */
  @Prop() claims: ClaimStepItem[] = [];
  /** Shows the latest step at the top. */
  @Prop() isOrderFromBottomToTop = true;
  /**
   * "also-first" hides all steps up to the last completed one, and at least the first step. "not-first" does the same, but keeps the first
   * step. A tap on any title shows the hidden steps again.
   */
  @Prop({ mutable: true }) stepsHidden?: string;
  /** Text in place of the hidden steps. */
  @Prop() showHiddenText = 'Show previous steps';

  /** A clickable part of a description was tapped. */
  @Event() descriptionTextClicked!: EventEmitter<{ event: MouseEvent; text: string }>;

  private claimItems: ClaimStepItem[] = [];
  private readonly link: ClaimStepItem = { status: 'completed' };

  componentWillRender() {
    if (!this.claims?.length) return;
    this.link.titleClaimText = this.showHiddenText;
    const steps = foldSteps(this.claims, this.stepsHidden, this.link);
    this.claimItems = this.isOrderFromBottomToTop ? [...steps].reverse() : steps;
  }

  private readonly unfold = () => (this.stepsHidden = undefined);

  /**
   * Returns the look of the line below a step. The line is `done` once the later of its two steps is reached. It has the alternative
   * colours if the upper step has them.
   */
  private segmentUnder(at: number) {
    const [upper, lower] = this.claimItems.slice(at, at + 2);
    if (!upper || !lower) return;
    const [earlier, later] = this.isOrderFromBottomToTop ? [lower, upper] : [upper, lower];
    const isGap = this.stepsHidden === 'not-first' && later === this.link;
    return { done: isReached(later), dashed: isGap, other: !!(this.isOrderFromBottomToTop ? later : earlier).hasAlternativeColors };
  }

  private renderEntry({ claimData, claimDescriptionText }: ClaimStepItem, isOwn = false) {
    const { date, text } = claimData ?? {};
    return (
      (date || text || claimDescriptionText?.length) && (
        <div class={{ entry: true, own: isOwn, dated: !!date }}>
          {date && <span class="date">{date}</span>}
          {date && text && <span class="dash"> - </span>}
          {text && <span class="data">{text}</span>}
          {claimDescriptionText && <p class="description">{this.renderDescription(claimDescriptionText)}</p>}
        </div>
      )
    );
  }

  private renderTitle(step: ClaimStepItem) {
    if (step !== this.link) {
      return (
        <p class="title" onClick={this.unfold}>
          {step.titleClaimText}
        </p>
      );
    }
    return (
      <button type="button" class="link" onClick={this.unfold}>
        {step.titleClaimText}
      </button>
    );
  }

  private renderDescription(description: ClaimStepItem['claimDescriptionText']) {
    if (!Array.isArray(description)) return description;
    return description.map(({ text, clickable }) =>
      clickable ? textButton(text, (event) => this.descriptionTextClicked.emit({ event, text })) : <span>{text}</span>,
    );
  }

  private renderStep(step: ClaimStepItem, at: number) {
    const { status = '', icon, hasAlternativeColors: other } = step;
    const hasPicture = isReached(step) && status !== 'completed' && !!icon;
    return (
      <li class={{ [status]: true, other: !!other }} aria-current={status === 'current' ? 'step' : undefined}>
        {stepRail({
          above: this.segmentUnder(at - 1),
          below: this.segmentUnder(at),
          done: isReached(step),
          other,
          picture: hasPicture ? <img src={iconUrl(icon, '')} alt="" /> : undefined,
        })}
        <div class="texts">
          {this.renderTitle(step)}
          {this.renderEntry(step, true)}
          {step.substeps?.map((substep) => this.renderEntry(substep))}
        </div>
      </li>
    );
  }

  render() {
    return <ol>{this.claimItems.map((step, at) => this.renderStep(step, at))}</ol>;
  }
}
