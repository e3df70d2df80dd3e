import { ChargeKind } from '#rules/ChargeKind';
import { lovePacks, loveStages, TRIAL_PACK } from '#rules/love';
import { isAmong, usualRooms } from '#rules/rooms';
import type { Someone } from '../../accounts/Account';
import { keptFor } from '../../accounts/keptToday';
import { calendarOf } from '../../calendar';
import type { Feature } from '../../Feature';
import type { Player } from '../../Player';
import { tablesOf } from '../../room/Tables';
import { sellGoods } from '../shop/goods';
import { timesBought } from '../shop/limits';

const limit = { times: 1, each: 'love' } as const;

/** How far a player is in the lovers' trial: the stage, the fate reached in it, what was done for its tasks, and the claimed tasks. */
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

/** Whether the player has bought the pack that opens the trial. */
export const hasTrial = (player: Someone): boolean => isBought(player, TRIAL_PACK);
export const isOnTrial = (player: Someone): boolean => calendarOf(player.clock).isOpen('love') && hasTrial(player);

/** Whether the player is in a room where clients show that the trial begins. */
const seesOpening = (player: Player) => isAmong(usualRooms(2, 3, 4), tablesOf(player.world).placeOf(player)?.table.room ?? {});

/** Tells a player what the feast sells, and whether the trial is complete. When the feast is over, it counts as complete. */
export function tellLove(player: Player): void {
  const runs = calendarOf(player.clock).isOpen('love');
  const trial = trialOf(player);
  if (isOnTrial(player) && !trial.hasBegun) {
    // Elsewhere, clients may forget this before they can show it. So it is sent again until the player is there.
    trial.hasBegun = seesOpening(player);
    player.send('SCQiXiChuangGuanRed', { ShowCG: true });
  }
  const GiftInfo = runs ? lovePacks.map(({ goods }) => ({ GoodsId: goods, IsBuy: isBought(player, goods) })) : [];
  player.send('SCGetQiXiGift', { IsComplete: !runs || trial.level > loveStages.length, GiftInfo });
}

/** The packs of the lovers' feast. One of them opens a trial. */
export default { messages: { SCGetQiXiGift: tellLove } } satisfies Feature;
