/*
 * Checks the merged message table against a freshly built schema and against the tables it is made
 * of. The tables are imported singly too, because a row lost in the merge shows only when the
 * counts are compared. The other tests follow command pairs back to names through `messageAt`.
 */
import { describe, expect, it } from 'vitest';
import { buildProto } from '../tools/proto/build';
import { messageAt, messages } from './messages';
import { common } from './messages/common';
import { connection } from './messages/connection';
import { gate } from './messages/gate';
import { lobby } from './messages/lobby';
import { room } from './messages/room';
import { table } from './messages/table';

describe('messages', () => {
  it('all have bodies that the schema contains', async () => {
    const schema = await buildProto();
    // A row without bodies, like that of `HeartBeat`, gives undefined twice here. The filter below
    // drops these before it looks in the schema.
    const bodies = Object.values(messages).flatMap(([, , request, response]: readonly unknown[]) => [request, response]);
    expect(bodies.filter((body) => body && !schema[body as string])).toEqual([]);
    // If two tables had the same name, one row would hide the other.
    const tables = [lobby, room, common, table, gate, connection];
    expect(Object.keys(messages)).toHaveLength(tables.flatMap(Object.keys).length);
  });

  it('all have a command pair of their own, except for one message that another one has replaced', () => {
    // `messageAt` returns the later message of a shared pair, so a message is hidden when its own
    // pair leads to another name.
    const hidden = Object.entries(messages).filter(([name, [main, sub]]) => messageAt(main, sub) !== name);
    expect(hidden.map(([name]) => name)).toEqual(['SignInResp7Day']);
  });

  it.each([
    [1000, 3, 'HeartBeat'],
    [2, 2, 'WeekSignAwardX'],
    [0, 13, 'LobbryKickPlayer'],
    [151, 13, 'KickPlayer'],
    [151, 0, 'LoginResp'],
    [150, 316, 'GameGiftExchange'],
    [3, 1000, undefined],
  ])('the command pair %d_%d belongs to %s', (main, sub, name) => {
    expect(messageAt(main, sub)).toBe(name);
  });
});
