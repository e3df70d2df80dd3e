import type { Bodies, Empty } from '#cache/proto/schema';
import { common } from './messages/common';
import { connection } from './messages/connection';
import { gate } from './messages/gate';
import { lobby } from './messages/lobby';
import { room } from './messages/room';
import { table } from './messages/table';

/** Main command, sub-command, the body that clients send, and the body that the server sends. A message without a body leaves it out. */
export type MessageRow = readonly [main: number, sub: number, request?: BodyName, response?: BodyName];

/** Every message of the protocol, by its name. The bodies are described in `bodies/`. The number of a field there must never change. */
export const messages = { ...lobby, ...room, ...common, ...table, ...gate, ...connection };

export type BodyName = keyof Bodies;
export type MessageName = keyof typeof messages;

/** The body that clients send with this message, as the server reads it. */
export type RequestOf<Name extends MessageName> = BodyAt<(typeof messages)[Name], 2>;
/** The body that the server sends with this message, as clients read it. */
export type ResponseOf<Name extends MessageName> = BodyAt<(typeof messages)[Name], 3>;

/** A body to send. Every field may be left out. Fields that are null or undefined aren't sent. */
export type Draft<Body> = Body extends readonly (infer Item)[]
  ? readonly Draft<Item>[]
  : Body extends object
    ? { readonly [Field in keyof Body]?: Draft<Body[Field]> | null }
    : Body;

/**
 * A request's body that may come from a variable. Fields that the message doesn't have are forbidden in it; by itself, the compiler refuses
 * them only in literals. Functions that take a body declare it like `SocketMananger.send`.
 */
export type Exact<Given, Name extends MessageName> = Given & {
  readonly [Field in Exclude<FieldOf<Given>, FieldOf<RequestOf<Name>>>]?: NoFieldOfThisMessage;
};

/** Nothing has this type. The compiler names it when it refuses a field. */
interface NoFieldOfThisMessage {
  readonly [none]: never;
}

declare const none: unique symbol;

/** The fields that any of the bodies has. */
type FieldOf<Bodies> = Bodies extends unknown ? keyof Bodies : never;

type BodyAt<Row extends MessageRow, Place extends 2 | 3> = Row[Place] extends BodyName ? Bodies[Row[Place]] : Empty;

const names = new Map(Object.entries(messages).map(([name, [main, sub]]) => [`${main}_${sub}`, name as MessageName]));

/** The message with this pair of commands. If two messages have the same pair, this is the later one. */
export function messageAt(main: number, sub: number): MessageName | undefined {
  return names.get(`${main}_${sub}`);
}
