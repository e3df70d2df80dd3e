import { GameSceneData } from '#data/room/GameSceneData';
import { delay, moveTo, parallel, scaleTo, sequence } from '#engine/actions/index';
import { Skeleton } from '#engine/animation/Skeleton';
import { assets } from '#engine/assets/Assets';
import { Node } from '#engine/Node';
import { middle } from '../effects/placeOfCatch';
import { besideCannon } from '../room/seatPlaces';
import { soundAt } from '../seats/earshot';

const size = { own: 0.42, others: 0.32 };

/** The treasure boxes that players have knocked off the dragon. They stand at the players' seats as long as the dragon is fought. */
export class DragonBoxes {
  /** The boxes by chair. */
  private readonly boxes = new Map<number, Node>();

  constructor(private readonly layer: Node) {}

  /**
   * Shows a player's box. Each player has at most one. `atOnce` is true if the box was there before, so that it doesn't need to fly to the
   * seat.
   */
  dropBox(user: number, atOnce = false): void {
    const chair = GameSceneData.getUserChairIdByUserID(user);
    if (!user || chair === null || chair === undefined || this.boxes.has(chair)) return;
    const node = new Node('dragonBox');
    const { x, y } = this.layer.convertToNodeSpace(besideCannon(chair, 100, 66));
    const scale = GameSceneData.isOwnChair(chair) ? size.own : size.others;
    const chest = node.addComponent(Skeleton);
    assets.load('skeleton', 'res/ani/bossDragon/Baoxiang', (_error, data) => {
      if (!data || !chest.isValid) return;
      chest.data = data;
      chest.setAnimation(0, 'Baoxiang_daiji01', true);
    });
    this.boxes.set(chair, node);
    this.layer.addChild(node);
    if (atOnce) {
      node.setPosition(x, y);
      node.setScale(scale);
      return;
    }
    soundAt(chair, 'effect/bossDragon/L_Bao');
    node.position = this.layer.convertToNodeSpace(middle());
    node.setScale(0.8);
    node.runAction(sequence(delay(0.5), parallel(moveTo(0.8, x, y), scaleTo(0.8, scale))));
  }

  /** Removes the box of a chair, or all boxes. */
  clear(chair?: number): void {
    for (const [place, box] of this.boxes) {
      if (chair !== undefined && place !== chair) continue;
      this.boxes.delete(place);
      if (box.isValid) box.destroy();
    }
  }

  get isEmpty(): boolean {
    return this.boxes.size === 0;
  }
}
