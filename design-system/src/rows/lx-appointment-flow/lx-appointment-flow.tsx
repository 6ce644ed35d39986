import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import type { Appointment } from '../lx-appointment-flow-item/lx-appointment-flow-item';

/** A list of appointments, with the free time between them. */
@Component({ tag: 'lx-appointment-flow', styleUrl: 'lx-appointment-flow.scss', shadow: true })
export class LxAppointmentFlow {
  /** Adds space around the content. */
  @Prop() padding?: boolean;
  /** The appointments, in order. */
  @Prop() appointments?: Appointment[];

  /** Sent when an appointment is tapped; the detail is that appointment. */
  @Event() appointmentSelected!: EventEmitter<Appointment>;

  render() {
    return (
      <div class={{ padded: !!this.padding }}>
        {this.appointments?.map((appointment) => (
          <button type="button" onClick={() => this.appointmentSelected.emit(appointment)}>
            <lx-appointment-flow-item appointment={appointment} />
          </button>
        ))}
      </div>
    );
  }
}
