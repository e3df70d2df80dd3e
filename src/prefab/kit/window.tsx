import type { Key } from '#engine/animation/SkeletonSource';
import type { Node as EngineNode } from '#engine/Node';
import { Label } from '#engine/text/Label';
import { InputBlocker } from '#engine/touch/InputBlocker';
import { part } from '../Spec';
import { type Base, type Handler, node, type Tag, tag } from '../tag';
import { Text } from './basics';
import { CloseButton } from './buttons';
import { FitScreen } from './FitScreen';
import { Frame } from './frames';
import { moves } from './moves';

export interface WindowProps extends Base {
  /** Text key of the title; without one there is no plate. */
  title?: string;
  /** Called by the close button; without it there is none. */
  close?: Handler;
}

/** The narrowest screen, a 4:3 tablet's, holds a window of this width. */
const alwaysFits = 980;

/** A framed window about its middle: title plate, close button, and its content. */
export const Window: Tag<WindowProps, EngineNode> = ({ title, close, width = 960, height = 600, children, ...base }) => {
  const content = [
    <Frame name="frame" look="frame" width={width} height={height} />,
    <Frame name="gloss" look="gloss" width={width - 30} height={60} y={height / 2 - 46} />,
    title === undefined ? null : <Title text={title} y={height / 2 - 2} />,
    ...[children].flat(),
    close === undefined ? null : <CloseButton click={close} x={width / 2 - 22} y={height / 2 - 20} depth={1} />,
  ];
  const fitted = width <= alwaysFits ? content : node({ name: 'fitted', width, height }, [part(FitScreen)], content);
  return node({ ...base, width, height }, [part(InputBlocker)], fitted);
};

/** The title falls into its place as soon as the window stands. */
const landing: Key[] = [
  [0.28, 1, 'smooth'],
  [0.37, 1.12, 'smooth'],
  [0.48, 0.98, 'smooth'],
  [0.54, 1],
];
const lands = moves({ scaleX: landing, scaleY: landing }, false);

/** The golden plate with a window's title. */
export const Title = tag(Label, ({ text, width = 370, ...base }: Base & { text: string }) =>
  node(
    { name: 'title', ...base, width, height: 76 },
    [lands],
    [
      <Frame look="title" width={width} height={76} />,
      <Text text={text} size={36} outline={0x6b3208} fade={0xffd66e} width={width - 56} height={60} y={3} />,
    ],
  ),
);
