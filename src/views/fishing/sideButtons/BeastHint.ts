import { isIdle } from '#common/navigation/handOver';
import { GameSceneData } from '#data/room/GameSceneData';
import { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { say } from '#i18n/say';
import { roomBonuses } from '#rules/spring';

/** Looks without a window, after which none that greets in the room seems to follow. */
const calm = 3;

/** What the festival's beast brings in this room. It stands beside the column that has the beast's button, and goes by itself. */
export class BeastHint extends Component {
  sheet!: Node;
  text!: Label;

  private looks = 0;

  /** To be called every second while the button is there: it is told once, when no window hides it. */
  tell(): void {
    const bonus = roomBonuses.find(({ room }) => room === GameSceneData.getCacheRoomInfo()?.Level);
    if (!bonus || !this.sheet.isValid || this.sheet.active) return;
    this.looks = isIdle() ? this.looks + 1 : 0;
    if (this.looks < calm) return;
    say(this.text, bonus.tip, bonus.percent);
    this.sheet.active = true;
  }
}
