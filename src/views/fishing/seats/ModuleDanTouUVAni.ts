import { playStrip, stopFrameAni } from '#common/animations/strips';
import { Component } from '#engine/Component';
import { Sprite } from '#engine/draw/Sprite';

interface Look {
  /** An atlas, or a folder with "/" at its end. */
  pictures: string;
  /** Strips of pictures: it comes, then waits, and fires. Null for one that is gone when it has fired. */
  comes: Strip;
  fires: Strip | null;
  size: number;
  y: number;
}
type Strip = readonly [prefix: string, last: number, loops: boolean];

/** What is drawn by frames in place of a cannon, by that cannon's number. */
const looks: Readonly<Record<number, Look>> = {
  30: { pictures: 'res/img/rocket/', comes: ['rocket_', 5, true], fires: null, size: 0.56, y: 40 },
  60: { pictures: 'res/ui/zhadantou', comes: ['dantouStart_', 7, false], fires: ['dantouShoot_', 7, false], size: 0.9, y: 10 },
};
const seconds = 0.05;

/** The launcher of rockets and bomb heads that a seat holds in place of its cannon. */
export class ModuleDanTouUVAni extends Component {
  static override readonly requires = [Sprite];
  private cannon = 0;

  static has(cannon: number): boolean {
    return cannon in looks;
  }

  /** Nothing is seen of it for other cannons. */
  playStart(cannon: number): void {
    if (cannon === this.cannon) return;
    this.cannon = cannon;
    const { node } = this;
    const look = looks[cannon];
    node.active = look !== undefined;
    stopFrameAni(node);
    if (!look) return;
    node.scale = look.size;
    node.y = look.y;
    this.play(look, look.comes);
  }

  playShoot(): void {
    const look = looks[this.cannon];
    if (look?.fires) this.play(look, look.fires);
    else this.node.active = false;
  }

  private play({ pictures }: Look, [prefix, last, loops]: Strip): void {
    playStrip(this.getComponent(Sprite) as Sprite, pictures, prefix, last, { loops, seconds });
  }
}
