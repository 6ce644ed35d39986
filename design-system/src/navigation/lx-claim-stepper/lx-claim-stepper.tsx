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
  /** "completed", "current", "rejected" or "suspended" for a step that is reached, "uncompleted" for one to come. */
  status?: string;
  /** File name of the picture in place of the point, for a step that is neither completed nor to come. */
  icon?: string;
  /** The step has the second pair of colours. */
  hasAlternativeColors?: boolean;
  claimData?: ClaimData;
  claimDescriptionText?: string | ClaimDescriptionPart[];
  substeps?: ClaimSubstep[];
}

const REACHED = ['completed', 'current', 'rejected', 'suspended'];
const isReached = ({ status = '' }: ClaimStepItem) => REACHED.includes(status);

/** How far a claim has come, step by step. */
@Component({ tag: 'lx-claim-stepper', styleUrl: 'lx-claim-stepper.scss', shadow: true })
export class LxClaimStepper {
  /** The steps, the first one first; an empty list leaves those that are shown. */
  @Prop() claims: ClaimStepItem[] = [];
  /** The latest step stands on top. */
  @Prop() isOrderFromBottomToTop = true;
  /** "also-first" folds the completed steps, "not-first" all of them but the first; a tap on a title unfolds them. */
  @Prop({ mutable: true }) stepsHidden?: string;
  /** Title that stands for the folded steps. */
  @Prop() showHiddenText = 'Show previous steps';

  /** A part of a description was tapped. */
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

  /** The line between a step and the one shown under it has the colour of the later one. */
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
