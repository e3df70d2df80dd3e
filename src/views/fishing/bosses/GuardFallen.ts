import { startUpdateText } from '#common/counters/rolls';
import { setSpriteFrame } from '#common/res/loading';
import { delay, fadeOut, removeSelf, scaleTo, sequence } from '#engine/actions/index';
import { Component } from '#engine/Component';
import type { Sprite } from '#engine/draw/Sprite';
import type { Label } from '#engine/text/Label';
import { hideNickStr } from '#GameUtils/texts';
import { i18nMgr } from '#i18n/i18nMgr';
import { say } from '#i18n/say';
import type { Guard } from './worldBossKinds';

/** A note that shows who has beaten one of the tortoise's guards. */
export class GuardFallen extends Component {
  picture!: Sprite;
  player!: Label;
  deed!: Label;
  number!: Label;

  /** Must be called before the node is added to the scene. */
  init({ name, picture }: Guard, score: number, player: string): void {
    const { node, number } = this;
    setSpriteFrame(this.picture, `res/img/xuanWu/${picture}2`);
    this.player.string = `${i18nMgr._getLabel('tip_307')}: ${hideNickStr(player)}`;
    say(this.deed, 'game_1451', name);
    startUpdateText(number.node, number, 0, score, 0.3);
    node.setScale(0.1);
    node.runAction(sequence(scaleTo(0.2, 1.1), scaleTo(0.1, 1), delay(2.6), fadeOut(0.4), removeSelf()));
  }
}
