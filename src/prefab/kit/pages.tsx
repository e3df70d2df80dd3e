import { Countdown as CountdownScript } from '#common/counters/Countdown';
import { Button as ButtonControl } from '#engine/controls/Button';
import { Clip } from '#engine/draw/Clip';
import type { Node as EngineNode } from '#engine/Node';
import { Label } from '#engine/text/Label';
import { Faces as FacesScript } from '#GamePrefab/Faces';
import type { NodeSpec } from '../Spec';
import { part } from '../Spec';
import { type Base, node, type Tag, type TextName, tag } from '../tag';
import { Node, Picture, Row, Text } from './basics';
import { Button, type ButtonProps } from './buttons';
import { RedPoint } from './display';
import { Frame } from './frames';
import { dark, ink, soft } from './letters';
import { breathes, turns } from './moves';
import { Countdown, type CountdownProps } from './numbers';

interface Words {
  /** The key of the text. */
  text?: TextName;
  string?: string;
  params?: (string | number)[];
  /** The font size. */
  size?: number;
}

/** A coloured light behind something. */
export const Light = (base: Base) => <Picture src="res/ui/page/light" blend="add" {...base} />;

/** Turning rays behind something valuable. `width` is their diameter. */
export const Rays = ({ width = 360, ...base }: Base) => (
  <Picture src="res/ui/page/rays" blend="add" {...base} width={width} height={width} parts={[turns(-40)]} />
);

/** The light around a card or row that can be claimed. It needs the same size as the card. */
export const Claimable = ({ width = 0, height = 0, ...base }: Base) => (
  <Picture
    src="res/ui/page/claimable"
    sliced={[46, 46, 46, 46]}
    {...base}
    width={width + 44}
    height={height + 44}
    parts={[breathes(0.02)]}
  />
);

/**
 * A seal with a few letters on a card's corner, such as "+20%". `size` is the final font size: the letters don't shrink with a small seal.
 */
export const Seal = tag(
  Label,
  ({
    look = 'red',
    text,
    string,
    size = 23,
    scale = 1,
    ...base
  }: Omit<Base, 'scale'> & Words & { look?: 'red' | 'violet' | 'green'; scale?: number }) => (
    <Picture src={`res/ui/page/burst_${look}`} scale={scale} {...base}>
      <Text
        text={text}
        string={string}
        size={size / Math.min(1, scale)}
        outline={{ red: 0x6b0d10, violet: 0x2a0a5c, green: 0x0b3f0d }[look]}
        width={84}
        height={44}
        angle={8}
      />
    </Picture>
  ),
);

export interface RibbonProps extends Base, Words {
  /** Grey means that something is over. */
  look?: 'red' | 'violet' | 'blue' | 'grey';
}

/** A ribbon with a text, across a card or below a hero. */
export const Ribbon = tag(Label, ({ look = 'red', text, string, params, size = 24, width = 200, height = 54, ...base }: RibbonProps) => (
  <Frame look={`ribbon_${look}`} {...base} width={width} height={height}>
    <Text
      text={text}
      string={string}
      params={params}
      size={size}
      outline={dark}
      width={width - 44}
      height={height * 0.66}
      y={height * 0.08}
    />
  </Frame>
));

/** Shows how long something still lasts, on a plate with a clock: `count(until)`. */
export const TimeLeft = tag(
  CountdownScript,
  ({ string, over, shape, width = 180, ...base }: Base & Pick<CountdownProps, 'string' | 'over' | 'shape'>) => (
    <Frame look="count" {...base} width={width} height={38}>
      <Picture src="res/ui/page/clock" x={19 - width / 2} />
      <Countdown string={string} over={over} shape={shape} size={22} x={15} width={width - 46} height={30} />
    </Frame>
  ),
);

/** A date or a range of dates, on the same kind of plate. */
export const Period = tag(Label, ({ string = '', width = 190, ...base }: Base & { string?: string }) => (
  <Frame look="count" {...base} width={width} height={38}>
    <Picture src="res/ui/page/clock" x={19 - width / 2} />
    <Text string={string} size={22} x={15} width={width - 46} height={30} />
  </Frame>
));

export interface PriceProps extends ButtonProps {
  /** The price, which is shown after the text, and the path of the currency's picture. */
  cost?: string;
  coin?: string;
}

/** A button that shows its price. */
export const Price = tag(ButtonControl, ({ coin, cost, text, string, ...props }: PriceProps) => {
  const { look = 'yellow', small = true, size = 25, width = 142, height = 48 } = props;
  const button = { ...props, look, small, size, width, height };
  if (cost === undefined) return Button({ ...button, text, string });
  const letters = { size, outline: ink[look] };
  const words = text !== undefined || string !== undefined;
  return Button({
    ...button,
    string: '',
    children: [
      <Row name="price" y={3} height={height} gap={5} fit>
        {words && <Text text={text} string={string} {...letters} />}
        {coin !== undefined && (
          <Node width={size * 1.5} height={height}>
            <Picture src={coin} scale={size / 62} />
          </Node>
        )}
        <Text name="cost" string={cost} {...letters} />
      </Row>,
    ],
  });
});

export interface FacesProps extends Base {
  /** Each thing, with the name that shows it. */
  ways: Record<string, NodeSpec>;
  shown?: string;
}

/** Several things, of which one is shown: the script sets `shown` to its name. Children of the tag itself are always visible. */
export const Faces = tag(FacesScript, ({ ways, shown = '', ...base }: FacesProps) => {
  const children = Object.entries(ways).map(([name, spec]) => ({ ...spec, name }));
  return node(base, [part(FacesScript, { names: Object.keys(ways), shown })], children);
});

const faces = (base: Base, shown: string, ways: Record<string, NodeSpec>) => Faces({ ...base, shown, ways });

/** A level on a track: the player has passed it, is there now, or hasn't reached it yet. */
export const Level = tag(
  FacesScript,
  ({ string, state = 'ahead', ...base }: Base & { string?: string; state?: 'reached' | 'now' | 'ahead' }) => {
    const number = (outline: number, size = 23) => (
      <Text name="words" string={string ?? ''} size={size} outline={outline} width={size * 2} height={34} y={2} />
    );
    return faces({ width: 52, height: 54, ...base }, state, {
      reached: <Picture src="res/ui/page/bead_on">{number(0x7a3605)}</Picture>,
      now: <Picture src="res/ui/page/bead_now">{number(0x7a3605, 27)}</Picture>,
      ahead: <Picture src="res/ui/theme/everyday/bead">{number(dark)}</Picture>,
    });
  },
);

export interface BoxProps extends Base {
  string?: string;
  state?: 'shut' | 'ready' | 'taken';
  /** If false, there is no chest, because something else is shown in its place. */
  chest?: boolean;
}

/** A box that opens at a number of points. The number is below it. */
export const Box = tag(FacesScript, ({ string, state = 'shut', chest = true, ...base }: BoxProps) => {
  const bead = (picture: string, outline: number) => (
    <Picture src={picture} y={-50}>
      <Text name="words" string={string ?? ''} size={22} outline={outline} width={56} height={34} y={2} />
    </Picture>
  );
  const on = 'res/ui/page/bead_on';
  return faces({ width: 90, height: 110, ...base }, state, {
    shut: (
      <Node>
        {chest && <Picture src="res/ui/page/box_shut" scale={0.72} opacity={215} />}
        {bead('res/ui/theme/everyday/bead', dark)}
      </Node>
    ),
    ready: (
      <Node>
        <Rays width={170} color={0xffe07a} />
        {chest && (
          <Node y={3} parts={[breathes()]}>
            <Picture src="res/ui/page/box_ready" scale={0.76} />
          </Node>
        )}
        {chest && <RedPoint x={36} y={30} />}
        {bead(on, 0x7a3605)}
      </Node>
    ),
    taken: (
      <Node>
        {chest && <Picture src="res/ui/page/box_empty" scale={0.72} opacity={150} />}
        {chest && <Picture src="res/ui/kit/stamp" scale={0.7} />}
        {bead(on, 0x7a3605)}
      </Node>
    ),
  });
});

export interface DayProps extends Base, Words {
  state?: 'ahead' | 'today' | 'taken' | 'missed';
}

/** A day in a calendar, with its name. Its awards are placed inside. */
export const Day = tag(FacesScript, ({ text, string, state = 'ahead', width = 152, height = 186, ...base }: DayProps) => {
  const top = height / 2 - 27;
  const name = (colour: number, outline?: number) => (
    <Text name="words" text={text} string={string} size={24} color={colour} outline={outline} width={width - 28} height={32} y={top} />
  );
  const day = (look: 'card' | 'row') => (
    <Frame look={look} width={width} height={height}>
      <Frame look="well" width={width - 18} height={36} y={top} />
      {name(soft)}
    </Frame>
  );
  return faces({ width, height, ...base }, state, {
    ahead: day('card'),
    taken: day('row'),
    missed: day('row'),
    today: (
      <Node>
        <Claimable width={width} height={height} />
        <Frame look="today" width={width + 8} height={height + 8} />
        <Frame look="today_head" width={width - 18} height={38} y={top} />
        {name(0xffffff, 0x8a1014)}
        <RedPoint x={width / 2 - 4} y={height / 2 - 2} />
      </Node>
    ),
  });
});

/** A player's rank: a medal for the first three places, otherwise the number, or a text if the player isn't ranked. */
export const Medal = tag(FacesScript, ({ place, ...base }: Base & { place: number }) =>
  faces(base, place < 4 ? `${place}` : 'other', {
    1: <Picture src="res/ui/page/medal_1" />,
    2: <Picture src="res/ui/page/medal_2" />,
    3: <Picture src="res/ui/page/medal_3" />,
    other: (
      <Node>
        <Text name="words" string={`${place}`} size={30} outline={dark} fade={0xbfe6ff} wrap width={84} height={56} />
      </Node>
    ),
  }),
);

/** The card of a page that players should notice first: golden, with turning rays on a background in any colour. */
export const Prize: Tag<Base & { rays?: number }, EngineNode> = ({ color, rays = 0xffffff, width = 220, height = 458, ...base }) =>
  node(
    { ...base, width, height },
    [],
    [
      <Light width={width * 1.7} height={height * 1.3} color={0xffb43a} opacity={170} />,
      <Frame look="prize_pane" width={width - 12} height={height - 12} color={color} />,
      <Node width={width - 20} height={height - 20} parts={[part(Clip)]}>
        <Light width={width * 1.4} height={height * 0.8} color={rays} opacity={90} />
        <Rays width={Math.max(width * 2, height * 1.3)} color={rays} />
      </Node>,
      <Frame look="prize" width={width + 8} height={height + 10} y={-1} />,
    ],
  );

/** The place for a hero, with a light behind and a shadow below. The feet stand at (0, 0). */
export const HeroPlace: Tag<Base & { rays?: boolean }, EngineNode> = ({ color, rays, width = 200, height = 240, ...base }) =>
  node(
    base,
    [],
    [
      rays ? (
        <Rays width={height * 1.5} color={color} y={height / 2} />
      ) : (
        <Light width={width * 1.3} height={height * 1.2} color={color} y={height / 2} opacity={80} />
      ),
      <Picture src="res/ui/page/shadow" width={width} height={width * 0.2} />,
    ],
  );

/** A speech bubble above or beside a hero. `tail` tells on which side its tail points down. */
export const Speech = tag(Label, ({ text, string, size = 22, width = 220, height = 84, tail = 'left', ...base }: SpeechProps) => (
  <Node {...base} width={width} height={height}>
    <Frame look="speech" width={width} height={height} />
    <Picture
      src="res/ui/page/speech_tail"
      x={(tail === 'left' ? -1 : 1) * (width / 2 - 52)}
      y={-height / 2 - 11}
      scale={[tail === 'left' ? 1 : -1, 1]}
    />
    <Text text={text} string={string} size={size} color={0x5a2c05} width={width - 36} height={height - 20} wrap y={1} />
  </Node>
));

interface SpeechProps extends Base, Words {
  tail?: 'left' | 'right';
}
