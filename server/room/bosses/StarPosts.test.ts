/*
 * Plays the star posts through a table and reads what each seat hears. Posts are added straight
 * away with made-up attack records, so no guard has to be shot, and the clock is moved by hand
 * until the posts run out. Hearing a message takes it out of the seat's queue, so a second reading
 * finds newer ones.
 */
import { expect, test } from 'vitest';
import { openTable } from '../../testing/openTable';

const pig = 6230;

test('three players find gold in a star post, but nobody who comes too late or has hit its guard too rarely', () => {
  const { table, sit, pass } = openTable({ room: 104 });
  const guests = [sit(), sit(), sit(), sit()];
  const [first, , , last] = guests;
  const enough = { gold: 1e8, hits: 10 };
  // The second guest has 9 hits, one below the 10 that a post asks for.
  const harm = new Map(guests.map(({ seat }, i) => [seat, i === 1 ? { gold: 1e8, hits: 9 } : enough]));
  table.posts.add(pig, harm);
  expect(guests.map(({ hear }) => hear('XuanWuXingTieInfoResp').at(-1)?.XingTieFishID)).toEqual([[pig], [], [pig], [pig]]);
  const open = ({ seat, hear, account }: (typeof guests)[number]) => {
    const before = account.profile.Score;
    table.posts.open(seat, pig);
    const [{ ResCode, AwardScore = 0 } = {}] = hear('XuanWuOpenXingTieReq');
    expect(account.profile.Score).toBe(before + AwardScore);
    // The smallest share is half of the gold shot: 0.5 * 1e8 = 5e7.
    return [ResCode, AwardScore >= 5e7];
  };
  expect(guests.map(open)).toEqual([
    [0, true],
    [2, false],
    [0, true],
    [0, true],
  ]);
  if (!first || !last) throw new Error('nobody sits there');
  expect([open(first), first.hear('XuanWuXingTieInfoResp').at(-1)?.XingTieFishID]).toEqual([[3, false], []]);
  table.leave(last.seat);
  const late = sit();
  table.posts.add(pig + 10, new Map([...harm, [late.seat, enough]]));
  // Adding a post lifts any closing time, so this has to come after it. The posts then stay 60
  // seconds, and 61 is just past that.
  table.posts.closeSoon();
  pass(61);
  table.posts.open(late.seat, pig + 10);
  expect([late.hear('XuanWuStage2OverResp').length, late.hear('XuanWuOpenXingTieReq')[0]?.ResCode]).toEqual([1, 4]);
});

test('players who were away while the star posts were removed learn that there are none any more', () => {
  const { table, sit } = openTable({ room: 104 });
  const { seat, hear } = sit();
  table.posts.add(pig, new Map([[seat, { gold: 1e8, hits: 10 }]]));
  table.posts.close();
  hear('XuanWuXingTieInfoResp');
  table.show(seat);
  expect(hear('XuanWuXingTieInfoResp').at(-1)?.XingTieFishID).toEqual([]);
});
