import type { Node } from '#engine/Node';
import { GameSceneData } from '../../../data/room/GameSceneData';
import { showPrefab } from '../effects/showPrefab';
import { overCannon } from '../room/seatPlaces';
import { GameWait } from './GameWait';

/** From the cannon. */
const above = 200;

/** Stands over the own cannon until a game that was won begins. */
export class Countdown {
  private node: Node | null = null;
  /** What was asked for last; a prefab may come late. */
  private latest = {};

  /** `over` is called when nobody has begun the game meanwhile. */
  show(layer: Node, prefab: string, seconds: number, over: () => void): void {
    this.drop();
    const { latest } = this;
    showPrefab(layer, prefab, overCannon(GameSceneData.getUserChairId() ?? 0, above, above), (node) => {
      if (latest !== this.latest) {
        node?.destroy();
        return;
      }
      this.node = node;
      node?.getComponent(GameWait)?.count(seconds, over);
    });
  }

  drop(): void {
    this.latest = {};
    this.node?.destroy();
    this.node = null;
  }
}
