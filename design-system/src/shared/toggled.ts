/** Sets values on an item and returns it. The item itself changes, as the page reads it there; a frozen item is replaced by a copy. */
export const written = <T extends object>(item: T, values: Partial<T>): T =>
  Object.assign(Object.isFrozen(item) ? { ...item } : item, values);

/** Returns a new list, with a flag of one item switched over. */
export const toggled = <T extends object>(list: T[], at: number, flag: keyof T): T[] =>
  list.map((item, position) => (position === at ? written(item, { [flag]: !item[flag] } as Partial<T>) : item));

/** Returns a new list, with a flag set on one item and removed from all others. */
export const chosen = <T extends object>(list: T[], at: number, flag: keyof T): T[] =>
  list.map((item, position) => written(item, { [flag]: position === at } as Partial<T>));

/** Returns a new list without some of its items. They are also removed from the page's own list, unless it is frozen. */
export const without = <T>(list: T[], at: number, count = 1): T[] => {
  const rest = list.toSpliced(at, count);
  if (!Object.isFrozen(list)) list.splice(at, count);
  return rest;
};
