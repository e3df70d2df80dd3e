/*
 * Plays through a visit of the dragon king, from countdown to catch, and then a paid call, with
 * `pass` moving the table's time on. Three players start alike but differ in offer and in when
 * they leave, so their coins show which rule applied. The second test uses its own clock to cross
 * the end of a week.
 */
import { expect, it } from 'vitest';
import { kingsRound } from '#rules/dragonKing';
import { GreatFish } from '#rules/GreatFish';
import { tellDeed } from '../../deeds';
import { kingsCoins } from '../../keptForRooms/kingsCoins';
import { openTable } from '../../testing/openTable';
import { type Kind, kinds } from '../balance/tables';

const price = 10_000;
const bag = 7024;

it('the dragon king comes in time, and gives coins for shots, for the catch, and to warriors who have stayed', () => {
  const { table, pass, sit } = openTable({ room: 104 });
  const { clock } = table;
  const profile = { Score: 1e9, Cannon: price, Diamond: 60 };
  const [anna, bert, cleo] = [sit(profile), sit(profile), sit(profile)];
  // Only an offer makes a shooter a warrior, so Anna gets no dividend.
  for (const { account } of [bert, cleo]) tellDeed({ account, clock }, { what: 'buy', goods: bag, price: 6 });
  expect(anna.hear('onHyperionLeftTimeResp')).toMatchObject([{ FishType: 23, LeftTime: 120 }]);
  const king = () => table.sea.all().find(({ swimmer }) => swimmer.kind.kind === 58);
  for (let waited = 0; !king() && waited < 200; waited++) pass(1);
  const fish = king();
  if (!fish) throw new Error('he has not come');

  for (const { seat } of [anna, bert, cleo]) for (let i = 0; i < 10; i++) table.dragonKing.hit(seat, fish, price);
  pass(2);
  expect(anna.hear('onHyperionScoreResp').at(-1)).toMatchObject({ HyperionScore: 5000 });
  table.leave(cleo.seat);
  table.catches.pay('GameCrash', anna.seat, fish, 1000, price);
  // Ten shots bring 10 × 500 = 5000 coins each. Of Anna's 10,000,000 gold, 9,000,000 bring 450,000
  // coins; Bert gets half as many, and Cleo none because she left before the catch.
  const coinsOf = ({ account }: typeof anna) => kingsCoins({ account, clock });
  // Nine tenths of the gold are paid by a special game, which also brings the coins.
  expect([coinsOf(anna), coinsOf(bert), coinsOf(cleo)]).toEqual([455_000, 230_000, 5000]);
  expect(anna.hear('onHyperionHarmResq')).toMatchObject([{ Info: [{ ChairID: bert.seat.chair, DayExtraScore: 225_000 }] }]);
  pass(2);
  expect(anna.hear('onHyperionLeftTimeResp').at(-1)?.LeftTime).toBeGreaterThan(kingsRound - 5);

  table.sea.sendBoss(kinds.get(GreatFish.FallenAngel) as Kind, clock.now());
  table.dragonKing.call(anna.seat);
  expect([coinsOf(anna), anna.account.profile.Diamond, king() !== undefined]).toEqual([505_000, 10, true]);
  // The king is already there, which is checked before payment, so Bert keeps his diamonds.
  expect(() => table.dragonKing.call(bert.seat)).toThrow();
  expect(bert.account.profile.Diamond).toBe(60);
});

it('the dragon king’s coins are lost at the end of the week, but not those that came after it', () => {
  let now = new Date(2026, 5, 7, 23).getTime();
  const { account } = openTable().sit({}, { 10186: 300 });
  const owner = { account, clock: { now: () => now } } as Parameters<typeof kingsCoins>[0];
  expect(kingsCoins(owner)).toBe(300);
  now += 2 * 3600_000;
  account.features.bag = { ...(account.features.bag as object), items: { 10186: 340 } };
  // It is now Monday, so 340 - 300 = 40 remain, and a second reading mustn't deduct again.
  expect([kingsCoins(owner), kingsCoins(owner)]).toEqual([40, 40]);
});
