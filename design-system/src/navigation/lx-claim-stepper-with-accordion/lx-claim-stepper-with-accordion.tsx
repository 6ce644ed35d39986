import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { stepRail } from '../../shared/step-rail';
import { toggled } from '../../shared/toggled';
import type { TimerLength, TimerTime } from '../../feedback/lx-timer-card/lx-timer-card';

export interface AccordionClaimStep {
  /** "completed", "current" or "incompleted"; a step of any other status has no picture. */
  status: string;
  /** The step is folded. */
  hideStep?: boolean;
  claimTopText: string;
  subtitle?: string;
  /** Address of a picture before the subtitle. */
  subtitleIcon?: string;
  /** What the customer has to see to. */
  alert?: { alertText?: string; alertButtonText?: string };
  countdown?: {
    text: string;
    startRemainingTime: TimerTime;
    redRemainingTime?: TimerLength;
    orangeRemainingTime?: TimerLength;
    noTimeAvailableDashes?: boolean;
    stopCountdown?: boolean;
  };
  /** Address of a picture before the line that tells how far the step has come. */
  progressIcon?: string;
  progressTitle?: string;
  /** Shown after the title of that line. */
  progressDate?: string;
  description?: {
    text?: string;
    textList?: string[];
    /** Shown after the list. */
    link?: string;
    linkText?: string;
  };
}

/** How far a claim has come; each step folds, and the completed ones fold away together. */
@Component({ tag: 'lx-claim-stepper-with-accordion', styleUrl: 'lx-claim-stepper-with-accordion.scss', shadow: true })
export class LxClaimStepperWithAccordion {
  /** The steps, in order; the element marks those that are folded. */
  @Prop({ mutable: true }) claimSteps: AccordionClaimStep[] = [];
  /** The completed steps are folded away. */
  @Prop({ mutable: true }) hideStepsCompleted = false;
  /** Address of the picture of a step to come. */
  @Prop() incompletedStepIcon = '../assets/img/icons/pointer@1x-incompleted.svg';
  /** The same for the current step. */
  @Prop() currentStepIcon = '../assets/img/icons/pointer@1x-progress.svg';
  /** The same for a completed step. */
  @Prop() completedStepIcon = '../assets/img/icons/pointer@1x-completed.svg';
  /** Text of the button that folds the completed steps away. */
  @Prop() hideCompletedStepsText = 'Hide';
  /** Text of the button that brings them back. */
  @Prop() showCompletedStepsText = 'Expand';
  /** Follows the number of steps that are folded away. */
  @Prop() previousStepsText = 'Previous steps completed';
  /** Name of the glyph that folds a step. */
  @Prop() openStepIcon = 'ios-arrow-up';
  /** Name of the glyph that unfolds it. */
  @Prop() closeStepIcon = 'ios-arrow-down';

  /** The button of an alert was tapped; the detail is the button's own event. */
  @Event() alertClick!: EventEmitter<CustomEvent<MouseEvent>>;

  private pictureOf(status: string) {
    const icons: Record<string, string> = {
      completed: this.completedStepIcon,
      current: this.currentStepIcon,
      incompleted: this.incompletedStepIcon,
    };
    return icons[status] ? <img class="pointer" src={icons[status]} alt="" /> : <span class="pointer" />;
  }

  private readonly renderStep = (step: AccordionClaimStep, at: number, steps: AccordionClaimStep[]) => {
    const { status, hideStep, claimTopText, subtitle, subtitleIcon, countdown, alert, description } = step;
    if (status === 'completed' && this.hideStepsCompleted) return;
    return (
      <li key={at} class={{ [status]: !!status, alerting: !!alert }} aria-current={status === 'current' ? 'step' : undefined}>
        {stepRail({
          above: at ? { done: steps[at - 1].status === 'completed' } : undefined,
          below: at < steps.length - 1 ? { done: status === 'completed' } : undefined,
          picture: this.pictureOf(status),
        })}
        <div>
          <button
            type="button"
            class="head"
            aria-expanded={String(!hideStep)}
            onClick={() => (this.claimSteps = toggled(this.claimSteps, at, 'hideStep'))}
          >
            <span class="titles">
              <span class="title">{claimTopText}</span>
              {subtitle && (
                <span class="subtitle">
                  {subtitleIcon && <img src={subtitleIcon} alt="" />}
                  {subtitle}
                </span>
              )}
            </span>
            <lx-ionicon name={hideStep ? this.closeStepIcon : this.openStepIcon} color="#6F7072" size="2.2rem" />
          </button>
          {countdown && this.renderCountdown(countdown, !!hideStep)}
          {!hideStep && [alert && this.renderAlert(alert), this.renderProgress(step), description && this.renderDescription(description)]}
        </div>
      </li>
    );
  };

  /** Once some of the steps are completed, they fold away behind their number. */
  private renderPrevious(completed: number) {
    const isHidden = this.hideStepsCompleted;
    return (
      <div class="previous">
        {isHidden && (
          <div class="completed">
            {stepRail({ below: { done: true }, picture: this.pictureOf('completed') })}
            <p class="count">
              {completed} {this.previousStepsText}
            </p>
          </div>
        )}
        <button type="button" class="toggle" aria-expanded={String(!isHidden)} onClick={() => (this.hideStepsCompleted = !isHidden)}>
          {isHidden ? this.showCompletedStepsText : this.hideCompletedStepsText}
        </button>
      </div>
    );
  }

  /** Goes on while the step is folded: a new one would begin again. */
  private renderCountdown({ text, startRemainingTime, ...countdown }: NonNullable<AccordionClaimStep['countdown']>, isFolded: boolean) {
    return (
      <div class="countdown" hidden={isFolded}>
        <span>{text}</span>
        <lx-timer-card
          remainingTime={startRemainingTime}
          redThreshold={countdown.redRemainingTime}
          orangeThreshold={countdown.orangeRemainingTime}
          noTimeAvailableDashes={countdown.noTimeAvailableDashes}
          timerPaused={countdown.stopCountdown}
          areSecondsVisible={false}
          isDivided
          autoCountdown
          hideComponentText
        />
      </div>
    );
  }

  private renderAlert({ alertText, alertButtonText }: NonNullable<AccordionClaimStep['alert']>) {
    return (
      <div class="alert">
        {alertText && <p>{alertText}</p>}
        {alertButtonText && <lx-primary-button small redButton text={alertButtonText} onButtonClicked={this.alertClick.emit} />}
      </div>
    );
  }

  private renderProgress({ progressIcon, progressTitle, progressDate }: AccordionClaimStep) {
    return (
      (progressIcon || progressTitle) && (
        <p class="state">
          {progressIcon && <img src={progressIcon} alt="" />}
          {progressTitle && (
            <span>
              {progressTitle} {progressDate}
            </span>
          )}
        </p>
      )
    );
  }

  private renderDescription({ text, textList, link, linkText }: NonNullable<AccordionClaimStep['description']>) {
    return (
      <div class="description">
        {text && <p>{text}</p>}
        {textList && [
          <ul>
            {textList.map((line) => (
              <li>{line}</li>
            ))}
          </ul>,
          link && <a href={link}>{linkText}</a>,
        ]}
      </div>
    );
  }

  render() {
    const steps = this.claimSteps ?? [];
    const completed = steps.filter(({ status }) => status === 'completed').length;
    return [completed > 1 && completed < steps.length && this.renderPrevious(completed), <ol>{steps.map(this.renderStep)}</ol>];
  }
}
