import { h } from '@stencil/core';

/** Validation messages by the names of their rules, or in a list. */
export type FieldMessages = Record<string, string> | string[];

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
