import { Component, Prop, h } from '@stencil/core';
import { readMoment, writeDate } from '../../shared/date-patterns';
import { stepRail } from '../../shared/step-rail';

export interface SummaryStep {
  /** URL of the picture. */
  icon: string;
  text: string;
  /**
   * Time of the step: a date, milliseconds, or a date as a text such as "2026-12-24T10:00". A text that isn't a date is shown unchanged.
   */
  hour: Date | number | string;
}

/** A list of events with the time of each. */
@Component({ tag: 'lx-summary-steps', styleUrl: 'lx-summary-steps.scss', shadow: true })
export class LxSummarySteps {
  /** The steps, in order. */
  @Prop() arrayOfSteps: SummaryStep[] = [];
  /** Adds space around the content. */
  @Prop() padding?: boolean;

  render() {
    return (
      <ol class={{ padded: !!this.padding }}>
        {this.arrayOfSteps?.map(({ icon, text, hour }, at, { length }) => {
          const moment = readMoment(hour);
          return (
            <li>
              {stepRail({
                above: at ? { done: true } : undefined,
                below: at < length - 1 ? { done: true } : undefined,
                picture: <img src={icon} alt="" />,
              })}
              <div>
                <p class="title">{text}</p>
                <p class="time">{moment ? writeDate(moment, 'HH:mm') : typeof hour === 'string' && hour}</p>
              </div>
            </li>
          );
        })}
      </ol>
    );
  }
}
