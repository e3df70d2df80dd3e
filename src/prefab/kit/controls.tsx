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
  /** From 0 to 1. */
  value?: number;
  /** Whether a fish swims at the end of the bar. For players who have to wait. */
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

/** A progress bar with its own picture. The picture's ends keep their shape. */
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

/** A bar with a handle that players can drag. */
export const Slide = tag(Slider, ({ value = 0, change, width = 240, ...base }: Base & { value?: number; change?: Handler }) => {
  const bar = <Frame name="bar" look="bar_gold" width={width - 8} height={18} x={4 - width / 2} y={1} anchor={[0, 0.5]} />;
  const handle = <Picture name="handle" src="res/ui/kit/knob" />;
  return node(
    { ...base, width, height: 26 },
    [
      part(Sprite, frameValues('bar_back')),
      part(ProgressBar, { bar }),
      part(Slider, { handle, progress: value, slides: handlers(change) }),
    ],
    [bar, handle],
  );
});

export interface EditProps extends Base {
  /** The key of the text that is shown while the box is empty. */
  hint?: TextName;
  password?: boolean;
  digits?: boolean;
  max?: number;
  size?: number;
  /** The path of a picture that is shown before the text. */
  icon?: string;
  /** Whether the text may have several lines: as many as fit into the height. */
  lines?: boolean;
}

/** A text that players can edit. */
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

/** Shows a web page. A script sets its `url`. The page always covers the game. */
export const WebPage = tag(WebView, (base: Base) => node(base, [part(WebView)]));

/** A group of toggles, of which one is chosen. */
export const Tabs = tag(ToggleGroup, (base: Base) => node(base, [part(ToggleGroup)]));

export interface ScrollProps extends Base {
  horizontal?: boolean;
  /** The size of the content. */
  contentHeight?: number;
  contentWidth?: number;
  /** Used instead of a content size: the children are placed one after another, and the content is as long as all of them. */
  fit?: boolean;
  /** The space before the first child and after the last one, for parts that stick out. */
  padding?: number;
}

/** A scrolling area. Its children are placed relative to its upper left corner. */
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
  /** The prefab of a row. */
  row?: ScriptedPrefab | Prefab;
  /** The script's method that fills a row. It gets the row's node and its index. */
  render?: Handler;
  columns?: number;
  gap?: number;
  padding?: number;
  horizontal?: boolean;
  pages?: boolean;
}

/** A scrolling list of any length. Setting its `count` also fills the visible rows. */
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
