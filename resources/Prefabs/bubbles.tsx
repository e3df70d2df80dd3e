/*
 * Draws eight bubbles that rise from -410 to 410 while they sway 12 to either side of their
 * column.
 */
import { prefab } from '#prefab/kit/index';
import { drifts, passing, sway } from '#prefab/kit/moves';

/** Bubbles that rise over the whole screen. */
export default prefab(null, ({ Node, Picture }) => (
  <Node name="bubbles">
    {bubbles.map(([x, size, seconds, start]) => (
      <Picture
        src="res/bg/bubble"
        scale={size}
        parts={[drifts({ y: passing(-410, 410, seconds, start), x: sway(x - 12, x + 12, seconds / 2) })]}
      />
    ))}
  </Node>
));

/**
 * Each row is x, size, seconds for one rise, and start. The first sways between -592 and -568,
 * with 6.5 seconds as its sway time, half of its 13. The table stands below its use, so the layout
 * function must not run before this module has loaded.
 */
const bubbles = [
  [-580, 0.5, 13, 0.4],
  [-300, 0.6, 9, 0],
  [-262, 0.35, 7, 0.6],
  [-60, 0.45, 11, 0.2],
  [84, 0.7, 8, 0.7],
  [120, 0.4, 12, 0.1],
  [330, 0.5, 10, 0.5],
  [560, 0.4, 9.5, 0.8],
] as const;
