/*
 * Catches prize fish at tables opened for the purpose and checks that their wheels, boxes, chests,
 * trees and bosses pay what players are shown, and pay it once. Most tests seat a player, put a
 * fish into the sea, settle its catch with a multiple and a bet, and then let the player act,
 * leave or wait while `pass` moves time on by so many seconds. The purse is then compared with the
 * messages. These are taken with `hear`, which hands each message out once, so the order of its
 * calls matters. The functions that merely draw numbers are tested directly, with seeded dice.
 */
import { expect, test } from 'vitest';
import { pseudoRandom } from '#engine/audio/pseudoRandom';
import { AutoDefine } from '#rules/room/AutoDefine';
import { readRings } from '#views/fishing/prizes/rings';
import { openTable } from '../../testing/openTable';
import { kinds } from '../balance/tables';
import { Dice } from '../Dice';
import { poolsOf } from '../rewards/pools';
import type { Seat } from '../seats/Seat';
import type { Table } from '../Table';
import { cardsOf } from './cards';
import { pigReels, wealthReels } from './pigReels';
import { sharesOf } from './shares';
import { wheelOf } from './wheel';

const random = pseudoRandom(1);
/**
 * Moves the values of the generator from -1 to 1 into the range from 0 to 1 that the dice work
 * with. All tests that use these dice share their state, so one more draw in an early test changes
 * what later ones get.
 */
const dice = new Dice(() => (random() + 1) / 2);
const sum = (values: readonly number[]) => values.reduce((all, value) => all + value, 0);
/**
 * Of the products that the wheel tries as factors, 970, 1010 and 799,990 can be divided only by 2,
 * 5 and 10, which leaves few ways to split them.
 */
const scores = [800, 970, 1010, 12_000, 799_990, 48_000_000];

test.each(scores)('a wheel stops at numbers whose product is %i, and its rings contain them', (score) => {
  for (let i = 0; i < 50; i++) {
    // `wheelOf` returns 21 numbers: four stops, five scores and three times four factors. Reading
    // them back with the client's own function also checks that both sides agree on this order.
    const { stops, values } = readRings({ params: wheelOf(score, dice), score });
    expect(stops.reduce((product, stop) => product * stop, 1)).toBe(score);
    expect(values.map((ring, i) => [ring.length, ring.includes(stops[i] ?? 0)])).toEqual([
      [5, true],
      [4, true],
      [4, true],
      [4, true],
    ]);
  }
});

test.each(scores)('elixirs add up to %i, and so do the cards before the second joker', (score) => {
  for (let i = 0; i < 200; i++) {
    // Rounded shares rarely add up by themselves. The last one takes what remains, and this holds
    // the sum to the exact score.
    expect(sum(sharesOf(score, 5, dice))).toBe(score);
    const params = cardsOf(score, dice);
    // The parameters are a flat list in which each outcome is followed by its coins: [1, 300, 3,
    // 0] becomes [[1, 300], [3, 0]]. Odd places are dropped, as they have been taken along with
    // the place before them.
    const cards = params.flatMap((outcome, place) => (place % 2 ? [] : [[outcome, params[place + 1] ?? 0] as const]));
    const last = cards.findLastIndex(([outcome]) => outcome === 3);
    // Ends before the second joker, so its coins and those of later cards are left out of the sum,
    // while the first joker is still among these cards.
    const paid = cards.slice(0, last).map(([, coins]) => coins);
    expect([cards.length, cards.filter(([outcome]) => outcome === 3).length, sum(paid)]).toEqual([12, 2, score]);
    // `paid` starts at the same card as `cards`, so a place means the same card in both. The first
    // joker is left out because it may bring nothing.
    expect(Math.min(...paid.filter((_, place) => cards[place]?.[0] !== 3))).toBeGreaterThan(0);
  }
});

test.each(['guesses', 'guesses twice', 'guesses another box', 'leaves', 'thinks too long'])(
  'a surprise box pays once when its catcher %s',
  (how) => {
    const { table, pass, sit } = openTable({ room: 102 });
    const { seat, account, hear } = sit({ Score: 1000 });
    const [fish] = table.sea.send(kinds.get(550) as NonNullable<ReturnType<typeof kinds.get>>, table.clock.now());
    if (fish) table.catches.settle('GameCrash', seat, fish, 100, 50, []);
    const level = hear('LuckBoxDeadInfoResp')[0]?.luckBoxCfg[2];
    const best = level?.Award.find(({ Score }) => Score === 5000);
    // The code ties a guess to one box. With '0' in its place the guess must be ignored, and the
    // box pays when time runs out.
    const guess = { OnlyOpCode: level?.OnlyCode, LevelID: 3, ID: best?.ID };
    // The catch is worth 100 * 50 = 5000, but it is announced with a score of 0 and leaves the
    // purse alone until the box is settled.
    expect([hear('GameCrash')[0]?.DeadInfo[0]?.Score, account.profile.Score]).toEqual([0, 1000]);
    if (how === 'leaves') table.leave(seat);
    else if (how === 'thinks too long') pass(205);
    else table.catches.boxes.guess(seat, how === 'guesses another box' ? { ...guess, OnlyOpCode: '0' } : guess);
    if (how === 'guesses twice') table.catches.boxes.guess(seat, guess);
    // Waits once more in every case: a box that was still open after a guess or after the player
    // left would pay a second time here.
    pass(205);
    // The right guess brings the full 5000, and a box that is settled without a valid guess brings
    // half.
    const won = how.startsWith('guesses') && how !== 'guesses another box' ? 5000 : 2500;
    expect(account.profile.Score).toBe(1000 + won);
  },
);

test.each([
  [54, 'turns'],
  [91, 'turns'],
  [92, 'turns twice'],
  [54, 'leaves'],
  [91, 'comes back on another line'],
  [54, 'forgets it'],
])("the dragon girl's wheel of kind %i pays once what it shows when its catcher %s", (kind, how) => {
  const { table, pass, sit } = openTable({ room: 103 });
  const [{ seat, account, hear }, other] = [sit({ Score: 1000, Diamond: 5 }), sit()];
  const [fish] = table.sea.send(kinds.get(kind) as NonNullable<ReturnType<typeof kinds.get>>, table.clock.now());
  if (fish) table.catches.settle('GameCrash', seat, fish, 300, 1000, []);
  expect([hear('GameCrash')[0]?.DeadInfo[0], account.profile.Score]).toMatchObject([{ Type: 19, Score: 0 }, 1000]);
  const { wheels } = table.catches;
  wheels.tellRates(seat);
  const [{ Drakan1, Drakan2, Drakan3 } = {}] = hear('DrakanConfig');
  // Kind 54 has a request of its own, while the others share one that must name the kind.
  const turn = () => (kind === 54 ? wheels.turn(seat) : wheels.turnSuper(seat, { KindID: kind }));
  if (how.startsWith('turns')) turn();
  if (how === 'turns twice') turn();
  if (how === 'leaves') table.leave(seat);
  if (how.startsWith('comes')) table.resume(seat, seat.sitter);
  // Long enough for a wheel that nobody has turned to stop by itself, so that the cases without a
  // turn have a result, too.
  pass(65);
  // Read from the other player, because the catcher may have left the table by now.
  const [told] = other.hear('DrakanResqWheel');
  const countOf = (item: number, Info = told?.Award?.Info) => Info?.find(({ ID }) => ID === item)?.Counts ?? 0;
  const won = countOf(0);
  // The wheel may have brought a chest. It is paid, too, when the player leaves.
  const chest = hear('HuangShiBoxReceiveResq')[0]?.Award?.Info;
  // `TurntableID` counts from 1. The bet is 1000, so a rate of 300 stands for 300,000 gold:
  // 360,000 won, or 260,000 and one warhead counted as 100,000, both give the factor 1.2. Without
  // a result the rate is 0, and the division yields no factor that is allowed.
  const rate = { 54: Drakan1, 91: Drakan2, 92: Drakan3 }[kind]?.DrakanCfg[(told?.TurntableID ?? 0) - 1]?.Rate ?? 0;
  expect(account.profile.Score).toBe(1000 + won + countOf(0, chest ?? []));
  // A warhead replaces some of the gold.
  expect([1, 1.2, 1.3, 1.5, 2]).toContain((won + 100_000 * countOf(10016)) / (rate * 1000));
  expect(other.hear('DrakanResqWheel')).toEqual([]);
});

test.each(['takes it', 'takes it twice', 'leaves', 'forgets it'])(
  'a royal chest pays the best that was drawn, once, when its finder %s',
  (how) => {
    const { table, pass, sit } = openTable({ room: 103 });
    const { seat, account, hear } = sit({ Score: 0, Diamond: 0 });
    const { chests } = table.catches;
    chests.open(seat, 400_000);
    let gold = hear('LongNvHuangShiBoxResp')[0]?.Award?.Info[0]?.Counts ?? 0;
    for (let i = 0; i < 4; i++) chests.replace(seat, { ID: 1 });
    const drawn = hear('HuangShiBoxRandReq');
    // Three draws are granted, and the fourth is refused.
    expect(drawn.map(({ ResCode }) => ResCode)).toEqual([0, 0, 0, 1]);
    // The first offer counts as well, so a player can't lose by drawing again. A draw without a
    // count is taken as 0.
    gold = Math.max(gold, ...drawn.map(({ Count = 0 }) => Count));
    expect(account.profile.Score).toBe(0);
    if (how.startsWith('takes')) chests.take(seat);
    if (how === 'takes it twice') chests.take(seat);
    if (how === 'leaves') table.leave(seat);
    pass(151);
    expect([account.profile.Score, account.profile.Diamond > 0]).toEqual([gold, true]);
  },
);

test.each([
  ['the god of wealth', 350, 20, 'TurnTableResq'],
  ['the dragon', 46, 22, 'TurnTableNSResq'],
] as const)('the wheel of %s pays once what wheel and lamps show together', (_, kind, death, answer) => {
  const { table, pass, sit } = openTable({ room: 103 });
  const [{ seat, account, hear }, other] = [sit({ Score: 0 }), sit()];
  const { wheels, fortunes } = table.catches;
  let won = 0;
  for (let caught = 0; caught < 300; caught++) {
    const [fish] = table.sea.send(kinds.get(kind) as NonNullable<ReturnType<typeof kinds.get>>, table.clock.now());
    if (fish) table.catches.settle('GameCrash', seat, fish, 170, 2000, []);
    // The player turns the first 290 wheels, and the last ten are left until they turn by
    // themselves. The turn after that comes too late in both cases and must bring no second
    // answer.
    if (caught < 290) fortunes.turn(seat, death);
    else pass(61);
    fortunes.turn(seat, death);
    wheels.tellRates(seat);
    const [{ Mammon, MammonAddition, Dragon, DragonAddition } = {}] = hear('DrakanConfig');
    const [{ TurntableID = 0, Additon = 0, Award } = {}, ...further] = hear(answer);
    const rate = (death === 20 ? Mammon : Dragon)?.DrakanCfg[TurntableID - 1]?.Rate ?? 0;
    // The lamps add to the bet on the one wheel and to the rate on the other. With a rate of 100,
    // 500 more on the bet make 100 * 2500 = 250,000, and 20 more on the rate make 120 * 2000 =
    // 240,000.
    const shown = death === 20 ? rate * (2000 + (MammonAddition?.[Additon] ?? 0)) : (rate + (DragonAddition?.[Additon] ?? 0)) * 2000;
    expect([Award?.Info[0]?.Counts, further]).toEqual([shown, []]);
    won += shown;
  }
  // The other player hears of both wheels under the same name, even where the catcher's own answer
  // has another.
  expect([account.profile.Score, other.hear('TurnTableResq').length]).toEqual([won, 300]);
  // The mean win, divided by bet and multiple, must lie within 0.05 of 1.
  expect(won / 300 / 2000 / 170).toBeCloseTo(1, 1);
});

test.each([54, 350])('a player who reconnects is told the own chair before the result of the wheel of kind %i', (kind) => {
  const { table, sit } = openTable({ room: 103 });
  const { seat } = sit();
  const [fish] = table.sea.send(kinds.get(kind) as NonNullable<ReturnType<typeof kinds.get>>, table.clock.now());
  if (fish) table.catches.settle('GameCrash', seat, fish, 170, 2000, []);
  const told: string[] = [];
  table.resume(seat, { ...seat.sitter, send: (name) => told.push(name) });
  // Covers the answers of both kinds of wheel. If none was sent this is -1, and the comparison
  // below fails.
  const wheel = told.findIndex((name) => /^(TurnTable|DrakanResq)/.test(name));
  expect(wheel).toBeGreaterThan(told.indexOf('PlayerSitDown'));
});

test.each([
  ['has shaken it', (table: Table, seat: Seat) => table.catches.trees.end(seat), 0],
  ['leaves', (table: Table, seat: Seat) => table.leave(seat), 0],
  ['forgets it', () => {}, 81],
] as const)('a money tree of the temple pays once, when its catcher %s', (_, ends, seconds) => {
  const { table, pass, sit } = openTable({ room: 114 });
  const { seat, account, hear } = sit({ Score: 0 });
  const [fish] = table.sea.send(kinds.get(2000) as NonNullable<ReturnType<typeof kinds.get>>, table.clock.now());
  if (fish) table.catches.settle('GameCrash', seat, fish, 120, 5000, []);
  expect([hear('GameCrash')[0]?.DeadInfo[0], account.profile.Score]).toMatchObject([{ Type: 30, Score: 600_000, Times: 120 }, 0]);
  ends(table, seat);
  pass(seconds);
  // The tree has paid by now, so ending it once more must not change the purse.
  table.catches.trees.end(seat);
  expect(account.profile.Score).toBe(600_000);
});

test.each([
  ['cards', 750, 102, 'RedundantResp', { Type: AutoDefine.flipFish }],
  ['a furnace', 500, 102, 'AlchemyGainAwardReq', { CurOpCnt: 5, OpMaxCnt: 5, TotalWinScore: 200 }],
  ['a money tree', 2000, 114, 'RedundantResp', { Type: AutoDefine.YaoQianShu }],
] as const)('the table is told when a robot has finished with %s, as clients tell it for their players', (_, kind, room, name, report) => {
  const { table, pass, sit } = openTable({ room, robots: 1 });
  const { hear } = sit();
  const robot = [...table.seats.values()].find(({ isRobot }) => isRobot);
  const [fish] = table.sea.send(kinds.get(kind) as NonNullable<ReturnType<typeof kinds.get>>, table.clock.now());
  if (fish && robot) table.catches.settle('GameCrash', robot, fish, 20, 10, []);
  const end = expect.objectContaining({ ...report, ChairID: robot?.chair });
  // Counts just the reports that have come since the last call: none right after the catch, and
  // one once the robot has had time to finish.
  const told = () => hear(name).filter((one) => end.asymmetricMatch(one)).length;
  const soon = told();
  pass(15);
  expect([soon, told()]).toEqual([0, 1]);
});

test('in the long run, the wheels pay what their fish are worth', () => {
  const { table, sit } = openTable({ room: 103 });
  const { seat, account } = sit({ Score: 0 });
  for (const [kind, worth] of [
    [54, 170],
    [54, 420],
    [91, 230],
  ] as const) {
    account.profile.Score = 0;
    for (let i = 0; i < 4000; i++) {
      table.catches.wheels.offer(seat, worth * 1000, kind, 1000);
      table.catches.wheels.end(seat);
    }
    expect(account.profile.Score / 4000 / 1000 / worth).toBeCloseTo(1, 1);
  }
});

test.each([
  [920, 42, 3, 0],
  [1100, 62, 3, 1],
  [1810, 62, 5, 1],
])('kind %i pays for each of its catches, and is gone after the last one', (kind, death, hits, finales) => {
  const { table, pass, sit } = openTable({ room: 104 });
  const { seat, account, hear } = sit({ Score: 0 });
  const [fish] = table.sea.send(kinds.get(kind) as NonNullable<ReturnType<typeof kinds.get>>, table.clock.now());
  // Catches the same fish again and again, and notes after each catch whether it is still in the
  // sea. The first `false` must be the last entry.
  const lives = Array.from({ length: hits }, () => {
    if (fish) table.catches.settle('GameCrash', seat, fish, 50, 10, []);
    return table.sea.find(fish?.id) !== undefined;
  });
  // A finale pays later than the catch that starts it. Each catch is worth 500, so kind 1810 has
  // paid 2000 of its 2500 here.
  const before = account.profile.Score;
  pass(25);
  expect([lives.indexOf(false), before, account.profile.Score]).toEqual([hits - 1, 500 * (hits - finales), 500 * hits]);
  const told = hear('GameCrash').flatMap(({ DeadInfo = [] }) => DeadInfo.map(({ Type, Params }) => [Type, ...Params.slice(0, 2)]));
  expect(told.slice(0, hits - 1)).toEqual(lives.slice(1).map((_, i) => [death, i + 1, hits]));
});

test.each([1100, 1200, 1400, 1810])('kind %i strikes several times when beaten, and pays in full even if the player leaves', (kind) => {
  const { table, pass, sit } = openTable({ room: 104 });
  const [stays, leaves] = [sit({ Score: 0 }), sit({ Score: 0 })];
  const witness = sit();
  for (const { seat } of [stays, leaves]) {
    // With a single life left, the first catch beats the boss and its strikes begin.
    const [fish] = table.sea.send({ ...kinds.get(kind), lives: 1 } as NonNullable<ReturnType<typeof kinds.get>>, table.clock.now());
    if (fish) table.catches.settle('GameCrash', seat, fish, 300, 10, []);
  }
  pass(3);
  table.leave(leaves.seat);
  pass(25);
  expect([stays, leaves].map(({ account }) => account.profile.Score)).toEqual([3000, 3000]);
  const steps = witness.hear('GhostKingOnDeadResq').filter(({ ChairId }) => ChairId === stays.seat.chair);
  const [last] = steps.slice(-1);
  expect([last?.ShowScoreArray.at(-1), last?.FinalWinScore, last?.UserOut]).toEqual([3000, 3000, undefined]);
  // The scores shown are running totals, so each must be greater than the one before.
  expect(steps.every(({ ShowScoreArray: shown }) => shown.every((score, i) => i === 0 || score > (shown[i - 1] ?? 0)))).toBe(true);
});

test.each([620, 1100, 1400, 1810])('players who sit down while kind %i strikes see it, and know that it is beaten', (kind) => {
  const { table, pass, sit } = openTable({ room: 104, robots: 0 });
  const { seat } = sit();
  const [boss] = table.sea.send(kinds.get(kind) as NonNullable<ReturnType<typeof kinds.get>>, table.clock.now());
  // Changes the fish and not its kind, so the next catch is its last while the kind keeps its full
  // number of lives.
  if (boss) Object.assign(boss.swimmer, { lives: 1 });
  // Seats a newcomer just to read the scene sent on arrival, and frees the chair again. The list
  // is empty once the boss has left the sea.
  const beaten = () => {
    const late = sit();
    table.leave(late.seat);
    const [scene] = late.hear('GameScene');
    return scene?.FishInfo.filter(({ ID }) => ID === boss?.id).map(({ Params: [hit = 0, hits = 0] }) => hits > 0 && hit >= hits);
  };
  const story = [beaten()];
  if (boss) table.catches.settle('GameCrash', seat, boss, 300, 10, []);
  for (const seconds of [2, 30]) {
    pass(seconds);
    story.push(beaten());
  }
  expect(story).toEqual([[false], [true], []]);
});

test('a lady of the palace sinks down and rises before her first strike counts', () => {
  const { table, pass, sit } = openTable({ room: 104 });
  const { seat, hear } = sit();
  const [fish] = table.sea.send({ ...kinds.get(600), lives: 1 } as NonNullable<ReturnType<typeof kinds.get>>, table.clock.now());
  if (fish) table.catches.settle('GameCrash', seat, fish, 300, 10, []);
  const phases = () => hear('GhostKingOnDeadResq').map(({ Params }) => Params[0]);
  pass(3.5);
  const before = phases();
  pass(0.8);
  expect([before, phases()]).toEqual([[0], [1]]);
});

test('players who beat the Rock Star get what his strikes win, and the share of the pool that the reel shows', () => {
  const { table, pass, sit } = openTable({ room: 104 });
  const { seat, account, hear } = sit({ Score: 0 });
  const { star } = poolsOf(table.clock);
  const before = star.coins('sea 4') ?? 0;
  const [fish] = table.sea.send({ ...kinds.get(1100), lives: 1 } as NonNullable<ReturnType<typeof kinds.get>>, table.clock.now());
  if (fish) table.catches.settle('GameCrash', seat, fish, 300, 10_000, []);
  // The share leaves the pool with the catch itself, before the strikes have been shown.
  expect(before - (star.coins('sea 4') ?? 0)).toBeGreaterThan(before * 0.0099);
  pass(25);
  const [{ Score = 0, CfgMul = 0, ShowPoolVal = 0 } = {}] = hear('GhostKingReturnScoreResp');
  // The share is a percentage of the pool as it was before the catch: 5 per cent of 1,000,000
  // would be 50,000.
  expect([ShowPoolVal, Score]).toEqual([before, Math.floor((before * CfgMul) / 100)]);
  expect(account.profile.Score).toBe((hear('GhostKingOnDeadResq').at(-1)?.FinalWinScore ?? 0) + Score);
});

test.each([
  ['the monkey king strikes ten times', 4300, 2, 10],
  ["the bull king's axe falls once", 4000, 3, 1],
])('%s, and the fish that die are paid out of his worth', (_how, kind, type, strikes) => {
  const { table, pass, sit } = openTable({ room: 114 });
  const { seat, hear } = sit();
  const before = seat.purse.amount;
  pass(20);
  const [hero] = table.sea.send(kinds.get(kind) as NonNullable<ReturnType<typeof kinds.get>>, table.clock.now());
  table.catches.strikes.strike(seat, type);
  // Strikes asked for before the hero is caught have no effect.
  expect(hear('WestBossKillFish')).toEqual([]);
  if (hero) table.catches.settle('GameCrash', seat, hero, 800, 10, []);
  // Asks far more often than is allowed, and with a second type, so that the limit on strikes is
  // what decides their number.
  for (let i = 0; i < 15; i++) for (const asked of [1, type]) table.catches.strikes.strike(seat, asked);
  const struck = hear('WestBossKillFish');
  const won = [...hear('GameCrash'), ...struck].flatMap(({ DeadInfo }) => DeadInfo.map(({ Score = 0 }) => Score));
  expect(struck).toHaveLength(strikes);
  expect(won.length).toBeGreaterThan(5);
  // The hero is worth 800 * 10 = 8000, which his own catch and all fish struck may not exceed
  // together.
  expect(sum(won)).toBeLessThanOrEqual(8000);
  expect(seat.purse.amount - before).toBe(sum(won));
});

test('the reels of a golden pig show no more than it is worth, and gods of wealth only for a share of its pool', () => {
  // The place is the symbol. Symbols of a pig start at 2, so the first two places are never worth
  // anything.
  const multiples = [0, 0, 20, 30, 50, 80, 100];
  for (let i = 0; i < 500; i++) {
    // From 100 to 499. The cheapest combination is 20 + 20 + 30 = 70, as 222 counts double and
    // brings 120, so something always fits.
    const worth = 100 + Math.floor(dice.random() * 400);
    const reels = pigReels(worth, dice);
    const symbols = [...`${reels.symbols}`].map(Number);
    const doubled = new Set(symbols).size === 1 ? 2 : 1;
    expect(reels.worth).toBe(doubled * sum(symbols.map((symbol) => multiples[symbol] ?? 0)));
    expect([reels.worth > 0, reels.worth <= worth, symbols.includes(1)]).toEqual([true, true, false]);
  }
  // 20 and 60 are the lowest percentages that bring two and three gods.
  expect([5, 20, 60].map((percent) => [...`${wealthReels(percent, dice)}`].filter((symbol) => symbol === '1').length)).toEqual([1, 2, 3]);
});

test('a treasure bowl tells once that the next catch will empty it', () => {
  const { table, sit } = openTable({ room: 103 });
  const { seat, hear } = sit();
  const [bowl] = table.sea.send(kinds.get(1300) as NonNullable<ReturnType<typeof kinds.get>>, table.clock.now());
  const told = [];
  while (bowl && table.sea.find(bowl.id)) {
    table.catches.settle('GameCrash', seat, bowl, 40, 10, []);
    told.push(hear('FishInfoChangeResp').map(({ FishInfo }) => [FishInfo?.ID, FishInfo?.Type]));
  }
  // The news comes with the last catch but one, and the catch that empties the bowl adds none.
  expect(told.slice(-3)).toEqual([[], [[bowl?.id, 46]], []]);
});
