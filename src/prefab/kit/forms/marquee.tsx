import { Marquee as MarqueeScript } from '#common/forms/Marquee';
import { Clip } from '#engine/draw/Clip';
import { part } from '../../Spec';
import { type Base, tag } from '../../tag';
import { formsOf, parts } from './form';

const { form } = formsOf(parts);

export interface MarqueeProps extends Base {
  /** Size of the letters. */
  size?: number;
  /** In which a text runs past. */
  seconds?: number;
  /** All texts come again and again. */
  repeats?: boolean;
}

/** A strip along which texts run: `say(text)`. */
export const Marquee = tag(MarqueeScript, ({ size = 24, height = 40, seconds, repeats, ...base }: MarqueeProps) =>
  form({ ...base, height }, MarqueeScript, { seconds, repeats }, ({ Node, Rich }) => (
    <Node parts={[part(Clip)]}>
      <Rich bind="text" string="" size={size} anchor={[0, 0.5]} active={false} />
    </Node>
  )),
);
