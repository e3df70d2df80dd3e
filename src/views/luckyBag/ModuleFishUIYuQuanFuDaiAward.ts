import { appear } from '#common/forms/reveal';
import { keepTouches } from '#common/windows/PopIn';
import { PlayerRecord } from '#data/PlayerRecord';
import { moveBy, removeSelf, sequence } from '#engine/actions/index';
import type { Skeleton } from '#engine/animation/Skeleton';
import { Component } from '#engine/Component';
import { cloneNode } from '#engine/clone';
import type { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import type { Label } from '#engine/text/Label';
import { escapeRichText } from '#engine/text/parseRichText';
import { RichText } from '#engine/text/RichText';
import { AudioManager } from '#GameUtils/AudioManager';
import { MathUtil } from '#GameUtils/MathUtil';
import { overSea } from '#GameUtils/richText';
import { hideNickStr } from '#GameUtils/texts';
import { i18nMgr } from '#i18n/i18nMgr';
import { say } from '#i18n/say';
import type { ResponseOf } from '#proto/messages';

type Result = ResponseOf<'SCSendResult'>['Result'];

/** Seconds in which the message pops up, and for which it then stays: shorter for a full bar, longer for a draw. */
const pops = 0.6;
const stands = { bar: 2, draw: 8 };
/** How the texts about winners move through the screen: the first line, the distance of lines, and the ways outside the screen. */
const line = { top: 80, apart: 35, ahead: 100, way: 605 };

/** Announces what a full bar of the lucky bag has brought, or how a draw has ended. Only the draw blocks touches on the room. */
export class ModuleFishUIYuQuanFuDaiAward extends Component {
  readonly bag!: Skeleton;
  readonly win!: Node;
  readonly lose!: Node;
  readonly score!: Label;
  readonly tip!: Label;
  /** The template for the text about a winner. */
  readonly winner!: RichText;

  private result: Result | null = null;
  private coupons = 0;
  private guard: Node | null = null;

  /** Must be called before the node is loaded. */
  setWinInfo(result: Result | null, coupons = 0): void {
    this.result = result;
    this.coupons = coupons;
  }

  override onLoad(): void {
    const { result, bag } = this;
    if (!result) {
      bag.node.active = false;
      this.score.string = `${this.coupons}`;
      say(this.tip, 'game_1454');
      void appear(this.win, pops);
      this.scheduleOnce(() => this.node.destroy(), pops + stands.bar);
      return;
    }
    this.guard = keepTouches(this.node);
    AudioManager.sound('newhund/guide_luckybag');
    bag.onEnd = () => {
      bag.onEnd = null;
      bag.setAnimation(0, 'shining', true);
      this.tell(result);
    };
    bag.setAnimation(0, 'animation');
  }

  override onDestroy(): void {
    this.guard?.destroy();
  }

  private tell(result: Result): void {
    const coupons = result.find(({ UserID }) => UserID === PlayerRecord.UserID())?.AwardNum ?? 0;
    this.score.string = `${coupons}`;
    void appear(coupons > 0 ? this.win : this.lose, pops);
    this.scheduleOnce(() => {
      for (const [i, winner] of result.entries()) this.run(winner, i);
    }, pops);
    this.scheduleOnce(() => this.node.destroy(), pops + stands.draw);
  }

  private run({ Nick = '', AwardNum = 0 }: Result[number], place: number): void {
    const node = cloneNode(this.winner.node);
    const text = node.getComponent(RichText);
    if (text) text.string = overSea(i18nMgr._getLabel('game_1453', [escapeRichText(hideNickStr(Nick)), AwardNum]));
    // The winners are behind the other nodes, so that the result of the player's own codes stays readable.
    this.node.addChild(node, -1);
    node.active = true;
    const { width, height } = stage;
    const { top, apart, ahead, way } = line;
    node.setPosition(width / 2 + ahead + MathUtil.random(-ahead, ahead), height / 2 - top - apart * (place - 1));
    node.runAction(sequence(moveBy(stands.draw, -width - way, 0), removeSelf()));
  }
}
