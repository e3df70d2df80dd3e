/*
 * Plays games of a simulated person on the real client modules against the server's own rooms,
 * seats and tables, on a clock that the tests move forward. The first test plays random games from
 * seeds and looks for anything that client and server disagree on; the others each stage one
 * break, crash or payment at a chosen moment. They share the game and the person, which each test
 * must create anew before it uses them. Breaks are arranged with game.when(), which ties an action
 * to a message and so has to be called before the step that causes that message.
 */
import { expect, test } from 'vitest';
import { GreatFish } from '#rules/GreatFish';
import { ItemId } from '#rules/ItemId';
import { SpecialGame } from '#rules/room/SpecialGame';
import { playerOf } from '../../server/Player';
import { type Kind, kinds } from '../../server/room/balance/tables';
import type { Fish } from '../../server/room/fish/Fish';
import { findRoom, type Room } from '../../server/room/rooms';
import type { Seat } from '../../server/room/seats/Seat';
import type { Place } from '../../server/room/Tables';
import { doubles } from '../../server/testing/doubles';
import { newGame } from './testing/newGame';
import type { Person } from './testing/Person';
import type { WholeGame } from './testing/WholeGame';

// Client and server must agree in the end, whatever the player does and whenever the connection breaks or the server crashes.

/** `RUNS=100 SEED=1000 npx vitest run views/whole` plays more games, and others than usual. */
const runs = Number(process.env.RUNS ?? 1);
/**
 * The first of a row of consecutive seeds: RUNS=3 and SEED=5 play games 5, 6 and 7.
 */
const firstSeed = Number(process.env.SEED ?? 1);
/** Seconds that each game lasts. */
const lasts = 200;

/**
 * Both are replaced by newGame() in each test, directly or through isInThirdRoom(). Helpers such
 * as calmsDown() read them from here, so two tests of this module must not run at the same time.
 */
let game: WholeGame;
let person: Person;

/** One room for each kind of sea. */
const rooms = [101, 102, 103, 104, 113, 114, 131, 132, 133, 134];
/** The game begins on a random one of so many days, so that it meets different events. */
const days = 90;

/**
 * What most tests start with. Some compare the profile with these very numbers afterwards, a Score
 * above 3,000,000 or a VipLevel above 2, so they are more than a comfortable supply.
 */
const rich = { Score: 3_000_000, Diamond: 500, Cannon: 2000, Lottery: 5000, FishScore: 3000, VipLevel: 2 };
const { Rage, Lock, Freeze, Scatter, Lamp, NuclearBomb, Stone } = ItemId;
const items = { [Rage]: 30, [Lock]: 30, [Freeze]: 30, [Scatter]: 30, [Lamp]: 9, [NuclearBomb]: 9, [Stone]: 500, 20000: 5 };

// The seed stands in the title through %i, so a game that fails can be played alone by giving that
// number as SEED.
test.each(Array.from({ length: runs }, (_, run) => firstSeed + run))(
  'nothing is lost and nothing is paid twice: game %i',
  async (seed) => {
    ({ game, person } = await newGame(seed));
    // Whole days only, from 0 to 89: a random number of 0.5 gives 45 days, which are 3,888,000
    // seconds.
    game.clock.pass(86_400 * Math.floor(days * game.random()));
    // The later entries win over the spread ones: Score, Cannon and VipLevel are raised, while
    // Diamond, Lottery and FishScore stay as in rich.
    await person.arrives({ ...rich, Score: 60_000_000, Cannon: 10_000, VipLevel: 8 }, { ...items, [ItemId.Jade]: 5e6 });
    // The deeds are told to the server before the login that follows, so that the rewards for them
    // are there to be claimed during the game.
    await hasMuchToClaim();
    await person.logsIn();
    const found: unknown[] = [];
    // Notes a difference together with the place where it was looked for, instead of failing at
    // once. The loop below then ends, and the last expectation prints all that was found.
    const compare = async (where: 'missing' | 'missingAtTable') => {
      const missing = await game.stillMissing(where);
      if (Object.keys(missing).length > 0) found.push([where, missing]);
    };
    // The clock counts in milliseconds, hence 200 * 1000. The condition is only looked at between
    // rounds, so a round that has begun is played to its end, even beyond the time limit.
    for (const end = game.clock.now() + lasts * 1000; game.clock.now() < end && found.length === 0; ) {
      game.breaks = 0.03;
      await person.strolls(30 * game.random());
      await calmsDown(25);
      await compare('missing');
      // Has to be set again, because calmsDown() has put it to 0 for the comparison.
      game.breaks = 0.03;
      // With ten rooms, a random number of 0.37 gives index 3, which is room 104.
      const { GameName, Level } = findRoom(rooms[Math.floor(rooms.length * game.random())]) as Room;
      // Without a seat there is nothing to fish or to compare at a table, so the next round begins
      // with another stroll.
      if (!(await person.enters(GameName, Level))) continue;
      await person.fishes(20 + 60 * game.random());
      // Happens in about one round of five, while the player is still at the table. The calm after
      // it gives both sides the time to recover before they are compared.
      if (game.random() < 0.2) game.killServer();
      await calmsDown(130);
      await compare('missingAtTable');
      await person.goesHome();
    }
    // These are gathered once, after the last round. Everything goes into one list, so that a
    // failure shows all the findings together.
    found.push(...doubles(game.account.features), ...person.deceits, ...game.faults);
    expect(found).toEqual([]);
  },
  300_000,
);

test("a player who logs in on another device is told so on the first one, which doesn't reconnect by itself", async () => {
  await isInThirdRoom();
  game.logInElsewhere();
  await game.pass(60);
  const { SocketMananger } = await import('#network/socket/SocketMananger');
  // The texts are joined because stringContaining looks into one string, not into a list.
  expect([SocketMananger.getConnectState(), person.texts.join()]).toEqual([false, expect.stringContaining('another device')]);
  await person.taps('Confirm');
  expect(person.scene).toBe('ViewLogin');
});

test('the client gives up when the server refuses every connection. After the next login, the player is no longer in the room', async () => {
  await isInThirdRoom();
  game.closeServer();
  await person.until('the end', () => person.texts.includes('Confirm'));
  await person.taps('Confirm');
  expect(person.scene).toBe('ViewLogin');
  game.killServer();
  await person.goesOn();
  const { GameSceneData } = await import('#data/room/GameSceneData');
  // The scene alone would not tell whether the client still keeps a room or a chair from before,
  // so its stored data must be null too.
  expect([person.scene, GameSceneData.getCacheRoomInfo(), GameSceneData.getUserChairId()]).toEqual(['ViewMain', null, null]);
});

test('if the connection breaks on the way from a room to a window or another room, the player still gets there', async () => {
  await isInThirdRoom();
  const { Mgr } = await import('#common/Mgr');
  const { gameJump } = await import('#common/navigation/jump');
  // Cuts the connection in the middle of the logout that the jump causes, so the jump has to
  // survive a reconnection.
  game.when('up', 'LogoutResp', () => game.cut());
  gameJump({ GoType: 3, GoTarget: 30004 });
  await person.until('the tasks', () => Mgr.getWin1()?.name === 'Win1Task', 20);

  await person.enters('by', 3);
  game.when('up', 'LoginResp', () => game.cut());
  Mgr.enterRoom('by', 2);
  await game.pass(10);
  // Checks both sides: the scene is the client's, and the level is that of the table where the
  // server has seated the player.
  expect([person.scene, game.place?.table.room.Level]).toEqual(['ViewFishing', 2]);
});

test("a player who can't return to the room sees in the lobby what their seat has won, and its pearls", async () => {
  await isInThirdRoom();
  const { table, seat } = game.place as Place;
  game.direct('fish', { kind: 59 });
  const fish = table.sea.all().find(({ swimmer }) => swimmer.kind.kind === 59) as Fish;
  // The catch is paid on the server directly, and the cut follows without any time passing between
  // the two.
  table.catches.pay('GameCrash', seat, fish, 300, seat.multiple);
  game.cut();
  game.when('up', 'LoginResp', () => {
    game.direct('game', { game: SpecialGame.Puffer });
    game.cut(40, 45);
  });
  await game.pass(130);
  // The player arrived with rich.Score, so a higher one shows that the win was kept although the
  // player ended in the lobby.
  expect([person.scene, game.missing, game.account.profile.Score > rich.Score]).toEqual(['ViewMain', {}, true]);
});

test('when a neighbour shakes a money tree while the connection is lost, their coins are right after the reconnection', async () => {
  await isInThirdRoom();
  const { table, seat } = game.place as Place;
  // The cast relies on somebody else sitting at this table; any seat but the player's own will do.
  const neighbour = [...table.seats.values()].find((one) => one !== seat) as Seat;
  const [tree] = table.sea.send(kinds.get(GreatFish.RootedMoneyTree) as Kind, game.clock.now()) as [Fish];
  table.catches.pay('GameCrash', neighbour, tree, 300, neighbour.multiple);
  game.cut();
  await game.pass(25);
  expect(await game.stillMissing('missingAtTable')).toEqual({});
});

test('a player who chooses a room right after a reconnection gets there', async () => {
  ({ game, person } = await newGame());
  const { Mgr } = await import('#common/Mgr');
  await person.arrives(rich, items);
  game.cut();
  // The lobby then gives up any seat that the server may still reserve. The answer to that comes when the room is open already.
  game.when('down', 'ReconnectLoginFastReq', () => game.clock.after(1, () => Mgr.enterRoom('by', 2)));
  await game.pass(15);
  expect(person.scene).toBe('ViewFishing');
});

test('a player who has chosen a room without a connection, and logs out because nothing happens, is not led there later', async () => {
  ({ game, person } = await newGame());
  const { Mgr } = await import('#common/Mgr');
  await person.arrives(rich, items);
  Mgr.showWin1('Win1SaiJi');
  await game.pass(5);
  game.cut(20);
  // Chosen while the connection is cut. The logout below must drop this wish, or it would take the
  // player out of the login scene later.
  Mgr.enterRoom('by', 3);
  await game.pass(2);
  Mgr.showLogin();
  await game.pass(12);
  expect(person.scene).toBe('ViewLogin');
});

test('a player whom the server asks to log in again can do so and fish on, whatever else opens meanwhile', async () => {
  await isInThirdRoom();
  playerOf(game.account)?.send('KickPlayer');
  await game.pass(1);
  // Something else opens on top while the player is being asked to log in, and the Confirm button
  // must still work.
  game.pay(1000, 'x');
  await game.pass(3);
  await person.taps('Confirm');
  await game.pass(8);
  person.closesAll();
  const before = game.shots;
  await person.fishes(5, []);
  expect(game.shots).toBeGreaterThan(before);
});

test('a draw that is paid for during a reconnection waits for the lobby', async () => {
  await isInThirdRoom();
  game.cut();
  game.when('down', 'ReconnectLoginFastReq', () => game.pay(9022, 'x'));
  await calmsDown(100);
  // Still at the table, and nothing missing there: the draw has not pulled the player out of the
  // room.
  expect([person.scene, game.missingAtTable]).toEqual(['ViewFishing', {}]);
  await person.goesHome();
  await person.until('the draw', () => person.texts.includes('Congrats! You get'));
});

test('a draw that is paid for on the way to a table waits for the lobby', async () => {
  ({ game, person } = await newGame());
  await person.arrives(rich, items);
  game.when('up', 'LoginResp', () => game.pay(9022, 'x'));
  await person.enters('by', 3);
  expect(await game.stillMissing('missingAtTable')).toEqual({});
  await person.goesHome();
  await person.until('the draw', () => person.texts.includes('Congrats! You get'));
});

test('a payment during a lost connection in the lobby shows its effect after the reconnection: the VIP level, and a draw', async () => {
  ({ game, person } = await newGame());
  await person.arrives(rich, items);
  game.cut();
  // Both purchases happen while the client is just logging in again, one for the VIP level and one
  // for the draw.
  game.when('up', 'ReconnectLoginFastReq', () => [7137, 9022].forEach((goods) => void game.pay(goods, `${goods}`)));
  await person.until('the draw', () => person.texts.includes('Congrats! You get'));
  expect([game.account.profile.VipLevel > rich.VipLevel, await game.stillMissing('missing')]).toEqual([true, {}]);
});

test('a player who enters the lobby or a room learns which events are running, even if the first answer is lost', async () => {
  ({ game, person } = await newGame());
  const { ActivityData } = await import('#data/ActivityData');
  const { LNotificationCenter } = await import('#GameUtils/LNotificationCenter');
  const { CommandManager } = await import('#network/message/CommandManager');
  // Pretends that the server has answered with no events. That empties the client's list, so
  // learns() can only succeed through a new answer.
  const forget = () => LNotificationCenter.postNotification(CommandManager.findMsg('ActivityList').key, { Info: [] });
  const learns = () => person.until('the events', () => ActivityData.all().length > 0, 20);
  await person.arrives(rich, items);
  forget();
  game.when('up', 'ActivityList', () => game.cut());
  await person.logsIn();
  await learns();
  forget();
  game.when('up', 'ActivityList', () => game.cut());
  await person.enters('by', 3);
  await learns();
  forget();
  await person.goesHome();
  await learns();
});

/** A rich player enters the third room. */
async function isInThirdRoom(): Promise<void> {
  ({ game, person } = await newGame());
  await person.arrives(rich, items);
  await person.enters('by', 3);
}

async function hasMuchToClaim(): Promise<void> {
  const { tellDeed } = await import('../../server/deeds');
  // Only the account and the clock are given, and the cast hides that from the type check. A deed
  // that needs more of its player would fail here.
  const who = { account: game.account, clock: game.clock } as never;
  for (let i = 0; i < 600; i++) {
    // The rooms 101 to 104 take turns, so each gets 150 of the 600 catches.
    const room = findRoom(101 + (i % 4)) as Room;
    tellDeed(who, { what: 'catch', room, kind: 1, isBoss: false, price: 1000, worth: 25 });
    if (i < 80) tellDeed(who, { what: 'useItem', item: 10000 });
  }
}

/** Ends the game: the player stops firing, and all shows run to their end. */
async function calmsDown(seconds: number): Promise<void> {
  // No new breaks from here on; otherwise the two sides might never come to agree.
  game.breaks = 0;
  await game.pass(4);
  await person.goesOn();
  // Goes in steps of ten seconds, rounded up: 25 makes three steps, so 30 seconds pass.
  for (let passed = 0; passed < seconds; passed += 10) {
    // The place is read anew in each step, as the player may have none, or lose it meanwhile.
    game.place?.table.sea.still(true);
    person.closesAll();
    await game.pass(10);
  }
}
