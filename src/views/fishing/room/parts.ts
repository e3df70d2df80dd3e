import type {
  FishArrayOut,
  FishItemInfo,
  GameFireResp,
  PropItemInfo,
  SelectBombResp,
  UsePropResp,
  UserInfoPush,
} from '#cache/proto/schema';
import type { UpperEdge } from '#common/forms/UpperEdge';
import type { DeadFish, Winnings } from '#data/room/DeadFish';
import type { SeatPlayerInfo } from '#data/room/state';
import type { Component } from '#engine/Component';
import type { Point } from '#engine/Matrix';
import type { Node } from '#engine/Node';
import type { ResponseOf } from '#proto/messages';
import type { BossRow, FishRow, GuideRow } from '#rules/Tables';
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
import type { Turns } from './Turns';

export type { DeadFish, Winnings };

/**
 * What the parts of the fishing room offer each other. `ViewFishing` creates the parts and gives each of them this record through
 * `join`, before any hook of the part runs. A part passes on to its helpers only what they need. Unless a name says otherwise, points
 * are on the screen, with the origin in its lower left corner. Chairs are numbered as on the server, from 0 to 3.
 */
export interface Room {
  /** The room's controller. Timers, observers and windows of the room belong to it. */
  readonly control: Component;
  /** Registers a part that wants to know what happens at the table. */
  readonly follow: (follower: Follower) => void;
  /** Holds everything that moves when the screen shakes. */
  readonly camera: Node;
  /** The layer between the sea and the fish. */
  readonly cont: Node;
  /** The upper edge of the screen. Its node also holds the layers that only some rooms have; its origin is the upper left corner. */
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
  readonly turns: Turns;
}

/** A part of the room that is a component of the scene. */
export interface Part extends Component {
  join(room: Room): void;
}

/** A fish of any kind in the sea. */
export interface Fish extends Component {
  readonly fishId: number;
  readonly kindId: number;
  /** Its `FishRole`. */
  readonly newType: number;
  readonly fishCfg: FishRow;
  /** Seconds until it leaves. */
  readonly left: number;
  /** Whether the fish has been beaten and strikes for its catcher. */
  readonly isBeaten: boolean;
  /** The chair of its catcher, set before it dies. */
  ownerChairId: number;
  chkIsLive(): boolean;
  chkIsInScreen(): boolean;
  /** Whether the fish can't be hit or aimed at now. */
  chkInVisible(): boolean;
  /** Whether the fish is hidden until the show that brings it has ended. */
  chkIsSpecialCallFish(): boolean;
  chkIsNewZhaDan(): boolean;
  /** Turns red for a moment, because it was hit. */
  playHited(): void;
  /** Stands still for so many seconds, unless it has a fixed place on the screen. */
  pause(seconds: number): void;
  /** Shows that it has lost a part of its worth and lives on. `params` are those of the catch. */
  playStruck(params: readonly number[]): void;
  /**
   * Strikes the sea for the catcher who has beaten it, usually from the middle. Shots no longer hit it. `blow` counts from 0. Some bosses
   * leap to another `station`, and some strike harder at the `end`.
   */
  strike(blow: number, chair: number, station?: number, end?: boolean): void;
  /** Dies, because it was caught. */
  onDead(chair: number, quiet?: boolean, newBomb?: boolean, total?: number): void;
  /** Leaves, because its time is over or a formation drives it away. */
  onDeadSelf(): void;
  /** Plays the sound that it makes when it is caught. */
  chkAudio(): void;
}

export interface Fishes {
  /** Called when the server has sent a fish, or several at once. */
  addFish(record: FishItemInfo): void;
  addFishGroup(message: FishArrayOut): void;
  addFishSpread(message: FishArrayOut): void;
  addFishArray(message: FishArrayOut): void;
  /** Adds the fish that are already there when the player comes. `done` is called when all are in their places. */
  onSceneInited(list: readonly FishItemInfo[], done: () => void): void;
  /** Lets all other fish leave, because a formation comes. */
  onYuZhenLaiXi(others?: readonly Fish[]): void;

  /** Several fish can share an id. They are caught together. */
  getFishById(id: number): readonly Fish[];
  getFishByKindId(kind: number): readonly Fish[];
  getAllFishes(): readonly Fish[];
  /** Despite its name: whether no fish of that kind is there. */
  chkFishIsAlone(kind: number): boolean;
  /** How many living bosses there are, and the one that came last. */
  getBossFishesCount(): { cnt: number; fish: Fish | null };
  getFishKindIdById(id: number): number;
  chkFishIsNewZhaDan(id: number): boolean;
  /** Whether all fish on the catcher's screen are caught together with this one. */
  chkFishIsYiWangDaJin(id: number): boolean;
  /** The ids of the fish that a bomb fish kills. */
  getNewZhaDan(): number[];
  /** The most valuable fish on the screen, which automatic aim chooses. */
  getMaxFishById(): Fish | null;
  getAllFishesInScreen(): number;
  /** The middle of the fish with that id, or (-1000, -1000) if there is none. */
  getWorldPos(id: number): Point;
  getWorldPosNew(kind: number): Point;

  /** Removes a fish from the list, because it was caught or gets away. The caller then lets it die or leave. */
  removeDeadFish(fish: Fish, isFleeing?: boolean): void;
  setSpecialCallFishToNormal(id: number): void;
}

/** A bullet, as the fish and nets see it. */
export interface Bullet extends Component {
  isLive: boolean;
  /** The id of the fish that it follows, if any. */
  fishId: number | null;
  readonly isRocket: boolean;
  getChairId(): number;
  getBulletId(): number;
  getPaoId(): number;
  /** Whether this client reports its hits although another seat has fired it. */
  chkIsHelp(): boolean;
  getBulletWorldPos(): Point;
  /** Its direction in degrees, clockwise from straight up. */
  rotation(): number;
}

export interface Bullets {
  /** Adds a bullet of the player's own. `angle` is in degrees, clockwise from straight up; `speed` is the distance per frame. */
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
  /** Whether another bullet may be fired, because not too many are flying. */
  chkCanShoot(): boolean;
  destoryBullet(bullet: Bullet): void;
  /** Bullets that follow this fish, or those of this chair, lose their target and fly straight on. */
  clearBulletByFishId(id: number): void;
  onClearBulletFishId(chair: number): void;
}

export interface Nets {
  /** Loads the pictures and the sound of a cannon's net. */
  prepare(cannon: number): void;
  /** Opens a net where a bullet has hit a fish. */
  addNet(cannon: number, x: number, y: number, bullet: Bullet): void;
}

/** The seats around the table. */
export interface Seats {
  /** Whether the player's own cannon is the laser. */
  readonly isjgping: boolean;
  /** The button for automatic fire at the player's seat. */
  readonly autoBtn: Node;
  crtPlayerInfoView(chair: number, entering: boolean): void;
  onUserInfoPush(message: UserInfoPush): void;
  /** Shows the current numbers of all seats. */
  onUserDataRefresh(): void;
  doShoot(side: string, point: Point): void;
  doRotCannon(side: string, point: Point): void;
  onGameFire(message: GameFireResp): void;
  /** Turns and fires the special cannon of a seat. `degrees` is the direction that its own player sees, clockwise from straight up. */
  fireAt(chair: number, degrees: number): void;
  /** Shows that the seat's launcher throws a bomb head. */
  playShoot(chair: number): void;
  getCannonWorldPos(chair: number): Point | null;
  /** The place of the cannon (0), or of the icon beside the first (1) or second number (2). (0, 0) if nobody sits there. */
  getIconWorldPos(chair: number, kind: 0 | 1 | 2): Point;
  /** Lets the purse of a seat beat, because a coin has arrived. */
  doCoinAni(chair: number): void;
  doCoinAddAni(amount: number, chair: number): void;
  /** Opens the card about the player on that chair. A second call closes it. */
  showPlayer(chair: number): void;
}

/** The interface above the sea: buttons, items and menus. */
export interface Ui {
  readonly node: Node;
  onSceneInited(): void;
  onPlayerSitDown(message: { Info?: readonly { ChairID?: number }[] }): void;
  onPlayerStandUp(message: { ChairID?: number }): void;
  refreshUI(): void;
  /** Called when the player touches the sea. */
  onTouch(): void;
  doShoot(points: readonly Point[]): void;
  doRotCannon(points: readonly Point[]): void;
  /** The price of a shot. */
  getNeedScore(): number;
  updateAwardPool(pool: Partial<ResponseOf<'PoolInfoResp'>>): void;
  doUsePropBack(message: object): void;
  /** The number of bomb heads that the player throws at once. */
  readonly useCount: number;
  /** Called when a player has chosen a bomb head, put it away or thrown it. */
  onUserDanToucBack(answer: Pick<SelectBombResp, 'ChairID' | 'PID' | 'SelectType'>): void;
  /** Changes to the next smaller (-1) or larger (1) multiple. */
  stepMultiple(by: -1 | 1): void;
  /** Opens the list of multiples that the player can choose. */
  showChangeCannon(): void;
  /** Shows or hides the buttons at the sides of the screen. */
  doClearIconState(shown: boolean): void;
  /** While this node is shown in the middle of the sea, the open buttons at the left are hidden if they would cover it. */
  makeWayFor(node: Node): void;
  /** How far the open buttons at the left reach from the edge. */
  readonly openReach: number;
  /** The place where the next temporary button at the right edge will appear. */
  readonly nextEventPlace: Point;
  /** Shows or hides the temporary buttons. The open menu of a cannon at their side would lie behind them. */
  showEvents(shown: boolean): void;
  /** Lets a hand point at something new as soon as no window is in the way. */
  point(guide: GuideRow, at: () => Node): void;
  /** Free coins for players who have none left: how often they were claimed today, and how often they can be. */
  readonly charity: { readonly used: number; readonly total: number };
  doCharityReq(): void;
}

/** Effects below the seats, such as bursts and frost. It also decides what is shown of each win, and in which order. */
export interface LowEffects {
  onFishDead(dead: DeadFish, quiet?: boolean): void;
  /** Shows everything about a catch except its burst. Coins fly from the place `at`. */
  tellWin(dead: DeadFish, at: Point): void;
  /** Covers the edges of the screen with frost that melts within so many seconds, because the player has frozen the sea. */
  doBingDong(seconds: number): void;
  onBingDongEnd(): void;
  onOtherBingDong(message: { ChairID?: number; Duration?: number }): void;
  onOtherBingDongEnd(chair: number): void;
  stopZhuanpan(chair: number, event: number, count: number, times?: number): void;
  /** Shows the puffer with which another player is playing, and its prize. */
  doCiTunZhuanPanAni(chair: number, score: number): void;
  /** Shows that a player has knocked a treasure box off the dragon. `user` is the player's id, or 0 for nobody. */
  dropBox(user: number, atOnce?: boolean): void;
  /** Shows that the treasure bowl has left without being emptied. */
  Jubaop(): void;
  /** Announces a formation. A wave swells at the side of the screen, and runs through the sea after so many seconds. */
  sendWave(after: number): void;
  /** Shows that another player has caught a golden pig. */
  glodScroll(chair: number): void;
  /** Removes the disc above a seat. */
  stopZhuanpanExit(chair: number): void;
  /** Lets the digits of a koi's multiple roll at a seat. */
  crtQicaiJinliTip(times: number, chair: number): void;
  /** Shows a plate with a score and a name at a seat. */
  showPlate(chair: number, score: number, name: string): void;
}

/** Effects above the sea: coins, numbers, items that fly to a seat, banners. */
export interface HighEffects {
  /** Holds the signs above the seats of players who are playing a game. They are shown for a long time, so they are behind the buttons. */
  readonly signs: Node;
  /** Holds the buttons at the sides of the screen. Everything about wins is above them. */
  readonly sides: Node;
  /** Holds plates and great wins, above the numbers. */
  readonly plates: Node;
  /** `quiet` is true if the fish has died together with another one, which shows the win. */
  onFishDead(dead: DeadFish, quiet?: boolean): void;
  /** A beaten boss has killed this fish for its catcher. Its coins fly to the place where the whole win is counted. */
  heapUp(dead: FishItemInfo, chair: number, heap: Point): void;
  /** Lets the coins of a win fly to its seat, from where its show has ended. */
  payOut(win: Win): void;
  /** Lets items fly to a seat. They are already in the player's bag. */
  dropItems(items: readonly PropItemInfo[], chair: number, from: Point): void;
  chkBulletManyTips(): void;
  /** Announces a boss. */
  onBossComing(row: BossRow): void;
  /** Whether the banner that names a boss is shown. */
  readonly isAnnouncing: boolean;
  onNianshouComing(kind: number): void;
  doSpecialFishCallEffect(chair: number, fishId: number): void;
  /** Shows the use of an item. Its win is paid when it strikes. */
  onUserItemBack(answer: UsePropResp, won: Winnings): void;
  /** Shows the prize of another player's puffer above that seat. */
  doCiTunAni(score: number, chair: number): void;
  showZhaDanTouTips(): void;
  hideZhaDanTouTips(): void;
  /** Shows the free coins that the player has got. */
  playJiujijin(amount: number): void;
  /** Announces a player who has sat down, if the VIP level is high enough. */
  crtVipEnterEffect(player: SeatPlayerInfo): void;
  /** The same for a player whose god of wealth comes along. */
  crtCsEnterEffect(player: SeatPlayerInfo): void;
  updateTimeCnt(seconds: number): void;
}
