import { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import { FuncCfg } from '../../../data/FuncCfg';
import { getRealFishKindId } from '../../../data/room/fishKinds';
import { GameSceneData } from '../../../data/room/GameSceneData';
import { AudioManager } from '../../../GameUtils/AudioManager';
import type { DeadFish, HighEffects, Part, Room } from '../room/parts';
import { Payout } from './Payout';
import { placeOfCatch } from './placeOfCatch';

/** Coins, numbers and items that fly to a seat, and banners. */
export class ModuleEffectLayer extends Component implements Part, Pick<HighEffects, 'plates' | 'onFishDead'> {
  /** What is copied for every catch: the own number in gold, others' in silver, and a coin. */
  gold!: Node;
  silver!: Node;
  coin!: Node;
  /** From the back to the front. */
  numbers!: Node;
  plates!: Node;
  coins!: Node;

  protected room!: Room;
  private payout!: Payout;

  join(room: Room): void {
    this.room = room;
  }

  override onLoad(): void {
    this.payout = new Payout(this, this.room.seats);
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
}
