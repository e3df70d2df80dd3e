import type { Echo } from '#engine/draw/Echo';
import { overCannon } from '../room/seatPlaces';
import type { ModuleFishBase } from './ModuleFishBase';

/** What happens to a fish after its life, `time` seconds after its end and `dt` after the last call. Answers whether it goes on. */
export type End = (fish: ModuleFishBase, time: number, dt: number) => boolean;

/** A caught fish holds still for so long, and shines a little longer. */
const held = 0.06;
const shines = 0.12;
const shine: Echo = { x: 0, y: 0, color: 0xffffff, alpha: 0.9, blend: 'add' };

/** Of a fish that spins when it is caught: how much larger it gets, degrees a second, and the seconds of both its parts. */
const spin = { grows: 1, turns: 1200, whole: 0.6, fades: 0.7 };

/** The fish is caught: it flashes, then goes its own way. */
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

/** Something else takes its place. */
export const gone: End = () => false;

/** It flounders and fades. */
export const floundering: End = ({ node }, time) => {
  node.opacity = 255 * (1 - time / 1.5);
  return time < 1.5;
};

/** It flies to the cannon that has caught it. */
export const toCannon: End = ({ node, ownerChairId, fishCfg }, time, dt) => {
  const { x, y } = overCannon(ownerChairId, 100, 100);
  const part = Math.min(1, dt / Math.max(dt, 1 - time));
  const size = fishCfg.scale * (1 - 0.35 * Math.min(1, time));
  node.setPosition(node.x + (x - node.x) * part, node.y + (y - node.y) * part);
  node.setScale(Math.sign(node.scaleX) * size, size);
  node.opacity = 255 * (1.2 - time) * 5;
  return time < 1.2;
};

/** Its skeleton shows for so many seconds how it dies. */
export function dying(seconds: number): End {
  return (_fish, time) => time < seconds;
}

/** It fades where it stands; `seconds` are those of what its skeleton shows meanwhile. */
export function fading(seconds = 0): End {
  return ({ node }, time) => {
    node.opacity = 255 * (1 - (time - seconds) / 0.8);
    return time < seconds + 0.8;
  };
}
