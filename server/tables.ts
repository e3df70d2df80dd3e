import { readFileSync } from 'node:fs';
import type { Tables } from '#rules/Tables';

const read = new Map<string, unknown>();

/** The client's configuration tables, which the server goes by as well. Their rows are not to be changed. */
export function table<Name extends keyof Tables>(name: Name, folder: 'config0' | 'config' | 'config2' = 'config'): Readonly<Tables[Name]> {
  if (!read.has(name)) read.set(name, JSON.parse(readFileSync(new URL(`../resources/${folder}/${name}.json`, import.meta.url), 'utf8')));
  return read.get(name) as Tables[Name];
}
