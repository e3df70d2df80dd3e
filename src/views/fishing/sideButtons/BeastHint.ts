import { isIdle } from '#common/navigation/handOver';
import { GameSceneData } from '#data/room/GameSceneData';
import { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { say } from '#i18n/say';
import { roomBonuses } from '#rules/spring';

/** What the festival's beast brings in this room. It stands beside the column that has the beast's button, and goes by itself. */
export class BeastHint extends Component {
  sheet!: Node;
  text!: Label;

  /** To be called now and then while the button is there: the first time that no window hides it, it is told. */
  tell(): void {
    const bonus = roomBonuses.find(({ room }) => room === GameSceneData.getCacheRoomInfo()?.Level);
    if (!bonus || !this.sheet.isValid || this.sheet.active || !isIdle()) return;
    say(this.text, bonus.tip, bonus.percent);
    this.sheet.active = true;
  }
}
