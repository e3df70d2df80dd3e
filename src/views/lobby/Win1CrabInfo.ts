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

/** A room that requires only this cannon is open to everybody. */
const lowestCannon = 10;
/** Tabs of the shop: upgrades of the cannon, and diamonds. */
const [steps, diamonds] = [6, 2];

/** Describes a room: its fish and what they are worth, the prizes, and the conditions for entering. */
export class Win1CrabInfo extends WinBase {
  readonly gate!: Skeleton;
  readonly titleImg!: Node;
  readonly about!: Label;
  readonly fish!: Rows<ShownFish>;
  readonly prizes!: ItemStrip;
  readonly condition!: Label;
  /** Says whether the room is open or closed. */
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

/** The condition for entering. Players whose cannon is good enough see how much gold they need. */
function conditionOf({ MinCannon, MinScoreLimit }: RoomRow): string {
  if (MinCannon === lowestCannon) return i18nMgr._getLabel('game_438');
  const hasCannon = PlayerRecord.Cannon() >= MinCannon;
  if (hasCannon && MinScoreLimit > 0) return `${i18nMgr._getLabel('CfgItem1410')} ≥ ${shortNumber(MinScoreLimit)}`;
  return `${i18nMgr._getLabel('game_122')} ≥ ${MinCannon}`;
}
