import { Component, Prop, h } from '@stencil/core';
import { cleanMarkup } from '../../shared/markup';
import { between, numberOf } from '../../shared/numbers';
import { stepRow } from '../../shared/step-row';

export interface SegmentStep {
  /** Text above the dot, which may contain markup. */
  topText?: string;
  /** Text below the dot, which may contain markup. */
  bottomText?: string;
  /** "active" marks the current step. */
  status?: string;
  /** Progress from the current step towards this one, in percent. Used only for the next step. */
  progress?: number;
}

/** A row of steps. Its line is filled up to the current step, and partly towards the next one. */
@Component({ tag: 'lx-progress-bar-4', styleUrl: 'lx-progress-bar-4.scss', shadow: true })
export class LxProgressBar4 {
  /** The steps, in order. If no step is active, the first one is the current step. */
  @Prop() steps!: SegmentStep[];
  /** Hides the texts. */
  @Prop() hideLabel = false;

  render() {
    const steps = this.steps ?? [];
    const last = steps.length - 1;
    const active = Math.max(
      0,
      steps.findIndex(({ status }) => status === 'active'),
    );
    const partOf = (at: number) => (at < active ? 100 : at > active ? 0 : between(0, numberOf(steps[at + 1].progress), 100));
    const markup = (text: string | undefined) => !this.hideLabel && text && <span innerHTML={cleanMarkup(text)} />;
    return stepRow(
      steps.map(({ topText, bottomText }, at) => ({ top: markup(topText), bottom: markup(bottomText), done: at <= active })),
      steps.map((_, at) => [
        <span class={{ dot: true, done: at <= active }} />,
        at < last && <span class="line" style={{ '--part': `${partOf(at)}%` }} />,
      ]),
    );
  }
}
