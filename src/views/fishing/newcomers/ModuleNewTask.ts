import { Mgr } from '#common/Mgr';
import { RedPointManager } from '#common/redPoints/RedPointManager';
import { setSpriteFrame } from '#common/res/loading';
import { Res } from '#common/res/Res';
import { FunSwitchManager } from '#common/windows/FunSwitchManager';
import { PlayerRecord } from '#data/PlayerRecord';
import { RecodeData } from '#data/RecodeData';
import { GameSceneData } from '#data/room/GameSceneData';
import { UserConfigData } from '#data/UserConfigData';
import { call, delay, moveTo, sequence } from '#engine/actions/index';
import { Component } from '#engine/Component';
import type { ProgressBar } from '#engine/controls/ProgressBar';
import type { Sprite } from '#engine/draw/Sprite';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import type { RichText } from '#engine/text/RichText';
import type { NewPlayerHand } from '#GamePrefab/NewPlayerHand';
import { G } from '#GameUtils/G';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { i18nMgr } from '#i18n/i18nMgr';
import { say } from '#i18n/say';
import { observe } from '#network/message/observe';
import type { ResponseOf } from '#proto/messages';
import { pointOut } from './pointOut';

/** The steps that a hand shows: 0 when the activity opens, 1 when the player has fired enough bullets. */
type Step = 0 | 1;
/** Seconds for which the sheet stays out, seconds in which it slides, and its places: in the sea, and behind the screen's edge. */
const outFor = 4;
const slideTime = 0.2;
const [out, away] = [210, -120];
/** Seconds until the sheet comes out for the first time. Until then, the bombs that the player has brought may be in its place. */
const comesAfter = 6;
/** The numbers that a tap sends to the statistics. The second one is only for players with the multiple `earlyCannon`. */
const taps = { all: 94, early: 160, earlyCannon: 30 };

/**
 * An activity for new players. Those who fire enough bullets with a certain multiple can draw a card, and cards are exchanged for a prize.
 */
export class ModuleNewTask extends Component {
  /** Holds everything. Hidden while the activity doesn't run. */
  bar!: Node;
  innerNode!: Node;
  iconImg!: Sprite;
  proLabel!: Label;
  titleLab!: Label;
  desRich!: RichText;
  /** The three texts on the sheet: enough bullets were fired, some are missing, or the cannon's multiple is too small. */
  lockNode!: Node;
  unLockNode!: Node;
  upCannon!: Node;
  probar!: ProgressBar;
  red!: Node;

  /** Called before the window opens, so that the cannon can be paused. */
  opens = () => {};

  private isOpen = false;
  private bullets: ResponseOf<'XinShouTotalBulletsResp'> | null = null;
  private needed = 0;
  /** The text that is shown now. When it changes, the sheet comes out again. */
  private told: Node | null = null;
  private readonly hands: Partial<Record<Step, NewPlayerHand>> = {};
  private side: 1 | -1 = 1;

  /** Whether a hand is pointing at the activity, or is only hidden for a moment. */
  get isGuiding(): boolean {
    return this.bar.awake && Object.values(this.hands).some(({ isValid }) => isValid);
  }

  /** Hides or shows the hand with its text. While it is hidden, its time stands still. */
  showHand(isShown: boolean): void {
    for (const { isValid, node } of Object.values(this.hands)) if (isValid) node.active = isShown;
  }

  override onLoad(): void {
    observe(this, 'XinShouActivityStatusResp', ({ Open }) => this.activityStatusResp(Open === true));
    observe(this, 'XinShouTotalBulletsResp', this.xinShouTotalBulletsResp);
    for (const name of ['GameCrash', 'WorldBossCrashReq'] as const) observe(this, name, (reply) => this.onAttackCallBack(reply));
    for (const name of [G.NotifyKey.ON_RECHANGE_COMPLETED, G.NotifyKey.ON_NEW_ACTIVE]) {
      LNotificationCenter.addObserver(this, name, this.activeCont);
    }
    setSpriteFrame(this.iconImg, Res.imgItemPath(Number(convert()[5] ?? 2)));
    this.schedule(() => {
      this.red.active = RedPointManager.getRedState('newPlayerActive');
    }, 1);
  }

  /** Moves everything to an edge of the screen. `side` is 1 for the left edge. */
  standAt(edge: Node, side: 1 | -1): void {
    if (side !== this.side) {
      this.node.x *= -1;
      this.innerNode.active = false;
    }
    this.side = side;
    if (this.node.parent !== edge) this.node.parent = edge;
    for (const hand of Object.values(this.hands)) if (hand.isValid) hand.standAt(side);
  }

  onItemClicked(): void {
    for (const step of [0, 1] as const) this.endHand(step);
    this.opens();
    Mgr.showWin1('Win1PlaySev', (_window, week) => {
      week.minCannon = this.bullets?.MinCannon ?? 1;
      week.hasDraw = this.lockNode.active;
    });
    RecodeData.sendRecodeById(taps.all);
    if (PlayerRecord.Cannon() === taps.earlyCannon) RecodeData.sendRecodeById(taps.early);
  }

  activityStatusResp(isOpen: boolean): void {
    this.isOpen = isOpen;
    this.activeCont();
    if (!isOpen && Mgr.getWin1()?.name === 'Win1PlaySev') Mgr.closeWin1();
  }

  private readonly activeCont = (): void => {
    const wasThere = this.bar.active;
    this.bar.active = this.isOpen && GameSceneData.isByOrCPL() && FunSwitchManager.getSwitchState('NewUserActivity');
    if (!this.bar.active || wasThere) return;
    this.showBullets();
    // When the activity opens for the first time, a hand points at it instead.
    if (!this.guide(0)) this.scheduleOnce(() => this.slideOut(), comesAfter);
  };

  xinShouTotalBulletsResp(bullets: ResponseOf<'XinShouTotalBulletsResp'>): void {
    this.bullets = bullets;
    if (this.bar.active) this.showBullets();
  }

  private onAttackCallBack({ ChairID, LeftBullets = 0 }: { ChairID?: number; LeftBullets?: number }): void {
    if (!this.bar.active || !GameSceneData.isOwnChair(ChairID)) return;
    this.needed = LeftBullets;
    this.setPro();
  }

  private showBullets(): void {
    const { LeftBullets = 0, MinCannon = 0, UserGoldCard = 0 } = this.bullets ?? {};
    const [, , ratio = 100, total = 5000] = convert();
    this.needed = LeftBullets;
    this.proLabel.string = `${UserGoldCard * Number(ratio)}/${total}`;
    say(this.titleLab, 'game_1003', MinCannon);
    this.setPro();
  }

  private setPro(): void {
    if (!this.bullets) return;
    const { TotalBullets = 0, MinCannon = 0 } = this.bullets;
    const isTooSmall = GameSceneData.getPaoTimes(GameSceneData.getUserChairId()) < MinCannon;
    const isDone = this.needed <= 0;
    const told = isTooSmall ? this.upCannon : isDone ? this.lockNode : this.unLockNode;
    const isNews = this.told !== null && this.told !== told;
    this.told = told;
    for (const one of [this.upCannon, this.lockNode, this.unLockNode]) one.active = one === told;
    this.desRich.string = i18nMgr._getLabel('game_1002', [this.needed]);
    this.probar.progress = TotalBullets > 0 ? 1 - this.needed / TotalBullets : 0;
    if (!isTooSmall && !isDone) this.endHand(1);
    const isPointedOut = told === this.lockNode && !this.hands[0]?.isValid && this.guide(1);
    if (isNews && !isPointedOut) this.slideOut();
  }

  /** Lets the sheet slide out, stay for a moment, and slide back. */
  private slideOut(): void {
    const { innerNode, side } = this;
    innerNode.stopAllActions();
    if (!innerNode.active) innerNode.x = away * side;
    innerNode.active = true;
    innerNode.runAction(
      sequence(
        moveTo(slideTime, out * side, innerNode.y),
        delay(outFor),
        moveTo(slideTime, away * side, innerNode.y),
        call(() => {
          innerNode.active = false;
        }),
      ),
    );
  }

  private guide(step: Step): boolean {
    return pointOut(this.bar, step, this.side, (hand) => {
      this.hands[step] = hand;
      hand.standAt(this.side);
      // On another device, the player may have fired enough bullets before the first hand has ever come.
      if (this.hands[1]?.isValid) this.hands[0]?.node.destroy();
    });
  }

  private endHand(step: Step): void {
    if (this.hands[step]?.isValid) this.hands[step]?.onTipClicked();
    delete this.hands[step];
  }
}

/** The settings for exchanging cards: among others how much a card counts, how much is needed, and the prize. */
const convert = () => UserConfigData.findCfg('NewUserActivityConvert');
