export interface DocumentationPage {
  /** The heading. */
  name: string;
  /** The text in markdown; diagrams stand in it as definitions. */
  md: string;
}

/** By the id that the address names. */
export const DocumentationDictionary: Record<string, DocumentationPage> = {};
