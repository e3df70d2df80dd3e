import { existsSync } from 'node:fs';
import type { Tables } from '../rows/Tables';
import { readTables, readTexts } from './content';

// What the cells of tables may hold. The rows that others refer to are those of the game's own tables.

/** Says what is wrong with a cell, if anything. What it lets through is a `Value`. */
export type Check<Value = unknown> = ((value: unknown) => string | undefined) & { readonly lets?: readonly [Value] };

/** A check for every column of some tables. The types of their rows follow from it. */
export type Columns = Readonly<Record<string, Readonly<Record<string, Check>>>>;

/** The same for tables whose rows are written down as types: the compiler asks for the columns that these have. */
export type Schema<Name extends keyof Tables> = {
  [Table in Name]: Tables[Table][number] extends string ? Check : { [Column in keyof Tables[Table][number]]-?: Check };
};

export const tables = { ...readTables('config0'), ...readTables('config'), ...readTables('config2') } as unknown as Tables;
const texts = readTexts(0);

export const whole =
  (least = 0, most = Number.MAX_SAFE_INTEGER): Check<number> =>
  (value) =>
    Number.isInteger(value) && Number(value) >= least && Number(value) <= most ? undefined : `no whole number from ${least} to ${most}`;
export const flag = whole(0, 1);
export const size: Check<number> = (value) => (typeof value === 'number' && value > 0 && value <= 10 ? undefined : 'no size');
export const text: Check<string> = (value) => (typeof value === 'string' ? undefined : 'no text');
/** A key that exists, or "" for no text. */
export const key: Check<string> = (value) => (value === '' || Object.hasOwn(texts, String(value)) ? undefined : 'no key of the texts');
export const name: Check<string> = (value) => (value === '' ? 'no name' : key(value));
export const path =
  (form: RegExp): Check<string> =>
  (value) =>
    form.test(String(value)) ? undefined : `not like ${form}`;
const exists = (file: string) => existsSync(new URL(`../../../resources/${file}.ts`, import.meta.url));
export const skeleton: Check<string> = (value) => (exists(`${value}.skeleton`) ? undefined : 'no skeleton');
export const sound: Check<string> = (value) => (exists(`res/sfx/${value}.sound`) ? undefined : 'no sound');
export const either =
  <Values extends unknown[]>(...checks: { [Place in keyof Values]: Check<Values[Place]> }): Check<Values[number]> =>
  (value) =>
    checks.some((check) => !check(value)) ? undefined : checks.map((check) => check(value)).join(' and ');
export const list =
  <Value>(check: Check<Value>, least = 0, most = 1000): Check<Value[]> =>
  (value) => {
    if (!Array.isArray(value) || value.length < least || value.length > most) return `no list of ${least} to ${most}`;
    return value.map(check).find(Boolean);
  };
/** A list with a check for each place; those after `least` may be missing. */
export const tuple =
  <Values extends unknown[]>(checks: { [Place in keyof Values]: Check<Values[Place]> }, least = checks.length): Check<Values> =>
  (value) => {
    if (!Array.isArray(value) || value.length < least || value.length > checks.length) return `no list of ${least} to ${checks.length}`;
    return value.map((one, i) => checks[i]?.(one)).find(Boolean);
  };
export const record =
  (columns: Record<string, Check>): Check =>
  (value) =>
    faultsOf(value, columns)[0];
export const absent: Check<undefined> = (value) => (value === undefined ? undefined : 'written by the game only');
export const optional =
  <Value>(check: Check<Value>): Check<Value | undefined> =>
  (value) =>
    value === undefined ? undefined : check(value);

export const idIn = (ids: number[]): Check<number> => {
  const known = new Set(ids);
  return (value) => (known.has(value as number) ? undefined : 'refers to nothing');
};
const items = tables.CfgItem.map((row) => row.ID);
export const looks = tables.CfgCannonAndWing.map((row) => row.ItemId);
export const item: Check<number> = idIn([...items, ...looks]);
export const itemCount = tuple([item, whole()]);
export const itemCounts = list(itemCount);
export const offerItems = list(tuple([item, either(whole(), text), whole(), whole(0, 9)], 2), 1);
export const jump = either(tuple([whole(1, 4), whole(10001, 40026)]), list(whole(), 0, 0));

/** The number of a row of another table, by that one's first column. */
export const rowOf = (table: string): Check<number> =>
  idIn(((tables as unknown as Record<string, object[]>)[table] ?? []).map((row) => Number(Object.values(row)[0])));

/** All that is wrong with a row. */
export function faultsOf(row: unknown, columns: Record<string, Check>): string[] {
  if (typeof row !== 'object' || row === null) return ['is no row'];
  const unknown = Object.keys(row).filter((column) => !Object.hasOwn(columns, column));
  return [
    ...unknown.map((column) => `${column}: no such column`),
    ...Object.entries(columns).flatMap(([column, check]) => {
      const value = (row as Record<string, unknown>)[column];
      const fault = check(value);
      return fault ? [`${column} ${JSON.stringify(value)}: ${fault}`] : [];
    }),
  ];
}
