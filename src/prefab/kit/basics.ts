import { TransverseFit } from '#common/screen/TransverseFit';
import { Skeleton } from '#engine/animation/Skeleton';
import { Layout } from '#engine/controls/Layout';
import { Widget } from '#engine/controls/Widget';
import type { Blend } from '#engine/draw/Pen';
import { Sprite } from '#engine/draw/Sprite';
import { whiteFrame } from '#engine/draw/SpriteFrame';
import type { Node as EngineNode } from '#engine/Node';
import { Label, type Overflow } from '#engine/text/Label';
import { RichText } from '#engine/text/RichText';
import { InputBlocker } from '#engine/touch/InputBlocker';
import { ColorAssembler } from '#GamePrefab/ColorAssembler';
import { i18nLabel } from '#i18n/i18nLabel';
import { i18nRichText } from '#i18n/i18nRichText';
import { i18nSpine } from '#i18n/i18nSpine';
import { i18nSprite } from '#i18n/i18nSprite';
import { font as fontRef, type PartSpec, part, picture, skeleton } from '../Spec';
import { type Base, node, type Tag, type TextName, tag } from '../tag';
import { moves } from './moves';

/** A node without components. */
export const Node: Tag<Base, EngineNode> = (props) => node(props);

export interface PictureProps extends Base {
  /** The path of the picture. Without it, nothing is shown until code sets one. */
  src?: string;
  /** The name of a picture that differs between languages. Used instead of `src`. */
  localized?: string;
  /** The widths of the edges that don't stretch: left, top, right, bottom. */
  sliced?: readonly [number, number, number, number];
  tiled?: boolean;
  /** Whether the picture is filled like a clock face, starting at the top. `fillRange` sets how much of it is visible. */
  ring?: boolean;
  grey?: boolean;
  blend?: Blend;
}

/** A picture. If a width or height is given, it is stretched to that size; otherwise it has its own size. */
export const Picture = tag(Sprite, ({ src, localized, sliced, tiled, ring, grey, blend, ...props }: PictureProps) =>
  node(props, [
    part(Sprite, {
      type: sliced ? 'sliced' : tiled ? 'tiled' : ring ? 'filled' : undefined,
      fillType: ring ? 'radial' : undefined,
      fillStart: ring ? 0.25 : undefined,
      borders: sliced,
      grey,
      blend,
      customSize: props.width !== undefined || props.height !== undefined || undefined,
      frame: src ? picture(src) : undefined,
    }),
    ...(localized ? [part(i18nSprite, { string: localized })] : []),
  ]),
);

/** A rectangle in one colour. */
export const Fill = tag(Sprite, (props: Base) => node(props, [part(Sprite, { customSize: true, frame: whiteFrame })]));

export interface TextProps extends Base {
  /** The key of the text. */
  text?: TextName;
  /** A text that is the same in all languages. */
  string?: string;
  params?: (string | number)[];
  size?: number;
  /** The colour of the letters' outline. Without it, there is no outline. */
  outline?: number;
  /** The outline's width; an eighth of the font size by default. */
  outlineWidth?: number;
  /** The colour of the letters' lower edge. The text blends from white at the top to this colour. */
  fade?: number;
  align?: 'left' | 'center' | 'right';
  valign?: 'top' | 'center' | 'bottom';
  lineHeight?: number;
  /** By default, a text with a width and a height shrinks until it fits, and one with only a width is wrapped. */
  overflow?: Overflow;
  wrap?: boolean;
  /** Whether wrapped lines have about the same length. Centred lines always do. */
  even?: boolean;
  bold?: boolean;
  /** The path of a bitmap font. */
  font?: string;
}

/** A text in a single style. It is white unless a colour is given. */
export const Text = tag(Label, ({ text, string, params, fade, ...props }: TextProps) => {
  const { size = 22, outline, outlineWidth = size / 8, align = 'center', font, ...more } = props;
  const { width, height } = props;
  const values = {
    fontSize: size,
    outline: outline === undefined ? undefined : outlineWidth,
    outlineColor: outline,
    align,
    valign: more.valign,
    lineHeight: more.lineHeight,
    overflow: more.overflow ?? (width === undefined ? undefined : height === undefined ? 'height' : 'shrink'),
    wrap: more.wrap,
    even: more.even,
    bold: more.bold,
    font: font ? fontRef(font) : undefined,
    string,
  };
  return node({ anchor: [{ left: 0, center: 0.5, right: 1 }[align], 0.5], ...more }, [
    part(Label, values),
    ...localizedText(text, params),
    ...(fade === undefined ? [] : [part(ColorAssembler, { endColor: fade })]),
  ]);
});

function localizedText(text: TextName | undefined, params?: (string | number)[]): PartSpec[] {
  return text === undefined ? [] : [part(i18nLabel, { params, string: text })];
}

/** A text with tags for colours, sizes and pictures. */
export const Rich = tag(RichText, ({ text, string, params, size = 22, align = 'left', lineHeight, maxWidth, ...props }: RichProps) =>
  node(props, [
    part(RichText, { fontSize: size, align, lineHeight, maxWidth, string }),
    ...(text === undefined ? [] : [part(i18nRichText, { params, string: text })]),
  ]),
);

export interface RichProps extends Base {
  /** The key of the text. */
  text?: TextName;
  string?: string;
  params?: (string | number)[];
  size?: number;
  align?: 'left' | 'center' | 'right';
  lineHeight?: number;
  maxWidth?: number;
}

export interface SpineProps extends Base {
  src?: string;
  /** The name of the animation that starts as soon as the skeleton is shown. */
  play?: string;
  loop?: boolean;
  /** The name of the animation that follows it and is then repeated. */
  then?: string;
  skin?: string;
  /** Whether the skin depends on the language. */
  localized?: boolean;
}

/** A skeletal animation. */
export const Spine = tag(Skeleton, ({ src, play, loop = true, then, skin, localized, ...props }: SpineProps) =>
  node(props, [
    part(Skeleton, { data: src ? skeleton(src) : undefined }, (made) => {
      if (skin) made.setSkin(skin);
      if (play) made.setAnimation(0, play, loop);
      if (then) made.addAnimation(0, then, true);
    }),
    ...(localized ? [part(i18nSpine)] : []),
  ]),
);

export interface RowProps extends Base {
  /** The space between the children. */
  gap?: number;
  padding?: number;
  /** Whether the node takes the size of its children. */
  fit?: boolean;
}

/** Places its children side by side. Hidden children leave no gap. */
export const Row = tag(Layout, ({ gap = 0, padding = 0, fit, ...props }: RowProps) =>
  node(props, [part(Layout, { direction: 'horizontal', spacingX: gap, paddingLeft: padding, paddingRight: padding, resize: fit })]),
);

/** Places its children one below the other. */
export const Column = tag(Layout, ({ gap = 0, padding = 0, fit, ...props }: RowProps) =>
  node(props, [part(Layout, { direction: 'vertical', spacingY: gap, paddingTop: padding, paddingBottom: padding, resize: fit })]),
);

/** Places its children in lines. Each line has as many as fit into the width. */
export const Grid = tag(Layout, ({ gap = 0, padding = 0, fit, centered, ...props }: RowProps & { centered?: boolean }) =>
  node(props, [
    part(Layout, {
      direction: 'grid',
      centered,
      spacingX: gap,
      spacingY: gap,
      paddingLeft: padding,
      paddingRight: padding,
      paddingTop: padding,
      paddingBottom: padding,
      resize: fit,
    }),
  ]),
);

export interface EdgeProps extends Base {
  left?: number;
  right?: number;
  top?: number;
  bottom?: number;
  centerX?: number;
  centerY?: number;
  /** Whether the node also avoids what covers the screen's left, right or lower edge, such as a phone's notch. */
  clear?: boolean;
}

/** A node that keeps its distance from the edges of the screen. */
export const Edge = tag(Widget, ({ left, right, top, bottom, centerX, centerY, clear, ...props }: EdgeProps) =>
  node(props, [
    part(Widget, { left, right, top, bottom, centerX, centerY, toScene: true }),
    ...(clear ? [part(TransverseFit, { leftFit: true, rightFit: true })] : []),
  ]),
);

/** Covers the whole screen, and stops all touches so that they don't reach anything behind it. */
export const Blocker: Tag<Base, EngineNode> = (props) =>
  node(props, [part(InputBlocker), part(Widget, { left: 0, right: 0, top: 0, bottom: 0, toScene: true })]);

/** A `Blocker` that also darkens everything behind it, after `after` seconds. */
export const Shade: Tag<Base & { after?: number }, EngineNode> = ({ parts = [], after = 0, ...props }) =>
  node({ color: 0x020c1f, opacity: 150, ...props }, [
    part(Sprite, { customSize: true, frame: whiteFrame }),
    part(InputBlocker),
    part(Widget, { left: 0, right: 0, top: 0, bottom: 0, toScene: true }),
    moves(
      {
        opacity: [
          [after, 0],
          [after + 0.15, props.opacity ?? 150],
        ],
      },
      false,
    ),
    ...parts,
  ]);
