import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { iconUrl } from '../../shared/icons';

/** A band with a single action. */
@Component({ tag: 'lx-contract-actions-2', styleUrl: 'lx-contract-actions-2.scss', shadow: true })
export class LxContractActions2 {
  /** File name of the picture, with its extension. */
  @Prop() icon = '';
  /** Text of the action. */
  @Prop() text = '';

  /** The action was tapped; the detail is the click event. */
  @Event() eventIconText!: EventEmitter<MouseEvent>;

  render() {
    return (
      <div class="band">
        <button type="button" onClick={(event) => this.eventIconText.emit(event)}>
          <img src={iconUrl(this.icon, '')} alt="" />
          <span>{this.text}</span>
        </button>
      </div>
    );
  }
}
