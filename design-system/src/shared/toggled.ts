/** The item with these values. It is changed itself, as the page reads it there; one that can't be written to is replaced by a copy. */
export const written = <T extends object>(item: T, values: Partial<T>): T =>
  Object.assign(Object.isFrozen(item) ? { ...item } : item, values);

/** The list anew, with a flag of one item turned over. */
export const toggled = <T extends object>(list: T[], at: number, flag: keyof T): T[] =>
  list.map((item, position) => (position === at ? written(item, { [flag]: !item[flag] } as Partial<T>) : item));

/** The list anew, with a flag set on one item and on no other. */
export const chosen = <T extends object>(list: T[], at: number, flag: keyof T): T[] =>
  list.map((item, position) => written(item, { [flag]: position === at } as Partial<T>));

/** The list anew, without some of its items. The page's own list loses them too, unless it is kept from changes. */
export const without = <T>(list: T[], at: number, count = 1): T[] => {
  const rest = list.toSpliced(at, count);
  if (!Object.isFrozen(list)) list.splice(at, count);
  return rest;
};
