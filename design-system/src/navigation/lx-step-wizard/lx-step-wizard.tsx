import { Component, Prop, h } from '@stencil/core';
import { groundOf, stepRow } from '../../shared/step-row';

export interface WizardStep {
  /** Whether the step is reached. */
  active?: boolean;
  /** Draws a bigger dot. */
  bigDot?: boolean;
  hasTopText?: boolean;
  topText?: string;
  hasBottomText?: boolean;
  bottomText?: string;
}

/** The customer's progress: a dot for each step, with texts above and below. */
@Component({ tag: 'lx-step-wizard', styleUrl: 'lx-step-wizard.scss', shadow: true })
export class LxStepWizard {
  /** The steps, in order. */
  @Prop() steps: WizardStep[] = [];
  /** Adds space around the content. */
  @Prop() padding?: boolean;
  /** Background: "transparent", "grey", or white for any other value. */
  @Prop() colorBg?: string;

  render() {
    const steps = this.steps ?? [];
    return (
      <div class={{ padded: !!this.padding }} style={{ background: groundOf(this.colorBg) }}>
        {steps.length > 0 &&
          stepRow(
            steps.map(({ active, hasTopText, topText, hasBottomText, bottomText }) => ({
              top: hasTopText && topText,
              bottom: hasBottomText && bottomText,
              done: active,
            })),
            steps.map(({ active, bigDot }, at) => [
              at > 0 && <span class={{ line: true, active: !!active }} />,
              <span class={{ dot: true, active: !!active, big: !!bigDot }} />,
            ]),
          )}
      </div>
    );
  }
}
