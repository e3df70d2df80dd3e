import { ItemStrip } from '#common/forms/ItemStrip';
import { type Base, tag } from '../../tag';
import type { ItemProps } from '../items';
import { formsOf, parts } from './form';

const { form } = formsOf(parts);

export interface ItemsProps extends Base, Pick<ItemProps, 'look' | 'size'> {
  gap?: number;
}

/** Awards side by side: `fill(awards)`. */
export const Items = tag(ItemStrip, ({ look, size = 70, gap = 8, ...base }: ItemsProps) =>
  form({ height: size, ...base }, ItemStrip, {}, ({ Row, Item }) => (
    <Row gap={gap} fit>
      <Item bindNode="cell" look={look} size={size} active={false} />
    </Row>
  )),
);
