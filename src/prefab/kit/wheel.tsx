import { Wheel as WheelScript } from '#common/forms/Wheel';
import type { Key } from '#engine/animation/SkeletonSource';
import { type NodeSpec, part } from '../Spec';
import { type Base, tag } from '../tag';
import { Node, Picture } from './basics';
import { moves } from './moves';

export interface WheelProps extends Base {
  /** 6 to 16 prizes, clockwise from the top. Each is placed relative to the middle of its field. */
  prizes: readonly NodeSpec[];
  /** The colours of the fields, used in turn. */
  colors?: readonly number[];
  /** If true, all lamps shine. Otherwise they blink in turn. */
  lit?: boolean;
}

const reach = 190;
const lamps = 20;

/** A wheel of fortune: `await wheel.stopAt(prize)`, counted from 0. Its children lie on the hub. */
export const Wheel = tag(WheelScript, ({ prizes, colors = [0x1fae74, 0xfff0c8], lit, children, ...base }: WheelProps) => {
  const count = prizes.length;
  const around = (i: number, of: number, r: number) => {
    const turn = (i / of) * 2 * Math.PI;
    return { x: Math.sin(turn) * r, y: Math.cos(turn) * r };
  };
  const disc = (
    <Node name="disc">
      {prizes.map((prize, i) => (
        <Node angle={(-360 * i) / count}>
          <Picture src={`res/ui/wheel/sector_${count}`} anchor={[0.5, 0]} y={-2} color={colors[i % colors.length]} />
          <Node y={reach - 60}>{prize}</Node>
        </Node>
      ))}
    </Node>
  );
  return (
    <Node {...base} width={452} height={452} parts={[part(WheelScript, { disc, places: count })]}>
      <Picture src="res/ui/page/shadow" width={500} height={470} y={-16} />
      {disc}
      {['shine', 'rim'].flatMap((half) =>
        [1, -1].map((side) => <Picture src={`res/ui/wheel/${half}`} anchor={[1, 0.5]} scale={[side, 1]} />),
      )}
      {Array.from({ length: lamps }, (_, i) => (
        <Picture src="res/ui/wheel/lamp_off" {...around(i, lamps, reach + 11)}>
          <Picture src="res/ui/wheel/lamp_on" parts={lit ? [] : [moves({ opacity: blinking(i % 2 === 0) })]} />
        </Picture>
      ))}
      <Picture src="res/ui/wheel/pointer" y={reach + 22} />
      <Picture src="res/ui/wheel/hub">{children}</Picture>
    </Node>
  );
});

/** Half of the lamps shine first, and then the other half. */
const blinking = (first: boolean): Key[] => {
  const [now, then] = first ? [255, 0] : [0, 255];
  return [
    [0, now],
    [0.5, now],
    [0.55, then],
    [1, then],
    [1.05, now],
  ];
};
