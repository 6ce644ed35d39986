import { h } from '@stencil/core';

/** Suggestions under one heading; without a heading they stand by themselves. */
export interface SuggestionCategory {
  categoryName?: string;
  results: string[];
  id?: unknown;
}

const plain = (text: string) => text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();

/** The suggestions that hold a text, whatever its letter case and accents; categories left without any are dropped. */
export function findSuggestions(categories: SuggestionCategory[], text: string, maxlength = Infinity): SuggestionCategory[] {
  const holdsText = (result: string) => result.length <= maxlength && plain(result).includes(plain(text.trim()));
  return categories
    .map((category) => ({ ...category, results: (category.results ?? []).filter(holdsText) }))
    .filter(({ results }) => results.length);
}

/** Where a suggestion stands on show. */
export interface SuggestionPlace {
  text: string;
  /** Position within its category. */
  id: number;
  category: number;
}

/** All suggestions in one list, as the arrow keys go through them. */
export const suggestionPlaces = (categories: SuggestionCategory[]): SuggestionPlace[] =>
  categories.flatMap(({ results }, category) => results.map((text, id) => ({ text, id, category })));

interface SuggestionListProps {
  /** Of the list; those of its options end with their position. */
  id: string;
  label?: string;
  categories: SuggestionCategory[];
  /** Position of the option that the arrow keys have reached. */
  active: number;
  choose: (place: SuggestionPlace) => void;
}

/** The open list of a field. The focus stays in the field: a press chooses before the field would lose it. */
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
                  // Screen readers click without a press.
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

/** Room for two suggestions. */
const IN_SIGHT = 88;

/** Brings a field to the top when its list would open under the window's edge or behind a phone's keyboard. To call after each rendering. */
export function keepInSight(field: Element, list: Element | null | undefined) {
  const { height, offsetTop } = visualViewport!;
  if (list && list.getBoundingClientRect().top + IN_SIGHT > offsetTop + height) field.scrollIntoView({ block: 'start' });
}

/** What a field with suggestions is for screen readers. */
export const suggestionField = (id: string, isOpen: boolean, active: number) => ({
  role: 'combobox',
  'aria-autocomplete': 'list',
  'aria-controls': id,
  'aria-expanded': String(isOpen),
  'aria-activedescendant': isOpen && active >= 0 ? `${id}-${active}` : undefined,
});
