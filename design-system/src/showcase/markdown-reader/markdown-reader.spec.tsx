/*
 * Checks what the documentation element shows for an `id`. The tests feed it through the two
 * shared objects that it reads, the dictionary and `lxDocumentation`, which have to be filled
 * before rendering and are emptied after each test.
 */
import { afterEach, vi } from 'vitest';
import { describe, expect, h, it, render } from '@stencil/vitest';
import { DocumentationDictionary } from './documentation-dictionary';
import './markdown-reader';

const reader = (id: string) => render(<markdown-reader history={{ location: { query: { id } } }} />);

describe('markdown-reader', () => {
  afterEach(() => {
    delete DocumentationDictionary['cartes'];
    globalThis.lxDocumentation = undefined;
  });

  it('shows the page of the `id` in the URL, with its diagrams', async () => {
    const drawn = vi.fn(async (id: string, text: string) =>
      text === 'broken' ? Promise.reject(new Error()) : { svg: `<svg id="${id}"></svg>` },
    );
    globalThis.lxDocumentation = { toHtml: (text) => `<p>Texte</p>${text}`, diagrams: { initialize: vi.fn(), render: drawn } };
    const md = '<pre><code class="language-mermaid">one</code></pre><div class="mermaid">broken</div>';
    DocumentationDictionary['cartes'] = { name: 'Les cartes', md };

    const { root } = await reader('cartes');
    expect(root.querySelector('h1')?.textContent).toBe('Les cartes');
    // The element doesn't wait for its diagrams, so the first one may appear after `render` has
    // returned.
    await vi.waitFor(() => expect(root.querySelector('code svg')?.id).toMatch(/^graph-\d+$/));
    expect(root.querySelector('.mermaid')?.textContent).toBe('broken');
  });

  // Each object inherits `toString`, so a lookup that doesn't check for own keys would find a
  // function here.
  it.each(['unknown', 'toString'])('is empty for the id "%s"', async (id) => {
    const { root } = await reader(id);
    expect(root.textContent?.trim()).toBe('');
  });
});
