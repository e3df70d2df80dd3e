/*
 * Connects the panels of a fishing room's interface with the room and routes the room's calls to
 * the panel or seat concerned. `join` stores the room and builds the helpers that need it,
 * `onLoad` registers the message handlers and loads further layers, and `onSceneInited` fills the
 * seats and buttons. The handlers and load callbacks read `room` and `charity` only when they run,
 * so `join` has to come before the first of them. Whatever changes coins or items ends in
 * `refreshUI` or `refreshPurses`, which redraw from the current data.
 */
import { ResManager } from '#common/res/ResManager';
import { GameSceneData } from '#data/room/GameSceneData';
import { Component } from '#engine/Component';
import type { Point } from '#engine/Matrix';
import type { Node } from '#engine/Node';
import { gamestate } from '#GameUtils/gamestate';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { observe } from '#network/message/observe';
import type { ResponseOf } from '#proto/messages';
import type { GuideRow } from '#rules/Tables';
import { middle } from '../effects/placeOfCatch';
import { Buying } from '../items/Buying';
import type { ModuleFishUseItemLayer } from '../items/ModuleFishUseItemLayer';
import type { ModuleFishMenuLayer } from '../leaving/ModuleFishMenuLayer';
import { onUserLevelUp } from '../multiples/levelUp';
import { HandGuide } from '../newcomers/HandGuide';
import type { Part, Room, Ui } from '../room/parts';
import { covered, placeOf } from '../room/seatPlaces';
import { Charity } from '../seats/Charity';
import type { ModuleFishExtraLayer } from './ModuleFishExtraLayer';
import { layersOfRoom } from './roomLayers';
import { leftmost, ShotGuard } from './ShotGuard';

/** The interface above the sea. It passes each request of the room on to the part that handles it. */
export class ModuleFishUILayer extends Component implements Part, Ui {
  /**
   * These three layers are not created here; `join` uses them at once, so they have to be set
   * before it.
   */
  menuLayer!: ModuleFishMenuLayer;
  extraLayer!: ModuleFishExtraLayer;
  useItemLayer!: ModuleFishUseItemLayer;

  charity!: Charity;
  private room!: Room;
  private guide!: HandGuide;
  private guard!: ShotGuard;
  /** Seconds since the player last fired. */
  private noOperationTime = 0;
  /** The layers at the screen's sides. They are hidden together with the side buttons. */
  private readonly asides: Node[] = [];

  join(room: Room): void {
    this.room = room;
    this.charity = new Charity(room);
    this.guard = new ShotGuard(room);
    this.menuLayer.join(room);
    // A purchase changes the coins at the seats as well as the buttons, hence the wider
    // `refreshPurses` here.
    const buying = new Buying(this, () => this.refreshPurses());
    this.extraLayer.join(room, buying);
    const rows = [this.menuLayer, ...this.extraLayer.columns];
    // Each row gets the same array, which contains the row itself, too.
    for (const row of rows) row.others = rows;
    // A folded menu gives the button to the next sea scale 1 again, an open one gives it scale 0.
    this.menuLayer.onFolded = (isFold) => this.extraLayer.showNextRoom(isFold);
    this.useItemLayer.join(room, buying);
    const { unlock, bombs, modFishCoupon } = this.extraLayer;
    // The guide gets functions instead of nodes, so each answer reflects the state at the moment
    // it is asked. A target that isn't available, such as the bombs while `mineAble` is false,
    // comes back as undefined.
    this.guide = new HandGuide(
      {
        sea: besideOwnHint,
        hasUpgrade: () => unlock.node.active,
        upgrade: () => unlock.showUpgrade(),
        nuclear: () => (room.pushes.mineAble ? bombs.showNuclear() : undefined),
        autoFire: () => room.seats.autoBtn,
        item: (id) => this.useItemLayer.buttonOf(id)?.node,
        // Asking for this target has a side effect: it folds all open rows before it returns the
        // button.
        wealth: () => {
          for (const row of rows) if (!row.isFold) row.fold();
          return this.extraLayer.btn_GodOfWealth.node;
        },
        hasDraw: () => modFishCoupon.node.active && modFishCoupon.nodeRedPoint.active,
        draw: () => modFishCoupon.showBanner(),
        isTaught: () => this.extraLayer.newTask.isGuiding,
      },
      room.turns,
    );
    // If the buttons are hidden, there is nothing to point at.
    this.schedule(() => this.extraLayer.isClean || this.guide.look(), 1);
    // Each step adds to the time without a shot, and each change of the room's data redraws the
    // buttons.
    room.follow({ step: (dt) => this.updateNoOpeationTime(dt), changes: () => this.refreshUI() });
  }

  override onLoad(): void {
    observe(this, 'queryCharityAwardResp', (reply) => this.charity.onQueryCharityAwardBack(reply));
    observe(this, 'CharityAwardResp', (reply) => this.charity.onCharityAwardBack(reply));
    // On this notification, the charity state is asked for again and the tortoise gifts are
    // restored, so neither keeps the values from before.
    LNotificationCenter.addObserver(this, NotifyKey.InterDayRefesh, () => {
      this.charity.query();
      GameSceneData.restoreTortoiseGifts();
    });
    observe(this, 'UserLevelUpResp', onUserLevelUp);
    // The bag may contain a present from a friend.
    observe(this, 'BackPackResp', () => gamestate.chkCanSendInFishing() && this.refreshUI());
    for (const { prefab, isAside } of layersOfRoom()) this.addLayer(prefab, isAside);
  }

  // Seats

  onSceneInited(): void {
    this.charity.query();
    const own = GameSceneData.getUserChairId();
    // Goes through all four chairs, but passes true only for the player's own. The others get true
    // in `onPlayerSitDown`.
    for (const chair of [0, 1, 2, 3]) this.room.seats.crtPlayerInfoView(chair, chair === own);
    this.room.seats.onUserDataRefresh();
    this.extraLayer.onBtnsInit();
    this.useItemLayer.crtItemMenu();
  }

  /**
   * A missing list means that nobody sits down, and a missing `ChairID` means chair 0, so an entry
   * without a number still fills a seat.
   */
  onPlayerSitDown({ Info = [] }: { Info?: readonly { ChairID?: number }[] }): void {
    if (!gamestate.chkCanSendInFishing()) return;
    for (const { ChairID = 0 } of Info) this.room.seats.crtPlayerInfoView(ChairID, true);
  }

  onPlayerStandUp({ ChairID = 0 }: { ChairID?: number }): void {
    if (gamestate.chkCanSendInFishing()) this.room.seats.crtPlayerInfoView(ChairID, false);
  }

  // Shots

  onTouch(): void {
    this.useItemLayer.onTouch();
  }

  doShoot(points: readonly Point[]): void {
    // This check comes before the timer is reset, so a try without enough bullets doesn't count as
    // a shot and the idle time runs on.
    if (this.room.shooting.notEnoughBullets) return;
    this.noOperationTime = 0;
    this.guide.onShot();
    this.guard.doShoot(points);
  }

  doRotCannon(points: readonly Point[]): void {
    // Of several touches only the leftmost turns the cannon; without a point it stays as it is.
    const point = leftmost(points);
    if (point) this.room.seats.doRotCannon('', point);
  }

  getNeedScore(): number {
    return this.guard.getNeedScore();
  }

  updateNoOpeationTime(dt: number): void {
    this.noOperationTime += dt;
    this.room.high.updateTimeCnt(this.noOperationTime);
  }

  // Buttons and items

  refreshUI(): void {
    this.useItemLayer.refreshUI();
    this.extraLayer.refreshUI();
  }

  updateAwardPool(pool: Partial<ResponseOf<'PoolInfoResp'>>): void {
    // The coupon panel is only active in these rooms, so only there does it take the new pool. The
    // seats are refreshed in every room.
    if (GameSceneData.isByOrCPL()) this.extraLayer.modFishCoupon.refresh(pool);
    this.room.seats.onUserDataRefresh();
  }

  stepMultiple(by: -1 | 1): void {
    this.extraLayer.stepMultiple(by);
  }

  showChangeCannon(): void {
    this.extraLayer.showChangeCannon();
  }

  doClearIconState(shown: boolean): void {
    this.extraLayer.doClearIconState(shown);
    // These layers hang on the room's edge node and not under the side bars, so they have to be
    // switched separately.
    for (const layer of this.asides) layer.active = shown;
  }

  makeWayFor(node: Node): void {
    this.extraLayer.makeWayFor(node);
  }

  /**
   * The x at which the open buttons end, counting `node.x` as their left side. With 40 covered at
   * the left, x = 10, width 200 and scale 1, it is 250. `ModuleFishExtraLayer` compares it with
   * the middle of the screen to decide whether the buttons must hide.
   */
  get openReach(): number {
    const { node } = this.extraLayer.left2;
    return covered.left + node.x + node.width * node.scaleX;
  }

  get nextEventPlace(): Point {
    return this.extraLayer.running.nextPlace;
  }

  showEvents(shown: boolean): void {
    this.extraLayer.running.node.active = shown;
  }

  point(guide: GuideRow, at: () => Node): void {
    this.guide.show(guide, at);
  }

  doCharityReq(): void {
    this.charity.doCharityReq();
  }

  doUsePropBack(message: object): void {
    // The item layer handles the answer first, so that the refresh after it draws the result.
    this.useItemLayer.doUsePropBack(message);
    this.refreshPurses();
  }

  get useCount(): number {
    return this.extraLayer.bombs.useCount;
  }

  onUserDanToucBack(answer: Parameters<Ui['onUserDanToucBack']>[0]): void {
    this.extraLayer.bombs.onUserDanToucBack(answer);
  }

  private refreshPurses(): void {
    this.refreshUI();
    this.room.seats.onUserDataRefresh();
  }

  /**
   * Loading ends later, perhaps after this component has been destroyed or with no prefab at all.
   * In both cases nothing is added.
   */
  private addLayer(path: string, isAside = false): void {
    ResManager.instance().loadPrefab(path, (_error, prefab) => {
      if (!prefab || !this.isValid) return;
      const layer = ResManager.instance().instantiateNode(prefab);
      // Only the first component with a `join` gets the room, and it gets it before the layer
      // enters the tree. A layer without such a component is still added.
      layer.components.find((part): part is Part => 'join' in part)?.join(this.room);
      this.room.edge.node.addChild(layer);
      if (isAside) this.asides.push(layer);
    });
  }
}

/** The place at which a hand points at the sea. There it covers neither a hint above the player's seat nor the side buttons. */
function besideOwnHint(): Point {
  // For a player on the right, the hand moves 120 to the left. With a middle of (640, 360) it
  // points at (520, 300) for them, and at (640, 300) for a player on the left.
  const { x, y } = middle();
  return { x: placeOf(GameSceneData.getUserChairId()).isLeft ? x : x - 120, y: y - 60 };
}
