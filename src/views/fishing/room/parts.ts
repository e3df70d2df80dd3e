import type { UpperEdge } from '#common/forms/UpperEdge';
import type { DeadFish, Winnings } from '#data/room/DeadFish';
import type { SeatPlayerInfo } from '#data/room/state';
import type { Component } from '#engine/Component';
import type { Point } from '#engine/Matrix';
import type { Node } from '#engine/Node';
import type { ResponseOf } from '#proto/messages';
import type { BossRow, FishRow, GuideRow } from '#rules/Tables';
import type {
  FishArrayOut,
  FishItemInfo,
  GameFireResp,
  PropItemInfo,
  SelectBombResp,
  UsePropResp,
  UserInfoPush,
} from '../../../../.cache/proto/schema';
import type { BombHeads } from '../bombs/BombHeads';
import type { Catches } from '../catches/Catches';
import type { Ledger } from '../catches/Ledger';
import type { SpecialGames } from '../games/SpecialGames';
import type { Hits } from '../shots/Hits';
import type { Shooting } from '../shots/Shooting';
import type { Win } from '../wins/Shows';
import type { Follower } from './Followers';
import type { Items } from './Items';
import type { OwnCannon } from './OwnCannon';
import type { Pushes } from './Pushes';
import type { Scenery } from './Scenery';

export type { DeadFish, Winnings };

/**
 * What the parts of the fishing room offer each other. `ViewFishing` makes them and hands each this record through `join`,
 * before any of its own hooks has run; a part passes on to its helpers only what they need. Points are the screen's
 * unless a name says otherwise: the origin is its lower left corner. Chairs are the server's, 0 to 3.
 */
export interface Room {
  /** Timers, observers and windows of the room live on it. */
  readonly control: Component;
  /** Tells a part from now on what happens to the table. */
  readonly follow: (follower: Follower) => void;
  /** Screen shakes move it. */
  readonly camera: Node;
  /** Between the sea and its fish. */
  readonly cont: Node;
  /** What some rooms show lies on its node, between the sea and the news, from the upper left corner. */
  readonly edge: UpperEdge;
  readonly scenery: Scenery;
  readonly cannon: OwnCannon;
  readonly items: Items;
  readonly pushes: Pushes;
  readonly shooting: Shooting;
  readonly hits: Hits;
  readonly catches: Catches;
  readonly games: SpecialGames;
  readonly bombs: BombHeads;
  readonly fish: Fishes;
  readonly bullets: Bullets;
  readonly nets: Nets;
  readonly ui: Ui;
  readonly seats: Seats;
  readonly low: LowEffects;
  readonly high: HighEffects;
  readonly ledger: Ledger;
}

/** A part that lives on a layer of the scene. */
export interface Part extends Component {
  join(room: Room): void;
}

/** A fish in the sea, of whatever kind. */
export interface Fish extends Component {
  readonly fishId: number;
  readonly kindId: number;
  /** The server's special role of it. */
  readonly newType: number;
  readonly fishCfg: FishRow;
  /** Seconds until it leaves. */
  readonly left: number;
  /** It strikes for whoever has beaten it. */
  readonly isBeaten: boolean;
  /** The catcher's chair, set before it dies. */
  ownerChairId: number;
  chkIsLive(): boolean;
  chkIsInScreen(): boolean;
  /** It can't be hit or aimed at now. */
  chkInVisible(): boolean;
  /** It waits for the show that calls it in. */
  chkIsSpecialCallFish(): boolean;
  chkIsNewZhaDan(): boolean;
  /** It was hit: it turns red for a moment. */
  playHited(): void;
  /** It stands still for so many seconds, unless it has a place of its own. */
  pause(seconds: number): void;
  /** It has given a part of what it has. `params` are those of that catch. */
  playStruck(params: readonly number[]): void;
  /** It was beaten, and strikes the sea for its catcher, mostly from the middle. Nothing hits it then. `blow` counts from 0; some leap to another `station`, some strike harder at the `end`. */
  strike(blow: number, chair: number, station?: number, end?: boolean): void;
  /** It was caught. */
  onDead(chair: number, quiet?: boolean, newBomb?: boolean, total?: number): void;
  /** Its time is over, or a formation drives it away. */
  onDeadSelf(): void;
  /** Its voice at a catch. */
  chkAudio(): void;
}

export interface Fishes {
  /** From the server: one that comes, or several at once. */
  addFish(record: FishItemInfo): void;
  addFishGroup(message: FishArrayOut): void;
  addFishSpread(message: FishArrayOut): void;
  addFishArray(message: FishArrayOut): void;
  /** Those of the scene that the player enters; `done` when all are in their places. */
  onSceneInited(list: readonly FishItemInfo[], done: () => void): void;
  /** A formation comes: all others leave. */
  onYuZhenLaiXi(others?: readonly Fish[]): void;

  /** Fish that share an id are one catch. */
  getFishById(id: number): readonly Fish[];
  getFishByKindId(kind: number): readonly Fish[];
  getAllFishes(): readonly Fish[];
  /** None of that kind is there. */
  chkFishIsAlone(kind: number): boolean;
  /** How many of them live, and the last of them. */
  getBossFishesCount(): { cnt: number; fish: Fish | null };
  getFishKindIdById(id: number): number;
  chkFishIsNewZhaDan(id: number): boolean;
  /** All that its catcher could see is caught with it. */
  chkFishIsYiWangDaJin(id: number): boolean;
  /** Ids that a bomb fish takes with it. */
  getNewZhaDan(): number[];
  /** What automatic aim picks: the most precious fish on screen. */
  getMaxFishById(): Fish | null;
  getAllFishesInScreen(): number;
  /** Middle of the fish with that id; (-1000, -1000) when there is none. */
  getWorldPos(id: number): Point;
  getWorldPosNew(kind: number): Point;

  /** Takes a caught fish out of the list, or one that gets away; its own end follows. */
  removeDeadFish(fish: Fish, isFleeing?: boolean): void;
  setSpecialCallFishToNormal(id: number): void;
}

/** A bullet as those see it that it meets. */
export interface Bullet extends Component {
  isLive: boolean;
  /** The fish that it follows. */
  fishId: number | null;
  readonly isRocket: boolean;
  getChairId(): number;
  getBulletId(): number;
  getPaoId(): number;
  /** This client reports its hits, although another seat fired it. */
  chkIsHelp(): boolean;
  getBulletWorldPos(): Point;
  /** Heading in degrees, clockwise from straight up. */
  rotation(): number;
}

export interface Bullets {
  /** An own one. `angle` in degrees, clockwise from straight up; `speed` is the way in a frame. */
  addBullet(from: Point, angle: number, bulletId: number, speed: number, fishId: number | null): void;
  addFirendBullet(
    from: Point,
    angle: number,
    bulletId: number,
    speed: number,
    fishId: number | null,
    chair: number,
    isHelp: boolean,
    isDouble: boolean,
  ): void;
  /** Not too many fly already. */
  chkCanShoot(): boolean;
  destoryBullet(bullet: Bullet): void;
  /** Bullets lose their target and fly on: those aimed at a fish, or those of a chair. */
  clearBulletByFishId(id: number): void;
  onClearBulletFishId(chair: number): void;
}

export interface Nets {
  /** Makes ready what hits of a cannon show. */
  prepare(cannon: number): void;
  /** Where a bullet has met a fish. */
  addNet(cannon: number, x: number, y: number, bullet: Bullet): void;
}

/** The seats around the table. */
export interface Seats {
  /** The own laser cannon fires. */
  readonly isjgping: boolean;
  /** The own seat's automatic fire. */
  readonly autoBtn: Node;
  crtPlayerInfoView(chair: number, entering: boolean): void;
  onUserInfoPush(message: UserInfoPush): void;
  /** Their numbers have changed. */
  onUserDataRefresh(): void;
  doShoot(side: string, point: Point): void;
  doRotCannon(side: string, point: Point): void;
  onGameFire(message: GameFireResp): void;
  /** A seat's special cannon turns and fires. Degrees as its own player sees them, clockwise from straight up. */
  fireAt(chair: number, degrees: number): void;
  /** It throws a bomb head. */
  playShoot(chair: number): void;
  getCannonWorldPos(chair: number): Point | null;
  /** 0: the cannon, 1: the icon of the first number, 2: that of the second. (0, 0) when nobody sits there. */
  getIconWorldPos(chair: number, kind: 0 | 1 | 2): Point;
  /** A coin has arrived. */
  doCoinAni(chair: number): void;
  doCoinAddAni(amount: number, chair: number): void;
  /** The card about who sits there; a second call puts it away. */
  showPlayer(chair: number): void;
}

/** All that lies over the sea: seats, buttons, items. */
export interface Ui {
  readonly node: Node;
  onSceneInited(): void;
  onPlayerSitDown(message: { Info?: readonly { ChairID?: number }[] }): void;
  onPlayerStandUp(message: { ChairID?: number }): void;
  refreshUI(): void;
  /** A finger on the sea, which automatic fire doesn't take. */
  onTouch(): void;
  doShoot(points: readonly Point[]): void;
  doRotCannon(points: readonly Point[]): void;
  /** What a shot costs. */
  getNeedScore(): number;
  updateAwardPool(pool: Partial<ResponseOf<'PoolInfoResp'>>): void;
  doUsePropBack(message: object): void;
  /** How many bomb heads the player throws at a time. */
  readonly useCount: number;
  /** Somebody has chosen a bomb head, put it away, or thrown it. */
  onUserDanToucBack(answer: Pick<SelectBombResp, 'ChairID' | 'PID' | 'SelectType'>): void;
  /** A smaller (-1) or larger (1) multiple for the own cannon. */
  stepMultiple(by: -1 | 1): void;
  /** The multiples that the player can choose from. */
  showChangeCannon(): void;
  /** Puts the side bars away, or back. */
  doClearIconState(shown: boolean): void;
  /** On narrow screens the buttons that stand openly at the left aren't there as long as that node is seen behind them. */
  makeWayFor(node: Node): void;
  /** How far the buttons that stand openly at the left reach from the edge. */
  readonly openReach: number;
  /** Where the next button comes that stands at the right edge for a while: a point of the screen. */
  readonly nextEventPlace: Point;
  /** A hand shows a newcomer something as soon as no window is in the way. */
  point(guide: GuideRow, at: () => Node): void;
  /** Free coins for the bankrupt: how often they were claimed today and can be. */
  readonly charity: { readonly used: number; readonly total: number };
  doCharityReq(): void;
}

/** Shows under the seats: bursts, plates, frost. */
export interface LowEffects {
  onFishDead(dead: DeadFish, quiet?: boolean, credit?: boolean): void;
  /** What a catch shows beside its burst; coins fly from there. */
  tellWin(dead: DeadFish, at: Point): void;
  /** The own player has frozen the sea for so many seconds: frost covers the screen's edge and melts. */
  doBingDong(seconds: number): void;
  onBingDongEnd(): void;
  onOtherBingDong(message: { ChairID?: number; Duration?: number }): void;
  onOtherBingDongEnd(chair: number): void;
  stopZhuanpan(chair: number, event: number, count: number, times?: number): void;
  /** The puffer of another seat, with its prize. */
  doCiTunZhuanPanAni(chair: number, score: number): void;
  /** A player has knocked a treasure box off the dragon; 0 for nobody. */
  dropBox(user: number, atOnce?: boolean): void;
  /** The treasure bowl has left the room alive. */
  Jubaop(): void;
  /** A formation is near: a wave swells at the screen's side, and runs through the sea after so many seconds. */
  sendWave(after: number): void;
  /** Another seat has caught a golden pig. */
  glodScroll(chair: number): void;
  /** The disc over a seat goes. */
  stopZhuanpanExit(chair: number): void;
  /** The multiple of a seat's koi rolls in, digit by digit. */
  crtQicaiJinliTip(times: number, chair: number): void;
  /** Calls back as soon as nothing is told of what a chair has won, usually the own one: nobody could read both. After so many seconds it is no news any more. */
  inTurn(show: () => void, seconds?: number, chair?: number): void;
  /** What else the own player wins is told when that window has gone. */
  holdFor(window: Node): void;
  /** Score and a name over a seat. */
  showPlate(chair: number, score: number, name: string): void;
}

/** Shows over the sea: coins, numbers, items that fly to a seat, banners. */
export interface HighEffects {
  /** Signs over the seats of others who play a game: they stay for long, and no button may be hidden by them. */
  readonly signs: Node;
  /** The buttons at the screen's sides hang here, behind all that is won. */
  readonly sides: Node;
  /** Plates and great wins hang here, over the numbers. */
  readonly plates: Node;
  /** Quiet: another fish's death took it along. */
  onFishDead(dead: DeadFish, quiet?: boolean): void;
  /** A boss has struck that fish for its catcher: its coins fly to that point of the screen, where all is counted. */
  heapUp(dead: FishItemInfo, chair: number, heap: Point): void;
  /** The coins of a catch fly to its seat from where its show has ended. */
  payOut(win: Win): void;
  /** Items fly to a seat from there. They are booked already. */
  dropItems(items: readonly PropItemInfo[], chair: number, from: Point): void;
  chkBulletManyTips(): void;
  /** A row of `FuncCfg.getBossCfg`. */
  onBossComing(row: BossRow): void;
  /** The band that names a boss is there. */
  readonly isAnnouncing: boolean;
  onNianshouComing(kind: number): void;
  doSpecialFishCallEffect(chair: number, fishId: number): void;
  /** An item was used. What it has won is paid when it strikes. */
  onUserItemBack(answer: UsePropResp, won: Winnings): void;
  /** What another player's puffer has held rocks over that seat. */
  doCiTunAni(score: number, chair: number): void;
  showZhaDanTouTips(): void;
  hideZhaDanTouTips(): void;
  /** Relief for the own player. */
  playJiujijin(amount: number): void;
  /** A player has sat down; those of honour are announced. */
  crtVipEnterEffect(player: SeatPlayerInfo): void;
  /** The same for one whose god of wealth comes along. */
  crtCsEnterEffect(player: SeatPlayerInfo): void;
  updateTimeCnt(seconds: number): void;
}
