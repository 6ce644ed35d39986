/**
 * The list anew, with a flag of one item turned over. The item itself is changed, as the page reads it there; one that can't be written
 * to is replaced by a copy.
 */
export const toggled = <T extends object>(list: T[], at: number, flag: keyof T): T[] =>
  list.map((item, position) => {
    if (position !== at) return item;
    return Object.assign(Object.isFrozen(item) ? { ...item } : item, { [flag]: !item[flag] });
  });
