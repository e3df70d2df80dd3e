import { Countdown as CountdownScript } from '#common/counters/Countdown';
import { E_NumericScrollingType, NumericScrolling } from '#common/counters/NumericScrolling';
import { Roll } from '#common/forms/Roll';
import { fmtSecToHHMMSS, fmtSecToLnDHHMMSSnew, fmtSecToLnDHM, fmtSecToMMSS } from '#GameUtils/durations';
import { part } from '../Spec';
import { type TextName, tag } from '../tag';
import { Text, type TextProps } from './basics';

export interface GrowingProps extends TextProps {
  /** How much is added each time, and the seconds between two additions. */
  step?: number;
  every?: number;
  separator?: string;
  /** If given, the number grows from this part of its final value up to that value. Otherwise, it grows for ever. */
  from?: number;
}

/** A number that grows by itself, such as the size of a prize pool: `setData(value)`. */
export const Growing = tag(NumericScrolling, ({ step, every, separator = ',', from, parts = [], ...text }: GrowingProps) => {
  const scrollingType = from === undefined ? E_NumericScrollingType.Incremental : E_NumericScrollingType.section;
  const values = { scrollingType, addValue: step, scrollingSpeed: every, separator, sectionStartRatio: from };
  return <Text {...text} parts={[...parts, part(NumericScrolling, values)]} />;
});

/**
 * The formats of a remaining time. clock: 25:01:01. minutes: 62:05. seconds: 24. days: "2 d 3 h 4 min". full: all units that aren't zero.
 */
const times = { clock: fmtSecToHHMMSS, minutes: fmtSecToMMSS, seconds: String, days: fmtSecToLnDHM, full: fmtSecToLnDHHMMSSnew };

export interface CountdownProps extends Omit<TextProps, 'params'> {
  /** The key of a text around the time, with {a} for the time. */
  text?: TextName;
  /** The key of the text that replaces the time when it has run out. */
  over?: TextName;
  shape?: keyof typeof times;
}

/** Shows how much time is left until a moment: `count(until, ended)`. */
export const Countdown = tag(CountdownScript, ({ text, over, shape = 'clock', parts = [], ...props }: CountdownProps) => (
  <Text string="" {...props} parts={[...parts, part(CountdownScript, { text, over, write: times[shape] })]} />
));

/** A number that rolls to a new value: `await label.roll(value)`. */
export const Rolling = tag(Roll, ({ parts = [], ...text }: Omit<TextProps, 'text'>) => (
  <Text string="0" {...text} parts={[...parts, part(Roll)]} />
));
