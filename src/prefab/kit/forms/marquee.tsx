import { Marquee as MarqueeScript } from '#common/forms/Marquee';
import { Clip } from '#engine/draw/Clip';
import { part } from '../../Spec';
import { type Base, tag } from '../../tag';
import { formsOf, parts } from './form';

const { form } = formsOf(parts);

/** A strip along which texts run: `say(text)`. */
export const Marquee = tag(MarqueeScript, ({ size = 24, height = 40, ...base }: Base & { size?: number }) =>
  form({ ...base, height }, MarqueeScript, {}, ({ Node, Rich }) => (
    <Node parts={[part(Clip)]}>
      <Rich bind="text" string="" size={size} anchor={[0, 0.5]} active={false} />
    </Node>
  )),
);
