import { setSpriteFrame } from '#common/res/loading';
import { call, moveTo, removeSelf, sequence } from '#engine/actions/index';
import type { Skeleton } from '#engine/animation/Skeleton';
import { Component } from '#engine/Component';
import type { Toggle } from '#engine/controls/Toggle';
import { Sprite } from '#engine/draw/Sprite';
import { Node } from '#engine/Node';
import { playOnce } from '../effects/playOnce';

/** The cannon that fires each stake. */
export const cannons = [1, 4, 7, 10] as const;

/** The stakes from which the player can choose. A tap on a card bets the chosen one. */
export class Stakes extends Component {
  readonly toggles!: readonly Toggle[];
  readonly cannons!: readonly Skeleton[];
  /** The number of the chosen stake, counted from 1. */
  chosen = 1;

  set canChoose(can: boolean) {
    for (const toggle of this.toggles) toggle.interactable = can;
  }

  onSelectBet(_event: unknown, stake: string): void {
    this.chosen = Number(stake);
  }

  /** Turns the stake's cannon to a card and fires one shot, which bursts there. */
  fire(stake: number, card: Node): void {
    const cannon = this.cannons[stake - 1];
    if (!cannon) return;
    const target = card.worldPosition;
    const [from, to] = [cannon.node.worldPosition, target].map((at) => this.node.convertToNodeSpace(at));
    if (!from || !to) return;
    const angle = (Math.atan2(to.x - from.x, to.y - from.y) * 180) / Math.PI;
    cannon.node.rotation = angle;
    cannon.setAnimation(0, 'animation');
    cannon.addAnimation(0, 'stand', true);
    const shot = new Node('shot');
    setSpriteFrame(shot.addComponent(Sprite), `res/ui/zidan/v_zidan${cannons[stake - 1]}`);
    shot.position = from;
    shot.rotation = angle;
    shot.scale = 0.6;
    this.node.addChild(shot, 100);
    shot.runAction(
      sequence(
        moveTo(0.2, to.x, to.y),
        call(() => playOnce(this.node, 'res/ani/blast', 'bronze', target)),
        removeSelf(),
      ),
    );
  }
}
