import { ErrorCodeType } from '#proto/ErrorCodeType';
import { ItemId } from '#rules/ItemId';
import type { Someone } from '../../accounts/Account';
import { keptFor } from '../../accounts/keptToday';
import { type Gift, give } from '../../give';
import { Refusal } from '../../Refusal';
import { mailsLeftovers } from './leftovers';
import { ownActivity } from './owners';
import { progressIn } from './progress';
import { waitsIn } from './redDots';

/** The gold and diamonds for each VIP level, starting with 1. */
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

/** The VIP level whose gift the player has claimed, or 0 if none was claimed yet. */
const taken = keptFor('vipGift', () => ({ level: 0 }));

waitsIn('vipGift', (player) => player.account.profile.VipLevel > 0 && taken(player).level === 0);

// The gift is mailed only to players who came while the activity ran.
mailsLeftovers('vipGift', (who) => (taken(who).level || !progressIn('vipGift', who).value ? [] : take(who)));

/** One gift for each VIP player while the activity runs. With a higher VIP level it is larger. */
ownActivity('vipGift', {
  info: (player) => gifts.map((_, i) => ({ Value: i + 1, Award: awardsOf(i + 1), IsGot: i + 1 === taken(player).level })),
  award(player) {
    if (player.account.profile.VipLevel < 1) throw new Refusal(ErrorCodeType.Retry);
    if (taken(player).level) throw new Refusal(ErrorCodeType.Happy_Bomb_Got);
    return give(player, take(player));
  },
});

function take(who: Someone): Gift[] {
  const level = Math.min(who.account.profile.VipLevel, gifts.length);
  taken(who).level = level;
  return awardsOf(level);
}

function awardsOf(level: number): Gift[] {
  const [gold, diamonds] = gifts[level - 1] ?? [];
  return gold && diamonds
    ? [
        [ItemId.Gold, gold],
        [ItemId.Diamonds, diamonds],
      ]
    : [];
}
