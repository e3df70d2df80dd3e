import { Countdown as CountdownScript } from '#common/Countdown';
import { E_NumericScrollingType, NumericScrolling } from '#common/NumericScrolling';
import { part } from '../Spec';
import { tag } from '../tag';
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

/** How long it is until a moment: `count(until)`. */
export const Countdown = tag(CountdownScript, ({ parts = [], ...text }: TextProps) => (
  <Text {...text} parts={[...parts, part(CountdownScript)]} />
));
