import type { Node } from '../Node';
import type { Action } from './Action';
import { Motion } from './Motion';

// These actions write absolute values. If several of them change the same property at once, the one started last wins.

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

/** Turns the node to a `rotation`: clockwise, in degrees. The numbers decide the direction, so from 0 to 720 is two full turns. */
export function rotateTo(duration: number, rotation: number): Action {
  return new Motion(duration, (node) => {
    const from = node.rotation;
    return (part) => {
      node.rotation = between(from, rotation, part);
    };
  });
}

/** Turns the node by some degrees, clockwise. */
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

/** `opacity` is 0 to 255. */
export function fadeTo(duration: number, opacity: number): Action {
  return new Motion(duration, fade(opacity));
}

export function fadeIn(duration: number): Action {
  return new Motion(duration, fade(255), () => fadeOut(duration));
}

export function fadeOut(duration: number): Action {
  return new Motion(duration, fade(0), () => fadeIn(duration));
}

/** `color` is 0xRRGGBB. */
export function tintTo(duration: number, color: number): Action {
  return new Motion(duration, (node) => {
    const from = node.color;
    return (part) => {
      node.color = channel(from, color, part, 16) | channel(from, color, part, 8) | channel(from, color, part, 0);
    };
  });
}

/** Makes the node and everything below it invisible. Its components and actions keep running. */
export function hide(): Action {
  return new Motion(0, (node) => () => setVisible(node, false), show);
}

/** Makes a node visible again after `hide`. */
export function show(): Action {
  return new Motion(0, (node) => () => setVisible(node, true), hide);
}

/** Hides and shows the node `times` times. */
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

/** The opacities that hidden nodes had before. */
const before = new WeakMap<Node, number>();

function setVisible(node: Node, visible: boolean): void {
  if (visible) {
    // A node that other code made transparent stays transparent: it may be about to fade in.
    if (node.opacity === 0) node.opacity = before.get(node) ?? 0;
    before.delete(node);
  } else if (node.opacity > 0) {
    before.set(node, node.opacity);
    node.opacity = 0;
  }
}
