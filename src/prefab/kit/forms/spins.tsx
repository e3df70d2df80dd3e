import { Lights as LightsScript } from '#common/forms/Lights';
import { Reel as ReelScript } from '#common/forms/Reel';
import { Clip } from '#engine/draw/Clip';
import type { NodeSpec } from '../../Spec';
import { part } from '../../Spec';
import { type Base, node, tag } from '../../tag';
import { Node } from '../basics';

export interface LightsProps extends Base {
  /** The things in the order in which the light moves. */
  things: readonly NodeSpec[];
  /** Lies over the thing that is lit. */
  mark: NodeSpec;
}

/** A light that moves from thing to thing in a circle: `await lights.stopAt(thing)`, counted from 0. */
export const Lights = tag(LightsScript, ({ things, mark, ...base }: LightsProps) => {
  const hidden = { ...mark, values: { ...mark.values, active: false } };
  return node(base, [part(LightsScript, { things, mark: hidden })], [...things, hidden]);
});

export interface ReelProps extends Base {
  /** Each thing is placed relative to the middle of the visible area. */
  things: readonly NodeSpec[];
  /** The distance from one thing to the next; the height of the node by default. */
  step?: number;
}

/** Things that run past an opening as large as the node, like the reel of a slot machine: `await reel.stopAt(thing)`, counted from 0. */
export const Reel = tag(ReelScript, ({ things, step, width = 100, height = 100, ...base }: ReelProps) => {
  const places = things.map((thing) => <Node>{thing}</Node>);
  return node({ ...base, width, height }, [part(Clip), part(ReelScript, { things: places, step: step ?? height })], places);
});
