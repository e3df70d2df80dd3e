/** Whether a value is empty. "0" and blank texts count as empty, too, because servers send them. Functions are never empty. */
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

/** Copies arrays and objects with everything in them. */
export function copy<T>(value: T): T {
  if (Array.isArray(value)) return value.map(copy) as T;
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(Object.entries(value).map(([key, member]) => [key, copy(member)])) as T;
}

/** Copies an object with all objects in it. Arrays are only copied one level deep. */
export function shallowCloneObj<T>(value: T): T {
  if (Array.isArray(value)) return [...value] as T;
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(Object.entries(value).map(([key, member]) => [key, member ? shallowCloneObj(member) : member])) as T;
}

/** Removes the first element that equals the value. */
export function removeValue<T>(list: T[], value: T): void {
  const at = list.indexOf(value);
  if (at >= 0) list.splice(at, 1);
}
