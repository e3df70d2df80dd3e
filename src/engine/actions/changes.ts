import type { Node } from '../Node';
import type { Action } from './Action';
import { Motion } from './Motion';

// These write whole values: of several at once the last one started wins.

export function scaleTo(duration: number, x: number, y = x): Action {
  return new Motion(duration, (node) => {
    const { scaleX, scaleY } = node;
    return (part) => node.setScale(between(scaleX, x, part), between(scaleY, y, part));
  });
}

/** Multiplies the scale. */
export function scaleBy(duration: number, x: number, y = x): Action {
  return new Motion(
    duration,
    (node) => {
      const { scaleX, scaleY } = node;
      return (part) => node.setScale(scaleX * between(1, x, part), scaleY * between(1, y, part));
    },
    () => scaleBy(duration, 1 / x, 1 / y),
  );
}

/** To a `rotation`: clockwise, in degrees. It goes the way that the numbers go, so 720 from 0 is two turns. */
export function rotateTo(duration: number, rotation: number): Action {
  return new Motion(duration, (node) => {
    const from = node.rotation;
    return (part) => {
      node.rotation = between(from, rotation, part);
    };
  });
}

/** Clockwise, in degrees. */
export function rotateBy(duration: number, degrees: number): Action {
  return new Motion(
    duration,
    (node) => {
      const from = node.rotation;
      return (part) => {
        node.rotation = from + degrees * part;
      };
    },
    () => rotateBy(duration, -degrees),
  );
}

/** 0 to 255. */
export function fadeTo(duration: number, opacity: number): Action {
  return new Motion(duration, fade(opacity));
}

export function fadeIn(duration: number): Action {
  return new Motion(duration, fade(255), () => fadeOut(duration));
}

export function fadeOut(duration: number): Action {
  return new Motion(duration, fade(0), () => fadeIn(duration));
}

/** To a colour, 0xRRGGBB. */
export function tintTo(duration: number, color: number): Action {
  return new Motion(duration, (node) => {
    const from = node.color;
    return (part) => {
      node.color = channel(from, color, part, 16) | channel(from, color, part, 8) | channel(from, color, part, 0);
    };
  });
}

/** Makes the node and all below it invisible, while its components and actions run on. */
export function hide(): Action {
  return new Motion(0, (node) => () => setVisible(node, false), show);
}

/** Ends `hide`. */
export function show(): Action {
  return new Motion(0, (node) => () => setVisible(node, true), hide);
}

/** Disappears and comes back `times` times. */
export function blink(duration: number, times: number): Action {
  return new Motion(
    duration,
    (node) => (part) => setVisible(node, part >= 1 || (part * times) % 1 >= 0.5),
    () => blink(duration, times),
  );
}

const between = (from: number, to: number, part: number) => from * (1 - part) + to * part;

function channel(from: number, to: number, part: number, shift: number): number {
  const value = between((from >> shift) & 255, (to >> shift) & 255, part);
  return Math.round(Math.max(0, Math.min(255, value))) << shift;
}

const fade = (opacity: number) => (node: Node) => {
  const from = node.opacity;
  return (part: number) => {
    node.opacity = between(from, opacity, part);
  };
};

/** Opacities of hidden nodes. */
const before = new WeakMap<Node, number>();

function setVisible(node: Node, visible: boolean): void {
  if (visible) {
    // One that was made transparent in another way stays so: it may be about to fade in.
    if (node.opacity === 0) node.opacity = before.get(node) ?? 0;
    before.delete(node);
  } else if (node.opacity > 0) {
    before.set(node, node.opacity);
    node.opacity = 0;
  }
}
