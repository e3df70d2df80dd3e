import { ChargeKind } from '#rules/ChargeKind';
import { lovePacks, loveStages, TRIAL_PACK, trialRooms } from '#rules/love';
import { isAmong } from '#rules/rooms';
import type { Someone } from '../../accounts/Account';
import { keptFor } from '../../accounts/keptToday';
import { calendarOf } from '../../calendar';
import type { Feature } from '../../Feature';
import type { Player } from '../../Player';
import { tablesOf } from '../../room/Tables';
import { sellGoods } from '../shop/goods';
import { timesBought } from '../shop/limits';

const limit = { times: 1, each: 'love' } as const;

/** How far a player is in the lovers' trial: the stage, its fate, what was done there, and the tasks that have paid. */
export const trialOf = keptFor('love', () => ({
  level: 1,
  fate: 0,
  done: {} as Record<string, number>,
  claimed: [] as number[],
  hasBegun: false,
}));

sellGoods((id) => {
  const pack = lovePacks.find(({ goods }) => goods === id);
  return pack && { items: pack.awards, kind: ChargeKind.Love, limit };
});

const isBought = (player: Someone, goods: number) => timesBought(player, goods, limit) > 0;

/** Its great pack opens the trial, while the feast runs. */
export const hasTrial = (player: Someone): boolean => isBought(player, TRIAL_PACK);
export const isOnTrial = (player: Someone): boolean => calendarOf(player.clock).isOpen('love') && hasTrial(player);

const isInTrialSea = (player: Player) => isAmong(trialRooms, tablesOf(player.world).placeOf(player)?.table.room ?? {});

/** When the feast is over, all of it is done. */
export function tellLove(player: Player): void {
  const runs = calendarOf(player.clock).isOpen('love');
  const trial = trialOf(player);
  if (isOnTrial(player) && !trial.hasBegun) {
    // Clients show it in its own sea only: until then they are told again, for they may have forgotten it.
    trial.hasBegun = isInTrialSea(player);
    player.send('SCQiXiChuangGuanRed', { ShowCG: true });
  }
  const GiftInfo = runs ? lovePacks.map(({ goods }) => ({ GoodsId: goods, IsBuy: isBought(player, goods) })) : [];
  player.send('SCGetQiXiGift', { IsComplete: !runs || trial.level > loveStages.length, GiftInfo });
}

/** What the lovers' feast sells, and whether its trial is still to be done. */
export default { messages: { SCGetQiXiGift: tellLove } } satisfies Feature;
