/*
 * Opens nets where bullets hit, in a pattern turned with the bullet's heading. Each frame moves
 * the open nets on, and those that have faded go back to the pool for later hits. Pictures load on
 * first request, so a cannon should be prepared before its first hit.
 */
import { FuncCfg } from '#data/FuncCfg';
import { GameSceneData } from '#data/room/GameSceneData';
import { Component } from '#engine/Component';
import { AudioManager } from '#GameUtils/AudioManager';
import { rad } from '#GameUtils/angles';
import { Pool } from '../room/Pool';
import type { Bullet, Nets, Part } from '../room/parts';
import { soundAt } from '../seats/earshot';
import { bareCannon, doubleShot } from './arms';
import { Net, type NetLook } from './Net';
import { NetPictures } from './NetPictures';

const mostParked = 36;

/** Where the nets of a hit open, by their number: how far to the right of the bullet's way, and how far ahead. */
const places: Readonly<Record<number, readonly (readonly [number, number])[]>> = {
  1: [[0, 0]],
  2: [
    [34, 0],
    [-34, 0],
  ],
  3: [
    [44, 0],
    [-44, 0],
    [0, 59],
  ],
};

/** The size of a net, by cannon. */
const usualSize = 0.7;
const sizes: Readonly<Record<number, number>> = { 6: 1.1, 7: 1.1, 8: 1.1, [doubleShot]: 1.3 };

/** Seconds for which each picture of a net is shown, by cannon. */
const usualPace = 2 / 30;
const paces: Readonly<Record<number, number>> = { 10213: 1 / 30 };

const sound = 'effect/net';

/** The nets that open where bullets hit. */
export class ModuleNetLayer extends Component implements Part, Nets {
  private readonly pictures = new NetPictures();
  private readonly open: Net[] = [];
  private readonly cacheNets = new Pool(() => {
    const net = new Net();
    this.node.addChild(net.node);
    return net;
  }, mostParked);

  join(): void {}

  prepare(cannon: number): void {
    this.pictures.get(bareCannon(cannon));
    AudioManager.preload([sound]);
  }

  addNet(cannon: number, x: number, y: number, bullet: Bullet): void {
    const chair = bullet.getChairId();
    const multiple = GameSceneData.getPaoTimes(chair);
    const frames = this.pictures.get(cannon);
    // Without a multiple or loaded pictures the hit shows no net and makes no sound. The request
    // above has already started the loading, so later hits can succeed.
    if (!multiple || frames.length === 0) return;
    soundAt(chair, sound);
    const around = places[FuncCfg.getBulletCnt(cannon, multiple)] ?? [];
    const look = { frames, seconds: paces[cannon] ?? usualPace, size: sizes[cannon] ?? usualSize };
    const middle = this.node.convertToNodeSpace({ x, y });
    const heading = rad(bullet.rotation());
    const [cos, sin] = [Math.cos(heading), Math.sin(heading)];
    for (const [right, ahead] of around) {
      // Turns the offset clockwise with the bullet, with y pointing up. At a heading of 90 degrees
      // cos is 0 and sin is 1, so 59 ahead becomes x + 59 and 44 to the right becomes y - 44.
      this.show(look, middle.x + right * cos + ahead * sin, middle.y - right * sin + ahead * cos);
    }
  }

  override update(dt: number): void {
    // Runs backwards because a faded net is removed on the way, which would make a forward loop
    // skip the net after it.
    for (let i = this.open.length - 1; i >= 0; i--) {
      const net = this.open[i] as Net;
      if (net.step(dt)) continue;
      this.open.splice(i, 1);
      this.cacheNets.give(net);
    }
  }

  private show(look: NetLook, x: number, y: number): void {
    const net = this.cacheNets.take();
    this.open.push(net);
    net.open(look, x, y);
  }
}
