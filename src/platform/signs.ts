import { md5 } from '#GameUtils/md5';

/** As channels sign texts: in lower-case hexadecimal. */
export const digest = (text: string): string => md5(new TextEncoder().encode(text));

/** The record's fields in their order, as channels sign them. */
export const pairs = (record: object, written: (value: unknown) => unknown = (value) => value): string =>
  Object.entries(record)
    .map(([key, value]) => `${key}=${written(value)}`)
    .join('&');

/** A layout with its values, which stand in it as "{name}". */
export const fill = (layout: string, read: (name: string) => string): string =>
  layout.replace(/\{(\w+)\}/g, (_all, name: string) => read(name));

/** The fields with these names, in this order. */
export function pick<Name extends string>(record: object, ...names: Name[]): Record<Name, unknown> {
  return Object.fromEntries(names.map((name) => [name, (record as Record<string, unknown>)[name]])) as Record<Name, unknown>;
}
