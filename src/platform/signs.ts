import { md5 } from '#GameUtils/md5';

/** The MD5 digest of a text, in lower-case hexadecimal, as channels use it for signatures. */
export const digest = (text: string): string => md5(new TextEncoder().encode(text));

/** Joins a record's fields in their order, as channels sign them: "a=1&b=2". */
export const pairs = (record: object, written: (value: unknown) => unknown = (value) => value): string =>
  Object.entries(record)
    .map(([key, value]) => `${key}=${written(value)}`)
    .join('&');

/** Replaces each "{name}" in a text by its value. */
export const fill = (layout: string, read: (name: string) => string): string =>
  layout.replace(/\{(\w+)\}/g, (_all, name: string) => read(name));

/** Copies the fields with these names, in this order. */
export function pick<Name extends string>(record: object, ...names: Name[]): Record<Name, unknown> {
  return Object.fromEntries(names.map((name) => [name, (record as Record<string, unknown>)[name]])) as Record<Name, unknown>;
}
