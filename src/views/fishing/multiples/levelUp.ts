import { BagData } from '#data/BagData';
import { PlayerRecord } from '#data/PlayerRecord';
import { GameSceneData } from '#data/room/GameSceneData';
import { AudioManager } from '#GameUtils/AudioManager';
import type { ResponseOf } from '#proto/messages';
import { ItemId } from '#rules/ItemId';

/** Books what the player gets for reaching a new level. */
export function onUserLevelUp({ UserID, Level, Diamond, Lottery, Award }: ResponseOf<'UserLevelUpResp'>): void {
  const own = GameSceneData.getUserChairId();
  if (UserID !== PlayerRecord.UserID() || own === null) return;
  if (Level) {
    GameSceneData.updatePlayerLevel(own, Level);
    AudioManager.sound(AudioManager.GAME_SFX.levelUp);
  }
  if (Diamond) GameSceneData.updatePlayerDiamond(own, Diamond);
  if (Lottery) GameSceneData.updatePlayerLottery(own, Lottery);
  // If the message contains the new total of diamonds or tickets, the award is already part of it.
  const totals: Readonly<Record<number, number | undefined>> = { [ItemId.Diamonds]: Diamond, [ItemId.Tickets]: Lottery };
  for (const { ID = 0, Counts = 0, Expire } of Award) {
    if (ID > ItemId.Tickets) BagData.addItemCnt(ID, Counts, Expire);
    else if (!totals[ID]) GameSceneData.addPlayerInfosWithPandora(own, ID, Counts);
  }
}
