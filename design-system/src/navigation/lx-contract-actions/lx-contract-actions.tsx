import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';

export interface ContractAction {
  /** URL of the picture. */
  icon: string;
  title: string;
}

/** The actions for a contract: in a row, or in a list on large screens. */
@Component({ tag: 'lx-contract-actions', styleUrl: 'lx-contract-actions.scss', shadow: true })
export class LxContractActions {
  /** The actions, in order. An action may have more fields, which are sent with its event. */
  @Prop() contractActions?: ContractAction[];
  /** Adds space and a background to the actions on large screens. */
  @Prop() padding?: boolean;
  /** Shows the texts in black instead of red. */
  @Prop() isBlackVersion = false;

  /** An action was tapped; the detail is its item in `contractActions`. */
  @Event() eventButton!: EventEmitter<ContractAction>;

  render() {
    return (
      <ul class={{ padded: !!this.padding, black: this.isBlackVersion }}>
        {this.contractActions?.map((action) => (
          <li>
            <button type="button" onClick={() => this.eventButton.emit(action)}>
              <img src={action.icon} alt="" />
              <span>{action.title}</span>
            </button>
          </li>
        ))}
      </ul>
    );
  }
}
