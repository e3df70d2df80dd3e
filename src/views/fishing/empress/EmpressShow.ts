import { moveTo, parallel, scaleTo } from '#engine/actions/index';
import { Skeleton } from '#engine/animation/Skeleton';
import { assets } from '#engine/assets/Assets';
import { Component } from '#engine/Component';
import { Sprite } from '#engine/draw/Sprite';
import { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import type { EmpressPart } from '../../../data/empress';
import { AudioManager } from '../../../GameUtils/AudioManager';
import { playOnce } from '../effects/playOnce';
import { ladyClip } from '../fish/great/ladyClips';

/** From the middle of the screen. */
type Spot = readonly [x: number, y: number];

/** How she shows herself. */
interface Act {
  /** Where she appears, and where she vanishes. */
  readonly enters: Spot;
  readonly leaves: Spot;
  /** How often she breathes between, and whether she calls her followers then. */
  readonly breathes: number;
  readonly calls: boolean;
  readonly voice: string;
}

const centre: Spot = [0, 0];
export const acts = {
  opens: { enters: centre, leaves: centre, breathes: 3, calls: true, voice: 'lgnht1' },
  second: { enters: [-334, 0], leaves: [284, 150], breathes: 3, calls: true, voice: 'lgnht2' },
  third: { enters: [0, 110], leaves: [254, 160], breathes: 1, calls: true, voice: 'lgnht3' },
  gives: { enters: centre, leaves: centre, breathes: 3, calls: false, voice: 'lgnhlose' },
} as const satisfies Record<string, Act>;

/** Her skeleton beside the strips of her movements, and the circle out of which her followers leap. */
const standing = { size: 0.76, lower: 10 };
const circle = 2.7;
/** The gate of her palace was drawn for a screen of this size, and is open after so many seconds. */
const gate = { width: 1136, height: 640, opens: 2.4 };
const glides = 0.5;

/** The empress shows herself in the middle of the sea, behind its fish: nobody has to stop shooting. */
export class EmpressShow extends Component {
  private readonly stands = new Node('stands');
  private readonly moves = new Node('moves');
  private clip!: Sprite;
  private part: EmpressPart = 1;

  /** Her node goes with her. */
  async play(part: EmpressPart, act: Act): Promise<void> {
    this.part = part;
    const { node, stands, moves } = this;
    node.addChild(stands);
    node.addChild(moves);
    this.clip = moves.addComponent(Sprite);
    stands.setScale(standing.size);
    stands.y = -standing.lower;
    stands.active = false;
    this.loadSkeleton();
    const at = ([x, y]: Spot) => ({ x: stage.width / 2 + x, y: stage.height / 2 + y });
    const place = (spot: Spot) => {
      node.position = node.parent?.convertToNodeSpace(at(spot)) ?? node.position;
    };
    place(act.enters);
    await this.does('chuxian', 'lnchuxian');
    const { x, y } = node.parent?.convertToNodeSpace(at(centre)) ?? node;
    node.runAction(moveTo(glides, x, y));
    stands.active = true;
    moves.active = false;
    this.says(act.voice);
    await this.wait(act.breathes * (ladyClip(part, 'daiji')?.seconds ?? 1));
    if (act.calls) {
      const ring = new Node('circle');
      ring.setScale(circle);
      node.addChild(ring);
      playOnce(ring, 'res/ui/ZH', 'animation', null);
      await this.does('zhaoguai', 'lnzhaoguai');
    }
    const end = node.parent?.convertToNodeSpace(at(act.leaves)) ?? node;
    node.runAction(parallel(moveTo(glides, end.x, end.y), scaleTo(glides, 1)));
    await this.does('xiaoshi', 'lntaobao');
    node.destroy();
  }

  private async does(name: string, sound: string): Promise<void> {
    this.stands.active = false;
    this.moves.active = true;
    this.says(sound);
    await this.wait(ladyClip(this.part, name)?.play(this.clip) ?? 0);
  }

  private says(sound: string): void {
    AudioManager.sound(`effect/empress/${sound}`);
  }

  private loadSkeleton(): void {
    assets.load('skeleton', `SpineFish/longnv${this.part}`, (_error, data) => {
      if (!data || !this.isValid) return;
      const skeleton = this.stands.addComponent(Skeleton);
      skeleton.cacheMode = 'shared';
      skeleton.data = data;
      skeleton.setAnimation(0, 'animation', true);
    });
  }

  private wait(seconds: number): Promise<void> {
    return new Promise((goOn) => this.scheduleOnce(() => goOn(), seconds));
  }
}

/** The gate of her palace falls shut over the whole screen and opens. `open` is called then. */
export function openGate(layer: Node, part: Component, open: () => void): void {
  AudioManager.sound('effect/empress/quanping');
  const door = new Node('gate');
  door.setScale(stage.width / gate.width, stage.height / gate.height);
  door.position = layer.convertToNodeSpace({ x: stage.width / 2, y: stage.height / 2 });
  layer.addChild(door);
  playOnce(door, 'res/ani/empress/ruchang', 'animation', null, () => door.destroy());
  part.scheduleOnce(open, gate.opens);
}
