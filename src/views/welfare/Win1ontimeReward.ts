/*
 * Combines three things that change independently: whether the reward has been taken, what time it
 * is, and the player's cannon and VIP level. The first two decide the face of the button, which is
 * checked again each second. The last two decide the amounts, which are redrawn whenever the
 * user's data changes. Claiming sends a request, and its answer is handled by the listeners set up
 * in onLoad.
 */
import { Mgr } from '#common/Mgr';
import { WinBase } from '#common/windows/WinBase';
import { ConfigTables } from '#data/ConfigTables';
import { UserData } from '#data/UserData';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { fullNumber } from '#GameUtils/numbers';
import { i18nMgr } from '#i18n/i18nMgr';
import { say } from '#i18n/say';
import { isOnTime, onTimeGold, onTimeRows } from '#rules/welfare/onTimeReward';

/** Pays gold to players who come at noon or in the evening. */
export class Win1ontimeReward extends WinBase {
  readonly numlabel!: Label;
  readonly vip!: Label;
  readonly addNumlabel!: Label;
  /** What the next cannon's multiple would bring. Hidden at the highest one. */
  readonly upText!: Label;
  readonly maxNode!: Node;
  /** What the next VIP level would bring. */
  readonly tiplabel!: Label;
  readonly getBtn!: Faces;

  /** Null until the server has answered. */
  private isTaken: boolean | null = null;

  override onLoad(): void {
    this.showAmounts();
    // The amounts depend on the VIP level and the cannon, and both may change while the window is
    // open.
    LNotificationCenter.addObserver(this, NotifyKey.ON_UPDATE_USER_INFO, this.showAmounts);
    this.asks('getOntimeInfo', ({ IsReceive = false }) => {
      this.isTaken = IsReceive;
      this.showButton();
    });
    // A player may wait in this window until the time comes.
    this.schedule(() => this.showButton(), 1);
    this.earns('getOntimeAward');
    // This listener is there for the message alone. An answer without IsExpire counts as not
    // expired and brings the text too.
    this.hears('getOntimeAward', ({ IsExpire }) => {
      if (!IsExpire) Mgr.alertTxt('tip_13');
    });
  }

  onGetBtnClicked(): void {
    this.sends('getOntimeAward');
  }

  private showButton(): void {
    // The timer may fire before the server has answered. The button then keeps its face, because
    // neither 'claim' nor 'taken' is known yet.
    if (this.isTaken === null) return;
    // 'taken' comes before the time, so a claimed reward doesn't turn back into 'claim' while the
    // hours still last.
    this.getBtn.shown = this.isTaken ? 'taken' : isOnTime(GlobalTimer.dateAt().getTime()) ? 'claim' : 'shut';
  }

  private showAmounts(): void {
    const vip = UserData.VipLevel();
    const { own, next } = onTimeRows(ConfigTables.find('CfgOntimeReward'), UserData.Cannon());
    // The part of the gold that is due to VIP: if level 0 gets 1000 and the given level 1500, the
    // result is "+500".
    const extra = (level: number) => `+${fullNumber(onTimeGold(own, level) - onTimeGold(own, 0))}`;
    this.numlabel.string = `X${fullNumber(onTimeGold(own, 0))}`;
    this.vip.string = `VIP${vip}`;
    this.addNumlabel.string = extra(vip);
    this.maxNode.active = next === undefined;
    this.upText.node.active = next !== undefined;
    if (next) say(this.upText, 'tip_712', fullNumber(next.Multiple), fullNumber(next.Vip0));
    // The top level has no successor, so the gold for `vip + 1` is worked out just below it.
    if (UserData.isMaxVIp()) say(this.tiplabel, 'tip_714');
    else this.tiplabel.string = nextVip(vip, extra(vip + 1));
  }
}

/**
 * Puts the sentence together from four labels. At level 3 it names 3 and 4, and `extra` is level
 * 4's gain over level 0, not over level 3.
 */
function nextVip(vip: number, extra: string): string {
  const text = (key: string) => i18nMgr._getLabel(key);
  return `${text('tip_715')}${vip}, ${text('tip_716')}${vip + 1} ${text('tip_717')} ${extra} ${text('tip_1016')}!`;
}
