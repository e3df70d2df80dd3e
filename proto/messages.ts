import type { Bodies, Empty } from '../.cache/proto/schema';
import { common } from './messages/common';
import { connection } from './messages/connection';
import { gate } from './messages/gate';
import { lobby } from './messages/lobby';
import { room } from './messages/room';
import { table } from './messages/table';

/** Main command, sub-command, the body a client sends and the body it is sent. A body left out is empty. */
export type MessageRow = readonly [main: number, sub: number, request?: BodyName, response?: BodyName];

/** Every message of the protocol by its name. Bodies are described in `bodies/`, where a field keeps its number for ever. */
export const messages = { ...lobby, ...room, ...common, ...table, ...gate, ...connection };

export type BodyName = keyof Bodies;
export type MessageName = keyof typeof messages;

/** What a client says under this name, as the server reads it. */
export type RequestOf<Name extends MessageName> = BodyAt<(typeof messages)[Name], 2>;
/** What the server says under this name, as a client reads it. */
export type ResponseOf<Name extends MessageName> = BodyAt<(typeof messages)[Name], 3>;

/** A body to be sent: any field may be left out, and one that is null or undefined counts as left out. */
export type Draft<Body> = Body extends readonly (infer Item)[]
  ? readonly Draft<Item>[]
  : Body extends object
    ? { readonly [Field in keyof Body]?: Draft<Body[Field]> | null }
    : Body;

type BodyAt<Row extends MessageRow, Place extends 2 | 3> = Row[Place] extends BodyName ? Bodies[Row[Place]] : Empty;

const names = new Map(Object.entries(messages).map(([name, [main, sub]]) => [`${main}_${sub}`, name as MessageName]));

/** The message that travels under a command pair. Of two with the same pair it is the later one. */
export function messageAt(main: number, sub: number): MessageName | undefined {
  return names.get(`${main}_${sub}`);
}
