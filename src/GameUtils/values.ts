/** True for what holds nothing: also "0" and blanks, as servers write them. A function holds something. */
export function empty(value: unknown): boolean {
  if (typeof value === 'string') return Number(value) === 0;
  if (Array.isArray(value)) return value.length === 0;
  if (value instanceof Map) return value.size === 0;
  if (typeof value === 'object' && value !== null) return objectIsEmpty(value);
  return !value;
}

export function objectIsEmpty(value: object): boolean {
  return Object.keys(value).length === 0;
}

export function getType(value: unknown): string {
  if (value === null || value === undefined) return 'null';
  return Array.isArray(value) ? 'array' : typeof value;
}

export const isArray = Array.isArray;

/** A copy of lists and records with all that is in them. */
export function copy<T>(value: T): T {
  if (Array.isArray(value)) return value.map(copy) as T;
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(Object.entries(value).map(([key, member]) => [key, copy(member)])) as T;
}

/** A copy of an object with its objects; arrays are copied one level deep. */
export function shallowCloneObj<T>(value: T): T {
  if (Array.isArray(value)) return [...value] as T;
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(Object.entries(value).map(([key, member]) => [key, member ? shallowCloneObj(member) : member])) as T;
}

/** Removes the first such value. */
export function removeValue<T>(list: T[], value: T): void {
  const at = list.indexOf(value);
  if (at >= 0) list.splice(at, 1);
}
