import { ItemStrip } from '#common/forms/ItemStrip';
import { type Base, tag } from '../../tag';
import type { ItemProps } from '../items';
import { formsOf, parts } from './form';

const { form } = formsOf(parts);

export interface ItemsProps extends Base, Pick<ItemProps, 'look' | 'size'> {
  gap?: number;
  /** The number of awards in a line. The lines are centred. Without it, there is only one line. */
  columns?: number;
  /** Whether awards can have a tick, which `tick(hasCome)` shows. */
  ticks?: boolean;
}

/** Awards side by side: `fill(awards)`. */
export const Items = tag(ItemStrip, ({ look, size = 70, gap = 8, columns, ticks, ...base }: ItemsProps) =>
  form({ height: size, ...base }, ItemStrip, {}, ({ Row, Grid, Item }) => {
    const cell = <Item bindNode="cell" look={look} size={size} marks={ticks ? ['res/ui/kit/stamp'] : []} active={false} />;
    if (columns === undefined) return <Row gap={gap} fit children={cell} />;
    return <Grid gap={gap} fit centered width={columns * (size + gap)} children={cell} />;
  }),
);
