import type { BossPropInfo, DropPropResp, FishItemInfo, PropItemInfo, UsePropResp } from '#cache/proto/schema';
import { whenGone } from '#common/windows/whenGone';
import { FuncCfg } from '#data/FuncCfg';
import { bookDrops } from '#data/room/drops';
import { GameSceneData } from '#data/room/GameSceneData';
import type { SeatPlayerInfo } from '#data/room/state';
import { call, delay, fadeIn, fadeOut, moveTo, parallel, removeSelf, rotateBy, scaleTo, sequence } from '#engine/actions/index';
import type { Skeleton } from '#engine/animation/Skeleton';
import { assets } from '#engine/assets/Assets';
import { Component } from '#engine/Component';
import { cloneNode } from '#engine/clone';
import { Sprite } from '#engine/draw/Sprite';
import type { Point } from '#engine/Matrix';
import { Node } from '#engine/Node';
import { AudioManager } from '#GameUtils/AudioManager';
import { GlobalManager } from '#GameUtils/GlobalManager';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { fullNumber } from '#GameUtils/numbers';
import { observe } from '#network/message/observe';
import { honouredVip } from '#rules/honoured';
import type { BossRow } from '#rules/Tables';
import { CaiShenEnter } from '../../wealth/CaiShenEnter';
import { type ModuleBossComing, portraits } from '../bosses/ModuleBossComing';
import { YearBeast } from '../bosses/YearBeast';
import { livesOn } from '../catches/lives';
import { idlePuffer } from '../games/puffer';
import { ItemStrikes } from '../items/ItemStrikes';
import { Drops } from '../payout/Drops';
import { ModuleEffectCoinLayer } from '../payout/ModuleEffectCoinLayer';
import { Payout } from '../payout/Payout';
import { axeBlow } from '../prizes/bullAxe';
import { buttonsReach, onScreen } from '../room/freePlaces';
import type { DeadFish, HighEffects, Part, Room, Winnings } from '../room/parts';
import { overCannon } from '../room/seatPlaces';
import { kindOfCatch } from '../wins/catchLooks';
import { PrizeBanner } from '../wins/PrizeBanner';
import type { Win } from '../wins/Shows';
import { stepsOf } from '../wins/steps';
import { IdleWatch } from './IdleWatch';
import { middle, placeOfCatch } from './placeOfCatch';
import { playOnce } from './playOnce';
import { Slot } from './Slot';
import { showPrefab } from './showPrefab';
import { VipEnter } from './VipEnter';
import { VipWings } from './VipWings';

/** The smallest distance from the screen's edges at which a lamp opens. */
const lampInside = 100;
const wingsDistance = 90;
const bannerDistance = 140;
/** Seconds for which the banner with a puffer's prize stays. */
const pufferStays = 2;
const othersWings = 0.75;
/** The distance from the player's cannon of the hint for bomb heads, and its reach to each side. It is above the number's picker. */
const aimHint = { distance: 365, half: 175 };
/** The way of death of a fish that is caught for its coupons. */
const ticketFish = 1;
/** The name of the boss whose pool is shown on its banner. */
const goldenPig = 'jinzhujiangchi';
/** The name of the boss that has its own announcement instead of a banner. */
const whiteTiger = 'baihu';

/** Prefabs that are loaded early, so that the first great catch doesn't have to wait for them. */
const soonShown = ['ZhuanPan', 'room/bigWin', 'gameEffect/ModuleGetYuQuan', 'room/rocketWait'];

/** Shows coins, numbers and items that fly to a seat, and banners. */
export class ModuleEffectLayer extends Component implements Part, HighEffects {
  signs!: Node;
  sides!: Node;
  /** The nodes that are copied for every catch: a golden number for the player, a silver one for others, and a coin. */
  gold!: Node;
  silver!: Node;
  coin!: Node;
  /** The lamp out of which a called fish comes. */
  fishCallPre!: Node;
  /** The text "+1" for an item that has arrived. */
  gain!: Node;
  /** Layers, from the back to the front. */
  numbers!: Node;
  plates!: Node;
  coins!: Node;

  /** Two hints: no more bullets can be fired because too many are flying, and the player must choose a fish for the bomb head. */
  bulletManyTips!: Node;
  bullet_tips!: Node;
  /** The red light at the screen's edge that warns of a boss. */
  warning!: Skeleton;
  bossComing!: ModuleBossComing;

  protected room!: Room;
  private payout!: Payout;
  private drops!: Drops;
  private strikes!: ItemStrikes;
  private readonly idle = new IdleWatch();
  private gods!: readonly Slot[];
  /** Announces VIP players who have sat down, one at a time. */
  private lamp!: Slot;

  join(room: Room): void {
    this.room = room;
    room.follow({
      begins: () => {
        this.hideZhaDanTouTips();
        this.signs.destroyAllChildren();
      },
    });
  }

  override onLoad(): void {
    this.payout = new Payout(this, this.room.seats);
    this.gods = Slot.forChairs(this.node);
    this.lamp = new Slot(this.node);
    this.drops = new Drops(this.plates, this.gain, this.room.seats);
    this.strikes = new ItemStrikes(
      this.plates,
      this.room,
      (...win) => this.room.low.showPlate(...win),
      (from, chair, score) => this.payout.show(from, chair, score, undefined),
    );
    observe(this, 'onOnlyDrop', (message) => this.onOnlyDrop(message));
    observe(this, 'DropPropResp', (message) => this.KulouDropItem(message));
    observe(this, 'WestBossKillFish', (answer) => answer.Type === axeBlow && this.strikes.dropAxe(answer));
    this.bossComing.layUnder(this.room.cont);
    // Above all fish, but below the seats.
    this.room.camera.addChild(this.warning.node);
    this.warning.onEnd = () => {
      this.warning.node.active = false;
    };
  }

  override start(): void {
    for (const path of soonShown) assets.wish('prefab', `Prefabs/${path}`);
  }

  override update(dt: number): void {
    this.payout.update(dt);
  }

  onFishDead(dead: DeadFish, quiet = false): void {
    const { Type = 0, ID = 0, ownerChairId: chair, Score = 0, Prop, Cannon } = dead;
    const kind = kindOfCatch(dead);
    const row = FuncCfg.getFishCfg(kind);
    const isOwn = GameSceneData.isOwnChair(chair);
    const from = placeOfCatch(this.room.fish, ID);
    // A great win shows its number itself.
    const steps = quiet ? [] : stepsOf(kind, Type, GameSceneData.isRoom('temple'), livesOn(dead));
    if (!steps.includes('coins'))
      this.payout.show(from, chair, Score, row, quiet ? 'elsewhere' : isOwn && steps.includes('bigWin') ? 'atPurse' : 'here');
    if (Prop?.Info.length) {
      const multiple = isOwn && Type === ticketFish ? Cannon : 0;
      this.drops.show({ items: Prop.Info, chair, from, isQuiet: quiet, death: Type, multiple });
    }
    if (quiet) return;
    if (isOwn && row?.coin_audio) AudioManager.sound(AudioManager.GAME_SFX.jinbidiaoluo);
    if (!row || row.shake === 1) this.room.scenery.shakeScreenAct();
  }

  heapUp({ ID = 0, KindID = 0, Score = 0 }: FishItemInfo, chair: number, heap: Point): void {
    const { fish } = this.room;
    const row = FuncCfg.getFishCfg(fish.getFishKindIdById(ID) || KindID);
    if (GlobalManager.isEnterBackGround) return;
    this.payout.show(placeOfCatch(fish, ID), chair, Score, row, 'here', heap);
  }

  payOut({ at, chair, score, kind }: Win): void {
    this.payout.show(at, chair, score, FuncCfg.getFishCfg(kind), 'atPurse');
  }

  onBossComing(row: BossRow): void {
    if (row.BossName === whiteTiger) return;
    // The pictures may have left the graphics card since the last boss came.
    if (row.icon) assets.preload('frame', portraits + row.icon);
    assets.preload('skeleton', 'res/action/boss/jinggao');
    assets.load('skeleton', 'res/action/boss/laixi', () => this.isValid && this.announce(row));
  }

  private announce(row: BossRow): void {
    this.warning.node.active = true;
    this.warning.setAnimation(0, 'animation');
    if (!row.title1) return;
    this.bossComing.node.position = this.node.convertToNodeSpace(middle());
    this.bossComing.playAni(row, row.BossName === goldenPig ? this.room.pushes.glodpigScore : 0);
  }

  get isAnnouncing(): boolean {
    return this.bossComing.node.active;
  }

  /** Shows a year beast that leaps at the player and disappears. */
  onNianshouComing(kind: number): void {
    const leaps = sequence(scaleTo(0.25, 1.2), scaleTo(0.15, 1), delay(1.8), parallel(scaleTo(0.3, 2.4), fadeOut(0.3)), removeSelf());
    showPrefab(this.node, 'gameEffect/yearBeast', middle(), (beast) => {
      beast?.getComponent(YearBeast)?.init(kind);
      beast?.setScale(0.1);
      beast?.runAction(leaps);
    });
  }

  /** Shows items that a fish has dropped without dying. */
  KulouDropItem({ ChairID: chair = 0, FishID = 0, Prop }: DropPropResp): void {
    const items = Prop?.Info ?? [];
    bookDrops(chair, items);
    this.drops.show({ items, chair, from: placeOfCatch(this.room.fish, FishID) });
    if (GameSceneData.isOwnChair(chair)) this.room.ui.refreshUI();
  }

  /** Shows coupons that come from the room's pool. */
  onOnlyDrop({ ChairID: chair = 0, Award }: BossPropInfo): void {
    const won = Award?.Info[1];
    const count = won?.Counts ?? 0;
    if (count <= 0) return;
    if (GameSceneData.isOwnChair(chair)) GameSceneData.addPlayerLottery(chair, count);
    this.drops.shower(2, count, chair);
    this.scheduleOnce(() => LNotificationCenter.postNotification(NotifyKey.ON_UPDATE_AWARD_POOL), 0.06 * Math.min(count, 20));
  }

  dropItems(items: readonly PropItemInfo[], chair: number, from: Point): void {
    this.drops.show({ items, chair, from });
  }

  onUserItemBack(answer: UsePropResp, won: Winnings): void {
    this.strikes.show(answer, won);
  }

  doCiTunAni(score: number, chair: number): void {
    const puffer = new Node('puffer');
    idlePuffer(puffer.addComponent(Sprite));
    puffer.setScale(0.7);
    showPrefab(this.plates, 'gameEffect/prizeBanner', overCannon(chair, bannerDistance, bannerDistance), (node) =>
      node?.getComponent(PrizeBanner)?.init(puffer, `x${fullNumber(score)}`, GameSceneData.isOwnChair(chair), pufferStays),
    );
  }

  /** Shows the hint about too many bullets. Called in every frame. */
  chkBulletManyTips(): void {
    const isFull = !this.room.bullets.chkCanShoot();
    if (isFull === this.bulletManyTips.active) return;
    this.bulletManyTips.active = isFull;
    this.bulletManyTips.opacity = 0;
    if (isFull) this.bulletManyTips.runAction(fadeIn(0.5));
  }

  /** Shows that the player must choose a fish for the bomb head. The hint is at the player's cannon, but beside the open buttons. */
  showZhaDanTouTips(): void {
    const { distance, half } = aimHint;
    const { x, y } = overCannon(GameSceneData.getUserChairId(), distance, distance);
    const place = onScreen(x, y, buttonsReach.row + half, 0);
    this.bullet_tips.position = this.node.convertToNodeSpace({ ...place, x: Math.max(place.x, this.room.ui.openReach + half) });
    this.bullet_tips.active = true;
  }

  hideZhaDanTouTips(): void {
    this.bullet_tips.active = false;
  }

  updateTimeCnt(seconds: number): void {
    this.idle.update(seconds);
  }

  /** Shows the lamp out of which a called fish comes. */
  doSpecialFishCallEffect(chair: number, fishId: number): void {
    const { fish, seats } = this.room;
    const { x, y } = fish.getWorldPos(fishId);
    // Some fish leap in from outside the screen, but the lamp must be seen.
    const target = onScreen(x, y, lampInside, lampInside);
    const from = this.node.convertToNodeSpace(seats.getIconWorldPos(chair, 0));
    const to = this.node.convertToNodeSpace(target);
    const lamp = cloneNode(this.fishCallPre);
    lamp.position = from;
    lamp.active = true;
    this.node.addChild(lamp);
    const arrives = () => playOnce(this.node, 'res/ani/glow', 'animation', target, () => fish.setSpecialCallFishToNormal(fishId));
    lamp.runAction(sequence(parallel(moveTo(1, to.x, to.y), rotateBy(1, -400)), call(arrives), removeSelf()));
  }

  /** Shows the free coins that the player has got. */
  playJiujijin(amount: number): void {
    showPrefab(this.node, 'gameEffect/relief', overCannon(GameSceneData.getUserChairId(), 200, 200), (node) =>
      node?.getComponent(ModuleEffectCoinLayer)?.playJiujijin(amount),
    );
  }

  /** Announces a VIP player who has sat down. */
  crtVipEnterEffect(player: SeatPlayerInfo): void {
    const { VipLevel, NickName, ChairID: chair } = player;
    if (VipLevel < honouredVip) return;
    const isHere = () => this.isValid && GameSceneData.getPlayerData(chair) === player;
    this.lamp.show('gameEffect/pVipNode', middle(), (node) => {
      node.getComponent(VipEnter)?.init(VipLevel, NickName);
      whenGone(node, () => isHere() && this.vipEnter(chair, VipLevel));
    });
  }

  /** Shows wings at a VIP player's seat. */
  private vipEnter(chair: number, level: number): void {
    showPrefab(this.node, 'gameEffect/vipLvNode', overCannon(chair, wingsDistance, wingsDistance), (node) => {
      node?.getComponent(VipWings)?.init(level);
      if (!GameSceneData.isOwnChair(chair)) node?.setScale(othersWings);
    });
  }

  /** Announces a player whose god of wealth is awake. The god comes to the seat, too. */
  crtCsEnterEffect(player: SeatPlayerInfo): void {
    const { ChairID: chair, CsLv = 0 } = player;
    this.gods[chair]?.show('gameEffect/CaishenEnter', middle(), (node) => {
      const god = node.getComponent(CaiShenEnter);
      if (!god) return;
      const seat = this.node.convertToNodeSpace(overCannon(chair, 90, 150));
      god.initAni(CsLv);
      if (GameSceneData.isOwnChair(chair)) god.lead(seat);
      else god.visit(seat);
      // A player who has left meanwhile isn't announced.
      whenGone(node, () => this.isValid && GameSceneData.getPlayerData(chair) === player && this.crtVipEnterEffect(player));
    });
  }
}
