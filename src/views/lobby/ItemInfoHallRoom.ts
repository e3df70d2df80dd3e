import type { NumericScrolling } from '#common/counters/NumericScrolling';
import { RecodeData } from '#data/RecodeData';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { shortNumber } from '#GameUtils/numbers';
import { RoomCard } from './RoomCard';

/** The tracking point of level 1. Those of the other levels follow. */
const firstPoint = 77;

/** The gate of one of the usual fishing rooms. */
export class ItemInfoHallRoom extends RoomCard {
  readonly nodeGoldLimit!: Node;
  readonly labGoldLimit!: Label;
  /** Hidden until the server has sent the amount in the room's pool. */
  readonly nodeAward!: Node;
  readonly labAward!: NumericScrolling;

  setData(kind: string, level: number): void {
    this.choose(kind, level);
    this.nodeAward.active = false;
    const { MinCannon = 0, MaxCannon = 0, MinScoreLimit = 0, MaxScoreLimit = 0 } = this.gameCfg ?? {};
    this.labCannonLimit.string = level === 1 ? `＜${MaxCannon}` : `≥${MinCannon}`;
    this.nodeGoldLimit.active = MaxScoreLimit > 0 || MinScoreLimit > 0;
    this.labGoldLimit.string = MaxScoreLimit > 0 ? `＜${short(MaxScoreLimit)}` : `≥${short(MinScoreLimit)}`;
  }

  protected override get limits() {
    return { ...super.limits, MinScoreLimit: this.labGoldLimit, MaxScoreLimit: this.labGoldLimit };
  }

  /** Shows the amount in the room's pool. It grows by itself until the server sends another one. */
  setScorePool(pool: number): void {
    if (pool <= 0) return;
    this.nodeAward.active = true;
    this.labAward.setData(pool);
  }

  override onClickEnterRoom(): void {
    super.onClickEnterRoom();
    if (this.gameName === 'by' || this.gameName === 'cpl') RecodeData.sendRecodeById(firstPoint + this.level - 1);
  }
}

const short = shortNumber;
