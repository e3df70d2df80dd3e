import { BgFit } from '#common/screen/BgFit';
import { DrawnFish } from '#GamePrefab/DrawnFish';
import { Node } from '#prefab/kit/basics';
import { prefab } from '#prefab/kit/index';
import { drifts, sway } from '#prefab/kit/moves';
import { NeedsWidth } from '#prefab/kit/NeedsWidth';
import { part, picture } from '#prefab/Spec';
import bubbles from './bubbles';

/**
 * The background of the scenes before the lobby: a treasure in a reef, with the game's name above. The scenes share it, so its animation
 * goes on from one to the next.
 */
export default prefab(null, ({ Picture, Use, Glint }) => (
  <Node name="reef">
    <Picture src="res/bg/login" parts={[part(BgFit)]} />
    <Picture src="res/bg/rays" blend="add" parts={[drifts({ x: sway(-120, 120, 14), opacity: sway(90, 190, 9) })]} />
    <Use prefab={bubbles} />
    {guests.map(guest)}
    <Node parts={[part(NeedsWidth, { width: 1230 })]}>{outerGuests.map(guest)}</Node>
    <Node parts={[drifts({ y: sway(145, 157, 3.6) })]}>
      <Picture name="loadingbg_title" src="res/login/login_logo1" scale={0.74} />
      {glints.map(([x, y, size, after]) => (
        <Glint x={x} y={y} scale={size} after={after} />
      ))}
    </Node>
  </Node>
));

type Guest = readonly [name: string, x: number, y: number, size: 1 | -1, angle: number, seconds: number, swing: number];

/** The fish beside the treasure. With the size -1, a fish looks to the left. */
const guests: readonly Guest[] = [
  ['clownfish', -310, -16, 1, -6, 5.5, 0.13],
  ['butterflyfish', 264, -24, -1, -6, 6, 0.11],
];
/** Fish that are hidden on narrow screens, because they would be under the buttons of the login. */
const outerGuests: readonly Guest[] = [
  ['turtle', 380, 238, -1, 12, 9, 0.05],
  ['lionfish', -508, 210, 1, 8, 8, 0.1],
  ['bluetang', 424, 52, -1, 5, 5, 0.13],
];

const guest = ([name, x, y, size, angle, seconds, swing]: Guest) => (
  <Node
    scale={[size, 1]}
    parts={[
      drifts({ x: sway(x - 22 * size, x + 22 * size, seconds) }),
      drifts({ y: sway(y - 9, y + 9, seconds * 0.6), angle: sway(angle - 2, angle + 2, seconds * 0.8) }),
      part(DrawnFish, { frame: picture(`res/login/${name}`), beat: seconds / 5, swing }),
    ]}
  />
);

/** Glints on the upper edges of the letters, one after the other. */
const glints = [
  [-232, 12, 1, 0],
  [-62, 86, 0.8, 0.6],
  [40, 98, 0.9, 1.5],
  [96, 22, 1.1, 2.3],
  [246, -14, 0.8, 3.1],
] as const;
