import { Component, Prop, h } from '@stencil/core';
import { readMoment, writeDate } from '../../shared/date-patterns';
import { stepRail } from '../../shared/step-rail';

export interface SummaryStep {
  /** Address of the picture. */
  icon: string;
  text: string;
  /** When it happened: a date, milliseconds or an ISO 8601 text. Another text stays as it is. */
  hour: Date | number | string;
}

/** What happened, and at what time. */
@Component({ tag: 'lx-summary-steps', styleUrl: 'lx-summary-steps.scss', shadow: true })
export class LxSummarySteps {
  /** The steps, in order. */
  @Prop() arrayOfSteps: SummaryStep[] = [];
  /** Space around the content. */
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
