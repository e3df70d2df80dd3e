import type { Prefab } from '#engine/assets/Prefab';
import { EditBox } from '#engine/controls/EditBox';
import { Layout } from '#engine/controls/Layout';
import { ProgressBar } from '#engine/controls/ProgressBar';
import { ScrollView } from '#engine/controls/ScrollView';
import { Slider } from '#engine/controls/Slider';
import { ToggleGroup } from '#engine/controls/ToggleGroup';
import { VirtualList } from '#engine/controls/VirtualList';
import { WebView } from '#engine/controls/WebView';
import { Clip } from '#engine/draw/Clip';
import { Sprite } from '#engine/draw/Sprite';
import { Label } from '#engine/text/Label';
import { BarRider } from '#GamePrefab/BarRider';
import { DrawnFish } from '#GamePrefab/DrawnFish';
import type { ScriptedPrefab } from '../prefab';
import { PartRef, part, picture } from '../Spec';
import { type Base, type Handler, handlers, node, type TextName, tag } from '../tag';
import { Node, Picture, Text } from './basics';
import { Frame, frameValues } from './frames';
import { drifts, sway } from './moves';

export interface BarProps extends Base {
  look?: 'green' | 'gold' | 'blue';
  /** 0 to 1. */
  value?: number;
  /** A fish swims at its end, for those who wait. */
  fish?: boolean;
}

/** A progress bar. */
export const Bar = tag(ProgressBar, ({ look = 'green', value = 0, fish, width = 200, height = 24, ...base }: BarProps) => {
  const bar = (
    <Frame name="bar" look={`bar_${look}`} width={width - 8} height={height - 8} x={4 - width / 2} y={1} anchor={[0, 0.5]}>
      {fish && (
        <Node parts={[part(BarRider)]}>
          <Node
            scale={0.5}
            parts={[drifts({ y: sway(-2, 5, 1.1) }), part(DrawnFish, { frame: picture('res/login/clownfish'), beat: 0.6 })]}
          />
        </Node>
      )}
    </Frame>
  );
  return node({ ...base, width, height }, [part(Sprite, frameValues('bar_back')), part(ProgressBar, { bar, progress: value })], [bar]);
});

/** A bar of a picture of its own, whose ends keep their shape. */
export const PictureBar = tag(
  ProgressBar,
  ({ src, ends, value = 1, width = 200, height = 20, ...base }: Base & { src: string; ends: number; value?: number }) => {
    const edge = height / 2 - 1;
    const bar = (
      <Picture name="bar" src={src} sliced={[ends, edge, ends, edge]} width={width} height={height} x={-width / 2} anchor={[0, 0.5]} />
    );
    return node({ ...base, width, height }, [part(ProgressBar, { bar, progress: value })], [bar]);
  },
);

/** A bar with a handle that is dragged. */
export const Slide = tag(Slider, ({ value = 0, change, width = 240, ...base }: Base & { value?: number; change?: Handler }) => {
  const handle = <Picture name="handle" src="res/ui/kit/knob" />;
  return node(
    { ...base, width, height: 26 },
    [part(Sprite, frameValues('bar_back')), part(Slider, { handle, progress: value, slides: handlers(change) })],
    [handle],
  );
});

export interface EditProps extends Base {
  /** Text key of what the empty box shows. */
  hint?: TextName;
  password?: boolean;
  digits?: boolean;
  max?: number;
  size?: number;
  /** Path of a picture before the text. */
  icon?: string;
  /** For longer texts: as many lines as its height has room for. */
  lines?: boolean;
}

/** A text that the player can type. */
export const Edit = tag(EditBox, (props: EditProps) => {
  const { hint, password, digits, max, size = 24, icon, lines, width = 320, height = 54, ...base } = props;
  const several = lines && ({ wrap: true, lineHeight: size * 1.25, valign: 'top' } as const);
  const area = { width: width - 28, height, align: 'left', size, ...several } as const;
  const label = <Text name="text" {...area} overflow="clamp" />;
  const placeholder = <Text name="hint" {...area} text={hint} color={0x7fa3d0} />;
  return node(
    { ...base, width, height },
    [
      part(Sprite, frameValues('edit')),
      part(EditBox, {
        password,
        digits,
        maxLength: max,
        indent: icon && 44,
        label: new PartRef(label, Label),
        placeholderLabel: new PartRef(placeholder, Label),
      }),
    ],
    [icon ? <Picture src={icon} x={30 - width / 2} /> : null, placeholder, label],
  );
});

/** A page of the web: `url = address`. Nothing of the game can lie over it. */
export const WebPage = tag(WebView, (base: Base) => node(base, [part(WebView)]));

/** Toggles of which one is chosen. */
export const Tabs = tag(ToggleGroup, (base: Base) => node(base, [part(ToggleGroup)]));

export interface ScrollProps extends Base {
  horizontal?: boolean;
  /** Size of what is scrolled. */
  contentHeight?: number;
  contentWidth?: number;
  /** In place of a size: the children lie one behind the other, and their length counts. */
  fit?: boolean;
  /** Before the first and after the last of them, for what sticks out. */
  padding?: number;
}

/** An area in which its children can be moved. They hang from its upper left corner. */
export const Scroll = tag(ScrollView, (props: ScrollProps) => {
  const { horizontal = false, contentHeight, contentWidth, fit, padding = 0, children, width = 0, height = 0, ...base } = props;
  const direction = horizontal ? 'horizontal' : 'vertical';
  const ends = horizontal ? { paddingLeft: padding, paddingRight: padding } : { paddingTop: padding, paddingBottom: padding };
  const content = node(
    {
      name: 'content',
      anchor: [0, 1],
      x: -width / 2,
      y: height / 2,
      width: contentWidth ?? width,
      height: contentHeight ?? height,
      children,
    },
    fit ? [part(Layout, { direction, resize: true, ...ends })] : [],
  );
  return node({ ...base, width, height }, [part(Clip), part(ScrollView, { content, horizontal, vertical: !horizontal })], [content]);
});

export interface ListProps extends Base {
  /** What a row looks like. */
  row?: ScriptedPrefab | Prefab;
  /** The script's method that fills a row: gets its node and its index. */
  render?: Handler;
  columns?: number;
  gap?: number;
  padding?: number;
  horizontal?: boolean;
  pages?: boolean;
}

/** A scrolling list of any length. Setting its `count` draws it. */
export const List = tag(VirtualList, (props: ListProps) => {
  const { row, render, columns, gap = 0, padding, horizontal = false, pages, ...base } = props;
  return node(base, [
    part(Clip),
    part(VirtualList, {
      row,
      render: handlers(render)[0],
      columns,
      spacingX: gap,
      spacingY: gap,
      padding,
      pages,
      horizontal,
      vertical: !horizontal,
    }),
  ]);
});
