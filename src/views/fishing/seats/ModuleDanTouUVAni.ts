import { playStrip, stopFrameAni } from '#common/animations/strips';
import { Component } from '#engine/Component';
import { Sprite } from '#engine/draw/Sprite';

interface Look {
  /** The path of an atlas, or of a folder if it ends in "/". */
  pictures: string;
  /**
   * The pictures while the launcher appears and waits, and those while it fires. `fires` is null if the launcher disappears when it has
   * fired.
   */
  comes: Strip;
  fires: Strip | null;
  size: number;
  y: number;
}
type Strip = readonly [prefix: string, last: number, loops: boolean];

/** Launchers that replace a cannon, by the cannon's number. */
const looks: Readonly<Record<number, Look>> = {
  30: { pictures: 'res/img/rocket/', comes: ['rocket_', 5, true], fires: null, size: 0.56, y: 40 },
  60: { pictures: 'res/ui/zhadantou', comes: ['dantouStart_', 7, false], fires: ['dantouShoot_', 7, false], size: 0.9, y: 10 },
};
/** Seconds for which each picture is shown. */
const seconds = 0.05;

/** The launcher for rockets and bomb heads. It replaces the seat's cannon. */
export class ModuleDanTouUVAni extends Component {
  static override readonly requires = [Sprite];
  private cannon = 0;

  static has(cannon: number): boolean {
    return cannon in looks;
  }

  /** Shows the launcher with this number. If the number belongs to an ordinary cannon, no launcher is shown. */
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
