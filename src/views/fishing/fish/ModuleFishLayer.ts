import type { FishArrayOut, FishItemInfo } from '#cache/proto/schema';
import { loadPrefab } from '#common/res/loading';
import { GameSceneData } from '#data/room/GameSceneData';
import { Component, type ComponentClass } from '#engine/Component';
import type { Point } from '#engine/Matrix';
import { GlobalManager } from '#GameUtils/GlobalManager';
import { GreatFish } from '#rules/GreatFish';
import { FishRole } from '#rules/room/FishRole';
import { OutType } from '#rules/room/OutType';
import { loners, unmoved } from '#rules/room/templeBosses';
import type { BossRow } from '#rules/Tables';
import { guards } from '../bosses/worldBossKinds';
import { prepareShow } from '../prizes/prepareShow';
import type { Fish, Fishes, Part, Room } from '../room/parts';
import { Arrivals } from './Arrivals';
import { BossWatch, rowOf } from './BossWatch';
import { bring } from './bringers';
import { FishTag } from './FishTag';
import type { ModuleFishBase } from './ModuleFishBase';
import { SeaClock } from './SeaClock';
import { Shoal } from './Shoal';
import { letPart, letSpeak } from './voices';

/** Kinds that stay when a formation drives all other fish away. */
const fearless: readonly number[] = [47, 125, 126];
const coupons = 'Prefabs/room/fishCoupons';
const sign = 'Prefabs/room/worthSign';
/** Prefabs of the tags that fish with a multiple or a number of prizes carry while they swim, by kind. */
const tags: Readonly<Record<number, string>> = {
  39: coupons,
  40: coupons,
  41: coupons,
  42: coupons,
  [GreatFish.LanternRay]: coupons,
  [GreatFish.DevouringChest]: 'Prefabs/room/boxScore',
  [GreatFish.LuckyDuck]: 'Prefabs/room/duckTimes',
  [GreatFish.Weaver]: sign,
  [GreatFish.RagingBull]: sign,
};
/** Light that turns behind the crab that brings the laser. */
const rays = 'Prefabs/room/fishRays';
/** Light behind the fish that are special in the temple. */
const templeLight = 'Prefabs/room/templeLight';
const charged = 'Prefabs/room/charged';
const phoneBill = 'Prefabs/room/phoneBill';
/** The highest kind that one net takes together, and the highest that a bomb fish takes. */
const [lastNetted, lastBombed] = [9, 21];

/** All fish of the sea. Creates and moves them, and lets them die or leave. */
export class ModuleFishLayer extends Component implements Part, Fishes {
  protected room!: Room;
  private readonly sea = new SeaClock();
  private readonly shoal = new Shoal();
  private readonly arrivals = new Arrivals(this.sea);
  private bosses!: BossWatch;
  /** Fish that are dying or leaving. */
  private readonly going: ModuleFishBase[] = [];

  join(room: Room): void {
    this.room = room;
    this.bosses = new BossWatch(room, this.shoal);
    room.follow({
      begins: () => this.clearAllFish(),
      changes: (_sea, retained) => this.onChangeScene(retained),
      step: (dt) => this.doUpdate(dt),
    });
  }

  // Fish arrive

  addFish(record: FishItemInfo): void {
    this.sweep();
    const fish = this.arrivals.make(record);
    if (record.OutType === OutType.Called && !GlobalManager.isEnterBackGround) fish?.wait();
    this.add(fish);
    if (fish?.isValid) bring(fish);
  }

  addFishGroup({ Info }: FishArrayOut): void {
    this.sweep();
    for (const record of Info) this.add(this.arrivals.make(record));
  }

  addFishArray(message: FishArrayOut): void {
    this.addFishGroup(message);
  }

  addFishSpread({ Info }: FishArrayOut): void {
    this.sweep();
    for (const fish of this.arrivals.spread(Info)) this.add(fish);
  }

  onSceneInited(list: readonly FishItemInfo[], done: () => void): void {
    const spreads = new Map<string, FishItemInfo[]>();
    for (const record of list) {
      if (record.OutType !== OutType.Spread) {
        this.add(this.arrivals.make(record));
        continue;
      }
      const key = `${record.CircleX} ${record.CircleY} ${record.CreateTime}`;
      spreads.set(key, [...(spreads.get(key) ?? []), record]);
    }
    for (const Info of spreads.values()) this.addFishSpread({ Info });
    // Guards that have no strength left lie there beaten, also for players who join later.
    for (const { ID = 0, KindID = 0, XuanWuHP } of list) if (guards.has(KindID) && !XuanWuHP) this.shoal.withId(ID)[0]?.onDead(-1);
    done();
  }

  /** Called when the show that brings a called fish has ended. */
  setSpecialCallFishToNormal(id: number): void {
    for (const fish of this.shoal.withId(id)) fish.appear();
  }

  private add(fish: ModuleFishBase | null): void {
    if (!fish) return;
    if (!fish.swim(this.sea, 0, GameSceneData.chkIsMirror())) {
      fish.node.destroy();
      return;
    }
    this.node.addChild(fish.node);
    this.shoal.all.push(fish);
    letSpeak(fish, fish.motion.age(this.sea));
    prepareShow(fish.kindId, fish.newType);
    const tag = fish.Times > 0 && tags[fish.kindId];
    if (tag) this.addTag(fish, tag);
    if (fish.kindId === GreatFish.LaserCrab) this.addTag(fish, rays);
    if (fish.newType === FishRole.Temple) this.addTag(fish, templeLight);
    if (fish.newType === FishRole.Charged) this.addTag(fish, charged);
    if (GameSceneData.checkPhoneBillFish(fish.kindId)) this.addTag(fish, phoneBill);
    this.bosses.come(fish, fish.motion.age(this.sea));
  }

  private addTag(fish: ModuleFishBase, path: string): void {
    loadPrefab(path, (prefab) => {
      if (!this.isValid || !fish.isLive) return;
      const tag = prefab.instantiate();
      tag.getComponent(FishTag as ComponentClass<FishTag>)?.show(fish);
      this.node.addChild(tag);
    });
  }

  // Fish swim

  doUpdate(dt: number): void {
    this.sea.step(this.room.items.frozenFor);
    const isTurned = GameSceneData.chkIsMirror();
    const { all } = this.shoal;
    // Fish that set out after such a boss arrive when it has gone, so only those that came before it hurry away.
    const loner = all.findLastIndex(({ kindId }) => loners.includes(kindId));
    for (let i = all.length - 1; i >= 0; i--) {
      const fish = all[i] as ModuleFishBase;
      fish.motion.isRushing = i < loner && !unmoved.includes(fish.kindId);
      if (!fish.isLive) this.removeDeadFish(fish);
      else if (!fish.swim(this.sea, dt, isTurned)) this.end(fish);
    }
  }

  /** Moves dying and leaving fish. It isn't part of `doUpdate`, so that their animations continue while the room stands still. */
  override update(dt: number): void {
    const { going } = this;
    for (let i = going.length - 1; i >= 0; i--) {
      const fish = going[i] as ModuleFishBase;
      if (fish.isValid && fish.goOn(dt)) continue;
      going.splice(i, 1);
      fish.node.destroy();
    }
  }

  // Fish leave and die

  onYuZhenLaiXi(others: readonly Fish[] = this.shoal.all): void {
    for (const fish of [...this.shoal.all]) if (others.includes(fish) && !fearless.includes(fish.kindId)) this.end(fish);
  }

  private onChangeScene(retained: readonly number[]): void {
    for (const fish of [...this.shoal.all]) if (!retained.includes(fish.kindId)) this.end(fish);
  }

  /** Removes all fish at once. Nobody sees it, because a new scene follows in the same moment. */
  clearAllFish(): void {
    for (const fish of [...this.shoal.all.splice(0), ...this.going.splice(0)]) fish.node.destroy();
  }

  removeDeadFish(fish: Fish, isFleeing = false): void {
    const gone = this.shoal.all.find((one) => one === fish);
    if (!gone) return;
    this.shoal.remove(gone);
    this.going.push(gone);
    this.bosses.gone(gone, isFleeing);
  }

  /** Removes fish whose time is over while the game is hidden. No frames pass then, but the server keeps sending fish. */
  private sweep(): void {
    if (!GlobalManager.isEnterBackGround) return;
    this.sea.step(this.room.items.frozenFor);
    for (const fish of this.shoal.all.filter(({ motion }) => motion.isOver(this.sea))) {
      this.shoal.remove(fish);
      this.bosses.gone(fish);
      fish.node.destroy();
    }
  }

  private end(fish: ModuleFishBase): void {
    if (fish.kindId === GreatFish.TreasureBowl) this.room.low.Jubaop();
    this.removeDeadFish(fish, true);
    letPart(fish.kindId, 'leaves');
    fish.onDeadSelf();
    this.room.items.lock.drop(fish.fishId);
  }

  // Questions of other parts

  getFishById(id: number): readonly Fish[] {
    return this.shoal.withId(id);
  }

  getFishByKindId(kind: number): readonly Fish[] {
    return this.shoal.ofKind(kind);
  }

  getAllFishes(): readonly Fish[] {
    return this.shoal.all;
  }

  chkFishIsAlone(kind: number): boolean {
    return !this.shoal.all.some(({ kindId }) => kindId === kind);
  }

  getBossFishesCount(): { cnt: number; fish: Fish | null } {
    const bosses = this.bosses.living();
    return { cnt: bosses.length, fish: bosses.at(-1) ?? null };
  }

  getFishKindIdById(id: number): number {
    return this.shoal.kindOf(id);
  }

  chkFishIsYiWangDaJin(id: number): boolean {
    return this.shoal.catchesAll(id);
  }

  chkFishIsNewZhaDan(id: number): boolean {
    return this.shoal.withId(id).some((fish) => fish.chkIsNewZhaDan());
  }

  getNewZhaDan(): number[] {
    return this.shoal.upTo(lastBombed);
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

  // Questions of shells and pages outside of this repository

  chkFishByType(type: number): boolean {
    return this.shoal.all.some(({ newType }) => newType === type);
  }

  /** Returns the announcement of a kind if it is a boss in this room, otherwise null. */
  checkIsBoss(kind: number): BossRow | null {
    return rowOf(kind) ?? null;
  }

  getBossFishesInScreen(): number {
    return this.bosses.living().filter((fish) => fish.chkIsInScreen()).length;
  }

  chkFishIsNewYiWangDaJin(id: number): boolean {
    return this.shoal.catchesAll(id);
  }

  /** Always empty: fish that share an id are caught together anyway, and none is marked as part of a combination. */
  getWholeZuheFish(_id: number): readonly Fish[] {
    return [];
  }

  /** The ids of the fish that one net takes together. */
  getNewYiWangDaJin(): number[] {
    return this.shoal.upTo(lastNetted);
  }

  /** The ids of all fish. */
  getShenShuiZhadan(): number[] {
    return this.shoal.upTo(Infinity);
  }
}
