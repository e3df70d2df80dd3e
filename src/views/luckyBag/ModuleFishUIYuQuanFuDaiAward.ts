import { appear } from '#common/forms/reveal';
import { PlayerRecord } from '#data/PlayerRecord';
import { call, delay, fadeOut, moveBy, sequence } from '#engine/actions/index';
import type { Skeleton } from '#engine/animation/Skeleton';
import { Component } from '#engine/Component';
import { cloneNode } from '#engine/clone';
import type { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import type { Label } from '#engine/text/Label';
import { escapeRichText } from '#engine/text/parseRichText';
import { RichText } from '#engine/text/RichText';
import { AudioManager } from '#GameUtils/AudioManager';
import { overSea } from '#GameUtils/richText';
import { hideNickStr } from '#GameUtils/texts';
import { i18nMgr } from '#i18n/i18nMgr';
import { say } from '#i18n/say';
import type { ResponseOf } from '#proto/messages';

type Result = ResponseOf<'SCSendResult'>['Result'];

/** Seconds for which it stands after a bar, and after a draw; winners run past in those, and what concerns the player goes sooner. */
const stands = { bar: 2.6, draw: 9, own: 3.4 };
const runs = 7;
/** Winners that run past, one below the other, each so much later than the one above. */
const most = 8;
const line = { top: 150, apart: 38, later: 0.16 };

/** Tells what a full bar of the lucky bag has brought, or how a draw has ended. Nobody has to stop firing for it. */
export class ModuleFishUIYuQuanFuDaiAward extends Component {
  readonly bag!: Skeleton;
  readonly win!: Node;
  readonly lose!: Node;
  readonly score!: Label;
  readonly tip!: Label;
  /** Copied for each winner. */
  readonly winner!: RichText;

  private result: Result | null = null;
  private coupons = 0;

  /** Before any hook. */
  setWinInfo(result: Result | null, coupons = 0): void {
    this.result = result;
    this.coupons = coupons;
  }

  override onLoad(): void {
    const { result, bag } = this;
    if (!result) {
      bag.node.active = false;
      this.score.string = `${this.coupons}`;
      void appear(this.win, 0.6);
      this.scheduleOnce(() => this.node.destroy(), stands.bar);
      return;
    }
    say(this.tip, 'game_1454');
    AudioManager.sound('newhund/guide_luckybag');
    bag.onEnd = () => {
      bag.onEnd = null;
      bag.setAnimation(0, 'shining', true);
      this.tell(result);
    };
    bag.setAnimation(0, 'animation');
  }

  private tell(result: Result): void {
    const coupons = result.find(({ UserID }) => UserID === PlayerRecord.UserID())?.AwardNum ?? 0;
    this.score.string = `${coupons}`;
    const told = coupons > 0 ? this.win : this.lose;
    void appear(told, 0.6);
    for (const node of [this.bag.node, told]) this.scheduleOnce(() => node.runAction(fadeOut(0.5)), stands.own);
    for (const [i, winner] of result.slice(0, most).entries()) this.run(winner, i);
    this.scheduleOnce(() => this.node.destroy(), stands.draw);
  }

  private run({ Nick = '', AwardNum = 0 }: Result[number], place: number): void {
    const node = cloneNode(this.winner.node);
    const text = node.getComponent(RichText);
    if (text) text.string = overSea(i18nMgr._getLabel('game_1453', [escapeRichText(hideNickStr(Nick)), AwardNum]));
    this.node.addChild(node);
    node.active = true;
    const { width, height } = stage;
    node.setPosition(width / 2 + 60 + (place % 3) * 70, height / 2 - line.top - place * line.apart);
    node.runAction(
      sequence(
        delay(place * line.later),
        moveBy(runs, -width - 900, 0),
        call(() => node.destroy()),
      ),
    );
  }
}
