import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';

export interface ContractAction {
  /** Address of the picture. */
  icon: string;
  title: string;
}

/** What can be done with a contract: a row of actions, or a list of them on large screens. */
@Component({ tag: 'lx-contract-actions', styleUrl: 'lx-contract-actions.scss', shadow: true })
export class LxContractActions {
  /** The actions, in order; they may hold more fields for the page. */
  @Prop() contractActions?: ContractAction[];
  /** On large screens, a ground and space beside the actions. */
  @Prop() padding?: boolean;
  /** Black texts; red otherwise. */
  @Prop() isBlackVersion = false;

  /** An action was tapped; the detail is its record. */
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
