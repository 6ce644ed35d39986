import type { TagItem } from '../../feedback/lx-tag/lx-tag';
import type { FilterChip } from '../lx-filter/lx-filter';
import type { FilterDropdown, FilterGroup } from './lx-search-bar';

/** All that can be chosen in the filter panel. Choices are kept in the records that the page gives. */
export interface Filters {
  groups: FilterGroup[];
  dropdowns: FilterDropdown[];
  preferences: FilterChip[];
}

const optionsOf = (groups: FilterGroup[]) => groups.flatMap(({ type }) => type);
const checkedOf = (groups: FilterGroup[]) => optionsOf(groups).filter(({ checked }) => checked);

export const countChecked = (group: FilterGroup): number => checkedOf([group]).length;

/** How many choices count: all groups with one answer together are one. */
export const countChoices = ({ groups, dropdowns }: Filters): number =>
  checkedOf(groups.filter(({ checkbox }) => checkbox)).length +
  Number(groups.some((group) => !group.checkbox && countChecked(group) > 0)) +
  dropdowns.filter(({ inputText }) => inputText).length;

/** The chips that stand for the choices. */
export const tagsOf = ({ groups, dropdowns, preferences }: Filters): TagItem[] =>
  [
    ...dropdowns.map(({ inputText }) => inputText),
    ...checkedOf(groups).map(({ text }) => text),
    ...preferences.filter(({ active }) => active).map(({ text }) => text),
  ]
    .filter((text): text is string => !!text)
    .map((tag) => ({ tag }));

/** Takes back the choices with this text, or all. A group gets a new list, so that whoever shows it reads it anew. */
export function clearChoices({ groups, dropdowns, preferences }: Filters, text?: string): void {
  const isMeant = (other?: string | null) => text === undefined || other === text;
  for (const option of optionsOf(groups)) if (isMeant(option.text)) option.checked = false;
  for (const dropdown of dropdowns) if (isMeant(dropdown.inputText)) dropdown.inputText = null;
  for (const preference of preferences) if (isMeant(preference.text)) preference.active = false;
  for (const group of groups) group.type = [...group.type];
}

/** Brings the options back in line with the chips that are left: what was changed in the panel and never applied is forgotten. */
export function followTags({ groups }: Filters, tags: TagItem[]): void {
  for (const option of optionsOf(groups)) {
    if (tags.some(({ tag }) => tag === option.text)) option.checked = true;
    else if (!tags.length) option.checked = false;
  }
}
