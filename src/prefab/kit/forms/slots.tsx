/*
 * Builds a grid of square places for prizes. `Slots` derives the list's size from that of the
 * cells unless the caller gives one, and passes `Rows` a prefab from `slot`, where the pictures,
 * the award and the tap area are stacked around the same middle.
 */
import { SlotCell } from '#common/forms/SlotCell';
import { tag } from '../../tag';
import { formsOf, parts } from './form';
import { AnyRows, Rows, type RowsProps } from './rows';
import { Items } from './strip';

const { prefab } = formsOf({ ...parts, Items });

const slot = (size: number, stars: boolean) =>
  prefab(SlotCell, ({ Node, Picture, Frame, Items, TapArea, Row }) => {
    // A size of 84 gives a cell 92 high, or 110 with room for stars.
    const height = size + 8 + (stars ? 18 : 0);
    // The 18 for the stars is added at the top, so the square moves down by half of it to keep its
    // margin of 4 below.
    const y = stars ? -9 : 0;
    return (
      <Node width={size + 8} height={height}>
        <Picture src="res/ui/kit/cell" scale={size / 104} y={y} />
        <Picture bindNode="plus" src="res/ui/kit/plus" scale={size / 84} y={y} />
        <Frame bindNode="light" look="prize" width={size + 10} height={size + 12} y={y - 1} />
        <Items bind="award" look={null} size={size} y={y} />
        <Picture bindNode="swap" src="res/ui/page/swap" scale={size / 110} x={size / 2 - 9} y={y + size / 2 - 9} />
        <Picture bindNode="stamp" src="res/ui/kit/stamp" scale={size / 110} y={y} />
        <Row gap={-4} fit height={24} y={height / 2 - 14}>
          {[0, 1, 2].map(() => (
            <Node bindNodes="stars" width={28} height={24} active={false}>
              <Picture src="res/ui/page/new" scale={0.5} />
            </Node>
          ))}
        </Row>
        <TapArea width={size} height={size} y={y} click="onTap" />
      </Node>
    );
  });

export interface SlotsProps extends Omit<RowsProps, 'row' | 'horizontal'> {
  /** The length of a cell's sides. */
  size?: number;
  /** Whether there is room for stars above the cells. */
  stars?: boolean;
}

/** Places that players fill with prizes, or prizes to choose from: `fill(slots)`. */
export const Slots = tag(AnyRows, ({ size = 84, stars = false, columns = 6, gap = 6, padding = 2, ...props }: SlotsProps) => {
  // By default the list is just high enough for one line: a cell of 92 plus the padding of 2 above
  // and below is 96. More lines have to be scrolled to unless a height is given. Six columns give
  // (84 + 8 + 6) * 6 = 588.
  const { width = (size + 8 + gap) * columns, height = size + 12 + (stars ? 18 : 0) } = props;
  return Rows({ ...props, columns, gap, padding, width, height, row: slot(size, stars) });
});
