/*
 * Uses items from a guest's bag and checks the `UseProp` answer, the number left, the money and
 * the effect on the sea. In the answers, `ResCode` 0 means that the item worked, and another
 * number is the reason for a refusal, which leaves the bag as it was. `hear` takes messages away,
 * so some tests call it just to drop earlier ones. Time moves on when a test calls `pass`, which
 * takes seconds, while the clock counts milliseconds. A few tests drive the sea directly, to check
 * how it treats called fish and owners of a lamp.
 */
import { describe, expect, it } from 'vitest';
import { GreatFish } from '#rules/GreatFish';
import { tellDeed } from '../../deeds';
import { openTable } from '../../testing/openTable';
import { type Kind, kinds } from '../balance/tables';

const [RAGE, LOCK, FREEZE, SCATTER, LAMP, HORN, BOMB, STONE] = [10000, 10001, 10003, 10006, 10022, 10512, 10041, 10743] as const;

describe('Items', () => {
  it('tells everyone how long an item works and how many are left, but tells a refusal only to the player', () => {
    const { table, sit } = openTable();
    const anna = sit({}, { [LOCK]: 1 });
    const bert = sit();
    table.items.use(anna.seat, { PID: LOCK, FishID: [] });
    const answer = { ResCode: 0, ChairID: anna.seat.chair, PID: LOCK, Counts: 0, Duration: 30 };
    for (const guest of [anna, bert]) expect(guest.hear('UseProp')).toMatchObject([answer]);
    // The single lock is used up, so another one gets 3. The other two items aren't in the bag
    // either, yet they get 1 and 2: those reasons come before the count.
    for (const [PID, ResCode] of [
      [LOCK, 3],
      [10104, 1],
      [10016, 2],
    ] as const) {
      table.items.use(anna.seat, { PID, FishID: [] });
      expect(anna.hear('UseProp')).toMatchObject([{ ResCode, PID }]);
    }
    expect(bert.hear('UseProp')).toEqual([]);
  });

  it('tells players who sit down or reconnect which items are still running', () => {
    const { table, pass, sit } = openTable();
    const anna = sit({}, { [SCATTER]: 2 });
    table.items.use(anna.seat, { PID: SCATTER, FishID: [] });
    anna.hear('UseProp');
    pass(5);
    table.resume(anna.seat, anna.seat.sitter);
    // `Duration` is the rest and not the full time: 20 seconds less the 5 that have passed.
    // `Counts` is what remains in the bag.
    const rest = [{ ResCode: 0, ChairID: anna.seat.chair, PID: SCATTER, Counts: 1, Duration: 15 }];
    expect([anna.hear('UseProp'), sit().hear('UseProp')]).toMatchObject([rest, rest]);
    pass(20);
    expect(sit().hear('UseProp')).toEqual([]);
  });

  it('keeps a lock running that ends later than the rage', () => {
    const { table, pass, sit } = openTable();
    const anna = sit({}, { [LOCK]: 1, [RAGE]: 1 });
    for (const PID of [LOCK, RAGE]) table.items.use(anna.seat, { PID, FishID: [] });
    pass(25);
    // The lock was used first and lasts 30 seconds. Using rage after it must not cut it short, so
    // each item needs its own end.
    expect([RAGE, LOCK].map((item) => anna.seat.runs(item, table.clock.now()))).toEqual([false, true]);
  });

  it.each([
    [101, 0],
    [113, 3],
  ])('in room %i, rage that is free in the usual rooms is answered with %i', (room, ResCode) => {
    const { table, sit } = openTable({ room });
    const { seat, account, hear } = sit();
    // The deed alone records the offer, since `rights.ts` follows purchases. The bag holds no
    // rage, so where the offer doesn't apply, the answer is 3 for having none.
    tellDeed({ account, clock: table.clock }, { what: 'buy', goods: 7029, price: 100 });
    table.items.use(seat, { PID: RAGE, FishID: [] });
    expect(hear('UseProp')).toMatchObject([{ ResCode, PID: RAGE }]);
  });

  it('makes shots dearer, or lets them scatter, only as long as the item works', () => {
    const { table, pass, sit } = openTable();
    const anna = sit({ Score: 1000 }, { [RAGE]: 1, [SCATTER]: 1 });
    const costs = () => {
      // Three ids are sent every time, but without a running scatter `fire` keeps just the first.
      table.guns.fire(anna.seat, { BulletID: [3, 4, 5] });
      return anna.hear('GameFire').map(({ UserScore, Double }) => [UserScore, Double]);
    };
    expect(costs()).toEqual([[10, false]]);
    table.items.use(anna.seat, { PID: RAGE, FishID: [] });
    expect(costs()).toEqual([[20, true]]);
    table.items.use(anna.seat, { PID: SCATTER, FishID: [] });
    // Three bullets at a multiple of 10, doubled by rage: 3 * 10 * 2 = 60.
    expect(costs()).toEqual([[60, true]]);
    // Scatter runs for 20 seconds, and `Guns` accepts scattered shots for one more, so 22 seconds
    // are past both.
    pass(22);
    expect(costs()).toEqual([[10, false]]);
    // The four shots cost 10 + 20 + 60 + 10 = 100 of the 1000 coins.
    expect(anna.account.profile.Score).toBe(900);
  });

  it('calls the sea king for twenty soul stones, one call at a time, and only in rooms where soul stones fall', () => {
    const { table, pass, sit } = openTable({ room: 102 });
    const [anna, bert] = [sit({ Score: 0, Cannon: 500 }, { [STONE]: 45 }), sit({}, { [STONE]: 20 })];
    pass(10);
    const call = (who: typeof anna) => table.items.use(who.seat, { PID: STONE, Counts: 1, FishID: [] });
    const owed = anna.seat.luck.owed;
    call(anna);
    const [answer] = bert.hear('UseProp');
    const { WinScore = 0, Integral = 0, DeadInfo = [] } = answer ?? {};
    expect(answer).toMatchObject({ ResCode: 0, ChairID: anna.seat.chair, Counts: 25 });
    expect(WinScore).toBeGreaterThanOrEqual(50 * 500);
    // The prize comes out of what the sea owes the player: `owed` falls by exactly the amount that
    // the account gains.
    expect([anna.account.profile.Score, owed - anna.seat.luck.owed]).toEqual([WinScore, WinScore]);
    expect([DeadInfo.length > 0, Integral > WinScore, DeadInfo.some(({ ID }) => table.sea.find(ID))]).toEqual([true, true, false]);
    // Anna's call is still going on, so Bert gets 7 and keeps his 20 stones. Sixteen seconds later
    // Anna's second call works and takes her from 25 to 5, too few for a third.
    call(bert);
    pass(16);
    call(anna);
    pass(16);
    call(anna);
    // Bert also hears Anna's later answers, so his own refusal is the first of his messages, while
    // hers is the last.
    expect([...bert.hear('UseProp').slice(0, 1), ...anna.hear('UseProp').slice(-1)]).toMatchObject([
      { ResCode: 7, Counts: 20 },
      { ResCode: 3, Counts: 5 },
    ]);
    const elsewhere = openTable({ room: 103 });
    const carl = elsewhere.sit({}, { [STONE]: 20 });
    elsewhere.table.items.use(carl.seat, { PID: STONE, FishID: [] });
    expect(carl.hear('UseProp')).toMatchObject([{ ResCode: 2, Counts: 20 }]);
  });

  it('frost holds fish, which live longer for it, but no boss on stage, and can’t be used during a formation', () => {
    const { table, pass, sit } = openTable();
    const anna = sit({}, { [FREEZE]: 2 });
    const [fish] = table.sea.all().filter(({ swimmer }) => swimmer.role === 'small');
    const born = fish?.record.CreateTime ?? 0;
    const [tiger] = table.sea.sendBoss(kinds.get(GreatFish.WhiteTiger) as Kind, table.clock.now());
    const came = tiger?.record.CreateTime;
    table.items.use(anna.seat, { PID: FREEZE, FishID: [] });
    pass(4);
    // Someone who sits down during the frost learns the rest of it: 10 seconds less 4.
    expect(sit().hear('GameScene')).toMatchObject([{ FreezeTime: 6 }]);
    pass(8);
    // Frost moves the small fish's `CreateTime` by its full 10 seconds, which makes the fish leave
    // that much later. The tiger's stays the same, so it kept swimming.
    expect([fish?.record.CreateTime, tiger?.record.CreateTime]).toEqual([born + 10_000, came]);
    if (tiger) table.sea.remove(tiger);

    while (!table.sea.hasFormation) pass(1);
    anna.hear('UseProp');
    table.items.use(anna.seat, { PID: FREEZE, FishID: [] });
    expect(anna.hear('UseProp')).toMatchObject([{ ResCode: 6, Counts: 1 }]);
  });

  it.each([
    [LAMP, 'game'],
    [HORN, 'boss'],
  ] as const)('item %i calls a fish for the player', (PID, role) => {
    const { table, sit } = openTable({ room: 103 });
    const anna = sit({ Score: 1e6, Cannon: 1000 }, { [PID]: 2 });
    table.items.use(anna.seat, { PID, FishID: [] });
    const [called] = anna.hear('FishOut');
    expect(called?.Info).toMatchObject({ OutType: 4, ChairID: anna.seat.chair });
    expect(table.sea.find(called?.Info?.ID)?.swimmer.role).toBe(role);
    // The second use is tried with the horn alone: the boss that it called is still there, so the
    // other horn is refused and kept.
    if (role !== 'boss') return;
    table.items.use(anna.seat, { PID, FishID: [] });
    expect(anna.hear('UseProp').at(-1)).toMatchObject({ ResCode: 4, Counts: 1 });
  });

  it('calls no boss while a world boss is announced', () => {
    const { table, sit } = openTable({ room: 103 });
    const anna = sit({ Score: 1e6, Cannon: 1000 }, { [HORN]: 1 });
    // No time passes after this, so the announcement by itself must already block the horn.
    table.visits.begin(table.clock.now());
    table.items.use(anna.seat, { PID: HORN, FishID: [] });
    expect(anna.hear('UseProp')).toMatchObject([{ ResCode: 4, Counts: 1 }]);
  });

  // The same Rock Star is allowed beside one world boss and refused beside the other, and that
  // other one accepts the queen. It is the pair that decides, not the mere presence of a world
  // boss.
  it.each([
    ['Rock Star', 10804, 104, 6100, 0, 0],
    ['Rock Star', 10804, 104, 6200, 4, 1],
    ['queen', 10809, 103, 6200, 0, 0],
  ])('the %s (item %i), called in room %i beside world boss %i: answer %i, %i items left', (_, PID, room, boss, ResCode, Counts) => {
    const { table, sit, pass } = openTable({ room });
    const anna = sit({ Score: 1e6, Cannon: 10_000 }, { [PID]: 1 });
    table.visits.begin(table.clock.now(), boss, 1);
    pass(12);
    const there = table.sea.all().filter(({ swimmer }) => swimmer.role === 'boss');
    table.items.use(anna.seat, { PID, FishID: [] });
    expect(anna.hear('UseProp')).toMatchObject([{ ResCode, Counts }]);
    // `every` is true for an empty list, so the length is checked too. The bosses that were there
    // must remain, whatever the answer was.
    expect([there.length > 0, there.every(({ id }) => table.sea.find(id))]).toEqual([true, true]);
  });

  it('a called boss takes a place beside another one, and can’t be called into the sea of another', () => {
    const { table, sit } = openTable({ room: 104 });
    const [ROCKER, DRAGON] = [10804, 10890];
    const anna = sit({ Score: 1e6, Cannon: 10_000 }, { [ROCKER]: 1, [DRAGON]: 1 });
    const now = table.clock.now();
    const [god] = table.sea.sendBoss(kinds.get(GreatFish.DragonGod) as Kind, now);
    table.items.use(anna.seat, { PID: ROCKER, FishID: [] });
    const rocker = table.sea.find(anna.hear('FishOut').at(-1)?.Info?.ID);
    expect(Math.abs((rocker?.placeAt(now).x ?? 0) - (god?.placeAt(now).x ?? 0))).toBe(300);
    // The called boss gets its kind's whole time from now on, in seconds, and doesn't share the
    // end of the boss beside it.
    expect(rocker?.swimmer.ends).toBeCloseTo(now / 1000 + (rocker?.swimmer.kind.seconds ?? 0));
    table.items.use(anna.seat, { PID: DRAGON, FishID: [] });
    expect(anna.hear('UseProp').at(-1)).toMatchObject({ ResCode: 4, Counts: 1 });
  });

  it('no formation sweeps away a fish that was called', () => {
    const { table, pass } = openTable({ room: 103 });
    // A new fish is called every five seconds, and the sea must not start a formation at all
    // during these 400 seconds.
    for (let waited = 0; waited < 400; waited += 5) {
      table.sea.call('game', 0, table.clock.now());
      pass(5);
      expect(table.sea.hasFormation).toBe(false);
    }
  });

  it('in the temple, horns call the boss that was chosen, and weapons strike only Lady Skeleton', () => {
    const { table, sit } = openTable({ room: 114 });
    table.sea.still(true);
    const anna = sit({ Score: 1e7, Cannon: 20_000 }, { [HORN]: 9, 10063: 3 });
    const use = (PID: number, FishType?: number) => {
      table.items.use(anna.seat, { PID, FishType, FishID: [] });
      const [{ ResCode = 0, Counts = 0, WinScore = 0 } = {}] = anna.hear('UseProp');
      return [ResCode, Counts, WinScore > 0];
    };
    // Without a boss to strike, a weapon is refused with 5 and none is used up.
    expect(use(10063)).toEqual([5, 3, false]);
    expect(use(HORN, 7)).toEqual([1, 9, false]);
    // This boss costs four horns: 9 - 4 = 5. Choice 7 above is refused with 1 and costs nothing,
    // and choice 58 below gets 4 while this boss is there.
    expect(use(HORN, 61)).toEqual([0, 5, false]);
    expect(anna.hear('FishOut')[0]?.Info?.KindID).toBe(4500);
    expect(use(HORN, 58)).toEqual([4, 5, false]);
    // With this multiple each use takes two weapons.
    expect([use(10063), use(10063)]).toEqual([
      [0, 1, true],
      [3, 1, false],
    ]);
  });

  it('the sea has moments with few fish for players who have a lamp', () => {
    const { table, pass, sit } = openTable();
    // Finds the lowest number of fish in view during 40 seconds, looking once a second. The 99 is
    // just a start that the first count is meant to undercut.
    const fewest = () => {
      let count = 99;
      for (let second = 0; second < 40; second++, pass(1)) count = Math.min(count, table.sea.inView(table.clock.now()).length);
      return count;
    };
    expect(fewest()).toBeGreaterThan(20);
    // Having the lamp in the bag at the table is enough. It isn't used here.
    sit({}, { [LAMP]: 1 });
    expect(fewest()).toBeLessThan(20);
  });

  it('a blast wins its own worth, and kills only fish whose worth fits into it', () => {
    const { table, sit } = openTable();
    const anna = sit({}, { [BOMB]: 3 });
    table.items.use(anna.seat, { PID: BOMB, Counts: 3, FishID: [] });
    const [{ WinScore = 0, DeadInfo = [] } = {}] = anna.hear('UseProp');
    // Three bombs, each worth at least 40 times the multiple of 10, make 1200.
    expect(WinScore).toBeGreaterThanOrEqual(3 * 40 * 10);
    expect(anna.account.profile.Score).toBe(10000 + WinScore);
    expect(DeadInfo.length).toBeGreaterThan(0);
    // The scores of the dead fish are shares of the prize and aren't paid on top of it: the
    // account grew by `WinScore` alone.
    expect(DeadInfo.reduce((sum, { Score }) => sum + (Score ?? 0), 0)).toBeLessThanOrEqual(WinScore);
    for (const { ID } of DeadInfo) expect(table.sea.find(ID)).toBeUndefined();
  });

  it('tells the table how much jade a blast has won in the time temple', () => {
    const { table, sit } = openTable({ room: 113 });
    const anna = sit({}, { [BOMB]: 1 });
    table.items.use(anna.seat, { PID: BOMB, FishID: [] });
    const [{ WinScore = 0 } = {}] = anna.hear('UseProp');
    expect(WinScore).toBeGreaterThan(0);
    // `toEqual` allows exactly one message, so the jade mustn't be announced twice.
    expect(anna.hear('BulletCountsPush')).toEqual([{ ChairID: anna.seat.chair, Counts: WinScore }]);
  });
});
