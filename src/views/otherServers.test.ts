import { expect, test } from 'vitest';
import type { Habit } from './testing/ForeignCodec';
import { newGame } from './testing/newGame';

// The same player plays the same days with our server and with another one, and must see the same.

/** `DAYS=42 npx vitest run views/otherServers` plays more days. SEED, TAPS (on each window) and NEW=1 (a new player) vary the game. */
const { DAYS = 1, SEED = 1, TAPS = 4, NEW } = process.env;
/** What isn't part of a window in a room. */
const ofSea = /^ViewFishing(?!.*Win[1-4])/;
const rich = { Score: 60_000_000, Diamond: 5000, Cannon: 10_000, Lottery: 50_000, FishScore: 30_000, VipLevel: 8 };

test.each<[string, Habit, taps: number]>([
  ['leaves out zeros', 'zeros', Number(TAPS)],
  // At the table, such a 0 can also mean that a neighbour has spent the last diamonds.
  ['sends zeros where ours sends nothing', 'fills', 0],
  // Rows may stand in another order, so the same taps would not do the same. In the sea, the same is true for fish.
  ['lists records in another order', 'order', 0],
])(
  'if a server %s, all windows look the same',
  async (_what, habit, taps) => {
    const ours = await sights([], taps);
    const others = await sights([habit], taps);
    const differences = [...ours].flatMap(([where, seen]) => {
      const other = others.get(where) ?? [];
      const [gone, come] = [without(seen, other), without(other, seen)];
      return gone.length + come.length > 0 ? [{ where, gone, come }] : [];
    });
    // What differs later may follow from the first difference.
    expect(differences[0]).toBeUndefined();
  },
  3_600_000,
);

/** Returns what the player sees, by the day and the place. */
async function sights(habits: readonly Habit[], taps: number): Promise<Map<string, readonly string[]>> {
  const { game, person } = await newGame(Number(SEED), habits);
  const { Sightseer } = await import('./testing/Sightseer');
  game.isGenerous = true;
  await person.arrives(NEW ? {} : rich);
  const seen = new Map<string, readonly string[]>();
  const sightseer = new Sightseer(game, person, taps, {
    sees: (where) => seen.set(`${seen.size}: ${where}`, taps > 0 ? person.sights : person.sights.filter((one) => !ofSea.test(one))),
  });
  for (let day = 0; day < Number(DAYS); day++) await sightseer.spendsDay();
  person.hangsUp();
  await game.pass(3);
  return seen;
}

/** The first list without the elements of the second one. */
function without(all: readonly string[], some: readonly string[]): string[] {
  const rest = [...some];
  return all.filter((one) => {
    const place = rest.indexOf(one);
    if (place >= 0) rest.splice(place, 1);
    return place < 0;
  });
}
