export function make(name, properties = {}, ...children) {
  const element = Object.assign(document.createElement(name), properties);
  element.append(...children);
  return element;
}

/** Turns the backticks in a text into `code` elements. */
export const prose = (text) => text.split('`').map((part, position) => (position % 2 ? make('code', {}, part) : part));
