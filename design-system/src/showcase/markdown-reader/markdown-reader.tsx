import { Component, Element, Prop, h } from '@stencil/core';
import './renderers';

/** Selects the blocks with the definition of a diagram: the renderer's own ones and fenced code blocks. */
const DIAGRAMS = '.mermaid, code.language-mermaid';

/** A page of the documentation, selected by `id` in the URL. */
@Component({ tag: 'markdown-reader', styleUrl: 'markdown-reader.scss' })
export class MarkdownReader {
  /** The router's history. */
  @Prop() history?: { location: { query?: Record<string, string> } };

  @Element() private readonly host!: HTMLElement;

  private name = '';
  private md = '';

  async componentWillLoad() {
    globalThis.lxDocumentation?.diagrams.initialize({ startOnLoad: true });
    const id = this.history?.location.query?.['id'];
    const { DocumentationDictionary } = await import('./documentation-dictionary');
    if (!id || !Object.hasOwn(DocumentationDictionary, id)) return;
    const { name, md } = DocumentationDictionary[id];
    this.name = name;
    this.md = (await globalThis.lxDocumentation?.toHtml(md)) ?? '';
  }

  componentDidLoad() {
    this.host.querySelectorAll(`#md-container-section :is(${DIAGRAMS})`).forEach((block, position) => void this.draw(block, position));
  }

  /** Replaces the definition of a diagram with the diagram. A definition that can't be drawn stays as text. */
  private async draw(block: Element, position: number): Promise<void> {
    const drawing = await globalThis.lxDocumentation?.diagrams
      .render(`graph-${Date.now() + position}`, block.textContent ?? '')
      .catch(() => undefined);
    if (drawing) block.innerHTML = drawing.svg;
  }

  render() {
    return (
      <main class="main-container">
        <header class="default-header">
          <div class="default-header__content container-fluid">
            <h1>{this.name}</h1>
          </div>
        </header>
        <section class="page container-fluid" id="md-container-section" innerHTML={this.md} />
      </main>
    );
  }
}
