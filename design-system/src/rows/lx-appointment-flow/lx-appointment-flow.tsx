import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import type { Appointment } from '../lx-appointment-flow-item/lx-appointment-flow-item';

/** Appointments one after the other, with the free hours between them. */
@Component({ tag: 'lx-appointment-flow', styleUrl: 'lx-appointment-flow.scss', shadow: true })
export class LxAppointmentFlow {
  /** Space around the content. */
  @Prop() padding?: boolean;
  /** The appointments, in order. */
  @Prop() appointments?: Appointment[];

  /** An appointment was tapped. */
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
