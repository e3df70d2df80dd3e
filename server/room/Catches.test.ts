/*
 * Plays at a test table and compares what the messages told a player with what the account holds,
 * so a reward that is paid but not told, or told but not paid, fails. The second test settles a
 * catch directly and reads the answer.
 */
import { expect, it } from 'vitest';
import { bag } from '../accounts/bag';
import { openTable } from '../testing/openTable';

it('items that fall from catches or come with levels reach the player, who is told of each', () => {
  const { table, pass, sit } = openTable();
  const anna = sit({ Score: 100_000 }, {});
  for (let shot = 0; shot < 4000; shot++) {
    const fish = table.sea.inView(table.clock.now());
    table.guns.fire(anna.seat, { BulletID: [3] });
    table.guns.hit('GameCrash', anna.seat, { BulletID: 3, FishID: fish[shot % fish.length]?.id });
    if (shot % 6 === 0) pass(1);
  }
  // Until then beaten bosses have struck, and games that nobody plays have ended.
  pass(70);
  // Messages before the end of a game count as 0, so its win enters the sum once.
  const games = anna.hear('SpecialGameRespX').map(({ GameOver, GameScore = 0 }) => (GameOver ? GameScore : 0));
  const finales = anna.hear('GhostKingOnDeadResq').filter(({ ShowScoreArray: shown, FinalWinScore }) => shown.at(-1) === FinalWinScore);
  const catches = anna.hear('GameCrash').filter(({ DeadInfo = [] }) => DeadInfo.length > 0);
  const levels = anna.hear('UserLevelUpResp');
  const told: Record<number, number> = {};
  // A beaten great boss tells its fallen items in DropPropResp and not in DeadInfo, so adding both
  // counts nothing twice.
  for (const { ID = 0, Counts = 0 } of [
    ...catches.flatMap(({ DeadInfo }) => DeadInfo.flatMap(({ Prop }) => Prop?.Info ?? [])),
    ...anna.hear('DropPropResp').flatMap(({ Prop }) => Prop?.Info ?? []),
    ...levels.flatMap(({ Award }) => Award),
  ]) {
    told[ID] = (told[ID] ?? 0) + Counts;
  }
  const { profile } = anna.account;
  // Item 2 is kept in the profile, not in the bag.
  expect({ 2: profile.Lottery, ...bag(anna.account).items }).toEqual(told);
  expect(catches.findLast(({ Lottery }) => Lottery)?.Lottery).toBe(profile.Lottery);
  // On average one stone falls for a worth of fifty.
  expect(told[10104]).toBeGreaterThan(50);
  expect(levels.length).toBeGreaterThan(2);
  expect(levels.at(-1)?.Level).toBe(profile.Level);
  const scores = [
    ...games,
    ...catches.flatMap(({ DeadInfo }) => DeadInfo.map(({ Score = 0 }) => Score)),
    ...finales.map(({ FinalWinScore = 0 }) => FinalWinScore),
  ];
  const won = scores.reduce((sum, score) => sum + score, 0);
  // The 4000 shots at 10 each take 40,000 of the initial 100,000.
  expect(profile.Score).toBe(100_000 - 4000 * 10 + won);
});

it('the answer to a hit says how many bullets a new player still needs for a draw', () => {
  const { table, pass, sit } = openTable({ robots: 0 });
  const { seat, hear } = sit({ Score: 1000, Cannon: 50 });
  pass(5);
  seat.multiple = 50;
  table.guns.fire(seat, { BulletID: [3] });
  const [fish] = table.sea.inView(table.clock.now());
  // Without a fish in view nothing is settled, and the expectation fails on undefined.
  if (fish) table.catches.settle('GameCrash', seat, fish, 2, 50, []);
  expect(hear('GameCrash')[0]?.LeftBullets).toBe(199);
});
