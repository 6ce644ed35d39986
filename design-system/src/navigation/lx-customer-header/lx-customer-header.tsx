import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';

/** The customer's picture and name in front of a background picture. */
@Component({ tag: 'lx-customer-header', styleUrl: 'lx-customer-header.scss', shadow: true })
export class LxCustomerHeader {
  /** URL of the customer's picture. */
  @Prop() imagePath = '';
  /** First name. */
  @Prop() customerName = '';
  /** Surname. */
  @Prop() customerSurname = '';
  /** URL of the background picture. */
  @Prop() backgroundImage = '';

  /** Sent when the customer's picture is tapped; the detail is the click event. */
  @Event() imageClick!: EventEmitter<MouseEvent>;

  render() {
    return (
      <div class="block" style={{ backgroundImage: `url(${JSON.stringify(this.backgroundImage ?? '')})` }}>
        <button type="button" aria-labelledby="name" onClick={(event) => this.imageClick.emit(event)}>
          <img src={this.imagePath} alt="" />
        </button>
        <p id="name">
          <span>{this.customerName}</span> <span>{this.customerSurname}</span>
        </p>
      </div>
    );
  }
}
