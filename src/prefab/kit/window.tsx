import type { Node as EngineNode } from '#engine/Node';
import { Label } from '#engine/text/Label';
import { InputBlocker } from '#engine/touch/InputBlocker';
import { part } from '../Spec';
import { type Base, type Handler, node, type Tag, tag } from '../tag';
import { Text } from './basics';
import { CloseButton } from './buttons';
import { Frame } from './frames';

export interface WindowProps extends Base {
  /** Text key of the title; without one there is no plate. */
  title?: string;
  /** Called by the close button; without it there is none. */
  close?: Handler;
}

/** A framed window about its middle: title plate, close button, and its content. */
export const Window: Tag<WindowProps, EngineNode> = ({ title, close, width = 960, height = 600, children, ...base }) =>
  node(
    { ...base, width, height },
    [part(InputBlocker)],
    [
      <Frame name="frame" look="frame" width={width} height={height} />,
      <Frame name="gloss" look="gloss" width={width - 30} height={60} y={height / 2 - 46} />,
      title === undefined ? null : <Title text={title} y={height / 2 - 2} />,
      ...[children].flat(),
      close === undefined ? null : <CloseButton click={close} x={width / 2 - 22} y={height / 2 - 20} depth={1} />,
    ],
  );

/** The golden plate with a window's title. */
export const Title = tag(Label, ({ text, width = 330, ...base }: Base & { text: string }) =>
  node(
    { name: 'title', ...base, width, height: 76 },
    [],
    [
      <Frame look="title" width={width} height={76} />,
      <Text text={text} size={36} outline={0x6b3208} width={width - 70} height={60} y={3} />,
    ],
  ),
);
