import { existsSync } from 'node:fs';
import type { TextKey } from '#cache/names';
import { readTables, readTexts } from './content';

// Checks for the cells of tables. Cells that refer to rows are checked against the game's own tables.

/** Checks a cell. Returns what is wrong with it, or undefined. `Value` is the type of the cells that pass. */
export type Check<Value = unknown> = ((value: unknown) => string | undefined) & { readonly lets?: readonly [Value] };
type Lets<Of> = Of extends Check<infer Value> ? Value : never;

type Row = Readonly<Record<string, Check>>;
/** The checks for some tables: one for each column, or a single one for rows without columns. The types of the rows come from them. */
export type Columns = Readonly<Record<string, Row | Check>>;

/** The type of the rows that pass a table's checks. */
export type RowOf<Checks> = Checks extends Check
  ? Lets<Checks>
  : { [Column in keyof Checks as undefined extends Lets<Checks[Column]> ? never : Column]: Lets<Checks[Column]> } & {
      [Column in keyof Checks as undefined extends Lets<Checks[Column]> ? Column : never]?: Lets<Checks[Column]>;
    };

export const tables: Readonly<Record<string, readonly unknown[]>> = {
  ...readTables('config0'),
  ...readTables('config'),
  ...readTables('config2'),
};
const texts = readTexts(0);

export const whole =
  (least = 0, most = Number.MAX_SAFE_INTEGER): Check<number> =>
  (value) =>
    Number.isInteger(value) && Number(value) >= least && Number(value) <= most
      ? undefined
      : `isn't a whole number from ${least} to ${most}`;
export const flag = whole(0, 1);
export const size: Check<number> = (value) =>
  typeof value === 'number' && value > 0 && value <= 10 ? undefined : "isn't a number above 0 and up to 10";
export const text: Check<string> = (value) => (typeof value === 'string' ? undefined : "isn't a text");
/** A text key that exists, or "" for no text. */
export const key: Check<TextKey | ''> = (value) => (value === '' || Object.hasOwn(texts, String(value)) ? undefined : "isn't a text key");
export const name: Check<TextKey> = (value) => (value === '' ? 'is empty' : key(value));
export const path =
  (form: RegExp): Check<string> =>
  (value) =>
    form.test(String(value)) ? undefined : `doesn't match ${form}`;
const exists = (file: string) => existsSync(new URL(`../../resources/${file}.ts`, import.meta.url));
export const skeleton: Check<string> = (value) => (exists(`${value}.skeleton`) ? undefined : "isn't the path of a skeleton");
export const sound: Check<string> = (value) => (exists(`res/sfx/${value}.sound`) ? undefined : "isn't the path of a sound");
export const oneOf =
  <Word extends string>(...words: readonly Word[]): Check<Word> =>
  (value) =>
    words.some((word) => word === value) ? undefined : `is none of ${words.join(', ')}`;
export const either =
  <Values extends unknown[]>(...checks: { [Place in keyof Values]: Check<Values[Place]> }): Check<Values[number]> =>
  (value) =>
    checks.some((check) => !check(value)) ? undefined : checks.map((check) => check(value)).join(' and ');
export const list =
  <Value>(check: Check<Value>, least = 0, most = 1000): Check<Value[]> =>
  (value) => {
    if (!Array.isArray(value) || value.length < least || value.length > most) return `isn't a list with ${least} to ${most} entries`;
    return value.map(check).find(Boolean);
  };
export const none: Check<[]> = (value) => (Array.isArray(value) && value.length === 0 ? undefined : "isn't an empty list");
/** A list with a check for each place. The places after the first `least` ones may be missing. */
export const tuple =
  <Values extends unknown[]>(checks: { [Place in keyof Values]: Check<Values[Place]> }, least = checks.length): Check<Values> =>
  (value) => {
    if (!Array.isArray(value) || value.length < least || value.length > checks.length)
      return `isn't a list with ${least} to ${checks.length} entries`;
    return value.map((one, i) => checks[i]?.(one)).find(Boolean);
  };
export const record =
  <Checks extends Row>(columns: Checks): Check<RowOf<Checks>> =>
  (value) =>
    faultsOf(value, columns)[0];
export const optional =
  <Value>(check: Check<Value>): Check<Value | undefined> =>
  (value) =>
    value === undefined ? undefined : check(value);

const idIn = (ids: number[]): Check<number> => {
  const known = new Set(ids);
  return (value) => (known.has(value as number) ? undefined : `refers to ${JSON.stringify(value)}, which doesn't exist`);
};
/** A number that has a name in an enum. */
export const named = (names: Readonly<Record<string, string | number>>): Check<number> =>
  idIn(Object.values(names).filter((value) => typeof value === 'number'));
/** A number that another table contains in this column. */
export const columnOf = (table: string, column: string): Check<number> =>
  idIn((tables[table] ?? []).map((row) => (row as Record<string, number>)[column] ?? 0));
/** The number of a row in another table. That table's first column contains it. */
export const rowOf = (table: string): Check<number> => idIn((tables[table] ?? []).map((row) => Number(Object.values(row as object)[0])));

/** A cannon or wings. */
export const look = columnOf('CfgCannonAndWing', 'ItemId');
export const item = either(rowOf('CfgItem'), look);
export const itemCount: Check<[id: number, count: number]> = tuple([item, whole()]);
export const itemCounts = list(itemCount);
/** The items in an offer. The number of an item may be a text or a text key. */
export const offerItems: Check<[id: number, count: number | string, amount?: number, mark?: number][]> = list(
  tuple([item, either(whole(), text), whole(), whole(0, 9)], 2),
  1,
);
/** Where a tap leads: the kind of jump and its target. */
export const jump: Check<[type: number, target: number] | []> = either(tuple([whole(1, 4), whole(10001, 40026)]), none);

/** Everything that is wrong with a row. */
export function faultsOf(row: unknown, columns: Row): string[] {
  if (typeof row !== 'object' || row === null) return ["isn't a row"];
  const unknown = Object.keys(row).filter((column) => !Object.hasOwn(columns, column));
  return [
    ...unknown.map((column) => `${column}: the schema has no such column`),
    ...Object.entries(columns).flatMap(([column, check]) => {
      const value = (row as Record<string, unknown>)[column];
      const fault = check(value);
      return fault ? [`${column} ${JSON.stringify(value)}: ${fault}`] : [];
    }),
  ];
}
