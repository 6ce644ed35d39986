import { Component, Prop, h } from '@stencil/core';
import { stepRail } from '../../shared/step-rail';

export interface ActivationStep {
  /** 0 for a completed step, 1 for a future one. */
  status: number;
  label: string;
  /** Date as a text, shown unchanged. */
  date: string;
}

const LOOKS = ['active', 'disabled'];

/** The steps of an activation, with their dates. */
@Component({ tag: 'lx-progressive-activation', styleUrl: 'lx-progressive-activation.scss', shadow: true })
export class LxProgressiveActivation {
  /** The steps, in order. */
  @Prop() progressiveActivation: ActivationStep[] = [];
  /** Title, unless `componentText` is set. */
  @Prop({ attribute: 'title' }) componentTitle?: string;
  /** Title that replaces `title`. */
  @Prop() componentText?: string;
  /** Adds space around the content. */
  @Prop() padding?: boolean;

  render() {
    const steps = this.progressiveActivation ?? [];
    const title = this.componentText || this.componentTitle;
    const isDone = (at: number) => steps[at].status === 0;
    const current = steps.findLastIndex((_, at) => isDone(at));
    return (
      <div class={{ padded: !!this.padding }}>
        {title && <p class="title">{title}</p>}
        <ol>
          {steps.map(({ status, label, date }, at) => (
            <li class={LOOKS[status]} aria-current={at === current ? 'step' : undefined}>
              {stepRail({
                above: at ? { done: isDone(at - 1) } : undefined,
                below: at < steps.length - 1 ? { done: isDone(at) } : undefined,
                done: isDone(at),
              })}
              <div>
                <p class="label">{label}</p>
                <p class="date">{date}</p>
              </div>
            </li>
          ))}
        </ol>
      </div>
    );
  }
}
