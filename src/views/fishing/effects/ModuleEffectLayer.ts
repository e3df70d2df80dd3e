import type { Skeleton } from '#engine/animation/Skeleton';
import { Component } from '#engine/Component';
import type { Point } from '#engine/Matrix';
import type { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { FuncCfg } from '../../../data/FuncCfg';
import { getRealFishKindId } from '../../../data/room/fishKinds';
import { GameSceneData } from '../../../data/room/GameSceneData';
import type { BossRow } from '../../../data/rows/rooms';
import { AudioManager } from '../../../GameUtils/AudioManager';
import type { DeadFish, HighEffects, Part, Room } from '../room/parts';
import type { ModuleBossComing } from './ModuleBossComing';
import { Payout } from './Payout';
import { placeOfCatch } from './placeOfCatch';

/** Bosses with an entrance of their own, and with a pool that stands on the banner. */
const whiteTiger = 'baihu';
const goldenPig = 'jinzhujiangchi';

/** Coins, numbers and items that fly to a seat, and banners. */
export class ModuleEffectLayer extends Component implements Part, Pick<HighEffects, 'plates' | 'onFishDead' | 'onBossComing'> {
  /** What is copied for every catch: the own number in gold, others' in silver, and a coin. */
  gold!: Node;
  silver!: Node;
  coin!: Node;
  /** From the back to the front. */
  numbers!: Node;
  plates!: Node;
  coins!: Node;

  /** The screen's edge flashes red. */
  warning!: Skeleton;
  bossComing!: ModuleBossComing;

  protected room!: Room;
  private payout!: Payout;

  join(room: Room): void {
    this.room = room;
  }

  override onLoad(): void {
    this.payout = new Payout(this, this.room.seats);
    this.bossComing.layUnder(this.room.control.cont);
    this.warning.onEnd = () => {
      this.warning.node.active = false;
    };
  }

  override update(dt: number): void {
    this.payout.update(dt);
  }

  onFishDead(dead: DeadFish, quiet = false): void {
    const { KindID = 0, Type = 0, ID = 0, ownerChairId: chair, Score = 0 } = dead;
    const row = FuncCfg.getFishCfg(getRealFishKindId(KindID, Type));
    const isOwn = GameSceneData.isOwnChair(chair);
    this.payout.show(placeOfCatch(this.room.fish, ID), chair, Score, row);
    if (quiet) return;
    if (isOwn && row?.coin_audio) AudioManager.sound(AudioManager.GAME_SFX.jinbidiaoluo);
    if (!row || row.shake === 1) this.room.control.shakeScreenAct();
  }

  onBossComing(row: BossRow): void {
    if (row.BossName === whiteTiger) return;
    this.warning.node.active = true;
    this.warning.node.position = this.middle;
    this.bossComing.node.position = this.middle;
    this.warning.setAnimation(0, 'animation');
    this.bossComing.playAni(row, row.BossName === goldenPig ? this.room.control.glodpigScore : 0);
  }

  private get middle(): Point {
    return this.node.convertToNodeSpace({ x: stage.width / 2, y: stage.height / 2 });
  }
}
