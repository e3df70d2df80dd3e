import { RuleButton } from '#common/windows/RuleButton';
import { TapBox, TapToggle } from '#common/windows/TapButton';
import { Button as ButtonControl } from '#engine/controls/Button';
import { Toggle } from '#engine/controls/Toggle';
import { Sprite } from '#engine/draw/Sprite';
import { Label } from '#engine/text/Label';
import type { NodeSpec } from '../Spec';
import { part, picture } from '../Spec';
import { type Base, type Handler, handlers, node, type TextName, tag } from '../tag';
import { Picture, Text, type TextProps } from './basics';
import { Frame, frameValues, kitPicture } from './frames';
import { ink, shine, soft } from './letters';
import { type Taps, tappable } from './taps';

export interface ButtonProps extends Base, Taps {
  /** The key of the text. */
  text?: TextName;
  string?: string;
  look?: keyof typeof ink;
  small?: boolean;
  /** The font size. */
  size?: number;
  /** The path of a picture that is shown before the text. */
  icon?: string;
}

/** A push button with a text. Its label is the child named "label". */
export const Button = tag(ButtonControl, (props: ButtonProps) => {
  const { text, string, look = 'green', small = false, size = small ? 23 : 29, icon, ...base } = props;
  const width = base.width ?? (small ? 124 : 176);
  const height = base.height ?? (small ? 50 : 66);
  const room = width - height * 0.5 - (icon ? 34 : 0);
  return node(
    { ...base, width, height },
    [part(Sprite, frameValues(small ? `btn_${look}_small` : `btn_${look}`)), tappable(props)],
    [
      icon ? <Picture name="icon" src={icon} x={-room / 2 - 4} y={3} /> : null,
      <Text
        name="label"
        text={text}
        string={string}
        size={size}
        outline={ink[look]}
        fade={shine[look]}
        lineHeight={size}
        wrap
        width={room}
        height={height - 10}
        x={icon ? 17 : 0}
        y={3}
      />,
    ],
  );
});

/** The text of a `Button` whose script changes it. It is placed inside a button with an empty `string`. */
export const Caption = tag(Label, ({ look = 'green', ...props }: TextProps & Pick<ButtonProps, 'look'>) =>
  Text({ outline: ink[look], fade: shine[look], y: 3, ...props }),
);

export interface PictureButtonProps extends Base, Taps {
  src?: string;
}

/** A picture that players can tap. */
export const PictureButton = tag(ButtonControl, ({ src, ...props }: PictureButtonProps) =>
  node(props, [part(Sprite, { frame: src ? picture(src) : undefined }), tappable(props)]),
);

/** An arrow that leads to the page before or after this one. It points to the left, or to the right if `right` is true. */
export const Arrow = tag(ButtonControl, ({ right, ...props }: Base & Taps & { right?: boolean }) =>
  PictureButton({ src: 'res/ui/kit/arrow', scale: right ? [-1, 1] : undefined, ...props }),
);

export interface HelpProps extends Base, Taps {
  /** The key of a text with rules, which a tap shows. Used instead of `click`. */
  rules?: TextName;
  /** The values for that text. */
  params?: number[];
}

/** A question mark that explains a window or a part of it. */
export const Help = tag(ButtonControl, ({ rules, params, parts = [], ...props }: HelpProps) =>
  PictureButton({ src: 'res/ui/page/help', ...props, parts: rules ? [part(RuleButton, { rules, params }), ...parts] : parts }),
);

/** An invisible area that players can tap. */
export const TapArea = tag(ButtonControl, (props: Base & Taps) => node(props, [tappable(props)]));

/** A text that players can tap, such as the name of a page. */
export const Link = tag(ButtonControl, ({ parts = [], ...props }: TextProps & Taps) =>
  Text({ color: 0xffdf6b, ...props, parts: [tappable(props), ...parts] }),
);

/** The round button that closes a window. */
export const CloseButton = tag(ButtonControl, (props: Base & Taps) =>
  node({ name: 'closeBtn', ...props }, [part(Sprite, { frame: kitPicture('close') }), tappable(props)]),
);

export interface TabProps extends Base {
  text?: TextName;
  string?: string;
  /** The font size. */
  size?: number;
  checked?: boolean;
  click?: Handler;
}

/** A toggle with two looks, one for each state. Each contains the text in its own colours. */
function twoFaced(props: TabProps, width: number, height: number, on: NodeSpec, off: NodeSpec): NodeSpec {
  const { text: _text, string: _string, size: _size, checked, click, ...base } = props;
  return node(
    { width, height, ...base },
    [part(TapToggle, { checkMark: on, isChecked: checked, clicks: handlers(click), pressScale: 0.97 })],
    [off, on],
  );
}

/** A tab above a window's content, for one of its pages. Belongs into `Tabs`. */
export const Tab = tag(Toggle, (props: TabProps) => {
  const { text, string, size = 25, width = 170, height = 58 } = props;
  const room = { width: width - 12, height: height - 8, size, lineHeight: size + 1, wrap: true };
  return twoFaced(
    props,
    width,
    height,
    <Frame name="on" look="tab_on" width={width} height={height + 6} y={3}>
      <Text text={text} string={string} {...room} outline={0x6b3208} />
    </Frame>,
    <Frame name="off" look="tab_off" width={width} height={height}>
      <Text text={text} string={string} {...room} color={soft} outline={0x0a2348} outlineWidth={2} />
    </Frame>,
  );
});

export interface SideTabProps extends TabProps {
  /** The path of a picture that is shown before the text. */
  icon?: string;
  iconScale?: number;
}

/** A tab at a window's left side, for a page or another choice. Belongs into `Tabs`. */
export const SideTab = tag(Toggle, ({ icon, iconScale, size = 25, ...props }: SideTabProps) => {
  const { text, string, width = 190, height = 68 } = props;
  // The picture takes up a square at the left.
  const left = icon ? height - 16 : 0;
  const room = { width: width - 18 - left, height: height - 8, x: left / 2, size, lineHeight: size * 1.04, wrap: true };
  const picture = icon ? <Picture name="icon" src={icon} scale={iconScale} x={(height - width) / 2 + 2} depth={1} /> : null;
  return twoFaced(
    { ...props, children: [picture, ...[props.children].flat()] },
    width,
    height,
    <Frame name="on" look="side_on" width={width} height={height}>
      <Text text={text} string={string} {...room} y={2} outline={0x6b3208} />
    </Frame>,
    <Frame name="off" look="side_off" width={width} height={height}>
      <Text text={text} string={string} {...room} y={2} color={soft} outline={0x0a2348} outlineWidth={2} />
    </Frame>,
  );
});

/** A small box with a tick, and a text beside it. */
export const CheckBox = tag(Toggle, ({ text, string, checked, click, ...base }: TabProps) => {
  const tick = <Picture name="tick" src="res/ui/kit/check_on" />;
  return node(
    { width: 48, height: 48, ...base },
    [part(Sprite, { frame: kitPicture('check_off') }), part(TapBox, { checkMark: tick, isChecked: checked, clicks: handlers(click) })],
    [tick, text === undefined && string === undefined ? null : <Text text={text} string={string} align="left" x={34} size={24} />],
  );
});

/** A switch that slides from one side to the other. */
export const Switch = tag(Toggle, ({ checked, click, ...base }: Base & { checked?: boolean; click?: Handler }) => {
  const on = (
    <Picture name="on" src="res/ui/kit/switch_on">
      <Picture src="res/ui/kit/knob" x={25} y={-1} />
    </Picture>
  );
  return node(
    { width: 96, height: 46, ...base },
    [part(TapToggle, { checkMark: on, isChecked: checked, clicks: handlers(click), pressScale: 1 })],
    [
      <Picture name="off" src="res/ui/kit/switch_off">
        <Picture src="res/ui/kit/knob" x={-25} y={-1} grey />
      </Picture>,
      on,
    ],
  );
});

export interface WordSwitchProps extends Base {
  /** The keys of the texts for both states. */
  on: TextName;
  off: TextName;
  click?: Handler;
}

/** A wide switch with a text that names its state. */
export const WordSwitch = tag(Toggle, ({ on, off, click, ...base }: WordSwitchProps) => {
  const word = { size: 24, width: 116, height: 36, outlineWidth: 2.5 };
  const mark = (
    <Picture name="on" src="res/ui/kit/track_on" y={-3}>
      <Text text={on} {...word} outline={ink.green} x={-26} />
      <Picture src="res/ui/kit/knob" scale={1.25} x={75} y={-1} />
    </Picture>
  );
  return node(
    { width: 216, height: 56, ...base },
    [part(TapToggle, { checkMark: mark, clicks: handlers(click), pressScale: 1 })],
    [
      <Picture name="off" src="res/ui/kit/track_off" y={-3}>
        <Text text={off} {...word} color={soft} outline={0x0a2348} x={26} />
        <Picture src="res/ui/kit/knob" scale={1.25} x={-75} y={-1} />
      </Picture>,
      mark,
    ],
  );
});
