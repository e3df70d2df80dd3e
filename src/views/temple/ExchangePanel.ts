import { Mgr } from '#common/Mgr';
import { setSpriteFrame } from '#common/res/loading';
import { resPaths } from '#common/res/resPaths';
import { BagData } from '#data/BagData';
import { Component } from '#engine/Component';
import type { Button } from '#engine/controls/Button';
import type { Slider } from '#engine/controls/Slider';
import type { Sprite } from '#engine/draw/Sprite';
import type { Node } from '#engine/Node';
import { Label } from '#engine/text/Label';
import type { TouchEvent } from '#engine/touch/TouchEvent';
import { shortNumber } from '#GameUtils/numbers';
import { i18nMgr } from '#i18n/i18nMgr';
import { say } from '#i18n/say';
import { ItemId } from '#rules/ItemId';

const firstBullet = ItemId.BronzeBullet;
/** The value of a bronze, a silver and a gold bullet in jade. */
const CfgTempleBullet = [500_000, 2_000_000, 4_000_000];

/** 0 exchanges bullets for jade, 1 exchanges jade for bullets. */
export type ExchangeType = 0 | 1;

/** Exchanges bullets for jade, and jade for bullets. The window around it sends the requests and sets the amount of jade. */
export class ExchangePanel extends Component {
  readonly icons!: Sprite;
  readonly stone_num3!: Label;
  readonly txt_bullet3!: Label;
  readonly txt_chargeNum!: Label;
  readonly txt_bullet2!: Label;
  readonly blTxt!: Label;
  readonly Slider!: Slider;
  readonly txt_LeftTimes!: Label;
  readonly btn_charge!: Button;
  readonly btn_change2!: Button;
  /** The arrow from what the player gives to what they get. */
  readonly btn_change1!: Node;

  /** Called to send the exchange to the server. `jade` is what all the bullets are worth. */
  exchange: (type: ExchangeType, bullet: number, count: number, jade: number) => void = () => {};

  private jade = 0;
  private selectIndex = firstBullet;
  private changeCount = 1;
  private isBack = false;

  /** Sets the amount of jade, and how many exchanges are left today. */
  show(jade: number, leftTimes: number): void {
    this.jade = jade;
    this.stone_num3.string = shortNumber(jade);
    const [before, after] = [i18nMgr._getLabel('game_564'), i18nMgr._getLabel('game_202')];
    this.txt_LeftTimes.string = `${before.trim()} ${leftTimes} ${after.trim()}`;
    this.btn_charge.interactable = leftTimes > 0;
    this.onTabChange(this.selectIndex);
  }

  onToggleChecked(_event: TouchEvent, index: string): void {
    this.onTabChange(firstBullet + Number(index));
  }

  onTabChange(bullet: number): void {
    this.selectIndex = bullet;
    setSpriteFrame(this.icons, resPaths.imgItemPath(bullet));
    this.txt_bullet3.string = shortNumber(this.held);
    this.choose(1);
  }

  onBtndisClicked(): void {
    this.choose(this.changeCount - 1);
  }

  onBtnAddClicked(): void {
    this.choose(this.changeCount + 1);
  }

  onBtnMaxClicked(): void {
    this.choose(this.most);
  }

  onSliderChanged(): void {
    this.choose(Math.floor(this.Slider.progress * this.most), false);
  }

  onBtnChangeClicked(): void {
    this.isBack = !this.isBack;
    this.btn_change1.scaleX *= -1;
    say(labelOf(this.btn_charge), this.isBack ? 'game_568' : 'game_567');
    say(labelOf(this.btn_change2), this.isBack ? 'game_570' : 'game_569');
    this.choose(1);
  }

  onChargeBtnClicked(): void {
    if (this.changeCount > this.most) Mgr.alertTxt('game_566');
    else this.exchange(this.isBack ? 1 : 0, this.selectIndex, this.changeCount, this.changeCount * this.value);
  }

  private get value(): number {
    return CfgTempleBullet[this.selectIndex - firstBullet] ?? 0;
  }

  private get held(): number {
    return BagData.getItemCnt(this.selectIndex);
  }

  /** The greatest number of bullets that can be exchanged at once. */
  private get most(): number {
    return this.isBack ? Math.floor(this.jade / this.value) : this.held;
  }

  private choose(count: number, moves = true): void {
    const { most } = this;
    this.changeCount = Math.max(1, Math.min(count, most));
    if (moves) this.Slider.progress = most > 1 ? (this.changeCount - 1) / (most - 1) : 0;
    this.txt_chargeNum.string = String(this.changeCount);
    this.txt_bullet2.string = `x ${this.changeCount}`;
    this.blTxt.string = `x ${shortNumber(this.changeCount * this.value)}`;
  }
}

function labelOf(button: Button): Label {
  return button.node.getComponentInChildren(Label) as Label;
}
