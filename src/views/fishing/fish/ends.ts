import type { Echo } from '#engine/draw/Echo';
import { overCannon } from '../room/seatPlaces';
import type { ModuleFishBase } from './ModuleFishBase';

/**
 * One frame of a fish's death or departure. `time` is the number of seconds since it began, `dt` since the last frame. Returns false when
 * it has finished.
 */
export type End = (fish: ModuleFishBase, time: number, dt: number) => boolean;

/** For how many seconds a caught fish holds still, and for how many it shines. */
const held = 0.06;
const shines = 0.12;
const shine: Echo = { x: 0, y: 0, color: 0xffffff, alpha: 0.9, blend: 'add' };

/** A caught fish that spins: how much larger it gets, its degrees per second, the seconds before it fades, and those in which it fades. */
const spin = { grows: 1, turns: 1200, whole: 0.6, fades: 0.7 };

/** A caught fish flashes and holds still for a moment. Then it dies in its own way. */
export function caught(own: End): End {
  return (fish, time, dt) => {
    fish.picture.node.over = time < shines ? shine : null;
    return time < held || own(fish, time - held, dt);
  };
}

export const spinning: End = ({ node, fishCfg }, time, dt) => {
  const size = fishCfg.scale * (1 + spin.grows * Math.min(1, time / 0.15));
  node.setScale(Math.sign(node.scaleX) * size, size);
  node.angle += spin.turns * dt;
  node.opacity = 255 * (1 - (time - spin.whole) / spin.fades);
  return time < spin.whole + spin.fades;
};

/** The fish disappears at once, because something else takes its place. */
export const gone: End = () => false;

/** The fish fades where it is. */
export const floundering: End = ({ node }, time) => {
  node.opacity = 255 * (1 - time / 1.5);
  return time < 1.5;
};

/** The fish flies to the cannon that has caught it. */
export const toCannon: End = ({ node, ownerChairId, fishCfg }, time, dt) => {
  const { x, y } = overCannon(ownerChairId, 100, 100);
  const part = Math.min(1, dt / Math.max(dt, 1 - time));
  const size = fishCfg.scale * (1 - 0.35 * Math.min(1, time));
  node.setPosition(node.x + (x - node.x) * part, node.y + (y - node.y) * part);
  node.setScale(Math.sign(node.scaleX) * size, size);
  node.opacity = 255 * (1.2 - time) * 5;
  return time < 1.2;
};

/** The fish stays for the seconds that its skeleton's animation takes. */
export function dying(seconds: number): End {
  return (_fish, time) => time < seconds;
}

/** The fish fades where it is, after the `seconds` that its skeleton's animation takes. */
export function fading(seconds = 0): End {
  return ({ node }, time) => {
    node.opacity = 255 * (1 - (time - seconds) / 0.8);
    return time < seconds + 0.8;
  };
}
