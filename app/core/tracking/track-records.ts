/** What an event tells the tag containers. A name between double braces stands for a value that the screen gives. */
export interface TrackEventDefinition {
  category: string;
  action: string;
  label: string;
}

/** An event as it was sent; a key that no table knows sends its `value` alone. */
export type TrackedEvent = Partial<TrackEventDefinition> & { value: '1' };

/** The values of an event's placeholders, by name. */
export type TrackParams = Record<string, unknown>;

type PageVariable =
  | 'page_name'
  | `page_cat${1 | 2 | 3 | 4}`
  | 'page_url'
  | 'page_uri'
  | 'form_type'
  | 'form_name'
  | 'form_step'
  | 'contract_id'
  | 'product_name'
  | 'product_category'
  | 'adpi_form_path'
  | 'csd'
  | 'code_cie'
  | 'code_sys_origine';

/** What a page view tells the tag containers. */
export type TrackRouteDefinition = Partial<Record<PageVariable, string | number | null>>;
