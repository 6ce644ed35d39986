import { Component, Prop, h } from '@stencil/core';
import { cleanMarkup } from '../../shared/markup';
import { between, numberOf } from '../../shared/numbers';
import { stepRow } from '../../shared/step-row';

export interface SegmentStep {
  /** Text with markup above the dot. */
  topText?: string;
  /** Text with markup under the dot. */
  bottomText?: string;
  /** "active" marks the present step. */
  status?: string;
  /** How far the customer has come on the way to this step, in percent. */
  progress?: number;
}

/** Steps in a row, filled up to the present one and some way beyond it. */
@Component({ tag: 'lx-progress-bar-4', styleUrl: 'lx-progress-bar-4.scss', shadow: true })
export class LxProgressBar4 {
  /** The steps, in order; without an active one, the first counts as such. */
  @Prop() steps!: SegmentStep[];
  /** Leaves out the texts. */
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
