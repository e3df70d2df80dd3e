/*
 * Puts a wing picture and a cannon picture under one node, and passes popsUp that node's own
 * scale, or 1 when the scale is missing or isn't a plain number.
 */
import { Picture } from '../../../src/prefab/kit/basics';
import { popsUp } from '../../../src/prefab/kit/moves';
import { type Base, node } from '../../../src/prefab/tag';

export const dark = 0x08291f;

/** A cannon on its wings, as it would be worn. */
export const Worn = ({ cannon, wing, ...base }: Base & { cannon: number; wing: number }) =>
  node(
    base,
    [popsUp(0.1, typeof base.scale === 'number' ? base.scale : 1)],
    [<Picture src={`res/img/wing/fish_wing_${wing}`} scale={1.2} y={30} />, <Picture src={`res/img/pao/v${cannon}`} scale={1.2} />],
  );
