import { BgFit } from '#common/BgFit';
import type { Key } from '#engine/animation/SkeletonSource';
import { prefab } from '#prefab/kit/index';
import { moves, sway } from '#prefab/kit/moves';
import { part } from '#prefab/Spec';

/** What the player sees before the lobby: the treasure in its reef, and the game's name over it. */
export default prefab(null, ({ Node, Picture }) => (
  <Node name="reef">
    <Picture src="res/bg/login" parts={[part(BgFit)]} />
    <Picture src="res/bg/rays" blend="add" parts={[moves({ x: sway(-120, 120, 14), opacity: sway(90, 190, 9) })]} />
    {bubbles.map(([x, size, seconds]) => (
      <Picture src="res/bg/bubble" x={x} scale={size} parts={[moves({ y: rise(seconds), x: sway(x - 12, x + 12, seconds / 2) })]} />
    ))}
    <Picture src="res/login/login_logo1" scale={0.74} y={150} parts={[moves({ y: sway(145, 157, 3.6) })]} />
  </Node>
));

const bubbles = [
  [-300, 0.6, 9],
  [-262, 0.35, 7],
  [-60, 0.45, 11],
  [84, 0.7, 8],
  [120, 0.4, 12],
  [330, 0.5, 10],
] as const;

const rise = (seconds: number): Key[] => [
  [0, -410],
  [seconds, 410],
];
