import type { GameFireResp, UserInfoPush } from '#cache/proto/schema';
import { GameSceneData } from '#data/room/GameSceneData';
import type { Chair, SeatPlayerInfo } from '#data/room/state';
import { Component } from '#engine/Component';
import type { Point } from '#engine/Matrix';
import type { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { G } from '#GameUtils/G';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { observe } from '#network/message/observe';
import type { ResponseOf } from '#proto/messages';
import type { Part, Room, Seats } from '../room/parts';
import { besideCannon, measureSides, placeOf, seatPlace } from '../room/seatPlaces';
import { soundAt } from './earshot';
import { SeatFiring } from './firing';
import type { ModulePlayerView } from './ModulePlayerView';
import type { OwnSeat } from './OwnSeat';
import { PlayerCards } from './PlayerCards';
import { Relief } from './Relief';

/** The multiple from which on the plain cannon has a second barrel. */
const secondBarrel = 40;
/** Seconds until the arrival of a VIP player is announced. */
const welcomeAfter = 0.5;

/** The four seats around the table. */
export class ModuleFishUInfoLayer extends Component implements Part, Seats {
  /** The seats by their place on the screen. The player's own seat is always at the bottom. */
  seats!: ModulePlayerView[];
  own!: OwnSeat;

  private room!: Room;
  private firing!: SeatFiring;
  private relief!: Relief;
  private readonly cards = new PlayerCards(this);
  /** The ids of the players at the table. After a lost connection all players sit down again, but they aren't new. */
  private readonly known = new Set<number>();
  private width = 0;

  join(room: Room): void {
    this.room = room;
    this.own.join(room);
    this.relief = new Relief(room);
    this.firing = new SeatFiring(
      room,
      (chair) => this.takenSeat(chair),
      () => this.takenSeat(GameSceneData.getUserChairId()),
    );
    room.follow({
      // A match may have ended while the connection was lost.
      begins: () => this.forgetPoints(),
      leaves: (chair) => this.known.delete(GameSceneData.getPlayerData(chair)?.UserID ?? 0),
    });
  }

  get autoBtn(): Node {
    return this.own.autoBtn;
  }

  get isjgping(): boolean {
    return this.firing.isjgping;
  }

  override onLoad(): void {
    const { ON_MATCH_BOSS_REFRESH, ON_MATCH_BOSS_ITEM_EXCHANGE, ON_BROADCAST_CHATBUBBLE, ON_CRAB_BUFFER, ON_ORIENTATION_CHANGE } =
      G.NotifyKey;
    observe(this, 'ChangeBulletTimes', this.onChangePaoTimes);
    observe(this, 'ChangeBulletType', this.onChangePaoCallBack);
    observe(this, 'PhoneBillScoreResq', ({ ChairID = 0, FishScore = 0 }) => this.takenSeat(ChairID)?.tellPoints(FishScore));
    observe(this, 'PhoneBillRankResp', ({ Type }) => {
      // Without a type, the match goes on and only its ranking has changed.
      if (Type) this.forgetPoints();
    });
    LNotificationCenter.addObserver(this, ON_MATCH_BOSS_REFRESH, this.onUserDataRefresh);
    LNotificationCenter.addObserver(this, ON_MATCH_BOSS_ITEM_EXCHANGE, this.onUserDataRefresh);
    LNotificationCenter.addObserver(this, ON_BROADCAST_CHATBUBBLE, this.showChatBubble);
    LNotificationCenter.addObserver(this, ON_CRAB_BUFFER, this.crtCrabBuffer);
    LNotificationCenter.addObserver(this, ON_ORIENTATION_CHANGE, this.arrange);
    for (const seat of this.seats) {
      seat.onTapped = () => this.onCannonTapped(seat);
      // In front of the side buttons, which would otherwise hide what the upper left player says.
      this.room.high.sides.addChild(seat.chat.node, 1);
    }
    this.arrange();
  }

  override update(): void {
    if (stage.width !== this.width) this.arrange();
    for (const { chairId, freeTag, double, frenzy, cannon } of this.seats) {
      const chair = freeTag ? -1 : (chairId ?? -1);
      double.show(this.room.items.states.has(chair, 'double'));
      frenzy.show(this.room.items.states.has(chair, 'frenzy'));
      cannon.split.show(this.room.items.states.has(chair, 'split'));
    }
  }

  /** Shows who sits on a chair. `entering` is true if the player has just sat down. */
  crtPlayerInfoView(chair: number, entering: boolean): void {
    const seat = this.seatAt(chair);
    const player = GameSceneData.getPlayerData(chair);
    if (player) {
      seat.crtPlayerCannonView(player);
      this.firing.prepare(chair);
      if (entering && !this.known.has(player.UserID)) this.scheduleOnce(() => this.welcome(player), welcomeAfter);
      this.known.add(player.UserID);
    } else {
      seat.crtWaitEnter();
      this.cards.leave(chair);
    }
    if (seat.isSelf) {
      this.own.standAt(seat, entering);
      // If a special cannon replaces the player's own, the player has played here before, and needs no hints.
      if (GameSceneData.getSpecialPaoId(chair) !== GameSceneData.getPaoId(chair)) this.own.hideHints();
    }
    if (!seat.isSelf && this.own.node.parent === seat.node) this.own.node.active = false;
    seat.showBuffs();
    if (player) this.relief.check(seat);
  }

  onUserInfoPush({ ChairID = 0 }: UserInfoPush): void {
    this.crtPlayerInfoView(ChairID, false);
  }

  onUserDataRefresh(): void {
    for (const seat of this.seats) {
      if (seat.freeTag) continue;
      seat.onUserDataRefresh();
      this.relief.check(seat);
      if (!seat.isSelf) continue;
      this.own.onUserDataRefresh();
      if (seat.bank.active) this.own.hideHints();
    }
  }

  doShoot(side: string, point: Point): void {
    if (side !== 'left') return;
    this.own.hideHints();
    this.firing.doShoot(point);
  }

  doRotCannon(_side: string, point: Point): void {
    this.firing.doRotCannon(point);
  }

  onGameFire(message: GameFireResp): void {
    this.firing.onGameFire(message);
  }

  fireAt(chair: number, degrees: number): void {
    this.firing.fireAt(chair, degrees);
  }

  playShoot(chair: number): void {
    this.takenSeat(chair)?.cannon.launcher.playShoot();
  }

  getCannonWorldPos(chair: number): Point | null {
    return this.seatAt(chair).cannonPoint;
  }

  getIconWorldPos(chair: number, kind: 0 | 1 | 2): Point {
    const seat = this.takenSeat(chair);
    if (!seat) return { x: 0, y: 0 };
    if (kind === 0) return seat.cannonPoint;
    const { upIcon, dwIcon } = seat.plate;
    return (kind === 1 ? upIcon : dwIcon).node.worldPosition;
  }

  doCoinAni(chair: number): void {
    this.takenSeat(chair)?.plate.pulse();
  }

  doCoinAddAni(amount: number, chair: number): void {
    const seat = this.takenSeat(chair);
    if (!seat?.isSelf) return;
    seat.plate.pulseNumber();
    this.own.gains.show(amount);
  }

  /** For shells and pages outside of this repository: a point beside a seat's cannon, `dy` further into the sea. */
  getPlayerViewPosOffset(chair: number, dx: number, dy: number): Point | null {
    return this.takenSeat(chair) && besideCannon(chair, dx, dy);
  }

  /** Opens the card of the player on a chair. If a card is open, closes it instead. */
  showPlayer(chair: number): void {
    this.cards.toggle(chair);
  }

  private welcome(player: SeatPlayerInfo): void {
    const { high } = this.room;
    soundAt(player.ChairID, 'effect/seat_join');
    if (player.CsStatus === 1 && !GameSceneData.isTimeTemple()) high.crtCsEnterEffect(player);
    else high.crtVipEnterEffect(player);
  }

  private onCannonTapped(seat: ModulePlayerView): void {
    if (seat.isSelf) this.own.cannonMenu.toggle();
    else if (seat.chairId !== null && seat.chairId !== undefined) this.cards.askFor(seat.chairId);
  }

  private onChangePaoTimes({ ChairID = 0, BulletTimes = 0 }: ResponseOf<'ChangeBulletTimes'>): void {
    const before = GameSceneData.getPaoTimes(ChairID);
    GameSceneData.setPaoTimes(ChairID, BulletTimes);
    const seat = this.takenSeat(ChairID);
    if (before >= secondBarrel !== BulletTimes >= secondBarrel) seat?.crtCannon();
    else seat?.updatePaoTime();
    if (before !== BulletTimes) seat?.crtPaoTimes(BulletTimes > before);
    this.onUserDataRefresh();
    LNotificationCenter.postNotification(G.NotifyKey.ON_NEW_ACTIVE);
  }

  private onChangePaoCallBack({ ChairID = 0, BulletType = 0 }: ResponseOf<'ChangeBulletType'>): void {
    GameSceneData.setPaoId(ChairID, BulletType);
    this.firing.prepare(ChairID);
    this.takenSeat(ChairID)?.crtCannon();
  }

  private forgetPoints(): void {
    for (const seat of this.seats) seat.tellPoints(null);
  }

  private showChatBubble(): void {
    const line = GameSceneData.isLittleGame() ? undefined : GameSceneData.get_one_chat_info();
    if (line?.UserMsg) this.takenSeat(GameSceneData.getUserChairIdByUserID(line.UserID ?? 0))?.say(line.UserMsg);
  }

  private crtCrabBuffer(): void {
    for (const seat of this.seats) seat.showBuffs();
  }

  /** Puts the seats into their places, which depend on the screen's width. */
  private arrange(): void {
    this.width = stage.width;
    measureSides();
    for (const chair of this.seats.keys()) {
      const { x, y } = seatPlace(chair);
      this.seatAt(chair).place(placeOf(chair), { x, y: y - stage.height });
    }
  }

  private seatAt(chair: number): ModulePlayerView {
    return this.seats[GameSceneData.getViewChairId(chair)] as ModulePlayerView;
  }

  private takenSeat(chair: Chair): ModulePlayerView | null {
    const seat = chair === null || chair === undefined ? null : this.seatAt(chair);
    return seat && !seat.freeTag ? seat : null;
  }
}
