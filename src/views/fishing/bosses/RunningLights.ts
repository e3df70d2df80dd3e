import { ParticlePathFun } from '#common/animations/orbits';
import { Component } from '#engine/Component';
import type { Node } from '#engine/Node';

/** Seconds that a light needs for an end of the field, and for 200 units of a straight side. */
const bends = 0.35;
const straight = 0.45;

/** Two lights that run along the edge of a field with round ends, half a lap apart. */
export class RunningLights extends Component {
  lights: Node[] = [];

  private wide = 0;

  /** Starts the lights. `wide` and `high` are the size of the line along which they run. */
  run(wide: number, high: number): void {
    if (wide === this.wide) return;
    this.wide = wide;
    // The ends are a little flatter than a half circle.
    const w = wide - 0.8 * high;
    const orbit = { x: 0.53 * high, y: high, w, t1: bends, t2: (straight * w) / 200 };
    for (const [i, light] of this.lights.entries()) {
      light.stopAllActions();
      light.setPosition(i ? w / 2 : -w / 2, i ? high / 2 : -high / 2);
      light.active = true;
      light.runAction(ParticlePathFun(orbit, i ? 4 : 1));
    }
  }
}
