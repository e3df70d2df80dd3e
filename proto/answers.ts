import type { ErrorCodeType } from './ErrorCodeType';
import type { Draft, MessageName, ResponseOf } from './messages';
import { type Outcomes, outcomes } from './outcomes';
import { roomTwins } from './twins';

/** The fields in which answers have the number of their outcome. */
const codes = ['ResCode', 'Rescode', 'ErrorCode'] as const;
type Code = (typeof codes)[number];

type Table = typeof outcomes;

/** The names of the possible outcomes of a message. */
export type OutcomeOf<Name extends MessageName> = Name extends keyof Table
  ? Table[Name] extends readonly (infer Outcome)[]
    ? Outcome
    : keyof Table[Name]
  : never;

/** What server code sends as an answer. It gives the outcome by its name, which `outcomes` turns into a number. */
export type AnswerOf<Name extends MessageName> = {
  readonly [Field in keyof ResponseOf<Name>]?: Field extends Code ? CodeOf<Name> : Draft<ResponseOf<Name>[Field]> | null;
};

/** An `OperateError` can have any number of `ErrorCodeType`. */
type CodeOf<Name extends MessageName> = Name extends 'OperateError' ? ErrorCodeType : OutcomeOf<Name>;

/** The part of an answer that contains its outcome. */
export type Answered = { readonly [Field in Code]?: number };

const rows = new Map<string, ReadonlyMap<string, number>>();
for (const [name, row] of Object.entries<Outcomes>(outcomes)) {
  const numbers = new Map<string, number>(isList(row) ? row.map((outcome, i) => [outcome, i]) : Object.entries(row));
  rows.set(name, numbers);
  const twin = (roomTwins as Readonly<Record<string, string>>)[name];
  if (twin) rows.set(twin, numbers);
}

/** The name of an answer's outcome, or undefined if its number has no name. */
export function outcomeOf<Name extends MessageName>(name: Name, answer: Answered): OutcomeOf<Name> | undefined {
  const number = answer.ResCode ?? answer.Rescode ?? answer.ErrorCode ?? 0;
  const [outcome] = [...(rows.get(name) ?? [])].find(([, one]) => one === number) ?? [];
  return outcome as OutcomeOf<Name> | undefined;
}

/** The answer as it is sent, with the outcome's number instead of its name. */
export function numbered<Name extends MessageName>(name: Name, answer?: AnswerOf<Name> | Draft<ResponseOf<Name>>): object | undefined {
  const fields = answer as Readonly<Record<string, unknown>> | undefined;
  const code = fields && codes.find((one) => typeof fields[one] === 'string');
  // A name without a number stays as it is. Writing the message then fails.
  return code ? { ...fields, [code]: rows.get(name)?.get(fields[code] as string) ?? fields[code] } : fields;
}

function isList(row: Outcomes): row is Outcomes & readonly string[] {
  return Array.isArray(row);
}
