import { ErrorCodeType } from '#proto/ErrorCodeType';
import { ItemId } from '#rules/ItemId';
import { give } from '../../give';
import { Refusal } from '../../Refusal';
import { ownActivity } from './owners';
import { keptFor } from './progress';
import { waitsIn } from './redDots';

/** Gold and diamonds for each VIP level, from the first. */
const gifts = [
  [50_000, 5],
  [100_000, 10],
  [200_000, 20],
  [350_000, 30],
  [600_000, 40],
  [1_000_000, 50],
  [1_500_000, 60],
  [2_500_000, 80],
  [4_000_000, 100],
  [6_000_000, 150],
  [8_000_000, 200],
  [10_000_000, 300],
] as const;

/** The VIP level whose gift the player has taken; 0 while it still waits. */
const taken = keptFor('vipGift', () => ({ level: 0 }));

waitsIn('vipGift', (player) => player.account.profile.VipLevel > 0 && taken(player).level === 0);

/** One gift for each VIP player while the activity runs: the higher the level, the larger. */
ownActivity('vipGift', {
  info: (player) => gifts.map((_, i) => ({ Value: i + 1, Award: awardsOf(i + 1), IsGot: i + 1 === taken(player).level })),
  award(player) {
    const mine = taken(player);
    const level = Math.min(player.account.profile.VipLevel, gifts.length);
    if (level < 1) throw new Refusal(ErrorCodeType.Retry);
    if (mine.level) throw new Refusal(ErrorCodeType.Happy_Bomb_Got);
    mine.level = level;
    return give(player, awardsOf(level));
  },
});

function awardsOf(level: number): [id: number, count: number][] {
  const [gold = 0, diamonds = 0] = gifts[level - 1] ?? [];
  return [
    [ItemId.Gold, gold],
    [ItemId.Diamonds, diamonds],
  ];
}
