import { isIdle } from '#common/navigation/handOver';
import { GameSceneData } from '#data/room/GameSceneData';
import { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { say } from '#i18n/say';
import { roomBonuses } from '#rules/spring';

/**
 * The number of calls without any open window after which the hint is shown. The windows that open when players come into the room must
 * have ended.
 */
const calm = 3;

/**
 * A hint about the bonus that the festival's beast brings in this room. It is beside the column with the beast's button, and disappears by
 * itself.
 */
export class BeastHint extends Component {
  sheet!: Node;
  text!: Label;

  private looks = 0;

  /** Must be called once a second while the beast's button is there. Shows the hint once, when no window would cover it. */
  tell(): void {
    const bonus = roomBonuses.find(({ room }) => room === GameSceneData.getCacheRoomInfo()?.Level);
    if (!bonus || !this.sheet.isValid || this.sheet.active) return;
    this.looks = isIdle() ? this.looks + 1 : 0;
    if (this.looks < calm) return;
    say(this.text, bonus.tip, bonus.percent);
    this.sheet.active = true;
  }
}
