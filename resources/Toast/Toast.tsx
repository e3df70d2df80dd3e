/*
 * Lays out a frame with a label slightly above the middle, and gives both the same movements so
 * that they appear and fade as one.
 */
import type { Key } from '#engine/animation/SkeletonSource';
import type { Node } from '#engine/Node';
import { Toast } from '#GamePrefab/Toast';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { moves, popsUp } from '#prefab/kit/moves';

/** A short text over everything else. */
export default prefab(Toast, ({ Edge, Frame, Text }) => (
  <Edge name="Toast" centerX={0} centerY={60}>
    <Frame bindNode="bg" look="toast" parts={comesAndGoes} />
    <Text bind="label" size={30} outline={dark} y={2} parts={comesAndGoes} />
  </Edge>
));

/** The text fades before it is removed after two seconds. */
const fades: Key[] = [
  [1.75, 255],
  [2, 0],
];
/**
 * The layout above names this constant before it is set, so its function must not run until the
 * module has loaded.
 */
const comesAndGoes = [popsUp(), moves({ opacity: fades }, false)];

export const sample = (root: Node) => root.getComponent(Toast)?.setContent('Your network is poor. Please login again');
