import { Component } from '#engine/Component';
import type { Point } from '#engine/Matrix';
import type { FishArrayOut, FishItemInfo } from '../../../../.cache/proto/schema';
import { above } from '../../../GameUtils/above';
import type { Fish, Fishes, Part, Room } from '../room/parts';
import { Arrivals } from './Arrivals';
import type { ModuleFishBase } from './ModuleFishBase';
import { SeaClock } from './SeaClock';
import { Shoal } from './Shoal';

/** All fish of the sea: makes, moves and ends them. */
export class ModuleFishLayer extends Component implements Part, Fishes {
  protected room!: Room;
  private readonly sea = new SeaClock();
  private readonly shoal = new Shoal();
  private readonly arrivals = new Arrivals();
  /** Those who die or leave. */
  private readonly going: ModuleFishBase[] = [];

  join(room: Room): void {
    this.room = room;
  }

  // Coming

  addFish(record: FishItemInfo): void {
    const fish = this.arrivals.make(record, this.sea);
    if (!fish) return;
    fish.swim(this.sea, 0, above.isMirrored());
    this.node.addChild(fish.node);
    this.shoal.all.push(fish);
  }

  addFishGroup({ Info }: FishArrayOut): void {
    for (const record of Info) this.addFish(record);
  }

  addFishSpread({ Info }: FishArrayOut): void {
    for (const record of Info) this.addFish(record);
  }

  addFishArray({ Info }: FishArrayOut): void {
    for (const record of Info) this.addFish(record);
  }

  onSceneInited(list: readonly FishItemInfo[], done: () => void): void {
    for (const record of list) this.addFish(record);
    done();
  }

  // Swimming

  doUpdate(dt: number): void {
    this.sea.step(dt, this.room.control.chkIsBingDong());
    const isTurned = above.isMirrored();
    const { all } = this.shoal;
    for (let i = all.length - 1; i >= 0; i--) {
      const fish = all[i] as ModuleFishBase;
      if (!fish.isLive) this.removeDeadFish(fish);
      else if (!fish.swim(this.sea, dt, isTurned)) this.end(fish);
    }
  }

  slowDown(seconds: number): void {
    this.sea.slowDown(seconds);
  }

  /** The dead go on when the room stands still. */
  override update(dt: number): void {
    const { going } = this;
    for (let i = going.length - 1; i >= 0; i--) {
      const fish = going[i] as ModuleFishBase;
      if (fish.isValid && fish.goOn(dt)) continue;
      going.splice(i, 1);
      fish.node.destroy();
    }
  }

  // Going

  onYuZhenLaiXi(): void {
    this.clearAllFish();
  }

  clearAllFish(): void {
    for (const fish of [...this.shoal.all]) this.end(fish);
  }

  removeDeadFish(fish: Fish): void {
    if (this.shoal.remove(fish as ModuleFishBase)) this.going.push(fish as ModuleFishBase);
  }

  private end(fish: ModuleFishBase): void {
    this.removeDeadFish(fish);
    fish.onDeadSelf();
  }

  setSpecialCallFishToNormal(_id: number): void {}

  // What others ask

  getFishById(id: number): readonly Fish[] {
    return this.shoal.withId(id);
  }

  getAllFishes(): readonly Fish[] {
    return this.shoal.all;
  }

  getFishKindIdById(id: number): number {
    return this.shoal.kindOf(id);
  }

  chkFishIsYiWangDaJin(id: number): boolean {
    return this.shoal.isOldBonus(id);
  }

  chkFishIsNewZhaDan(id: number): boolean {
    return this.shoal.withId(id).some((fish) => fish.chkIsNewZhaDan());
  }

  getNewZhaDan(): number[] {
    return this.shoal.bombed();
  }

  getWholeZuheFish(id: number): readonly Fish[] {
    return this.shoal.combined(id);
  }

  getMaxFishById(): Fish | null {
    return this.shoal.best();
  }

  getAllFishesInScreen(): number {
    return this.shoal.inScreen();
  }

  getWorldPos(id: number): Point {
    return this.shoal.middle((fish) => fish.fishId === id);
  }

  getWorldPosNew(kind: number): Point {
    return this.shoal.middle((fish) => fish.kindId === kind);
  }
}
