/*
 * Assembles the room from parts that reach each other through one shared object, `room`. `onLoad`
 * fills that object in stages, first with the layers of the scene and then with the parts that
 * build on them, and finally subscribes to the server's messages. `setParams` starts the entry to
 * the table, and from then on `update` passes each frame to the followers once the player is
 * inside. Winnings pass through the ledger, which calls `book` to add them to the balances in
 * `GameSceneData`.
 */
import type { UpperEdge } from '#common/forms/UpperEdge';
import { SceneBase } from '#common/windows/SceneBase';
import { whenGone } from '#common/windows/whenGone';
import { GameSceneData } from '#data/room/GameSceneData';
import type { Node } from '#engine/Node';
import { consoleLog } from '#GameUtils/consoleLog';
import { G } from '#GameUtils/G';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { clearPathCatch } from '#GameUtils/paths';
import { observe } from '#network/message/observe';
import { showCloseWebBtn } from '#platform/closeWebBtn';
import { SDKManager } from '#platform/SDKManager';
import { Contests } from '../contests/Contests';
import { Bets } from './bets/Bets';
import { BombHeads } from './bombs/BombHeads';
import { Finales } from './bosses/Finales';
import { StarPosts } from './bosses/StarPosts';
import { WorldBosses } from './bosses/WorldBosses';
import { Catches } from './catches/Catches';
import { Ledger } from './catches/Ledger';
import type { ModuleEffectDownLayer } from './effects/ModuleEffectDownLayer';
import type { ModuleEffectLayer } from './effects/ModuleEffectLayer';
import type { ModuleFishLayer } from './fish/ModuleFishLayer';
import { SpecialGames } from './games/SpecialGames';
import type { ModuleFishUILayer } from './hud/ModuleFishUILayer';
import type { RoomNews } from './hud/RoomNews';
import { type EnterParams, Entrance } from './room/Entrance';
import { Followers } from './room/Followers';
import { Items } from './room/Items';
import { OwnCannon, windowOpen } from './room/OwnCannon';
import { Pushes } from './room/Pushes';
import type { Part, Room } from './room/parts';
import { Scenery, type SceneType } from './room/Scenery';
import { Turns } from './room/Turns';
import type { ModuleFishUInfoLayer } from './seats/ModuleFishUInfoLayer';
import { Hits } from './shots/Hits';
import type { ModuleBulletLayer } from './shots/ModuleBulletLayer';
import type { ModuleFishTouchLayer } from './shots/ModuleFishTouchLayer';
import type { ModuleNetLayer } from './shots/ModuleNetLayer';
import { Shooting } from './shots/Shooting';

/** The fishing room. Creates its parts, connects them and updates them in every frame. */
export class ViewFishing extends SceneBase {
  // Bound by the scene
  cameraNode!: Node;
  /** Holds what bosses show above the sea. */
  cont!: Node;
  edge!: UpperEdge;
  news!: RoomNews;
  fishLayer!: ModuleFishLayer;
  bulletLayer!: ModuleBulletLayer;
  netLayer!: ModuleNetLayer;
  touchLayer!: ModuleFishTouchLayer;
  effectDownLayer!: ModuleEffectDownLayer;
  effectLayer!: ModuleEffectLayer;
  seats!: ModuleFishUInfoLayer;
  ui!: ModuleFishUILayer;

  /**
   * Holds what is updated in each frame. Parts add themselves or are added through `room.follow`,
   * and the followers are also told of a change of scene and of a player who leaves.
   */
  private readonly followers = new Followers();
  /** The room's parts. Each is responsible for one thing, and the others ask it for that. `onLoad` adds those that need the scene. */
  readonly room: Room = {
    control: this,
    follow: this.followers.follow,
    cannon: new OwnCannon(),
    ledger: new Ledger((chair, score, diamonds) => this.book(chair, score, diamonds)),
  } as Partial<Room> as Room;
  private entrance!: Entrance;

  override onLoad(): void {
    const { room, fishLayer: fish, bulletLayer: bullets, netLayer: nets, effectDownLayer: low, effectLayer: high, seats, ui } = this;
    const { cameraNode: camera, cont, edge } = this;
    // Fills the existing object instead of making a new one, since parts keep references to it.
    // `new Turns(room)` runs before the assignment, so its constructor can't yet find the layers
    // in `room`.
    Object.assign(room, {
      camera,
      cont,
      edge,
      fish,
      bullets,
      nets,
      ui,
      seats,
      low,
      high,
      scenery: new Scenery(camera, cont),
      turns: new Turns(room),
    });
    // The touch layer and the news join like the others but aren't put into `room` here.
    const parts: Part[] = [fish, bullets, nets, this.touchLayer, low, high, seats, ui, this.news];
    // Joining has to wait until the assignment above, so that each layer finds the others in
    // `room`.
    for (const part of parts) part.join(room);
    room.follow({ tidies: () => room.ledger.payOverdue() });
    // Created separately because the callback of `BombHeads` below needs it.
    const items = new Items(room);
    // All these constructors run before anything is assigned: none of them can find `items` or one
    // another in `room` yet, only the layers and the parts from above. They may use the rest
    // later, when events arrive.
    Object.assign(room, {
      items,
      pushes: new Pushes(room),
      catches: new Catches(room),
      shooting: new Shooting(room),
      hits: new Hits(room),
      games: new SpecialGames(room),
      bombs: new BombHeads(room, (chair) => items.states.clear(chair, 'split')),
    });
    // These five get `room` but aren't put into it, so other parts can't reach them there.
    new Finales(room);
    new WorldBosses(room);
    new Contests(room);
    new Bets(room);
    new StarPosts(room);
    for (const one of [room.cannon, room.scenery, edge]) room.follow(one);
    // The followers begin only when the entrance calls back, not when the scene loads.
    this.entrance = new Entrance(room, () => this.followers.begin());
    // A `SceneID` that is left out counts as scene 0, and likewise a `ChairID` below as chair 0.
    observe(this, 'ChangeSceneResp', ({ SceneID = 0, RetainFishID }) => this.followers.change(SceneID as SceneType, RetainFishID));
    observe(this, 'PlayerStandUp', ({ ChairID = 0 }) => this.onPlayerStandUp(ChairID));
    // The message contains the player's final balance, which includes winnings that are still being shown.
    observe(this, 'LogoutResp', () => room.ledger.settle());
    const { ON_AUTO_SHOOT_PAUSE, ON_AUTO_SHOOT_RESUME, ON_CHANGE_TOTARGETPAO } = G.NotifyKey;
    // The pause begins at once. What `pause` returns is handed to `whenGone` together with the
    // window, which ties the end of this pause to that window.
    LNotificationCenter.addObserver(this, ON_AUTO_SHOOT_PAUSE, (window: Node) => whenGone(window, room.cannon.pause(windowOpen)));
    LNotificationCenter.addObserver(this, ON_AUTO_SHOOT_RESUME, () => room.cannon.setAutoPause(false));
    LNotificationCenter.addObserver(this, ON_CHANGE_TOTARGETPAO, () => room.cannon.wear());
    consoleLog('roomInfo:', GameSceneData.getCacheRoomInfo());
    SDKManager.syncGameScene();
    showCloseWebBtn();
  }

  override onDestroy(): void {
    // Winnings whose display is cut short by leaving still have to reach the balances. This calls
    // `book` while the scene is being destroyed.
    this.room.ledger.payAll();
    GameSceneData.setPhoneBillFish([]);
    clearPathCatch();
  }

  /** Enters the room's table. Called by the code that has opened this scene. */
  setParams(params: EnterParams): void {
    // The scenery is shown first, so there is a background while the entry to the table is under
    // way.
    this.room.scenery.show();
    this.entrance.enter(params);
  }

  override update(dt: number): void {
    // Nothing moves before the player is inside, even though the scene already gets frames.
    if (this.entrance.isInside) this.followers.step(dt);
  }

  /**
   * Called by the ledger when winnings are paid out. The balances are data that outlives the
   * scene, so they are changed even during `onDestroy`.
   */
  private book(chair: number, score: number, diamonds: number): void {
    // In the time temple, the score is added to the player's count of time bullets instead of the
    // normal score.
    if (GameSceneData.isTimeTemple()) GameSceneData.addPlayerTimeBulletCnt(chair, score);
    else GameSceneData.addPlayerScore(chair, score);
    if (diamonds) GameSceneData.addPlayerDiamond(chair, diamonds);
    // The seats belong to the scene and may be refreshed only while it is valid.
    if (this.isValid) this.room.seats.onUserDataRefresh();
  }

  // The table

  private onPlayerStandUp(chair: number): void {
    // Pays winnings that are still being shown, because the player takes them along.
    this.room.ledger.payAll(chair);
    // Comes after the payout, which still books to this chair. Clearing the chair's data first
    // would leave the winnings without a player.
    this.followers.leave(chair);
    GameSceneData.onPlayerStandUp({ ChairID: chair });
    // The data is updated before the interface and the observers are told, so they find the
    // chair's new state when they read it.
    this.room.ui.onPlayerStandUp({ ChairID: chair });
    LNotificationCenter.postNotification(G.NotifyKey.ON_PLAYER_STAND_UP);
  }
}
