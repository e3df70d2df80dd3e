import { readFileSync } from 'node:fs';
import type { Tables } from '#rules/Tables';

const read = new Map<string, unknown>();

/** Reads a configuration table of the client, which the server uses, too. Don't change the rows. */
export function table<Name extends keyof Tables>(name: Name, folder: 'config0' | 'config' | 'config2' = 'config'): Readonly<Tables[Name]> {
  if (!read.has(name)) read.set(name, JSON.parse(readFileSync(new URL(`../resources/${folder}/${name}.json`, import.meta.url), 'utf8')));
  return read.get(name) as Tables[Name];
}
