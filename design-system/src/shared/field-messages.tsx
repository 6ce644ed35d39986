import { h } from '@stencil/core';

/** Validation messages by the names of their rules, or in a list. */
export type FieldMessages = Record<string, string> | string[];

/**
 * Draws the validation messages and the help text below a field. Screen readers read new messages aloud, but the next key cuts them off.
 * When `isLeft` becomes true, they are drawn anew, and so read again.
 */
export const fieldMessages = (
  id: string,
  messages: FieldMessages | false | undefined,
  instruction: string | false | undefined,
  isLeft?: boolean,
) => (
  <div id={id}>
    <div aria-live="polite">
      {messages && (
        <ul key={String(isLeft)} class="messages">
          {Object.values(messages).map((message) => (
            <li>{message}</li>
          ))}
        </ul>
      )}
    </div>
    {instruction && <p class="instruction">{instruction}</p>}
  </div>
);
