/*
 * Checks that robots' results and deeds follow from names, times and seeds alone, so that asking
 * again or in pieces gives the same answer.
 */
import { expect, it } from 'vitest';
import { regularOf, regulars } from './regulars';
import { happenings, rivalsIn } from './rivals';

const hour = 3600_000;
const contest = { name: 'catch', start: 100 * hour, end: 124 * hour, most: 10_000, count: 30 };

it('robots reach what the contest asks for, never fall back, and others lead in another contest', () => {
  let before = new Map<number, number>();
  // The contest lasts 24 hours; the last two steps look past its end, where results must stand
  // still.
  for (let passed = 0; passed <= 26; passed++) {
    const standings = rivalsIn(contest, contest.start + passed * hour);
    expect(standings).toEqual(rivalsIn(contest, contest.start + passed * hour));
    const now = new Map(standings.map(({ account, value }) => [account.id, value]));
    for (const [id, value] of before) expect(now.get(id)).toBeGreaterThanOrEqual(value);
    before = now;
  }
  const last = rivalsIn(contest, contest.end);
  // The leader ends with 97 to 100 percent of `most`, so 9700 to 10,000 rounds to 10 thousand.
  expect([last.length, Math.round((last[0]?.value ?? 0) / 1000)]).toEqual([30, 10]);
  // At the start each value is 0, and such standings are left out.
  expect(rivalsIn(contest, contest.start)).toEqual([]);
  expect(rivalsIn({ ...contest, name: 'bets' }, contest.end)[0]?.account).not.toBe(last[0]?.account);
});

it('each robot can be found by its id, and has a name of its own', () => {
  const names = regulars().map(({ account }) => account.profile.NickName);
  expect(new Set(names).size).toBe(names.length);
  for (const one of regulars()) expect(regularOf(one.account.id)).toBe(one);
});

it('the same things happen at the same moments, whether the time is asked for at once or in parts', () => {
  const all = happenings('wins', 600_000, 0, 24 * hour);
  // Both ends count, so without the extra millisecond the event at exactly 12 hours would appear
  // twice.
  const halves = [...happenings('wins', 600_000, 0, 12 * hour), ...happenings('wins', 600_000, 12 * hour + 1, 24 * hour)];
  expect(halves).toEqual(all);
  expect(new Set(all.map(({ who }) => who)).size).toBeGreaterThan(50);
});
