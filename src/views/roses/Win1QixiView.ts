/*
 * Runs the rose event's window: draws with an animation, a track of step awards and a looping
 * preview of prizes. The server's event data goes through show, which updates the bag, the number
 * of roses to draw with and the progress. onDraw plays the flight first and only then asks for the
 * prize. Roses can also be earned in the shop window, which calls back so that this one refreshes.
 */
import type { BoxTrack, BoxWithId } from '#common/forms/BoxTrack';
import type { Draws } from '#common/forms/Draws';
import { done } from '#common/forms/reveal';
import { amountOf, awardItems } from '#common/items/awardItems';
import type { CommProp } from '#common/items/CommProp';
import { Mgr } from '#common/Mgr';
import { alertTxt } from '#common/navigation/overlays';
import { WinBase } from '#common/windows/WinBase';
import { ActivityData } from '#data/ActivityData';
import { BagData } from '#data/BagData';
import { delay, fadeIn, fadeOut } from '#engine/actions/index';
import type { Skeleton } from '#engine/animation/Skeleton';
import type { Label } from '#engine/text/Label';
import { AudioManager } from '#GameUtils/AudioManager';
import type { ResponseOf } from '#proto/messages';
import { activityRow } from '#rules/activities';
import { ItemId } from '#rules/ItemId';
import { ROSE_PREVIEWS, rosePrizes, roseSteps } from '#rules/roses';
import { sayPeriod } from '../activities/ActivityTab';
import { endsWith } from '../festivals/endFestival';

/** The bridge of roses. The player sends roses over the bridge between two lovers. Each brings a prize, and many bring more. */
export class Win1QixiView extends WinBase {
  readonly period!: Label;
  readonly percent!: Label;
  readonly steps!: BoxTrack;
  readonly draws!: Draws;
  /** The animation of the flying roses. */
  readonly flight!: Skeleton;
  /** Shows the possible prizes one after the other. */
  readonly prize!: CommProp;

  override onLoad(): void {
    const { id = 0 } = activityRow('roses');
    const activity = ActivityData.getActivityListById(id);
    if (activity) sayPeriod(this.period, activity);
    endsWith(this, [id]);
    this.asks('QiXiActiveLoginDataResp', (info) => this.show(info));
    this.earns('QiXiActiveLoginFlyReq', undefined, { refusals: { tooFew: 'tip_718' } });
    this.earns('QiXiActiveLoginGainPhaseAwardReq', undefined, { refusals: { early: 'tip_719', taken: 'tip_720' } });
    // Not awaited, as the loop runs for as long as the window exists.
    this.preview();
  }

  /**
   * The steps run strictly in turn: the request goes out when the flight has ended, and the
   * celebration follows the reply. Any count above 1 is sent as a draw of ten.
   */
  onDraw(count: number): void {
    this.plays(async () => {
      AudioManager.sound('effect/qixichou');
      await this.fly(count === 1 ? 'zhsnahi1' : 'zhsnahi2');
      const { LeftXiqueNum = 0 } = await this.ask('QiXiActiveLoginFlyReq', { Ten: count > 1 });
      this.draws.have = LeftXiqueNum;
      await this.celebrate();
    });
  }

  /**
   * The message is left out for a wish, but the shop opens in both cases.
   */
  onLacks(isWish = false): void {
    if (!isWish) alertTxt('tip_718');
    this.showShopWin();
  }

  onStep({ id }: BoxWithId): void {
    this.sends('QiXiActiveLoginGainPhaseAwardReq', { PhaseID: id });
  }

  showShopWin(): void {
    Mgr.showWin2('Win2QixiShop', (_window, shop) => {
      // Makes this window ask for its data again after a claim or an exchange in the shop.
      shop.earned = () => this.refresh();
    });
  }

  onShowAwardBtnClicked(): void {
    Mgr.showWin2('Win2QixiAwards');
  }

  private show({ PropNum = 0, FlyCount = 0, FlyMaxCfg = 1, GainGiftInfo }: ResponseOf<'QiXiActiveLoginDataResp'>): void {
    // With 30 flights of 80 this is 37.5, rounded to 38. More flights than the maximum stay at
    // 100. A missing maximum counts as 1, which avoids dividing by undefined.
    const percent = Math.min(100, Math.round((100 * FlyCount) / FlyMaxCfg));
    BagData.setItemCnt(ItemId.Rose, PropNum);
    this.draws.have = PropNum;
    this.percent.string = `${percent}%`;
    // The track works in percent, so each step's position is a percentage too. A step's id is its
    // index in roseSteps, and onStep sends the same number as PhaseID.
    this.steps.fill(
      percent,
      roseSteps.map(({ at, awards }, id): BoxWithId => ({ id, at, awards, taken: GainGiftInfo.includes(id) })),
    );
  }

  /**
   * Resolves when the animation ends. The handler is set before the start, and hides the skeleton
   * before the draw goes on.
   */
  private fly(way: string): Promise<void> {
    const { flight } = this;
    return new Promise((arrived) => {
      flight.onEnd = () => {
        flight.node.active = false;
        arrived();
      };
      flight.node.active = true;
      flight.setAnimation(0, way);
    });
  }

  private async preview(): Promise<void> {
    const { node } = this.prize;
    // Wraps around after ROSE_PREVIEWS prizes. The check of isValid before each round ends the
    // loop once the window is destroyed.
    for (let i = 0; this.isValid; i = (i + 1) % ROSE_PREVIEWS) {
      const [award] = awardItems(rosePrizes[i]);
      if (award) this.prize.setData({ id: award.ID ?? 0, num: amountOf(award) }, true);
      node.opacity = 0;
      // One round takes 0.2 + 0.4 + 0.5 + 0.8 = 1.9 seconds. It is awaited even without an award,
      // so the loop never spins without a pause.
      await done(node, delay(0.2), fadeIn(0.4), delay(0.5), fadeOut(0.8));
    }
  }
}
