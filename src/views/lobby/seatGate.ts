/*
 * Compares the player's VIP level, cannon and gold with the limits in the server's configuration
 * of a room, and stops at the first one that isn't met. A room without a configuration is refused
 * before anything else.
 */
import { refuse } from '#common/navigation/rooms';
import { GameServiceOptionData } from '#data/GameServiceOptionData';
import { PlayerRecord } from '#data/PlayerRecord';
import { StepPaymentData } from '#data/StepPaymentData';
import { i18nMgr } from '#i18n/i18nMgr';
import type { RoomRow } from '#rules/Tables';

/** Whether the player may choose a table in this room. If not, shows the first reason. */
export function maySit({ GameName, Level }: Pick<RoomRow, 'GameName' | 'Level'>): boolean {
  const server = GameServiceOptionData.getSerConf(GameName, Level);
  if (!server) return refuse('tip_37');
  // A limit that is left out becomes 0. For the minimums this excludes nobody, but a maximum of 0
  // has to be skipped explicitly below.
  const { MinVipLimit = 0, MinCannon = 0, MinScoreLimit = 0, MaxScoreLimit = 0 } = server;
  const gold = PlayerRecord.Score();
  // Too low a VIP level leads to the recharge dialog instead of a plain message.
  if (MinVipLimit > PlayerRecord.VipLevel()) {
    StepPaymentData.openRechargeShow('tip_39');
    return false;
  }
  if (MinCannon > PlayerRecord.Cannon()) return refuse(i18nMgr._getLabel('tip_40') + MinCannon);
  if (MinScoreLimit > gold) return refuse('tip_41', MinScoreLimit);
  // Both bounds are inclusive: with 5,000 and 90,000 as limits, exactly 90,000 gold still passes.
  if (MaxScoreLimit > 0 && gold > MaxScoreLimit) return refuse('game_339', MaxScoreLimit);
  return true;
}
