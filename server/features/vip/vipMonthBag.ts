import type { AnswerOf } from '#proto/answers';
import { ItemId } from '#rules/ItemId';
import { rewardStates } from '#rules/states';
import { keptThisMonth } from '../../accounts/keptToday';
import { tellDeed } from '../../deeds';
import type { Feature } from '../../Feature';
import { give } from '../../give';
import type { Player } from '../../Player';

/** What can be drawn, and from which VIP level on. */
const awards = [
  { item: ItemId.Gold, count: 100_000, level: 3 },
  { item: ItemId.Diamonds, count: 50, level: 3 },
  { item: ItemId.Lock, count: 10, level: 4 },
  { item: ItemId.Gold, count: 500_000, level: 5 },
  { item: ItemId.NuclearBomb, count: 3, level: 7 },
  { item: ItemId.Gold, count: 2_000_000, level: 9 },
] as const;
/** By how much it can be multiplied, and from which VIP level on. */
const multiples = [
  { times: 1, level: 3 },
  { times: 2, level: 3 },
  { times: 3, level: 5 },
  { times: 4, level: 7 },
  { times: 5, level: 9 },
  { times: 6, level: 11 },
] as const;

/** The states of the month's draw. Players below the first level are told `claimable`, too, because the client leads them to the shop. */
const { claimable, claimed } = rewardStates;

const draws = keptThisMonth('vipMonthBag', () => ({ taken: false }));

/** Once a month, VIP players draw an award and a number by which it is multiplied. */
export default {
  messages: {
    VipMonthBagInfoResp(player) {
      const lock = (VipLevel: number) => ({ VipLevel, UnLockState: Number(player.account.profile.VipLevel >= VipLevel) });
      return {
        GotState: draws(player).taken ? claimed : claimable,
        AwardInfo: awards.map(({ item, count, level }) => ({ Award: { ID: item, Counts: count }, ...lock(level) })),
        MultipleInfo: multiples.map(({ times, level }) => ({ Multiple: times, ...lock(level) })),
      };
    },
    VipMonthBagAwardResp: (player) => draw(player),
  },
} satisfies Feature;

function draw(player: Player): AnswerOf<'VipMonthBagAwardResp'> {
  const { account } = player;
  const mine = draws(player);
  if (mine.taken) return { ResCode: 'taken' };
  const one = <Thing extends { level: number }>(things: readonly Thing[]) =>
    player.dice.pick(things.filter(({ level }) => level <= account.profile.VipLevel));
  const [award, multiple] = [one(awards), one(multiples)];
  if (!award || !multiple) return { ResCode: 'early' };
  mine.taken = true;
  tellDeed(player, { what: 'draw', where: 'vipMonthBag', count: 1 });
  const { item, count } = award;
  give(player, [[item, count * multiple.times]]);
  // The client itself multiplies the award.
  return { ResCode: 'done', Award: { Info: [{ ID: item, Counts: count }] }, Multiple: multiple.times };
}
