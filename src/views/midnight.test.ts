/*
 * Plays a whole game, client and server, across midnight in several ways and compares the result
 * with what one new day should bring. Each entry of the table spends the night differently, while
 * the shared test prepares the player a minute before midnight and checks the outcome. The game
 * and person variables are set anew at the start of each run, and the entries rely on that.
 */
import { expect, test } from 'vitest';
import { addDays } from '../../server/days';
import { purchases } from '../../server/features/shop/purchases';
import { newGame } from './testing/newGame';
import type { Person } from './testing/Person';
import type { WholeGame } from './testing/WholeGame';

/** The diamonds that the monthly card pays each day, and the card's state after they were claimed. */
const [daily, taken] = [20, 2];
const secondsOfDay = 86_400;

let game: WholeGame;
let person: Person;

/** Ways to spend midnight. Each ends in the lobby. */
const nights = {
  async 'logs in again'() {
    person.hangsUp();
    await game.pass(60);
    await person.logsIn();
  },
  'stays in the lobby': () => game.pass(60),
  async 'stays at a table'() {
    await person.enters('by', 1);
    await game.pass(60);
    const { PlayerRecord } = await import('#data/PlayerRecord');
    expect(PlayerRecord.RegistDay()).toBe(2);
    await person.goesHome();
  },
  // The connection is cut ten seconds before midnight, and the later 40 seconds leave time to
  // return.
  async 'has no connection at midnight'() {
    await game.pass(50);
    game.cut(15);
    await game.pass(40);
  },
  async 'has a window open'() {
    const { Mgr } = await import('#common/Mgr');
    const look = async () => {
      Mgr.showWin2('Win2SevenDayReward');
      await game.pass(3);
    };
    await look();
    const yesterday = person.reads(/Win2/);
    await game.pass(60);
    const today = person.reads(/Win2/);
    // The open window must change by itself at midnight. Opening it afresh below must then show
    // the same texts.
    expect(today).not.toEqual(yesterday);
    person.closesAll();
    await game.pass(3);
    person.closesAll();
    await look();
    expect(person.reads(/Win2/)).toEqual(today);
    person.closesAll();
  },
};

test.each(Object.entries(nights))(
  'a player who %s gets what the new day brings exactly once',
  async (_how, spends) => {
    ({ game, person } = await newGame());
    const { PlayerRecord } = await import('#data/PlayerRecord');
    // The clock's times are in milliseconds but pass takes seconds. With an hour left, 3600 - 60 =
    // 3540 seconds go by.
    game.clock.pass((addDays(game.clock.now(), 1) - game.clock.now()) / 1000 - 60);
    await person.arrives({ Cannon: 1000, VipLevel: 5 });
    purchases(game.account).MonthCard = taken;
    // Read before the night, so that the check sees just the gain: 20 if the card pays once, 40 if
    // it pays twice.
    const { Diamond } = game.account.profile;
    const { getHFTimeStamps } = await import('#data/phoneBill');
    const yesterdaysMatches = getHFTimeStamps();
    await spends();
    await game.pass(5);
    expect([PlayerRecord.RegistDay(), PlayerRecord.Diamond() - Diamond, game.missing, game.faults]).toEqual([2, daily, {}, []]);
    expect(getHFTimeStamps()).toEqual(yesterdaysMatches.map((start) => start + secondsOfDay));
  },
  120_000,
);
