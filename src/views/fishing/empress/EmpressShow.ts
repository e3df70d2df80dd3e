import { moveTo, parallel, scaleTo } from '#engine/actions/index';
import { Skeleton } from '#engine/animation/Skeleton';
import { assets } from '#engine/assets/Assets';
import { Component } from '#engine/Component';
import { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { AudioManager } from '#GameUtils/AudioManager';
import type { EmpressPart } from '#rules/empress';
import { playOnce } from '../effects/playOnce';
import type { Room } from '../room/parts';

/** A place relative to the middle of the screen. */
type Spot = readonly [x: number, y: number];

/** One appearance of the empress. */
interface Act {
  /** The places where she appears and disappears. */
  readonly enters: Spot;
  readonly leaves: Spot;
  /** The seconds for which she stays, and whether she calls her followers before she disappears. */
  readonly stays: number;
  readonly calls: boolean;
  readonly voice: string;
}

const centre: Spot = [0, 0];
export const acts = {
  opens: { enters: centre, leaves: centre, stays: 4.2, calls: true, voice: 'lgnht1' },
  second: { enters: [-334, 0], leaves: [284, 150], stays: 5.6, calls: true, voice: 'lgnht2' },
  third: { enters: [0, 110], leaves: [254, 160], stays: 1.6, calls: true, voice: 'lgnht3' },
  gives: { enters: centre, leaves: centre, stays: 4.2, calls: false, voice: 'lgnhlose' },
} as const satisfies Record<string, Act>;

/** The scale of her skeleton, how much lower it is drawn, and the scale of the circle out of which her followers leap. */
const size = 0.76;
const lower = 10;
const circle = 2.7;
/** The gate of her palace: the size of the screen for which it was drawn, and the seconds until it is open. */
const gate = { width: 1136, height: 640, opens: 2.4 };
const glides = 0.5;

/** Shows the empress in the middle of the sea, behind the fish, so that players can go on firing. */
export class EmpressShow extends Component {
  private lady!: Skeleton;

  /** Plays one appearance, then destroys the node. */
  async play(part: EmpressPart, act: Act): Promise<void> {
    const { node } = this;
    const lady = new Node('lady');
    lady.setScale(size);
    lady.y = -lower;
    node.addChild(lady);
    this.lady = lady.addComponent(Skeleton);
    this.lady.cacheMode = 'shared';
    await this.load(part);
    const at = ([x, y]: Spot) => ({ x: stage.width / 2 + x, y: stage.height / 2 + y });
    const place = (spot: Spot) => {
      node.position = node.parent?.convertToNodeSpace(at(spot)) ?? node.position;
    };
    place(act.enters);
    await this.does('chuxian', 'lnchuxian');
    const { x, y } = node.parent?.convertToNodeSpace(at(centre)) ?? node;
    node.runAction(moveTo(glides, x, y));
    this.lady.setAnimation(0, 'animation', true);
    this.says(act.voice);
    await this.wait(act.stays);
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
    this.says(sound);
    this.lady.setAnimation(0, name);
    await this.wait(this.lady.data?.animations.get(name)?.duration ?? 0);
  }

  private says(sound: string): void {
    AudioManager.sound(`effect/empress/${sound}`);
  }

  /** If her pictures can't be loaded, the show goes on with her voice only. */
  private load(part: EmpressPart): Promise<void> {
    return new Promise((goOn) => {
      assets.load('skeleton', `SpineFish/longnv${part}`, (_error, data) => {
        if (!this.isValid) return;
        this.lady.data = data;
        goOn();
      });
    });
  }

  private wait(seconds: number): Promise<void> {
    return new Promise((goOn) => this.scheduleOnce(() => goOn(), seconds));
  }
}

/** Shows the gate of her palace, which closes over the whole screen and opens again. `open` is called when it is open. */
export function openGate({ cont, turns }: Pick<Room, 'cont' | 'turns'>, part: Component, open: () => void): void {
  AudioManager.sound('effect/empress/quanping');
  const door = new Node('gate');
  door.setScale(stage.width / gate.width, stage.height / gate.height);
  door.position = cont.convertToNodeSpace({ x: stage.width / 2, y: stage.height / 2 });
  cont.addChild(door);
  turns.holdWindowsFor(door);
  playOnce(door, 'res/ani/empress/ruchang', 'animation', null, () => door.destroy());
  part.scheduleOnce(open, gate.opens);
}
