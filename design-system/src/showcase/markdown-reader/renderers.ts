/** The functions that render the documentation. The page around provides them as `lxDocumentation`. */
export interface DocumentationRenderers {
  toHtml: (markdown: string) => Promise<string> | string;
  diagrams: {
    initialize: (options: { startOnLoad: boolean }) => void;
    render: (id: string, definition: string) => Promise<{ svg: string }>;
  };
}

declare global {
  var lxDocumentation: DocumentationRenderers | undefined;
}
