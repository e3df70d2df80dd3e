import { expect, test } from 'vitest';
import type { Node } from '#engine/Node';
import { ItemId } from '#rules/ItemId';
import { findRoom, type Room } from '../../../server/room/rooms';
import { newGame } from '../testing/newGame';

/** `MINUTES=60 npx vitest run fishing/hourAtTable` plays an hour in each room. Another `SEED` plays another game. */
const minutes = Number(process.env.MINUTES ?? 1);
const seed = Number(process.env.SEED ?? 1);
/** The player starts with coins for so many shots, which is enough for an hour. */
const shotsToLose = 20_000;
/** A room has about 1,300 nodes. */
const mostNodes = 2000;

const countNodes = (node: Node | null): number => node?.children.reduce((sum, child) => sum + countNodes(child), 1) ?? 0;

test.each([101, 102, 103, 104, 113, 114])(
  'in room %i client and server count the same coins',
  async (id) => {
    const { GameName, Level, MaxCannon } = findRoom(id) as Room;
    // With an even seed the server leaves out zeros and turns lists round, so here it does so in every second room.
    const { game, person } = await newGame(seed + id);
    const { stage } = await import('#engine/Stage');
    const rich = { Cannon: MaxCannon, Score: shotsToLose * MaxCannon, VipLevel: 3 };
    await person.arrives(rich, { [ItemId.Jade]: 5e6, 10000: 99, 10001: 99, 10003: 99, 10006: 99 });
    expect(await person.enters(GameName, Level)).toBe(true);
    await person.fishes(minutes * 60, person.whims);
    expect([await game.stillMissing('missingAtTable'), game.faults]).toEqual([{}, []]);
    expect(game.shots).toBeGreaterThan(60 * minutes);
    // No new fish come, and the others leave.
    game.place?.table.sea.still(true);
    await game.pass(30);
    person.closesAll();
    await game.pass(1);
    expect(countNodes(stage.scene), 'nothing piles up').toBeLessThan(mostNodes);
  },
  minutes * 60_000 + 60_000,
);
