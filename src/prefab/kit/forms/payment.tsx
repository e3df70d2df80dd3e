import { BuyButton } from '#common/forms/BuyButton';
import { PayButton } from '#common/forms/PayButton';
import { type Base, type Handler, handlers, type TextName, tag } from '../../tag';
import { ink } from '../letters';
import { formsOf, parts } from './form';

const { form } = formsOf(parts);

interface Look extends Base {
  look?: keyof typeof ink;
  /** Size of the letters. */
  size?: number;
}

export interface PayProps extends Look {
  /** Text key before the cost. */
  text?: TextName;
  /** An item and how many; code may set another. */
  cost?: readonly [id: number, count: number];
  /** The page's method that asks the server. It is called only if the player has enough. */
  pay?: Handler;
}

/** A button that costs gold, diamonds, coupons or items: `cost = [id, count]`. */
export const Pay = tag(PayButton, ({ text, cost, pay, look = 'yellow', size = 26, width = 220, height = 60, ...base }: PayProps) => {
  const letters = { size, outline: ink[look] };
  return form({ ...base, width, height }, PayButton, { cost, pay: handlers(pay) }, ({ Button, Row, Text, Node, Picture }) => (
    <Button string="" look={look} small={height < 56} click="onTap">
      <Row bindNode="words" y={3} height={height} gap={5} fit>
        {text ? <Text text={text} {...letters} /> : null}
        <Node width={size * 1.5} height={height}>
          <Picture bind="coin" scale={size / 62} />
        </Node>
        <Text bind="count" string="" {...letters} />
      </Row>
    </Button>
  ));
});

export interface BuyProps extends Look {
  /** A row of `CfgQuickRecharge`; code may set another. */
  goods?: number;
  /** Text key of a word before the price. */
  text?: TextName;
  /** In its place once nothing is left to buy. */
  gone?: TextName;
  /** The page's method for when it has been ordered. It is paid later, if at all. */
  ordered?: Handler;
  /** A text that is the same in every language, as `+20%`, on a seal in the corner. */
  seal?: string;
  /** Where it shows what a bonus card adds, from its middle; its lower edge if not given. */
  bonusAt?: readonly [x: number, y: number];
}

/** A button that buys for real money, with the price on it: `goods = id`, `setLeft(count)`. */
export const Buy = tag(
  BuyButton,
  ({ goods, text, gone = 'game_204', ordered, seal, bonusAt, look = 'yellow', size = 26, width = 180, height = 60, ...base }: BuyProps) =>
    form({ ...base, width, height }, BuyButton, { goods, text, bonusAt, ordered: handlers(ordered) }, ({ Node, Button, Ribbon, Seal }) => (
      <Node>
        <Button bindNode="button" string="" look={look} small={height < 56} size={size} width={width} height={height} click="onTap" />
        <Ribbon bindNode="soldOut" text={gone} look="grey" width={width} active={false} />
        {seal !== undefined && <Seal string={seal} scale={0.8} x={width / 2 - 6} y={height / 2 + 4} />}
      </Node>
    )),
);
