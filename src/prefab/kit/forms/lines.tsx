/*
 * Shows a log as a list in which each entry appears either as a framed heading or as a plain line.
 * Lines builds one prefab for the LogLine script, sized from the width and line count, and passes
 * it to Rows.
 */
import { LogLine } from '#common/forms/LogLine';
import { tag } from '../../tag';
import { formsOf, parts } from './form';
import { AnyRows, Rows, type RowsProps } from './rows';

const { prefab } = formsOf(parts);

/**
 * Both looks lie in one Faces part, and `line` is the one shown at first.
 */
const line = (width: number, lines: number) =>
  prefab(LogLine, ({ Node, Faces, Frame, Rich }) => {
    // Rows are equally high, headings included. One line gives 40, just enough for the heading's
    // frame of 38; two give 66. The 26 must match the text's `lineHeight`.
    const height = 26 * lines + 14;
    return (
      <Node width={width} height={height}>
        <Faces
          bind="face"
          shown="line"
          ways={{
            head: (
              <Frame look="well" width={width - 12} height={38}>
                <Rich string="" size={24} anchor={0.5} />
              </Frame>
            ),
            line: <Rich string="" size={22} lineHeight={26} maxWidth={width - 40} anchor={[0, 0.5]} x={20 - width / 2} />,
          }}
        />
      </Node>
    );
  });

/**
 * A page may override `gap` and `empty`, which are set before its props are spread, but not `row`.
 */
export interface LinesProps extends Omit<RowsProps, 'row' | 'horizontal' | 'columns'> {
  /** The highest number of lines in an entry. */
  lines?: number;
}

/** A log of events, as texts with colours: `fill(entries)`. */
export const Lines = tag(AnyRows, ({ width = 560, lines = 1, ...props }: LinesProps) =>
  Rows({ gap: 0, empty: 'ui_log_empty', ...props, width, row: line(width, lines) }),
);
