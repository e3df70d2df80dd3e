import schema from '#cache/proto/schema';
import { numbered } from '#proto/answers';
import { Codec } from '#proto/codec';
import type { MessageName, ResponseOf } from '#proto/messages';
import { seeded } from '../../tools/seeded';
import { type Account, newcomer } from '../accounts/Account';
import { bag } from '../accounts/bag';
import { Clock } from '../Clock';
import { findRoom, type Room } from '../room/rooms';
import type { Seat } from '../room/seats/Seat';
import { Table } from '../room/Table';

export interface TestGuest {
  seat: Seat;
  account: Account;
  /** Returns all messages of that name that this guest has been sent since the last call, the latest last. */
  hear<Name extends MessageName>(name: Name): ResponseOf<Name>[];
}

interface TestTable {
  table: Table;
  /** Lets so many seconds pass at the table. */
  pass(seconds: number): void;
  sit(profile?: Partial<Account['profile']>, items?: Record<number, number>): TestGuest;
}

const codec = new Codec(schema);

/** A table without a server, with a clock of its own. With the same `random` its sea is always the same. */
export function openTable({
  room = 101,
  robots,
  random = seeded(1),
  now = new Date(2027, 0, 15, 8).getTime(),
}: {
  room?: number;
  robots?: number;
  random?: () => number;
  now?: number;
} = {}): TestTable {
  const table = new Table(findRoom(room) as Room, new Clock(() => now), random, robots);
  let id = 100_001;
  return {
    table,
    pass(seconds) {
      for (const end = now + seconds * 1000; now < end; ) {
        now += 50;
        table.advance();
      }
    },
    sit(profile, items) {
      let heard: { name: MessageName; body: object }[] = [];
      const account: Account = { id: id++, name: '', devices: [], created: now, profile: { ...newcomer, ...profile }, features: {} };
      if (items) bag(account).items = items;
      const seat = table.sit({
        account,
        send(name, body) {
          // Throws if the message can't be encoded, because then no client would get it.
          codec.writeResponse(name, body);
          heard.push({ name, body: numbered(name, body) ?? {} });
        },
      });
      return {
        seat,
        account,
        hear(name) {
          const told = heard.filter((message) => message.name === name);
          heard = heard.filter((message) => message.name !== name);
          return told.map(({ body }) => body as never);
        },
      };
    },
  };
}
