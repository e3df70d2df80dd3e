import { PrizeCell } from '#common/forms/PrizeCell';
import { tag } from '../../tag';
import { dark } from '../letters';
import { formsOf, parts } from './form';
import { AnyRows, Rows, type RowsProps } from './rows';
import { Items } from './strip';

const { prefab } = formsOf({ ...parts, Items });

/** As high as its texts need. */
const cell = (width: number, texts: boolean) => {
  const height = 112 + (texts ? 74 : 0);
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
      <Text bind="words" text="" size={22} lineHeight={24} outline={dark} width={width - 12} height={76} wrap y={44 - height / 2} />
    </Node>
  ));
};

export interface PrizesProps extends Omit<RowsProps, 'row' | 'horizontal'> {
  /** With words below the prizes. */
  texts?: boolean;
}

/** All that can be won: `fill(prizes)`. */
export const Prizes = tag(AnyRows, ({ columns = 5, gap = 8, width = 720, texts = false, ...props }: PrizesProps) =>
  Rows({ ...props, columns, gap, width, row: cell((width - 16 - gap * (columns - 1)) / columns, texts) }),
);
