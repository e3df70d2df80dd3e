import type { Key } from '#engine/animation/SkeletonSource';
import type { Node as EngineNode } from '#engine/Node';
import { Label } from '#engine/text/Label';
import { InputBlocker } from '#engine/touch/InputBlocker';
import { wearing } from '../prefab';
import { part } from '../Spec';
import { type Base, type Handler, node, type Tag, type TextName, tag } from '../tag';
import { Picture, Text } from './basics';
import { CloseButton, Help } from './buttons';
import { dressed } from './dress';
import { FitScreen } from './FitScreen';
import { Frame } from './frames';
import { moves } from './moves';
import { type ThemeName, themes } from './themes';

export interface WindowProps extends Base {
  /** The key of the title's text. Without it, there is no title plate. */
  title?: TextName;
  /** The method that the close button calls. By default, it closes the window. With `false`, there is no close button. */
  close?: Handler | false;
  /** The theme, which gives the window and everything in it its pictures and colours. */
  theme?: ThemeName;
  /** The key of the window's rules. A question mark opens them. */
  help?: TextName;
  /** Called by the question mark. Used instead of `help`. */
  onHelp?: Handler;
  /** For windows with a theme: the lower corner that has the ornament. */
  ornament?: 'left' | 'right';
}

/** A window of this width fits on the narrowest screen, that of a 4:3 tablet. */
const alwaysFits = 980;

/** The method `close` of `WinBase`. */
const closes = 'close' as Handler;

/** A window with a frame, a title plate, a close button and its content. Children are placed relative to its middle. */
export const Window: Tag<WindowProps, EngineNode> = (props) => {
  const theme = (wearing.theme as ThemeName | '') || props.theme;
  return theme ? dressed(themedWindow(theme, props), theme) : plainWindow(props);
};

function plainWindow({ title, close = closes, width = 960, height = 600, children, ...base }: WindowProps) {
  const content = [
    <Frame name="frame" look="frame" width={width} height={height} />,
    <Frame name="gloss" look="gloss" width={width - 30} height={60} y={height / 2 - 46} />,
    title === undefined ? null : <Title text={title} y={height / 2 - 2} />,
    ...[children].flat(),
    close && <CloseButton click={close} x={width / 2 - 22} y={height / 2 - 20} depth={1} />,
  ];
  return standing({ ...base, width, height }, content);
}

function standing(base: Base & { width: number; height: number }, content: Base['children']) {
  const { width, height } = base;
  const fitted = width <= alwaysFits ? content : node({ name: 'fitted', width, height }, [part(FitScreen)], content);
  return node(base, [part(InputBlocker)], fitted);
}

const colour = (text: string) => Number.parseInt(text.slice(1), 16);
/** The colour mixed half with white. */
const pale = (text: string) => ((colour(text) >> 1) & 0x7f7f7f) + 0x808080;

/** A page that its window loads later. It has the same theme as the window. */
export const Page: Tag<Base & { theme: ThemeName }, EngineNode> = ({ theme, ...base }) =>
  dressed(node(base), (wearing.theme as ThemeName | '') || theme);

/** The window is placed slightly below the middle, because the title's ornament reaches far above the frame. */
function themedWindow(name: ThemeName, props: WindowProps) {
  const { theme: _theme, title, close = closes, help, onHelp, ornament, width = 820, height = 628, y = -20, children, ...base } = props;
  const path = `res/ui/theme/${name}`;
  const theme = themes[name];
  const [right, top] = [width / 2, height / 2];
  const corner = { x: (ornament === 'right' ? 1 : -1) * (right - 60), y: 52 - top, scale: [ornament === 'right' ? -1 : 1, 1] } as const;
  return standing({ ...base, y, width, height }, [
    <Frame name="frame" look="frame" width={width} height={height} />,
    <Picture name="scales" src="res/ui/page/scales" tiled width={width - 60} height={height - 60} opacity={16} />,
    <Picture src="res/ui/page/light" width={width * 0.92} height={360} y={top - 196} color={colour(theme.light)} opacity={110} />,
    <Picture name="gloss" src="res/ui/page/gloss" width={width - 52} height={66} y={top - 59} opacity={34} />,
    ...[children].flat(),
    ornament && <Picture name="ornament" src={`${path}/corner`} {...corner} />,
    title !== undefined && (
      <Picture name="title" src={`${path}/title`} y={top - 6} parts={[lands]}>
        <Text name="titleText" text={title} size={36} outline={colour(theme.letter)} fade={pale(theme.rim)} width={322} height={54} y={1} />
      </Picture>
    ),
    (help || onHelp) && <Help name="helpBtn" rules={help} click={onHelp} x={28 - right} y={top - 26} depth={1} />,
    close && <CloseButton click={close} x={right - 28} y={top - 26} depth={1} />,
  ]);
}

/** The title drops into its place as soon as the window is open. */
const landing: Key[] = [
  [0.28, 1, 'smooth'],
  [0.37, 1.12, 'smooth'],
  [0.48, 0.98, 'smooth'],
  [0.54, 1],
];
const lands = moves({ scaleX: landing, scaleY: landing }, false);

/** The golden plate with a window's title. */
export const Title = tag(Label, ({ text, width = 370, ...base }: Base & { text: TextName }) =>
  node(
    { name: 'title', ...base, width, height: 76 },
    [lands],
    [
      <Frame look="title" width={width} height={76} />,
      <Text name="titleText" text={text} size={36} outline={0x6b3208} fade={0xffd66e} width={width - 56} height={60} y={3} />,
    ],
  ),
);
