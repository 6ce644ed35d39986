import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { stepRail } from '../../shared/step-rail';
import { toggled } from '../../shared/toggled';
import type { TimerLength, TimerTime } from '../../feedback/lx-timer-card/lx-timer-card';

export interface AccordionClaimStep {
  /** "completed", "current" or "incompleted"; with any other value, the step has no picture. */
  status: string;
  /** Whether the step is collapsed. */
  hideStep?: boolean;
  claimTopText: string;
  subtitle?: string;
  /** URL of a picture before the subtitle. */
  subtitleIcon?: string;
  /** Message that needs the customer's attention, with an optional button. */
  alert?: { alertText?: string; alertButtonText?: string };
  countdown?: {
    text: string;
    startRemainingTime: TimerTime;
    redRemainingTime?: TimerLength;
    orangeRemainingTime?: TimerLength;
    noTimeAvailableDashes?: boolean;
    stopCountdown?: boolean;
  };
  /** URL of a picture before `progressTitle`. */
  progressIcon?: string;
  progressTitle?: string;
  /** Date after `progressTitle`; not shown without that title. */
  progressDate?: string;
  description?: {
    text?: string;
    textList?: string[];
    /** URL of a link after `textList`; not shown without that list. */
    link?: string;
    linkText?: string;
  };
}

/** The progress of a claim. Each step can be collapsed, and the completed steps can be hidden together. */
@Component({ tag: 'lx-claim-stepper-with-accordion', styleUrl: 'lx-claim-stepper-with-accordion.scss', shadow: true })
export class LxClaimStepperWithAccordion {
  /** The steps, in order; a tap on a step toggles its `hideStep`. */
  @Prop({ mutable: true }) claimSteps: AccordionClaimStep[] = [];
  /** Hides the completed steps. */
  @Prop({ mutable: true }) hideStepsCompleted = false;
  /** URL of the picture of a future step. */
  @Prop() incompletedStepIcon = '../assets/img/icons/pointer@1x-incompleted.svg';
  /** URL of the picture of the current step. */
  @Prop() currentStepIcon = '../assets/img/icons/pointer@1x-progress.svg';
  /** URL of the picture of a completed step. */
  @Prop() completedStepIcon = '../assets/img/icons/pointer@1x-completed.svg';
  /** Text of the button that hides the completed steps. */
  @Prop() hideCompletedStepsText = 'Hide';
  /** Text of the button that shows the completed steps again. */
  @Prop() showCompletedStepsText = 'Expand';
  /** Text after the number of hidden steps. */
  @Prop() previousStepsText = 'Previous steps completed';
  /** Name of an expanded step's icon, from the icon font. */
  @Prop() openStepIcon = 'ios-arrow-up';
  /** Name of a collapsed step's icon, from the icon font. */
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

  /** Draws the button that hides or shows the completed steps, and their number while they are hidden. */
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

  /** Keeps the countdown of a collapsed step, but hidden: a new one would start from the beginning. */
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
