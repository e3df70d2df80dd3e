import { ShopFunControler } from '#common/charges/ShopFunControler';
import { Mgr } from '#common/Mgr';
import { isIdle } from '#common/navigation/handOver';
import { SaiJiInfoDate } from '#common/season/SaiJiInfoDate';
import { FunSwitchManager } from '#common/windows/FunSwitchManager';
import { RecodeData } from '#data/RecodeData';
import { GameSceneData } from '#data/room/GameSceneData';
import { StepPaymentData } from '#data/StepPaymentData';
import { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { AudioManager } from '#GameUtils/AudioManager';
import { G } from '#GameUtils/G';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { SocketMananger } from '#network/socket/SocketMananger';
import { wrathRooms } from '#rules/rooms';
import type { ModuleCsBtn } from '../../wealth/ModuleCsBtn';
import type { BombMenu } from '../bombs/BombMenu';
import type { Buying } from '../items/Buying';
import type { CallColumn } from '../items/CallColumn';
import type { OpenCalls } from '../items/OpenCalls';
import type { MultipleChooser } from '../multiples/MultipleChooser';
import type { UnlockPanel } from '../multiples/UnlockPanel';
import type { ModuleNewTask } from '../newcomers/ModuleNewTask';
import type { ModuleFishCouponLotteryTip } from '../pools/ModuleFishCouponLotteryTip';
import type { Room } from '../room/parts';
import { fromEdges, placeOf } from '../room/seatPlaces';
import type { BeastHint } from '../sideButtons/BeastHint';
import type { EntryColumn } from '../sideButtons/EntryColumn';
import type { EntryGrid } from '../sideButtons/EntryGrid';
import { Events } from '../sideButtons/Events';
import type { FoldOut } from '../sideButtons/FoldOut';
import type { OnlineRewardButton } from '../sideButtons/OnlineRewardButton';
import { type SideButton, sideButtons } from '../sideButtons/sideButtons';

/**
 * The place of the first multiple in the list: its distances from the screen's side and from the lower edge. It is above the chat bubbles.
 */
const firstChip = { aside: 197, inward: 305 };
/**
 * The place of the running events in rooms with the gauge that calls the sea king, because the gauge has their usual place. The row of
 * bombs opens there, too.
 */
const besideBombs = { x: -108, y: 24 };
/** The places of these buttons in the first rooms, where no columns need the space at the edge. */
const openInFirst = { x: -10, y: 184 };
const wealthInFirst = { x: 156, y: -58 };
const callsInFirst = { x: 46, y: -79 };
/** In the second temple, the buttons that call something form a row. The open buttons are in a line above it. */
const openInTemple = { x: 192, y: 181 };
/** How far things that lie behind the open buttons reach from the middle of the screen. */
const middle = 250;
/** Seconds after which a requested window must have opened or begun to load. */
const opensIn = 1;

/** The buttons at the screen's sides, and the list from which the player chooses a multiple. */
export class ModuleFishExtraLayer extends Component {
  leftEdge!: Node;
  rightEdge!: Node;
  leftBar!: Node;
  rightBar!: Node;
  btnShop!: Node;
  /** The button that replaces the shop in the time temple, where shots cost jade. */
  templeyushi!: Node;
  btnOnlineRewards!: OnlineRewardButton;
  /** The columns with events of a limited time, and with gifts for new players. */
  xshdBtn!: EntryColumn;
  xsflBtn!: EntryColumn;
  beastHint!: BeastHint;
  /** The buttons that aren't in a column. In the first rooms, these are all buttons. */
  left2!: EntryGrid;
  btn_GodOfWealth!: ModuleCsBtn;
  newTask!: ModuleNewTask;
  modFishCoupon!: ModuleFishCouponLotteryTip;
  bombs!: BombMenu;
  calls!: CallColumn;
  openCalls!: OpenCalls;
  /** The buttons for things that only run for some minutes. */
  running!: EntryGrid;
  unlock!: UnlockPanel;
  changeCannon!: MultipleChooser;

  private room!: Room;
  private events!: Events;
  /** Whether the player has hidden the buttons at the sides. */
  isClean = false;
  /** Nodes in the middle of the sea. While one of them is shown, the open buttons are hidden if they reach that far. */
  private behind: readonly Node[] = [];
  private hadSeason = FunSwitchManager.getSwitchState('ZLShow');

  join(room: Room, buying: Buying): void {
    this.room = room;
    this.events = new Events(this, room.turns);
    room.follow({ step: () => this.clearMiddle() });
    for (const edge of [this.leftEdge, this.rightEdge]) edge.parent = room.high.sides;
    this.unlock.join(room);
    this.bombs.join(room, buying);
    this.calls.join(room, buying);
    this.openCalls.join(room, buying);
    this.newTask.opens = () => room.cannon.setAutoPause(true);
    this.xshdBtn.emptyText = 'game_1358';
    this.xsflBtn.emptyText = 'game_1359';
    this.xsflBtn.point = 91;
    this.left2.lines = 2;
    if (GameSceneData.isIn(wrathRooms)) this.makeRoomForGauge();
    this.schedule(() => {
      for (const button of [this.xshdBtn, this.xsflBtn, this.left2, this.running, this.btn_GodOfWealth]) button.look();
      if (this.xshdBtn.entries.find('qlsfBtn')) this.beastHint.tell();
      this.lookAtSeason();
    }, 1);
  }

  /** Shows what the season brings as soon as the player can take part in it. */
  private lookAtSeason(): void {
    const hasSeason = FunSwitchManager.getSwitchState('ZLShow');
    if (hasSeason && !this.hadSeason && SaiJiInfoDate.isStartDue)
      this.scheduleOnce(() => this.room.turns.whenCalm(SaiJiInfoDate.showStartWin), 1);
    this.hadSeason = hasSeason;
  }

  private makeRoomForGauge(): void {
    const { node } = this.running;
    node.position = besideBombs;
    // Sent when the row of bombs opens or closes.
    LNotificationCenter.addObserver(this, G.NotifyKey.ON_SHOW_NEWPLAYER_JUMP_FISHERY, (isFold: boolean) => {
      node.scale = isFold ? 1 : 0;
    });
  }

  /** The columns that fold out at the left edge. */
  get columns(): readonly FoldOut[] {
    return [this.xshdBtn, this.xsflBtn, this.calls];
  }

  /** Shows the buttons of this room. Called when the scene has arrived. */
  onBtnsInit(): void {
    this.templeyushi.active = GameSceneData.isTimeTemple();
    this.btnShop.active = !this.templeyushi.active && !ShopFunControler.checkIsNeedContr();
    this.modFishCoupon.node.active = GameSceneData.isByOrCPL();
    this.fillColumns();
    // On the player's own side, these panels would cover the cannon.
    const isLeft = placeOf(GameSceneData.getUserChairId()).isLeft;
    this.unlock.standAt(isLeft ? this.rightEdge : this.leftEdge, isLeft ? 1 : -1);
    this.newTask.standAt(isLeft ? this.leftBar : this.rightBar, isLeft ? 1 : -1);
    GameSceneData.setAutoUnlockCannon(true);
    this.unlock.updatePaoUpUI();
    this.bombs.crtDanToucMenu();
    this.btnOnlineRewards.begin();
    this.btn_GodOfWealth.look();
    this.refreshUI();
  }

  /** Fills the columns and the other places. First rooms have no columns. */
  private fillColumns(): void {
    const isFirst = GameSceneData.getCacheRoomInfo()?.Level === 1;
    for (const name of ['xshdBtn', 'xsflBtn'] as const) {
      this[name].node.active = !isFirst;
      this[name].entries.fill(isFirst ? [] : sideButtons.filter(({ column }) => column === name), this.events);
    }
    this.fillRunning();
    this.left2.fill(
      sideButtons.filter(({ column }) => (isFirst ? column !== 'running' : column === 'open')),
      this.events,
    );
    if (isFirst) {
      this.left2.node.position = openInFirst;
      this.btn_GodOfWealth.node.position = wealthInFirst;
      this.openCalls.node.position = callsInFirst;
    } else if (GameSceneData.isRoom('temple')) {
      this.left2.lines = 1;
      this.left2.node.position = openInTemple;
    }
    this.events.ask();
  }

  /** Hides or shows the button that leads to the next sea, because the open menu would overlap it. */
  showNextRoom(shown: boolean): void {
    const way = this.left2.find('octopusBtn') ?? this.left2.find('nextRoomBtn');
    if (way) way.node.scale = shown ? 1 : 0;
  }

  makeWayFor(node: Node): void {
    this.behind = [...this.behind.filter(({ isValid }) => isValid), node];
  }

  /**
   * Hides the open buttons while a boss is being announced, whose face they would cover, and while one of the nodes `behind` them is shown.
   * The hand at the newcomers' activity would cover the boss's name, so it is hidden, too.
   */
  private clearMiddle(): void {
    const { high, ui } = this.room;
    const isClear = ui.openReach <= stage.width / 2 - middle || !this.behind.some(({ awake }) => awake);
    const stays = isClear && !high.isAnnouncing;
    for (const { node } of [this.left2, this.openCalls]) node.active = stays;
    this.newTask.showHand(!high.isAnnouncing);
  }

  private fillRunning(): void {
    const shown = ({ column, entry }: SideButton) => column === 'running' && (!this.isClean || entry === 'fishKingBtn');
    this.running.fill(sideButtons.filter(shown), this.events);
  }

  refreshUI(): void {
    this.modFishCoupon.onUpdateFishCoupon();
    this.bombs.refreshUI();
    this.calls.refresh();
    this.openCalls.refresh();
    this.unlock.updatePaoUpUI();
  }

  onShopBtnClicked(): void {
    RecodeData.sendRecodeById(88);
    const { cannon } = this.room;
    cannon.setAutoPause(true);
    // If there is nothing to sell, no window opens that would let the cannon fire again.
    this.scheduleOnce(() => isIdle() && cannon.setAutoPause(false), opensIn);
    if (GameSceneData.isRoom('match')) Mgr.showShop();
    else StepPaymentData.openFor(G.TopupQueneType.GetGold);
  }

  onYuShiBtnClicked(): void {
    this.room.cannon.setAutoPause(true);
    Mgr.showWin1('Win1TimeChange');
  }

  /** Hides or shows everything at the sides. A fishing king's contest stays visible as long as it runs. */
  doClearIconState(shown: boolean): void {
    this.isClean = !shown;
    this.fillRunning();
    for (const bar of [this.leftBar, this.rightBar]) bar.active = shown;
    // The panel is only made invisible, so that it still unlocks new multiples.
    this.unlock.node.scale = shown ? 1 : 0;
  }

  /** Changes to the next multiple. After the player's highest one, shows what is needed to unlock the next. */
  stepMultiple(by: -1 | 1): void {
    const multiples = GameSceneData.changlePaoTimes();
    const now = multiples.indexOf(GameSceneData.getPaoTimes(GameSceneData.getUserChairId()));
    // The list begins with the highest multiple.
    const next = multiples[now - by];
    if (next !== undefined) this.choose(next);
    else if (by > 0 && this.unlock.node.active) this.unlock.slideOut();
  }

  showChangeCannon(): void {
    const own = GameSceneData.getUserChairId();
    const place = placeOf(own);
    const at = this.changeCannon.node.convertToNodeSpace(fromEdges(place, firstChip.aside, firstChip.inward));
    this.changeCannon.open(GameSceneData.changlePaoTimes(), GameSceneData.getPaoTimes(own), at, !place.isLeft, (multiple) => {
      if (this.choose(multiple)) this.changeCannon.close();
    });
  }

  private choose(multiple: number): boolean {
    // The multiple can't change while a beaten hero strikes for the player.
    if (this.room.cannon.plotBossState) {
      Mgr.alertTxt('tip_61');
      return false;
    }
    const isMore = multiple > GameSceneData.getPaoTimes(GameSceneData.getUserChairId());
    AudioManager.sound(isMore ? 'effect/multiple_up' : 'effect/multiple_down');
    SocketMananger.send('ChangeBulletTimes', { BulletTimes: multiple });
    return true;
  }
}
