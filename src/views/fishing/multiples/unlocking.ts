import { wear } from '#common/items/wear';
import { BagData } from '#data/BagData';
import { CannonData } from '#data/CannonData';
import { FuncCfg } from '#data/FuncCfg';
import { PlayerRecord } from '#data/PlayerRecord';
import { RecodeData } from '#data/RecodeData';
import { GameSceneData } from '#data/room/GameSceneData';
import { ownPurse } from '#data/room/ownPurse';
import { StepPaymentData } from '#data/StepPaymentData';
import type { ResponseOf } from '#proto/messages';
import type { AwardItem } from '#rules/AwardItem';
import { ItemId } from '#rules/ItemId';

/** The multiple at which the plain cannon gets its second barrel, and the item that shows the barrel among the awards. */
export const secondBarrel = { multiple: 40, item: ItemId.DoubleBarrel };
const offersFrom = 500;
/** Entries in the list of awards that aren't awards. */
const notAwards = [100, 101];

export interface UnlockStep {
  multiple: number;
  /** The number of stones that are needed, and the number that the player has. */
  need: number;
  have: number;
  /** The gold that the player gets. */
  score: number;
}

/** Returns the next multiple that the player can unlock, or null after the highest one. */
export function nextStep(): UnlockStep | null {
  const multiple = FuncCfg.getNextPaoTimes(PlayerRecord.Cannon());
  if (FuncCfg.chkIsMaxTime(PlayerRecord.Cannon()) || multiple < 0) return null;
  return {
    multiple,
    need: FuncCfg.getNeedDiamond(multiple),
    have: BagData.getItemCnt(ItemId.Stone),
    score: FuncCfg.getUnLockTimeScore(multiple),
  };
}

/**
 * Returns the next multiple to which an offer of the shop leads directly. Returns null for players with low multiples, who have no such
 * offers yet.
 */
export function nextOffer(): number | null {
  const multiple = PlayerRecord.Cannon();
  if (multiple < offersFrom) return null;
  const offered = StepPaymentData.getLastAllData().map(({ gift_desc3 }) => Number(gift_desc3) || 0);
  return offered.sort((a, b) => a - b).find((one) => one > multiple) ?? null;
}

/** Books a multiple that the player has unlocked, with everything that it brings. Returns the awards that must be shown. */
export function bookUnlock({
  UserDiamond,
  AwardScore = 0,
  CannonStone,
  Cannon,
  AwardProp,
  CfgExpireAward,
}: ResponseOf<'UnlockCannon'>): AwardItem[] {
  const awards: AwardItem[] = [];
  if (UserDiamond) GameSceneData.updatePlayerDiamond(GameSceneData.getUserChairId(), UserDiamond);
  if (AwardScore > 0) {
    ownPurse.addScore(AwardScore);
    awards.push({ ID: ItemId.Gold, Counts: AwardScore });
  }
  if (CannonStone !== undefined) BagData.setItemCnt(ItemId.Stone, CannonStone);
  // Some servers leave out numbers that are 0.
  else if (Cannon) BagData.setItemCnt(ItemId.Stone, Math.max(0, BagData.getItemCnt(ItemId.Stone) - FuncCfg.getNeedDiamond(Cannon)));
  if (Cannon) {
    PlayerRecord.setCannon(Cannon);
    RecodeData.sendRecodeByCannon(Cannon, 1);
  }
  for (const [i, { ID = 0, Counts = 0, Expire }] of (AwardProp?.Info ?? []).entries()) {
    if (notAwards.includes(ID) || Counts <= 0) continue;
    awards.push({ ID, Counts, Expire, ShowExpire: CfgExpireAward?.Info[i]?.Expire });
    if (ID === ItemId.Stone && CannonStone !== undefined) continue;
    BagData.addItemCnt(ID, Counts, Expire);
    wear(ID);
  }
  if (Cannon === secondBarrel.multiple) {
    awards.push({ ID: secondBarrel.item, Counts: 1 });
    CannonData.initVipCannon();
  }
  return awards;
}
