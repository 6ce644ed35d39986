import type { TagItem } from '../../feedback/lx-tag/lx-tag';
import type { FilterChip } from '../lx-filter/lx-filter';
import type { FilterDropdown, FilterGroup } from './lx-search-bar';

/** All filters of the panel. Each choice is stored in its filter's own items, as `checked`, `inputText` or `active`. */
export interface Filters {
  groups: FilterGroup[];
  dropdowns: FilterDropdown[];
  preferences: FilterChip[];
}

const optionsOf = (groups: FilterGroup[]) => groups.flatMap(({ type }) => type);
const checkedOf = (groups: FilterGroup[]) => optionsOf(groups).filter(({ checked }) => checked);

export const countChecked = (group: FilterGroup): number => checkedOf([group]).length;

/** Returns the number of choices, without the preferences. All choices in groups with a single answer together count as one. */
export const countChoices = ({ groups, dropdowns }: Filters): number =>
  checkedOf(groups.filter(({ checkbox }) => checkbox)).length +
  Number(groups.some((group) => !group.checkbox && countChecked(group) > 0)) +
  dropdowns.filter(({ inputText }) => inputText).length;

/** Returns the chips for all choices. */
export const tagsOf = ({ groups, dropdowns, preferences }: Filters): TagItem[] =>
  [
    ...dropdowns.map(({ inputText }) => inputText),
    ...checkedOf(groups).map(({ text }) => text),
    ...preferences.filter(({ active }) => active).map(({ text }) => text),
  ]
    .filter((text): text is string => !!text)
    .map((tag) => ({ tag }));

/** Removes the choices with this text, or all choices. Each group gets a new list, so that the elements that show this list are updated. */
export function clearChoices({ groups, dropdowns, preferences }: Filters, text?: string): void {
  const isMeant = (other?: string | null) => text === undefined || other === text;
  for (const option of optionsOf(groups)) if (isMeant(option.text)) option.checked = false;
  for (const dropdown of dropdowns) if (isMeant(dropdown.inputText)) dropdown.inputText = null;
  for (const preference of preferences) if (isMeant(preference.text)) preference.active = false;
  for (const group of groups) group.type = [...group.type];
}

/** Selects the options that have a chip. If there are no chips left, unselects all options. */
export function followTags({ groups }: Filters, tags: TagItem[]): void {
  for (const option of optionsOf(groups)) {
    if (tags.some(({ tag }) => tag === option.text)) option.checked = true;
    else if (!tags.length) option.checked = false;
  }
}
