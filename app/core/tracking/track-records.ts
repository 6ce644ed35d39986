/** An event for the tag containers. Names between double braces are placeholders for values from the screen. */
export interface TrackEventDefinition {
  category: string;
  action: string;
  label: string;
}

/** An event as it was sent. If no table contains its key, it consists of `value` only. */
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

/** A page view for the tag containers. */
export type TrackRouteDefinition = Partial<Record<PageVariable, string | number | null>>;
