import { Marquee as MarqueeScript } from '#common/forms/Marquee';
import { Clip } from '#engine/draw/Clip';
import { part } from '../../Spec';
import { type Base, tag } from '../../tag';
import { formsOf, parts } from './form';

const { form } = formsOf(parts);

export interface MarqueeProps extends Base {
  /** The font size. */
  size?: number;
  /** How many seconds a text takes to run past. */
  seconds?: number;
  /** Whether the texts are repeated again and again. */
  repeats?: boolean;
}

/** A strip on which texts run past: `say(text)`. */
export const Marquee = tag(MarqueeScript, ({ size = 24, height = 40, seconds, repeats, ...base }: MarqueeProps) =>
  form({ ...base, height }, MarqueeScript, { seconds, repeats }, ({ Node, Rich }) => (
    <Node parts={[part(Clip)]}>
      <Rich bind="text" string="" size={size} anchor={[0, 0.5]} active={false} />
    </Node>
  )),
);
