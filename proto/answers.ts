import type { ErrorCodeType } from './ErrorCodeType';
import type { Draft, MessageName, ResponseOf } from './messages';
import { type Outcomes, outcomes } from './outcomes';
import { roomTwins } from './twins';

/** The fields that tell an outcome by its number. */
const codes = ['ResCode', 'Rescode', 'ErrorCode'] as const;
type Code = (typeof codes)[number];

type Table = typeof outcomes;

/** The names of how what a message asks for can end. */
export type OutcomeOf<Name extends MessageName> = Name extends keyof Table
  ? Table[Name] extends readonly (infer Outcome)[]
    ? Outcome
    : keyof Table[Name]
  : never;

/** What the server sends under a name. It calls the outcome by its name, which `outcomes` has. */
export type AnswerOf<Name extends MessageName> = {
  readonly [Field in keyof ResponseOf<Name>]?: Field extends Code ? CodeOf<Name> : Draft<ResponseOf<Name>[Field]> | null;
};

/** An `OperateError` has a number for whatever it refuses. */
type CodeOf<Name extends MessageName> = Name extends 'OperateError' ? ErrorCodeType : OutcomeOf<Name>;

/** An answer, as far as it tells how something has ended. */
export type Answered = { readonly [Field in Code]?: number };

const rows = new Map<string, ReadonlyMap<string, number>>();
for (const [name, row] of Object.entries<Outcomes>(outcomes)) {
  const numbers = new Map<string, number>(isList(row) ? row.map((outcome, i) => [outcome, i]) : Object.entries(row));
  rows.set(name, numbers);
  const twin = (roomTwins as Readonly<Record<string, string>>)[name];
  if (twin) rows.set(twin, numbers);
}

/** How it has ended. Undefined for a number that has no name. */
export function outcomeOf<Name extends MessageName>(name: Name, answer: Answered): OutcomeOf<Name> | undefined {
  const number = answer.ResCode ?? answer.Rescode ?? answer.ErrorCode ?? 0;
  const [outcome] = [...(rows.get(name) ?? [])].find(([, one]) => one === number) ?? [];
  return outcome as OutcomeOf<Name> | undefined;
}

/** The answer as it travels, with the outcome's number in place of its name. */
export function numbered<Name extends MessageName>(name: Name, answer?: AnswerOf<Name> | Draft<ResponseOf<Name>>): object | undefined {
  const fields = answer as Readonly<Record<string, unknown>> | undefined;
  const code = fields && codes.find((one) => typeof fields[one] === 'string');
  // A name that isn't in the row stays, and can't be written.
  return code ? { ...fields, [code]: rows.get(name)?.get(fields[code] as string) ?? fields[code] } : fields;
}

function isList(row: Outcomes): row is Outcomes & readonly string[] {
  return Array.isArray(row);
}
