import { type Account, kept } from '../../accounts/Account';
import { earn } from '../../accounts/purse';
import { followDeeds } from '../../deeds';
import { addPoints } from '../../keptForRooms/rankPoints';
import { pointsFor } from '../../measures';
import { gifts, leastVip } from './catalogue';

/** With the smallest cannon, a catch that wins so many times its price brings one pearl. */
const WORTH = 20;

const mine = kept('pearls', () => ({ part: 0, won: 0 }));

followDeeds(({ account, clock }, deed) => {
  if (deed.what !== 'catch') return;
  const pearls = mine(account);
  const more = pointsFor(deed, WORTH, pearls);
  pearls.won += more;
  earn(account, 'FishScore', more);
  addPoints(account, 'pearls', more, clock.now());
});

/**
 * To be called when a player leaves a room. Tells how many pearls were won there. Clients then ask whether to go to the gift shop, so the
 * number is 0 if the player can't buy anything there yet.
 */
export function takeOut(account: Account): { FishScore: number; VarFishScore: number } {
  const { FishScore, Score, VipLevel } = account.profile;
  const pearls = mine(account);
  const { won } = pearls;
  pearls.won = 0;
  const isEnough = gifts.some(
    (gift) => gift.price.pearls && gift.price.pearls <= FishScore && (gift.price.gold ?? 0) <= Score && leastVip(gift) <= VipLevel,
  );
  return { FishScore, VarFishScore: isEnough ? won : 0 };
}
