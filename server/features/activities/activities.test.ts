/*
 * Checks when activities run and what players get from them. The calendar and the season's goods
 * are tested directly, with clocks set to chosen days of the round, while messages and mails are
 * tested on a running server. There `direct` prepares accounts, starts events and moves the clock
 * forward, and the tests then wait for what the server sends or stores.
 */
import { expect, it, vi } from 'vitest';
import { type ActivityName, activityNames, activityRow, pageRow, ROUND } from '#rules/activities';
import { ItemId } from '#rules/ItemId';
import { beastLevels } from '#rules/spring';
import { Clock } from '../../Clock';
import { Calendar } from '../../calendar';
import { drops } from '../../room/balance/tables';
import { accountOf, direct } from '../../testing/call';
import { morningOf, startTestServer } from '../../testing/startTestServer';
import { Visitor } from '../../testing/Visitor';
import { seasonGoods, themeAt } from './season/themes';
import { titleOf } from './titles';

it('on any day five to nine activities have a page, besides the news, and each comes again within a month', () => {
  const pages = activityNames.filter((name) => name !== 'news' && pageRow(activityRow(name).id ?? 0));
  // Two rounds, so that the second can show that everything comes back.
  const days = Array.from({ length: 2 * ROUND }, (_, day) => {
    const calendar = new Calendar(new Clock(() => morningOf(day)));
    return pages.filter((name) => calendar.current(name));
  });
  // Keeps the names beside the day, so that a failure shows what runs on it.
  const crowded = days.flatMap((running, day) => (running.length < 5 || running.length > 9 ? [[day, ...running]] : []));
  const free = days.slice(0, ROUND).flatMap((running, day) => (running.length < 9 ? [day] : []));
  expect(crowded, `move what begins there: there is room on the days ${free.join(', ')}`).toEqual([]);
  // Looks at the second round alone, because an activity that ran only in the first must not
  // count.
  expect(new Set(days.slice(ROUND).flat()).size).toBe(pages.length);
});

it('closes contests before their end, and lets players claim rewards after it', () => {
  const clock = new Clock(() => morningOf(0));
  const calendar = new Calendar(clock);
  // Asks a new calendar for each day: `open` while players can take part, `owes` when only rewards
  // can still be claimed, and `-` when it is over or hasn't begun.
  const states = (name: ActivityName, from: number, count: number) =>
    Array.from({ length: count }, (_, i) => {
      const then = new Calendar(new Clock(() => morningOf(from + i)));
      return then.isOpen(name) ? 'open' : then.current(name) ? 'owes' : '-';
    });
  expect(states('tigerHunt', 5, 6)).toEqual(['-', 'open', 'open', 'open', 'owes', '-']);
  expect(states('seasonShop', 16, 4)).toEqual(['open', 'open', 'owes', '-']);
  // Starts the event by hand for 60 seconds, outside its schedule. Once they are over it is gone
  // at once, without the day for claiming rewards that a scheduled run has.
  calendar.order('seasonShop', 60);
  expect(calendar.isOpen('seasonShop')).toBe(true);
  clock.forward(61_000);
  expect(calendar.current('seasonShop')).toBeUndefined();
  // The scheduled run still takes place after the one that was ordered.
  clock.forward(13 * 24 * 3600_000);
  expect(calendar.isOpen('seasonShop')).toBe(true);
  // A duration of 0 ends an event, even one that runs by schedule.
  calendar.order('seasonShop', 0);
  expect(calendar.current('seasonShop')).toBeUndefined();
});

it('lists each part of a festival once, because clients go by the last entry with its number', async () => {
  const { port } = await startTestServer();
  const anna = await Visitor.enter(port, 'anna');
  anna.send('DoubleDanTimeListResp');
  const { Info } = await anna.next('DoubleDanTimeListResp');
  expect(Info.map(({ ID }) => ID)).toEqual([101, 102, 103, 104, 105, 107, 108, 109]);
});

it('items that fall during an activity name one that exists', () => {
  // A misspelled name would never match a running activity, so the item would never fall.
  const unknown = drops.filter(({ during }) => during && !activityNames.includes(during));
  expect(unknown).toEqual([]);
});

it('announces the spring festival’s beast when it is a mutant, and sends it into the sea', async () => {
  // Moves the server's clock to 20:00 of the current day, backwards if it is later already. The
  // clock goes on running from there.
  const untilEvening = new Date().setHours(20, 0, 0, 0) - Date.now();
  const { port } = await startTestServer({ director: true, now: () => Date.now() + untilEvening });
  await direct(port, 'account', { who: 'anna', profile: { Cannon: 200, Score: 1e6 } });
  await direct(port, 'event', { name: 'qilin', minutes: 60 });
  await direct(port, 'event', { name: 'voyage', minutes: 60 });
  const anna = await Visitor.enter(port, 'anna');
  await anna.sit(102);
  expect(await anna.next('SCOpenQHSD')).toEqual({});
  // The message comes once when Anna sits down, and again with the table's next report.
  await anna.next('YearMonsterInfoResp');
  const beast = await anna.next('YearMonsterInfoResp');
  expect(beast).toMatchObject({ MaxExp: 3600, IsOutYearMonster: true });
  // Ten minutes and a second, well within the 60 minutes for which the events were started.
  await direct(port, 'clock', { forward: 601 });
  for (;;) {
    const { Info } = await anna.next('FishOut');
    // Other fish come out too, so this reads on until the beast appears. `BossLevel` counts from
    // 1, so level 3 is `beastLevels[2]`.
    if (Info?.KindID === beastLevels[(beast.BossLevel ?? 0) - 1]?.kind) break;
  }
});

it('the season’s event keeps its goods when the next season begins while it runs', () => {
  // Months count from 0, so these are noon on November 30 and on December 1.
  const [before, after] = [new Date(2027, 10, 30, 12), new Date(2027, 11, 1, 12)].map((date) => new Clock(() => date.getTime()));
  // The comparison below means something only if the event is still running on the second date.
  expect(new Calendar(after as Clock).isOpen('seasonTasks')).toBe(true);
  expect(seasonGoods(after as Clock)).toEqual(seasonGoods(before as Clock));
});

it('the season’s events sell another cannon and other wings each time, and all of them within a year', () => {
  // Takes one day from each of 13 rounds, the 13th after its start, and joins two entries of the
  // theme into a string so that pairs can be compared.
  const year = Array.from({ length: 13 }, (_, round) =>
    themeAt(morningOf(round * ROUND + 13))
      .slice(2, 4)
      .join(),
  );
  // No pair may equal the one of the round before. The first has no predecessor and is compared
  // with `undefined`.
  expect(year.filter((looks, i) => looks === year[i - 1])).toEqual([]);
  expect(new Set(year).size).toBe(8);
});

it.each(['vipGift', 'rich'] as const)('%s: mails unclaimed rewards only to players who came while it ran', async (name) => {
  const { from, days } = activityRow(name);
  const { port } = await startTestServer({ director: true, now: () => morningOf(from) });
  // Counts only mails that mention this activity's title, because other events may send some as
  // well.
  const rewards = async (who: string): Promise<string[]> => {
    const { features } = await accountOf(port, who);
    return features.mails.mails
      .flatMap(({ textParams = [] }: { textParams?: string[] }) => textParams)
      .filter((title: string) => title === titleOf(name, 0));
  };
  for (const who of ['anna', 'away']) {
    // Both accounts get the same profile and an empty mailbox, so the only difference is that
    // `away` never logs in.
    await direct(port, 'account', { who, profile: { VipLevel: 3, Score: 1e9 }, features: { mails: { next: 1, mails: [], letters: [] } } });
  }
  await Visitor.enter(port, 'anna');
  await direct(port, 'clock', { forward: days * 86_400 });
  await vi.waitFor(async () => expect(await rewards('anna')).toHaveLength(1), 5000);
  // Checked after Anna's mail has arrived. Earlier, an empty list might only mean that no mail had
  // been sent yet.
  expect(await rewards('away')).toEqual([]);
});

// Each row has the activity, the progress stored for the day, and the single award that the mail
// must contain.
it.each([
  ['seasonTasks', { seasonTasks: { 1202: 50 } }, { ID: ItemId.EventTokens, Counts: 20 }],
  ['voyage', { voyageDay: { 1: 1, 10: 1 } }, { ID: ItemId.TreasureChest, Counts: 4 }],
  ['moon', { moonTasks: [0, 0, 600, 0, 0, 0] }, { ID: ItemId.Gold, Counts: 90_000 }],
  ['roses', { roseTasks: [100, 1000] }, { ID: ItemId.Rose, Counts: 3 }],
] as const)('%s: what a day has earned comes by mail when nobody has claimed it', async (name, deeds, award) => {
  const { port } = await startTestServer({ director: true, now: () => morningOf(activityRow(name).from) });
  await Visitor.enter(port, 'anna');
  // Wraps each part as the account stores it: `roseTasks: [100, 1000]` becomes `roseTasks: { part:
  // { done: [100, 1000] } }`.
  const features = Object.fromEntries(Object.entries(deeds).map(([part, done]) => [part, { part: { done } }]));
  await direct(port, 'account', { who: 'anna', features });
  // One day in seconds. The day's progress is settled when the next day begins, even if the
  // activity itself goes on.
  await direct(port, 'clock', { forward: 86_400 });
  await vi.waitFor(async () => {
    const { features } = await accountOf(port, 'anna');
    // Other events may run on that day, too.
    expect(features.mails.mails).toContainEqual(expect.objectContaining({ title: 'mail_event_day', awards: [award] }));
  }, 5000);
});
