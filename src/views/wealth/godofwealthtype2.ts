import { Mgr } from '#common/Mgr';
import { ResManager } from '#common/res/ResManager';
import { CaiShenData } from '#data/CaiShenData';
import { PlayerRecord } from '#data/PlayerRecord';
import type { Skeleton } from '#engine/animation/Skeleton';
import type { Component } from '#engine/Component';
import { Toggle } from '#engine/controls/Toggle';
import type { Node } from '#engine/Node';
import { Label } from '#engine/text/Label';
import { LS } from '#GameUtils/LS';
import { fullNumber } from '#GameUtils/numbers';
import { say } from '#i18n/say';
import type { GuideRow } from '#rules/Tables';
import { sayExtra, WealthPage } from './WealthPage';

/** The colour of tiers that the player has reached. */
const reachedColour = 0xf2af74;
/** The hand that points at the button when the player sees it for the first time. */
const guide = { id: 1, unlockmultiple: 10, operation: 'game_1590', voiceid: '' } as GuideRow;
/** Seconds until the window is fully open. */
const settled = 0.6;

/** Shows the god of wealth's tiers, each with its highest level, and the button that raises him to the next one. */
export class godofwealthtype2 extends WealthPage {
  /** The template for the toggle of a tier. It is hidden itself. */
  readonly template!: Node;
  readonly god!: Skeleton;
  readonly tier!: Label;
  readonly title!: Label;
  readonly upTo!: Label;
  readonly gains!: Label;
  readonly recharge!: Label;
  readonly bet!: Label;
  /** Shown when the god can rise to the next tier. */
  readonly btnUpGrade!: Node;

  private toggles: Node[] = [];
  private hand: Component | null = null;

  /** Closes the hand together with the page, because it would point at nothing. */
  override onDisable(): void {
    if (this.hand?.isValid) Mgr.closeWin4();
  }

  RefeshData(): void {
    const now = CaiShenData.getNowStage();
    for (const toggle of this.toggles) toggle.destroy();
    this.toggles = CaiShenData.getStageDatas().map(([first], i) => this.addToggle(first?.Stage ?? i + 1, now));
    this.onToggleChecked(now);
    this.btnUpGrade.active = CaiShenData.chkCanUpGrade();
    if (this.btnUpGrade.active) this.scheduleOnce(this.guideOnce, settled);
  }

  /** Shows a tier at its highest level. */
  onToggleChecked(stage: number): void {
    const top = CaiShenData.getStageDatas()[stage - 1]?.at(-1);
    if (!top) return;
    this.god.setAnimation(0, top.Animation, true);
    say(this.tier, 'game_1555', stage);
    say(this.title, top.Name);
    say(this.upTo, 'game_1526', top.Level);
    say(this.gains, 'game_1556', fullNumber(top.GoldPermin), fullNumber(top.GoldLimit), top.TotalTime);
    sayExtra(this.recharge, 'game_1557', top.ExtraAddition);
    sayExtra(this.bet, 'game_1558', top.ExtraMultiple);
  }

  onBtnUPGrade(): void {
    this.sends('WealthOrderUpResp');
  }

  private addToggle(stage: number, now: number): Node {
    const toggle = ResManager.instance().instantiateNode(this.template);
    toggle.active = true;
    const labels = toggle.getComponentsInChildren(Label);
    for (const label of labels) say(label, 'game_1555', stage);
    if (labels[0] && stage <= now) labels[0].node.color = reachedColour;
    toggle.events.on('click', () => this.onToggleChecked(stage));
    this.template.parent?.addChild(toggle);
    const control = toggle.getComponent(Toggle);
    if (control && stage === now) control.isChecked = true;
    return toggle;
  }

  private readonly guideOnce = (): void => {
    const key = `${PlayerRecord.UserID()}CsxtUpGrade`;
    if (!this.btnUpGrade.active || LS.get(key) === 'TRUE') return;
    LS.set(key, 'TRUE');
    Mgr.showWin4('Win4NewHand', (_window, hand) => {
      hand.init(() => this.btnUpGrade.worldPosition, guide, this.node);
      this.hand = hand;
    });
  };
}
