export interface DocumentationPage {
  /** Heading of the page. */
  name: string;
  /** Text in Markdown. Diagrams are written in the Mermaid language. */
  md: string;
}

/** The documentation pages, by the `id` in the URL. */
export const DocumentationDictionary: Record<string, DocumentationPage> = {};
