/*
 * Draws an appointment as a step on a rail, followed by a dashed step if there is free time after
 * it. It sends no events: `lx-appointment-flow` wraps each item in a button and reports the tap.
 */
import { Component, Prop, h } from '@stencil/core';
import { stepRail } from '../../shared/step-rail';

export interface Appointment {
  /**
   * First line of the step, such as the time "09:00".
   */
  redLabel: string;
  blackLabel: string;
  greyLabel: string;
  /** Text for the free time after the appointment. */
  freeHours?: string;
}

/** One appointment of `lx-appointment-flow`. */
@Component({ tag: 'lx-appointment-flow-item', styleUrl: 'lx-appointment-flow-item.scss', shadow: true })
export class LxAppointmentFlowItem {
  /** The appointment to show. */
  @Prop() appointment?: Appointment;

  render() {
    // Without an appointment all four are undefined, so the first step renders with empty texts
    // and the free-time step is left out.
    const { redLabel, blackLabel, greyLabel, freeHours } = this.appointment ?? {};
    const gap = { dashed: true };
    return [
      <span class="step">
        {stepRail({ done: true, below: { done: true } })}
        <span class="texts">
          <span class="first">{redLabel}</span>
          <span class="second">{blackLabel}</span>
          <span class="third">{greyLabel}</span>
        </span>
      </span>,
      freeHours && (
        <span class="step free">
          {stepRail({ above: gap, below: gap, picture: <span /> })}
          <span class="texts">
            <span class="hours">{freeHours}</span>
          </span>
        </span>
      ),
    ];
  }
}
