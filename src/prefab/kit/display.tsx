import { RedDot } from '#common/redPoints/RedDot';
import type { Key } from '#engine/animation/SkeletonSource';
import { Sprite } from '#engine/draw/Sprite';
import type { Node as EngineNode } from '#engine/Node';
import { Label } from '#engine/text/Label';
import { part } from '../Spec';
import { type Base, type Handler, node, type Tag, type TextName, tag } from '../tag';
import { Node, Picture, Text } from './basics';
import { PictureButton } from './buttons';
import { Frame } from './frames';
import { drifts, turn, turns } from './moves';

/**
 * The red dot that marks something new, for the upper right corner of a button. With `ids`, it is only visible while the client has one of
 * these red dots switched on.
 */
export const RedPoint: Tag<Base & { ids?: readonly number[] }, EngineNode> = ({ ids, ...base }) =>
  node({ name: 'red', depth: 10, ...base }, ids ? [part(RedDot, { redDotList: ids })] : [], [<Picture src="res/ui/kit/red" />]);

export interface CountProps extends Base {
  icon: string;
  iconScale?: number;
  string?: string;
  /** Called by a plus button at the right, which leads to where more can be bought. */
  plus?: Handler;
}

/** Shows how much of something the player has. `bind` gives the label. */
export const Count = tag(Label, ({ icon, iconScale, string = '0', plus, width = 190, ...base }: CountProps) =>
  node(
    { ...base, width, height: 42 },
    [],
    [
      <Frame look="count" width={width} height={42} />,
      <Text string={string} size={23} width={width - (plus ? 80 : 56)} height={34} x={plus ? -2 : 10} y={1} />,
      <Picture name="icon" src={icon} scale={iconScale} x={6 - width / 2} y={1} />,
      plus ? <PictureButton name="plus" src="res/ui/kit/plus" x={width / 2 - 12} click={plus} /> : null,
    ],
  ),
);

/** A ribbon with a text, for something to be proud of. */
export const Banner = tag(
  Label,
  ({ text, string, width = 420, size = 34, ...base }: Base & { text?: TextName; string?: string; size?: number }) =>
    node(
      { ...base, width, height: 84 },
      [],
      [
        <Frame look="ribbon" width={width} height={84} />,
        <Text text={text} string={string} size={size} outline={0x6b0d10} fade={0xffd66e} width={width - 180} height={56} y={6} />,
      ],
    ),
);

/**
 * A star that flashes every few seconds on something valuable. If there are several, different values of `after` (in seconds) let them
 * flash in turn.
 */
export const Glint = tag(Sprite, ({ after = 0, ...base }: Base & { after?: number }) => {
  const flash = (size: number): Key[] => [
    [after, 0],
    [after + 0.25, size, 'smooth'],
    [after + 0.7, 0],
    [4.2, 0],
  ];
  const size = typeof base.scale === 'number' ? base.scale : 1;
  return <Picture src="res/ui/kit/glint" {...base} parts={[drifts({ scaleX: flash(size), scaleY: flash(size), angle: turn(4.2) })]} />;
});

/** A fish that swims around a ship's wheel, shown while the player waits. */
export const Spinner: Tag<Base, EngineNode> = (base) =>
  node(
    base,
    [],
    [
      <Picture src="res/ui/overlay/helm" parts={[turns(6)]} />,
      <Node parts={[turns(-1.6)]}>
        <Picture src="res/ui/overlay/trail" />
        <Picture src="res/ui/overlay/swimmer" />
      </Node>,
    ],
  );
