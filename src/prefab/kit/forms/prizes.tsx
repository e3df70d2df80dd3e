/*
 * Builds a vertically scrolling grid of prizes, optionally with a text under each. `Prizes` works
 * out how wide a cell may be, has `cell` build a prefab of that width for `PrizeCell`, and passes
 * it to `Rows` as the row. With the defaults, a cell is (720 - 16 - 8 * 4) / 5 = 134.4 wide; the
 * 16 is the default padding of `Rows` on both sides.
 */
import { PrizeCell } from '#common/forms/PrizeCell';
import { tag } from '../../tag';
import { dark } from '../letters';
import { formsOf, parts } from './form';
import { AnyRows, Rows, type RowsProps } from './rows';
import { Items } from './strip';

const { prefab } = formsOf({ ...parts, Items });

/** A cell that is as high as its texts need. */
const cell = (width: number, lines: number) => {
  // Three lines give 112 + 2 + 72 = 186. Without texts the cell stays 112 high.
  const height = 112 + (lines > 0 ? 2 + 24 * lines : 0);
  // Positions count from the cell's middle, so `top - 56` keeps the prize centred in the upper
  // 112, however many lines follow.
  const top = height / 2;
  return prefab(PrizeCell, ({ Node, Faces, Frame, Light, Items, Text }) => (
    <Node width={width} height={height}>
      <Faces
        bind="face"
        shown="plain"
        ways={{
          plain: <Frame look="card" width={width} height={height} />,
          great: (
            <Frame look="own" width={width} height={height}>
              <Light width={width * 1.3} height={150} y={top - 56} color={0xffd86a} opacity={170} />
            </Frame>
          ),
        }}
      />
      <Items bind="award" size={88} y={top - 56} />
      <Text
        bind="words"
        text=""
        size={22}
        lineHeight={24}
        outline={dark}
        width={width - 12}
        height={4 + 24 * lines}
        wrap
        y={8 + 12 * lines - height / 2}
      />
    </Node>
  ));
};

export interface PrizesProps extends Omit<RowsProps, 'row' | 'horizontal'> {
  /** Whether there are texts below the prizes. */
  texts?: boolean;
  /** How many lines the longest text needs. */
  lines?: number;
}

/** Everything that can be won: `fill(prizes)`. */
export const Prizes = tag(AnyRows, ({ columns = 5, gap = 8, width = 720, texts = false, lines = 3, ...props }: PrizesProps) =>
  Rows({ ...props, columns, gap, width, row: cell((width - 16 - gap * (columns - 1)) / columns, texts ? lines : 0) }),
);
