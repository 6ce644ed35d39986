import { Component, Prop, State, h } from '@stencil/core';
import { followBreakpoint } from '../../shared/breakpoints';
import { cleanMarkup } from '../../shared/markup';

export interface ProgressStep {
  id: unknown;
  /** Name of the step; may contain HTML markup. */
  text: string;
  /** "compiled" for a completed step, "active" for the current one; not set for a future one. */
  status?: 'compiled' | 'active';
}

/** Number of steps shown at once in a narrow window. */
const SHOWN = 3;

/** The customer's progress in a funnel: a dot for each step, joined by lines, and the name of the current step. */
@Component({ tag: 'lx-progress-bar-3', styleUrl: 'lx-progress-bar-3.scss', shadow: true })
export class LxProgressBar3 {
  /** The steps. To show a change, the page has to set a new list. */
  @Prop() steps: ProgressStep[] = [];
  /** Hides the name of the current step. */
  @Prop() hideLabel = false;
  /** Hides the counter, such as "2/5", before the name of the step. */
  @Prop() hideCounter = false;

  @State() private isSmall = false;

  private stopFollowing?: () => void;

  connectedCallback() {
    this.stopFollowing = followBreakpoint((breakpoint) => (this.isSmall = breakpoint === 'S'));
  }

  /** If no step is active, marks the first one as active. This changes the page's own object, unless it is frozen. */
  componentWillRender() {
    const [first] = this.steps ?? [];
    if (first && !Object.isFrozen(first) && !this.steps.some(({ status }) => status === 'active')) first.status = 'active';
  }

  disconnectedCallback() {
    this.stopFollowing?.();
  }

  private renderLabel(active: number, place: number) {
    const { text } = this.steps[active];
    const counter = this.hideCounter ? '' : `${active + 1}/${this.steps.length} `;
    return (
      <p class={{ first: place === 0, last: place === 1 }} style={{ '--place': String(place) }} innerHTML={counter + cleanMarkup(text)} />
    );
  }

  render() {
    const steps = this.steps ?? [];
    if (!steps.length) return;
    const states = steps.map(({ status }) => status);
    const active = Math.max(0, states.indexOf('active'));
    const compiled = states.lastIndexOf('compiled');
    const shown = this.isSmall ? Math.min(SHOWN, steps.length) : steps.length;
    const start = Math.min(Math.max(0, active - 1), steps.length - shown);
    const end = start + shown;
    return (
      <div class="bar">
        <span class={{ stub: start > 0 }} />
        <div class="steps">
          <div class="row" aria-hidden="true">
            {Array.from({ length: shown }, (_, i) => start + i).map((at) => [
              <i key={at} class={{ dot: true, active: at === active, done: at <= Math.max(active, compiled) }} />,
              at < end - 1 && (
                <i
                  key={`${at}-`}
                  class={{ line: true, done: at < Math.max(active, compiled), outgoing: at === active && active >= compiled }}
                />
              ),
            ])}
          </div>
          {!this.hideLabel && this.renderLabel(active, (active - start) / Math.max(1, shown - 1))}
        </div>
        <span class={{ stub: end < steps.length, inactive: compiled < active + 2 }} />
      </div>
    );
  }
}
