import { h } from '@stencil/core';

/** Validation messages by the names of their rules, or in a list. */
export type FieldMessages = Record<string, string> | string[];

/** The messages of a control that shows them only while it is told to; none where there is nothing to tell. */
export const shownMessages = (control: { showErrorState?: boolean; validatorsErrors?: FieldMessages }): FieldMessages | undefined =>
  control.showErrorState && Object.keys(control.validatorsErrors ?? {}).length ? control.validatorsErrors : undefined;

/** What stands below a field and describes it: the messages, which are read out as they come, and the help text. */
export const fieldMessages = (id: string, messages: FieldMessages | false | undefined, instruction: string | false | undefined) => (
  <div id={id}>
    <div aria-live="polite">
      {messages && (
        <ul class="messages">
          {Object.values(messages).map((message) => (
            <li>{message}</li>
          ))}
        </ul>
      )}
    </div>
    {instruction && <p class="instruction">{instruction}</p>}
  </div>
);
