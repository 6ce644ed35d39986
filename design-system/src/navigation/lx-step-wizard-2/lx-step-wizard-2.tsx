import { Component, Prop, h } from '@stencil/core';
import { groundOf, stepRow } from '../../shared/step-row';

export interface BarWizardStep {
  /** Whether the step is reached. */
  active?: boolean;
  /** Shows the text. */
  statustext?: boolean;
  text?: string;
}

/** The customer's progress: a bar with a dot for each step, filled up to the last reached one. */
@Component({ tag: 'lx-step-wizard-2', styleUrl: 'lx-step-wizard-2.scss', shadow: true })
export class LxStepWizard2 {
  /** The steps, in order. */
  @Prop() steps: BarWizardStep[] = [];
  /** Adds space around the content. */
  @Prop() padding?: boolean;
  /** Background: "transparent", "grey", or white for any other value. */
  @Prop() colorBg?: string;

  render() {
    const steps = this.steps ?? [];
    const isActive = (at: number) => !!steps[at]?.active;
    return (
      <div class={{ padded: !!this.padding }} style={{ background: groundOf(this.colorBg) }}>
        {steps.length > 0 &&
          stepRow(
            steps.map(({ active, statustext, text }) => ({ bottom: statustext && text, done: active })),
            steps.map((_, at) => [
              <span class={{ square: true, active: isActive(at), end: !isActive(at + 1), passed: isActive(at) && isActive(at + 1) }} />,
              at < steps.length - 1 && <span class={{ line: true, active: isActive(at + 1) }} />,
            ]),
            1,
          )}
      </div>
    );
  }
}
