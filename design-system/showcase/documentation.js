// The libraries with which `markdown-reader` draws its pages and diagrams, each loaded at its first use.
export async function toHtml(markdown) {
  const { marked } = await import('./lib/marked/lib/marked.esm.js');
  return marked.parse(markdown);
}

let options = {};

export const diagrams = {
  initialize: (given) => (options = given),
  render: async (id, definition) => {
    const { default: mermaid } = await import('./lib/mermaid/dist/mermaid.esm.min.mjs');
    mermaid.initialize(options);
    return mermaid.render(id, definition);
  },
};
