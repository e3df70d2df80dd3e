import { expect, test } from 'vitest';
import { Mgr } from '#common/Mgr';
import { Person } from './testing/Person';
import { Sightseer } from './testing/Sightseer';
import { WholeGame } from './testing/WholeGame';

// On every day, all windows must open and show sensible texts, and nothing may be lost.

/**
 * `DAYS=42 npx vitest run views/year` plays the whole calendar. SEED, TAPS (the number of taps on each window) and NEW=1 (a new player)
 * vary the game.
 */
const { DAYS = 2, SEED = 2, TAPS = 4, NEW } = process.env;
const rich = { Score: 60_000_000, Diamond: 5000, Cannon: 10_000, Lottery: 50_000, FishScore: 30_000, VipLevel: 8 };

/** Texts that no player should read: missing values, keys without a text, unfilled placeholders, and reports of missing answers. */
const wrong = /undefined|NaN|null|\[object|\{[a-j]\}|^(game|tip|ui|common|side|Cfg[A-Z]\w+)_?\d+$|isn't open yet|Poor network/;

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
  const sightseer = new Sightseer(game, person, Number(TAPS), { sees: read, returns: count });
  for (today = 1; today <= Number(DAYS); today++) await sightseer.spendsDay();
  expect(Object.fromEntries(found)).toEqual({});
}, 3_600_000);

function read(where: string, isOpened = false): void {
  // An effect of the room may have closed the window.
  const isThere = isOpened && (Mgr.getWin1() ?? Mgr.getWin2()) !== null;
  if (isThere && person.reads(/Win[1-4]/).length === 0) tell(`${where} shows no text`, where);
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
