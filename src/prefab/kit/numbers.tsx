import { Countdown as CountdownScript } from '#common/counters/Countdown';
import { E_NumericScrollingType, NumericScrolling } from '#common/counters/NumericScrolling';
import { Roll } from '#common/forms/Roll';
import { fmtSecToHHMMSS, fmtSecToLnDHHMMSSnew, fmtSecToLnDHM, fmtSecToMMSS } from '#GameUtils/durations';
import { part } from '../Spec';
import { type TextName, tag } from '../tag';
import { Text, type TextProps } from './basics';

export interface GrowingProps extends TextProps {
  /** What is added each time, and the seconds between two times. */
  step?: number;
  every?: number;
  separator?: string;
  /** The number ends at the value that it is given, and begins at this part of it. Without it, it grows for ever. */
  from?: number;
}

/** A number that grows by itself, as that of a pool: `setData(value)`. */
export const Growing = tag(NumericScrolling, ({ step, every, separator = ',', from, parts = [], ...text }: GrowingProps) => {
  const scrollingType = from === undefined ? E_NumericScrollingType.Incremental : E_NumericScrollingType.section;
  const values = { scrollingType, addValue: step, scrollingSpeed: every, separator, sectionStartRatio: from };
  return <Text {...text} parts={[...parts, part(NumericScrolling, values)]} />;
});

/** How a time reads: 25:01:01, 62:05, 24, "2 d 3 h 4 min", or with all that isn't zero. */
const times = { clock: fmtSecToHHMMSS, minutes: fmtSecToMMSS, seconds: String, days: fmtSecToLnDHM, full: fmtSecToLnDHHMMSSnew };

export interface CountdownProps extends Omit<TextProps, 'params'> {
  /** Text key around it, with {a} for the time. */
  text?: TextName;
  /** Text key of what stands in place of the time once none is left. */
  over?: TextName;
  shape?: keyof typeof times;
}

/** How long it is until a moment: `count(until, ended)`. */
export const Countdown = tag(CountdownScript, ({ text, over, shape = 'clock', parts = [], ...props }: CountdownProps) => (
  <Text string="" {...props} parts={[...parts, part(CountdownScript, { text, over, write: times[shape] })]} />
));

/** A number that rolls to another one: `await label.roll(value)`. */
export const Rolling = tag(Roll, ({ parts = [], ...text }: Omit<TextProps, 'text'>) => (
  <Text string="0" {...text} parts={[...parts, part(Roll)]} />
));
