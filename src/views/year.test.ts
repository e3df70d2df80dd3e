import { expect, test } from 'vitest';
import { Mgr } from '#common/Mgr';
import { moonWindow } from '#common/navigation/specialRoom';
import { entries } from '#common/windows/entries';
import { ActivityData } from '#data/ActivityData';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { type ActivityName, pageIds } from '#rules/activities';
import type { Clock } from '../../server/Clock';
import { Calendar } from '../../server/calendar';
import { Person } from './testing/Person';
import { WholeGame } from './testing/WholeGame';

// On every day, all windows must open and show sensible texts, and nothing may be lost.

/**
 * `DAYS=42 npx vitest run views/year` plays the whole calendar. SEED, TAPS (the number of taps on each window) and NEW=1 (a new player)
 * vary the game.
 */
const { DAYS = 2, SEED = 1, TAPS = 4, NEW } = process.env;
const day = 24 * 60 * 60;
const rich = { Score: 60_000_000, Diamond: 5000, Cannon: 10_000, Lottery: 50_000, FishScore: 30_000, VipLevel: 8 };

/** Texts that no player should read: missing values, keys without a text, unfilled placeholders, and reports of missing answers. */
const wrong = /undefined|NaN|null|\[object|\{[a-j]\}|^(game|tip|ui|common|side|Cfg[A-Z]\w+)_?\d+$|isn't open yet|Poor network/;

/** Windows that exist only during their festival. */
const festivals: Partial<Record<string, ActivityName>> = {
  Win1ActivityDE: 'eggs',
  Win1ActivityQLSF: 'qilin',
  Win1XunShouDaZuoZhan: 'taming',
  Win1QiXiCG: 'love',
  Win1QiXiJQJH: 'carnival',
  Win1HuaHaoYueYuan: 'moon',
  Win1HHYUFirstEnter: 'moon',
  Win1QiHangShengDian: 'voyage',
  Win1NewPlayerQiHangShengDian: 'voyage',
};
const ofRooms = /StarPost|fishingKing|[Mm]onster|XuanWu|Preview|Legend|ExampleRecharge|ActivityQLSF|ActivityDE|XunShou|QiXiCG/;
/** Windows about bets and surprises, which are open only for some minutes. */
const rare = /FiveColor|JingXi/;

let game: WholeGame;
let person: Person;
let today: number;
/** The faults that were found, and where each was seen first. */
const found = new Map<string, string>();

test('on every day all windows open, show sensible texts and lose nothing', async () => {
  game = await WholeGame.begin(Number(SEED));
  person = new Person(game);
  game.isGenerous = true;
  await person.arrives(NEW ? {} : rich);
  for (today = 1; today <= Number(DAYS); today++) {
    await person.logsIn();
    read('lobby');
    await visitActivities();
    const windows = windowsOfToday();
    for (const name of windows) if (!ofRooms.test(name)) await visit(name, () => Mgr.showWin1(name));
    await person.strolls(40);
    await person.goesHome();
    if (await person.enters('by', 1 + (today % 4))) {
      for (const name of windows) if (ofRooms.test(name)) await visit(name, () => Mgr.showWin1(name));
      await person.fishes(30);
      read('room');
      await person.goesHome();
    }
    await count('lobby');
    await sleep();
  }
  expect(Object.fromEntries(found)).toEqual({});
}, 3_600_000);

async function visitActivities(): Promise<void> {
  for (const { ActivityID = 0 } of ActivityData.all()) {
    if (!pageIds.includes(ActivityID)) continue;
    await visit(`activity ${ActivityID}`, () => {
      Mgr.showWin1('Win1Activity');
      game.clock.after(1500, () => LNotificationCenter.postNotification(NotifyKey.ChangeActivity, ActivityID));
    });
  }
}

function windowsOfToday() {
  const calendar = new Calendar(game.clock as unknown as Clock);
  const isNow = (name: string) => !rare.test(name) && calendar.current(festivals[name] ?? 'season') !== undefined;
  return [
    ...new Set([...Object.values(entries).map(({ window }) => window), moonWindow(), 'Win1NewPlayerQiHangShengDian' as const]),
  ].filter(isNow);
}

async function visit(name: string, open: () => void): Promise<void> {
  const { scene } = person;
  open();
  await game.pass(3);
  // An effect of the room may have closed the window.
  const isThere = (Mgr.getWin1() ?? Mgr.getWin2()) !== null;
  if (isThere && person.reads(/Win[1-4]/).length === 0) tell(`${name} shows no text`, name);
  read(name);
  for (let tap = 0; tap < Number(TAPS) && person.scene === scene; tap++) {
    person.tapsAny(/Win[1-4]/);
    await game.pass(1);
    read(name);
  }
  if (person.scene !== scene && scene === 'ViewMain') await person.goesHome();
  person.closesAll();
  await game.pass(1);
  if (scene === 'ViewMain') await count(name);
}

function read(where: string): void {
  for (const text of person.texts) if (wrong.test(text)) tell(text, where);
  for (const fault of game.faults) tell(fault, where);
}

/** Checks that the client shows what the server has. Messages may still be on their way, so it looks several times. */
async function count(where: string): Promise<void> {
  const missing = () => Object.entries(game.missing);
  for (let look = 0; look < 9 && missing().length > 0; look++) {
    await game.pass(3);
    person.closesAll();
  }
  if (missing().length > 0) tell(`the client doesn't show what the server has: ${JSON.stringify(missing())}`, where);
}

function tell(what: string, where: string): void {
  if (found.has(what)) return;
  found.set(what, `day ${today}, ${where}`);
  game.note(`FOUND ${what}`);
}

/** Logs out until nine o'clock the next morning. */
async function sleep(): Promise<void> {
  person.hangsUp();
  await game.pass(3);
  game.clock.pass(day - ((game.clock.now() / 1000) % day) + 9 * 3600);
}
