import { delay, fadeIn, fadeOut, removeSelf, sequence } from '#engine/actions/index';
import { Skeleton } from '#engine/animation/Skeleton';
import { assets } from '#engine/assets/Assets';
import { Sprite } from '#engine/draw/Sprite';
import { Node } from '#engine/Node';
import { report } from '#engine/report';
import { Sea } from '#GamePrefab/Sea';
import type { SeaRow } from '#rules/Tables';

/** The sea of a boss that has its own. */
export interface World {
  name: string;
  /** The path of its skeleton, and of a picture in front of that. */
  skeleton: string;
  picture?: string;
}

/** Seconds in which one sea replaces another. */
const fade = 1;
/** Below the banners on the same layer. */
const depth = -1;
const white = 0xffffff;
/** The name of the Rock Star's sea, a stage with lamps. The colour of the lamps follows the state of his fight. */
const stage = 'stage';
const moods = [white, 0xffc8a0, 0xff8478];

/** A sea that covers the room's own for a while. If it changes several times, only the latest one stays. */
export class SeaOver {
  private shown: Node | null = null;
  /** The name of the latest sea. Its pictures may still be loading. */
  private name = '';
  private turn = 0;
  private mood = 0;

  constructor(private readonly layer: Node) {}

  /** Shows a sea. Without `sea`, the room's own can be seen again. */
  show(sea?: SeaRow | World): void {
    if (this.name === (sea?.name ?? '')) return;
    this.name = sea?.name ?? '';
    const turn = ++this.turn;
    if (!sea) {
      this.replace(null);
      return;
    }
    const node = new Node(sea.name);
    const shown = 'skeleton' in sea ? showWorld(node, sea) : node.addComponent(Sea).show(sea);
    shown
      .then(() => {
        if (turn === this.turn && this.layer.isValid) this.replace(node);
        else node.destroy();
      })
      .catch((error) => report(error, 'sea'));
  }

  light(mood: number): void {
    this.mood = mood;
    if (this.shown?.name === stage) this.shown.getComponent(Sea)?.light(moods[mood] ?? white);
  }

  private replace(next: Node | null): void {
    const { shown, layer } = this;
    this.shown = next;
    if (this.mood > 0) this.light(this.mood);
    if (next) {
      next.opacity = 0;
      layer.addChild(next, depth);
      next.runAction(fadeIn(fade));
    }
    // The old sea only disappears when the next one covers it, so that the room's own can't be seen in between.
    if (shown?.isValid) shown.runAction(sequence(delay(next ? fade : 0), fadeOut(next ? 0.1 : fade), removeSelf()));
  }
}

async function showWorld(node: Node, { skeleton, picture }: World): Promise<void> {
  const [data, frame] = await Promise.all([assets.request('skeleton', skeleton), picture ? assets.request('frame', picture) : null]);
  const shown = node.addComponent(Skeleton);
  shown.data = data;
  shown.setAnimation(0, '1', true);
  if (!frame) return;
  const before = new Node('before');
  before.addComponent(Sprite).frame = frame;
  before.setPosition(20, 40);
  node.addChild(before);
}
