import { Mgr } from '#common/Mgr';
import { ResManager } from '#common/res/ResManager';
import { BagData } from '#data/BagData';
import { PlayerRecord } from '#data/PlayerRecord';
import { RecodeData } from '#data/RecodeData';
import { GameSceneData } from '#data/room/GameSceneData';
import { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { SelfSeatTip } from '#GamePrefab/SelfSeatTip';
import { fmtSecToLnDHM } from '#GameUtils/durations';
import { G } from '#GameUtils/G';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { i18nMgr } from '#i18n/i18nMgr';
import { ItemId } from '#rules/ItemId';
import { aboveItems } from '../room/freePlaces';
import type { Room } from '../room/parts';
import { placeOf, seatPlace } from '../room/seatPlaces';
import type { CannonMenu } from './CannonMenu';
import type { Gains } from './Gains';
import type { ModulePlayerView } from './ModulePlayerView';
import type { ShotsLeft } from './ShotsLeft';

/** Seconds for which the remaining time of the card for automatic fire is shown. */
const shownFor = 3;
/** Players up to this multiple see an arrow that points at their cannon. All others see a sign at their seat. */
const newcomer = 50;
/** How far the sign at the seat reaches to each side, and below its middle. */
const signReach = { half: 120, below: 29 };
/**
 * The place of the tip about coupons: above the cannon, and towards the screen's middle, because there are buttons on the other side. Then
 * how far the tip reaches to each side, and below its middle.
 */
const couponPlace = { aside: 88, up: 205 };
const couponReach = { half: 195, below: 48 };

/** What only the player's own seat has: buttons for smaller and larger multiples, automatic fire, and the cannon's menu. */
export class OwnSeat extends Component {
  /** Holds the button for automatic fire. It is on the same side as the seat. */
  aside!: Node;
  autoBtn!: Node;
  handBtn!: Node;
  /** Shows how long the card for automatic fire is still valid. */
  timeDi!: Node;
  leftTime!: Label;
  cannonMenu!: CannonMenu;
  /** The arrow that shows new players their cannon, until they fire. */
  here!: Node;
  /** Holds the button on the plate that opens the tip about coupons. */
  coupons!: Node;
  /** Says what the player's coupons are for, until it is tapped. */
  couponTip!: Node;
  gains!: Gains;
  /** The number of shots that are left in a contest or for the laser. */
  bullets!: ShotsLeft;

  private room!: Room;
  private tip: Node | null = null;
  private isContestOver = false;
  /** Whether the player has played already. Hints only appear in the first moments, and not again after a lost connection. */
  private hasPlayed = false;

  join(room: Room): void {
    this.room = room;
    this.cannonMenu.join(room);
    this.cannonMenu.onFolded = (isFolded) => {
      this.aside.active = isFolded;
      this.room.ui.showEvents(isFolded || placeOf(GameSceneData.getUserChairId()).isLeft);
      this.here.opacity = isFolded ? 255 : 0;
      this.tip?.destroy();
      this.couponTip.active = false;
    };
  }

  override onLoad(): void {
    LNotificationCenter.addObserver(this, G.NotifyKey.ON_AUTOSHOOT_CHANGE, this.showAuto);
  }

  /** Moves everything to the player's seat. `entering` is true if the player has just sat down. */
  standAt(seat: ModulePlayerView, entering: boolean): void {
    const { node, aside, coupons, gains, bullets } = this;
    if (node.parent !== seat.node) node.parent = seat.node;
    node.active = true;
    for (const part of [aside, coupons, gains.node, bullets.node]) part.x = seat.at.isLeft ? -Math.abs(part.x) : Math.abs(part.x);
    this.showAuto(this.room.cannon.isAutoShoot);
    if (!entering || this.hasPlayed) return;
    this.showAutoShootTime();
    this.here.active = PlayerRecord.Cannon() <= newcomer;
    if (!this.here.active) this.showTip();
  }

  /** Shows the player's current numbers, and ends a contest when no shots are left. */
  onUserDataRefresh(): void {
    const own = GameSceneData.getUserChairId();
    const charges = GameSceneData.getPlayerAttributeByField(own, 'GameCounts');
    const isMatch = GameSceneData.isRoom('match');
    const left = charges || (isMatch ? GameSceneData.getMatchAttr(own, 'MatchBullet') : null);
    this.bullets.show(left);
    if (left === null || left > 0 || this.isContestOver) return;
    this.isContestOver = true;
    this.room.cannon.doAutoShoot(false);
    this.room.shooting.setEndWithNoBulletByZSS();
    LNotificationCenter.postNotification(G.NotifyKey.ON_MATCH_END);
  }

  /** Hides the hints: the player has fired, or something more important is shown. */
  hideHints(): void {
    this.hasPlayed = true;
    this.here.active = false;
    this.tip?.destroy();
  }

  doAutoClick(): void {
    const { seats } = this.room;
    // Not while a beaten hero strikes for the player, while the cannon is the laser, or while the player steers a rocket.
    const refusal = this.room.cannon.plotBossState
      ? 'tip_569'
      : seats.isjgping
        ? 'tip_73'
        : GameSceneData.getRocketSwitch()
          ? 'tip_74'
          : null;
    if (refusal) {
      Mgr.alertTxt(refusal);
      return;
    }
    RecodeData.sendRecodeById(84);
    if (BagData.chkItemValid(ItemId.AutoFireCard)) {
      this.room.cannon.doAutoShoot(true);
      this.showAutoShootTime();
    } else Mgr.showWin1('Win1SuperVip');
  }

  doHandClick(): void {
    this.room.cannon.doAutoShoot(false);
  }

  /** Opens or closes the tip about coupons. */
  onQuanClicked(): void {
    const { couponTip } = this;
    const own = GameSceneData.getUserChairId();
    const x = placeOf(own).isLeft ? couponPlace.aside : -couponPlace.aside;
    couponTip.position = aboveItems({ x, y: couponPlace.up }, couponReach, seatPlace(own));
    couponTip.active = !couponTip.active;
    if (couponTip.active) this.tip?.destroy();
  }

  onMinus(): void {
    this.room.ui.stepMultiple(-1);
  }

  onPlus(): void {
    this.room.ui.stepMultiple(1);
  }

  changePaoTime(): void {
    RecodeData.sendRecodeById(83);
    this.tip?.destroy();
    this.room.ui.showChangeCannon();
  }

  /** Shows for a moment how much longer the player can fire automatically. */
  showAutoShootTime(): void {
    const text = timeLeft(BagData.getItemExpire(ItemId.AutoFireCard));
    this.timeDi.active = text !== null;
    if (text === null) return;
    this.leftTime.string = text;
    this.unschedule(this.hideTime);
    this.scheduleOnce(this.hideTime, shownFor);
  }

  private showTip(): void {
    ResManager.instance().loadPrefab('Prefabs/selfSeatTip', (_error, prefab) => {
      const seat = this.node.parent;
      // A player who has fired before the sign was loaded doesn't need it any more.
      if (!prefab || !seat?.isValid || this.hasPlayed) return;
      this.tip?.destroy();
      this.tip = prefab.instantiate();
      const own = GameSceneData.getUserChairId();
      const { sign } = this.tip.getComponent(SelfSeatTip)?.turn(placeOf(own).isLeft) ?? {};
      if (sign) sign.position = aboveItems(sign, signReach, seatPlace(own));
      // Behind the cannon
      seat.addChild(this.tip, -1);
    });
  }

  private readonly hideTime = (): void => {
    this.timeDi.active = false;
  };

  private showAuto(isOn: boolean): void {
    this.autoBtn.active = !isOn;
    this.handBtn.active = isOn;
  }
}

/** Returns how much longer a card is valid, or null if it has expired. */
function timeLeft(expire: number | null): string | null {
  if (expire === 0) return i18nMgr._getLabel('tip_371');
  const left = (expire ?? 0) - GlobalTimer.getServerTimeM();
  return left > 0 ? fmtSecToLnDHM(left) : null;
}
