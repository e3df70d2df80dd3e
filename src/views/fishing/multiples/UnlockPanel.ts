import { ShopType } from '#common/charges/ShopManager';
import { Mgr } from '#common/Mgr';
import { Alert } from '#common/windows/Alert';
import { PlayerRecord } from '#data/PlayerRecord';
import { RecodeData } from '#data/RecodeData';
import { GameSceneData } from '#data/room/GameSceneData';
import { call, delay, moveTo, sequence } from '#engine/actions/index';
import { Component } from '#engine/Component';
import type { ProgressBar } from '#engine/controls/ProgressBar';
import type { Sprite } from '#engine/draw/Sprite';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { clock } from '#engine/time/Clock';
import { G } from '#GameUtils/G';
import { gamestate } from '#GameUtils/gamestate';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { fullNumber } from '#GameUtils/numbers';
import { i18nMgr } from '#i18n/i18nMgr';
import { observe } from '#network/message/observe';
import { SocketMananger } from '#network/socket/SocketMananger';
import type { ResponseOf } from '#proto/messages';
import { ItemId } from '#rules/ItemId';
import { playOnce } from '../effects/playOnce';
import { endGuide, holdsUnlock } from '../newcomers/HandGuide';
import type { Room } from '../room/parts';
import { cannonPlace } from '../room/seatPlaces';
import type { UnlockHint } from './UnlockHint';
import { bookUnlock, nextOffer, nextStep, secondBarrel } from './unlocking';

/** Seconds for which the sheet stays out if nothing can be unlocked, and seconds after which a multiple is unlocked automatically. */
const outFor = 4;
const unlocksAfter = 10;
const slideTime = 0.2;
/** Milliseconds after a tap in which further taps are ignored. */
const patience = 1000;
/** The page of the shop with offers for cannons. */
const cannonOffers = 6;
/**
 * How far the sheet slides behind the screen's edge. It must be enough for screens with a notch, where the button is further away from the
 * edge.
 */
const away = 450;

/**
 * The panel about the next multiple and the stones that it needs. A sheet slides out when there is something new. If the player has enough
 * stones, the multiple is unlocked automatically after a while.
 */
export class UnlockPanel extends Component {
  /** The sheet that slides. */
  innerNode!: Node;
  /** The sheet's pictures. Their straight side is at the screen's edge. */
  sheets!: Sprite[];
  numLabel!: Label;
  canNotUnLockNode!: Node;
  progress!: ProgressBar;
  stones!: Label;
  canUnLockNode!: Node;
  award!: Label;
  /** The area of the sheet that unlocks the next multiple. */
  btnUP1!: Node;
  /** Leads to an offer that unlocks several multiples at once. */
  btn_jump!: Node;
  txt_time!: Label;
  hint!: UnlockHint;

  private room!: Room;
  /** The edge where the panel is: 1 for the right one, -1 for the left one. */
  private side: 1 | -1 = 1;
  private isOut = false;
  private isPending = false;
  private tappedAt = Number.NEGATIVE_INFINITY;

  join(room: Room): void {
    this.room = room;
  }

  override onLoad(): void {
    observe(this, 'UnlockCannon', this.onUnLockPaoTimes);
    LNotificationCenter.addObserver(this, G.NotifyKey.ON_UPDATE_USER_INFO, this.updatePaoUpUI);
    LNotificationCenter.addObserver(this, G.NotifyKey.ON_RESUME_AUTO_UNLOCK_CANNON, this.resumeAutoUnlockCannon);
    this.innerNode.x = away;
    this.updatePaoUpUI();
  }

  /** Moves the panel to an edge of the screen. */
  standAt(edge: Node, side: 1 | -1): void {
    const { node, innerNode } = this;
    if (side !== this.side) {
      for (const part of [node, this.hint.node, innerNode, ...innerNode.children]) part.x *= -1;
      for (const sheet of this.sheets) sheet.node.scaleX *= -1;
    }
    this.side = side;
    if (node.parent !== edge) node.parent = edge;
  }

  /** Updates the panel. Must be called when the player's stones, money or multiple may have changed. */
  updatePaoUpUI(): void {
    const step = GameSceneData.isTimeTemple() ? null : nextStep();
    this.node.active = step !== null;
    if (!step) return;
    const { multiple, need, have, score } = step;
    const isReady = need <= have;
    this.numLabel.string = i18nMgr._getLabel('game_1476', [multiple]);
    this.canUnLockNode.active = isReady;
    this.canNotUnLockNode.active = !isReady;
    const offered = nextOffer();
    this.btn_jump.active = offered !== null;
    this.txt_time.string = `${i18nMgr._getLabel('game_1619')} ${i18nMgr._getLabel('game_1620', [offered ?? 0])}`;
    this.award.string = fullNumber(score);
    this.progress.progress = have / need;
    this.stones.string = `${have}/${need}`;
    if (!isReady) return;
    if (!this.isOut) this.slideOut();
    this.autoUnlockCannon();
  }

  /** Lets the sheet slide out. It slides back after some seconds if nothing can be unlocked. */
  slideOut(): void {
    const { innerNode } = this;
    this.isOut = true;
    innerNode.stopAllActions();
    innerNode.runAction(
      sequence(
        moveTo(slideTime, 0, 0),
        delay(outFor),
        call(() => this.chkPaoCannUnLock() || this.slideIn()),
      ),
    );
  }

  onPaoJumBtnClicked(): void {
    Mgr.showShop(cannonOffers);
  }

  /** Lets the sheet slide out and returns the area that unlocks the next multiple, so that a hand can point at it. */
  showUpgrade(): Node {
    this.slideOut();
    return this.btnUP1;
  }

  /** Shows what the next multiple needs. */
  onTabClicked(): void {
    RecodeData.sendRecodeById(96);
    this.slideOut();
  }

  private slideIn(): void {
    this.isOut = false;
    this.innerNode.runAction(moveTo(slideTime, away * this.side, 0));
  }

  /** Unlocks the next multiple, or offers the stones that are missing. */
  doPaoUPClick(): void {
    const step = nextStep();
    if (!step || clock.now() - this.tappedAt < patience) return;
    this.tappedAt = clock.now();
    RecodeData.sendRecodeById(96);
    // Multiples can't be unlocked while the player's cannon is replaced by the launcher for bomb heads.
    if (GameSceneData.chkPlayerZhaDanTou(GameSceneData.getUserChairId())) {
      Mgr.alertTxt('tip_58');
      return;
    }
    GameSceneData.setAutoUnlockCannon(false);
    const missing = step.need - step.have;
    if (missing > 0) this.offerStones(step.multiple, step.need, missing);
    else SocketMananger.send('UnlockCannon', {});
  }

  private offerStones(multiple: number, need: number, missing: number): void {
    this.room.cannon.setAutoPause(true);
    const buy = () => {
      this.room.cannon.setAutoPause(false);
      if (PlayerRecord.Diamond() < missing) Mgr.showShop(ShopType.diamonds);
      else SocketMananger.send('BuyProp', { ID: ItemId.Stone, Counts: missing });
    };
    const text = i18nMgr._getLabel('tip_59', [multiple, need, missing]);
    Alert.alertTxtWithConfirmAndClose({ text }, buy, () => this.room.cannon.setAutoPause(false));
  }

  private chkPaoCannUnLock(): boolean {
    const step = nextStep();
    return step !== null && step.need <= step.have;
  }

  private autoUnlockCannon(): void {
    if (this.isPending) return;
    this.isPending = true;
    this.scheduleOnce(() => {
      this.isPending = false;
      if (!gamestate.chkCanSendInFishing() || !this.chkPaoCannUnLock()) return;
      if (holdsUnlock()) this.autoUnlockCannon();
      else if (GameSceneData.chkPlayerZhaDanTou(GameSceneData.getUserChairId())) Mgr.alertTxt('tip_58');
      else if (GameSceneData.autoUnlockCannonState()) {
        endGuide();
        SocketMananger.send('UnlockCannon', {});
      }
    }, unlocksAfter);
  }

  private resumeAutoUnlockCannon(): void {
    GameSceneData.setAutoUnlockCannon(true);
    if (this.chkPaoCannUnLock()) this.autoUnlockCannon();
  }

  /** Points at the player's cannon, because it looks different from now on. */
  private pointAtCannon(): void {
    const at = cannonPlace(GameSceneData.getUserChairId());
    const tap = () => playOnce(this.room.high.plates, 'res/ani/hand/tap', 'tap', at);
    tap();
    this.scheduleOnce(tap, 1.2);
  }

  private onUnLockPaoTimes(answer: ResponseOf<'UnlockCannon'>): void {
    if (GameSceneData.isOwnChair(answer.ChairID)) {
      const awards = bookUnlock(answer);
      Mgr.showWin3AlertDrop(awards, null, false, () => {
        if (answer.Cannon === secondBarrel.multiple) this.pointAtCannon();
        this.resumeAutoUnlockCannon();
      });
      const [highest] = GameSceneData.changlePaoTimes();
      // A server may also refuse with such an answer. Then the player goes on with the multiple that they have chosen.
      if (answer.Cannon && highest) SocketMananger.send('ChangeBulletTimes', { BulletTimes: highest });
      this.room.seats.onUserDataRefresh();
      this.room.ui.refreshUI();
      if (!this.chkPaoCannUnLock()) this.slideOut();
    }
    this.updatePaoUpUI();
  }
}
