import type { ItemStrip } from '#common/forms/ItemStrip';
import type { Rows } from '#common/forms/Rows';
import { Mgr } from '#common/Mgr';
import { WinBase } from '#common/windows/WinBase';
import { FuncCfg } from '#data/FuncCfg';
import { PlayerRecord } from '#data/PlayerRecord';
import { StepPaymentData } from '#data/StepPaymentData';
import type { Skeleton } from '#engine/animation/Skeleton';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import { shortNumber } from '#GameUtils/numbers';
import { i18nMgr } from '#i18n/i18nMgr';
import { say } from '#i18n/say';
import type { RoomRow } from '#rules/Tables';
import { dressGate } from './dressGate';
import type { ShownFish } from './SeaFish';

/** Where everybody may go. */
const lowestCannon = 10;
/** Tabs of the shop: cannons step by step, and once all steps are bought, diamonds. */
const [steps, diamonds] = [6, 2];

/** What a sea is: its fish and what they are worth, what can be won there, and what it asks of the player. */
export class Win1CrabInfo extends WinBase {
  readonly gate!: Skeleton;
  readonly titleImg!: Node;
  readonly about!: Label;
  readonly fish!: Rows<ShownFish>;
  readonly prizes!: ItemStrip;
  readonly condition!: Label;
  /** "open" or "closed". */
  readonly state!: Faces;

  setWinInfo(id: number): void {
    const room = FuncCfg.getFishExplain(id);
    if (!room) return;
    dressGate(this.gate, this.titleImg, room);
    say(this.about, room.desc);
    this.fish.fill(room.fish_show);
    this.prizes.fill(room.prize_show);
    this.condition.string = `${i18nMgr._getLabel('game_768')}:\n${conditionOf(room)}`;
    this.state.shown = PlayerRecord.Cannon() < room.MinCannon ? 'closed' : 'open';
  }

  onUnLockBtnClicked(): void {
    Mgr.showShop(StepPaymentData.isHidePaymentEntrance() ? steps : diamonds);
  }
}

/** Whoever has the cannon for it reads how much gold it takes. */
function conditionOf({ MinCannon, MinScoreLimit }: RoomRow): string {
  if (MinCannon === lowestCannon) return i18nMgr._getLabel('game_438');
  const hasCannon = PlayerRecord.Cannon() >= MinCannon;
  if (hasCannon && MinScoreLimit > 0) return `${i18nMgr._getLabel('CfgItem1410')} ≥ ${shortNumber(MinScoreLimit)}`;
  return `${i18nMgr._getLabel('game_122')} ≥ ${MinCannon}`;
}
