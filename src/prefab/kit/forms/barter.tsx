import { BarterOffer } from '#common/forms/BarterOffer';
import { type TextName, tag } from '../../tag';
import { dark, soft } from '../letters';
import { formsOf, parts } from './form';
import { AnyRows, Rows, type RowsProps } from './rows';
import { Items } from './strip';

const { prefab } = formsOf({ ...parts, Items });

const offer = (width: number, text: TextName) =>
  prefab(BarterOffer, ({ Node, Frame, Item, Text, Picture, Row, Column, Items, Button }) => {
    const right = width / 2;
    return (
      <Node width={width} height={98}>
        <Frame look="row" width={width - 12} height={94} />
        <Frame look="well" width={176} height={64} x={106 - right}>
          <Item bind="cost" look={null} size={62} x={-54} />
          <Text bind="count" string="" size={24} outline={dark} width={104} height={34} x={32} y={1} />
        </Frame>
        <Picture src="res/ui/kit/arrow" scale={[-0.9, 0.9]} x={218 - right} />
        <Row gap={16} fit anchor={[0, 0.5]} height={90} x={244 - right}>
          <Items bind="awards" size={72} gap={6} />
          <Column bindNode="maybe" gap={2} fit width={132}>
            <Text text="game_1276" size={22} lineHeight={23} color={soft} outline={dark} width={130} wrap />
            <Items bind="chance" size={52} />
          </Column>
        </Row>
        <Text bind="limit" string="" size={22} color={soft} outline={dark} width={170} height={28} x={right - 100} y={30} />
        <Button bind="button" text={text} small width={160} height={52} size={25} x={right - 100} y={-14} click={['act', 'buy']} />
      </Node>
    );
  });

export interface BarterProps extends Omit<RowsProps, 'row' | 'horizontal'> {
  /** Text key of the buttons. */
  text?: TextName;
}

/** So much of this for that: `fill(offers)`. `buy` gets the offer also when the player has too little. */
export const Barter = tag(AnyRows, ({ width = 560, text = 'game_147', ...props }: BarterProps) =>
  Rows({ gap: 6, ...props, width, row: offer(width, text) }),
);
