import { h } from '@stencil/core';

/** Suggestions with an optional heading. */
export interface SuggestionCategory {
  categoryName?: string;
  results: string[];
  id?: unknown;
}

const plain = (text: string) => text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();

/**
 * Returns the suggestions that contain a text and aren't longer than `maxlength`. Case and accents don't matter. Categories without such a
 * suggestion are left out.
 */
export function findSuggestions(categories: SuggestionCategory[], text: string, maxlength = Infinity): SuggestionCategory[] {
  const holdsText = (result: string) => result.length <= maxlength && plain(result).includes(plain(text.trim()));
  return categories
    .map((category) => ({ ...category, results: (category.results ?? []).filter(holdsText) }))
    .filter(({ results }) => results.length);
}

/** A suggestion and its position in the open list. */
export interface SuggestionPlace {
  text: string;
  /** Index of the suggestion in its category. */
  id: number;
  category: number;
}

/** Returns all suggestions in one list, in the order of the arrow keys. */
export const suggestionPlaces = (categories: SuggestionCategory[]): SuggestionPlace[] =>
  categories.flatMap(({ results }, category) => results.map((text, id) => ({ text, id, category })));

interface SuggestionListProps {
  /** Id of the list. The id of an option is the list's id and the option's index. */
  id: string;
  label?: string;
  categories: SuggestionCategory[];
  /** Index of the option that the arrow keys have reached. */
  active: number;
  choose: (place: SuggestionPlace) => void;
}

/** Draws the open list of a field. An option is chosen on `mousedown`, not on `click`, so that the focus stays in the field. */
export function suggestionList({ id, label, categories, active, choose }: SuggestionListProps) {
  const places = suggestionPlaces(categories);
  const press = (event: MouseEvent, place: SuggestionPlace) => {
    event.preventDefault();
    if (!event.button) choose(place);
  };
  return (
    <div id={id} class="popup" role="listbox" aria-label={label}>
      {categories.map(({ categoryName }, category) => (
        <div role={categoryName ? 'group' : 'none'} aria-label={categoryName}>
          {categoryName && (
            <p class="category" aria-hidden="true">
              {categoryName}
            </p>
          )}
          {places.map(
            (place, at) =>
              place.category === category && (
                <div
                  id={`${id}-${at}`}
                  class={{ option: true, active: at === active }}
                  role="option"
                  aria-selected={String(at === active)}
                  onMouseDown={(event) => press(event, place)}
                  // Screen readers send a click without `mousedown`.
                  onClick={(event) => event.detail || choose(place)}
                >
                  <span>{place.text}</span>
                </div>
              ),
          )}
        </div>
      ))}
    </div>
  );
}

/** Height of two suggestions, in pixels. */
const IN_SIGHT = 88;

/**
 * Scrolls a field to the top if fewer than two of its suggestions would be visible above the window's lower edge or a phone's keyboard.
 * Call this after each rendering.
 */
export function keepInSight(field: Element, list: Element | null | undefined) {
  const { height, offsetTop } = visualViewport!;
  if (list && list.getBoundingClientRect().top + IN_SIGHT > offsetTop + height) field.scrollIntoView({ block: 'start' });
}

/** Returns the ARIA attributes of a field with suggestions. */
export const suggestionField = (id: string, isOpen: boolean, active: number) => ({
  role: 'combobox',
  'aria-autocomplete': 'list',
  'aria-controls': id,
  'aria-expanded': String(isOpen),
  'aria-activedescendant': isOpen && active >= 0 ? `${id}-${active}` : undefined,
});
