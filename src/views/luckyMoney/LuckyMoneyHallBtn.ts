import type { Countdown } from '#common/counters/Countdown';
import { Mgr } from '#common/Mgr';
import { PageBase } from '#common/page/PageBase';
import { LuckyMoneyManager } from '#data/LuckyMoneyManager';
import { call, delay, fadeIn, fadeOut, repeatForever, sequence } from '#engine/actions/index';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { shortNumber } from '#GameUtils/numbers';
import { say } from '#i18n/say';
import { Draw, daysForWheel, timesForDice } from '#rules/luckyMoney';
import { rings } from '../lobby/Beckoning';
import { goldOf } from './goldOf';

/** The daily sum, the dice and the wheel. The first one that can be claimed is shown. */
const faces = [
  { draw: Draw.daily, tip: 'game_1609', claim: 'game_1608', wait: null },
  { draw: Draw.freeDice, tip: 'game_1611', claim: 'game_1610', wait: ['game_1612', timesForDice, 'game_1613'] },
  { draw: Draw.freeWheel, tip: 'game_1611', claim: 'game_1615', wait: ['game_1614', daysForWheel, 'game_1616'] },
] as const;
/** The height of `tip`: above a button text, and below the picture without one. */
const [besideCall, besideTime] = [4, -17];
/** Seconds for which each one is shown while none can be claimed. In the second half, the dice and the wheel show how to reach them. */
const turn = 5;

/** The lobby's button for lucky money. It shows what can be claimed or, in turns, what can be reached next. */
export class LuckyMoneyHallBtn extends PageBase {
  /** The node that fades when the next one is shown. */
  readonly face!: Node;
  readonly icon!: Faces;
  /** Nodes that shine while something can be claimed. */
  readonly lit: readonly Node[] = [];
  /** Asks the player to claim, or says how to get so far. */
  readonly claim!: Label;
  /** Says what the player can win. */
  readonly tip!: Label;
  /** What is missing for the dice or the wheel, and the time until the next daily sum. */
  readonly missing!: Label;
  readonly time!: Countdown;

  private current = 0;
  private canClaim = false;

  override onLoad(): void {
    LNotificationCenter.addObserver(this, NotifyKey.REFRESH_LUCKY_MONEY_INFO, this.checkShow);
    LNotificationCenter.addObserver(this, NotifyKey.OPEN_LUCKY_MONEY_LAYER, this.onClickBtn);
    this.earns('GoodLuckGoldAwardReq', goldOf);
    LuckyMoneyManager.instance.init();
    this.checkShow();
  }

  checkShow(): void {
    this.face.stopAllActions();
    this.face.opacity = 255;
    const waiting = faces.findIndex((_, i) => LuckyMoneyManager.instance.checkCanGetByType(i + 1));
    this.canClaim = waiting >= 0;
    this.show(Math.max(0, waiting));
    const icon = this.icon.node;
    icon.stopAllActions();
    icon.angle = 0;
    if (this.canClaim) {
      icon.runAction(rings());
      return;
    }
    const next = call(() => this.show((this.current + 1) % faces.length));
    const way = call(() => this.tellWay());
    this.face.runAction(repeatForever(sequence(delay(turn / 2), way, delay(turn / 2), fadeOut(0.3), next, fadeIn(0.3))));
  }

  onClickBtn(): void {
    if (!this.canClaim) Mgr.showWin1('Win1LuckyMoneyMain');
    else if (this.current === 0) this.sends('GoodLuckGoldAwardReq', { Type: Draw.daily });
    else Mgr.showWin1(this.current === 1 ? 'Win1LuckyMoneyDice' : 'Win1LuckyMoneyTurn');
  }

  private show(index: number): void {
    const lucky = LuckyMoneyManager.instance;
    const { draw, tip, claim, wait } = faces[index] ?? faces[0];
    const most = shortNumber(lucky.getMaxAwardByType(draw));
    // 0 before the server has sent it.
    const left = lucky.getLimitValueByType(1);
    this.current = index;
    this.icon.shown = `${index + 1}`;
    for (const node of [...this.lit, this.claim.node]) node.active = this.canClaim;
    say(this.claim, claim, most);
    say(this.tip, tip, most);
    // For the daily sum, the text of `claim` says this already.
    this.tip.node.active = !this.canClaim || wait !== null;
    this.tip.node.y = this.canClaim ? besideCall : besideTime;
    this.missing.node.active = !this.canClaim && wait !== null;
    this.time.node.active = !this.canClaim && wait === null && left > 0;
    if (wait) say(this.missing, wait[0], wait[1] - lucky.getLimitValueByType(index + 1));
    else this.time.count(GlobalTimer.getServerTimeM() + left);
  }

  private tellWay(): void {
    const wait = faces[this.current]?.wait;
    if (!wait) return;
    say(this.claim, wait[2]);
    this.claim.node.active = true;
    this.tip.node.active = this.missing.node.active = false;
  }
}
