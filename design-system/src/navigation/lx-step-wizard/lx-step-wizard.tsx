import { Component, Prop, h } from '@stencil/core';
import { groundOf, stepRow } from '../../shared/step-row';

export interface WizardStep {
  /** The step is reached. */
  active?: boolean;
  /** Its point is a big one. */
  bigDot?: boolean;
  hasTopText?: boolean;
  topText?: string;
  hasBottomText?: boolean;
  bottomText?: string;
}

/** How far the customer has come: a point for each step, with texts over and under it. */
@Component({ tag: 'lx-step-wizard', styleUrl: 'lx-step-wizard.scss', shadow: true })
export class LxStepWizard {
  /** The steps, in order. */
  @Prop() steps: WizardStep[] = [];
  /** Space around the content. */
  @Prop() padding?: boolean;
  /** "transparent", "grey", or white for any other word. */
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
