import { BuyButton } from '#common/forms/BuyButton';
import { Cost } from '#common/forms/Cost';
import { PayButton } from '#common/forms/PayButton';
import { Price } from '#common/forms/Price';
import { type Base, type Handler, handlers, type TextName, tag } from '../../tag';
import { ink } from '../letters';
import { formsOf, parts } from './form';

interface Look extends Base {
  look?: keyof typeof ink;
  /** Size of the letters. */
  size?: number;
}

interface WordsProps extends Look {
  /** Text key before the cost. */
  text?: TextName | undefined;
}

/** Left and right of the words on a button, together. */
const margin = 36;

const words = formsOf(parts);

/** What a button takes, lying on it. */
const CostWords = tag(Cost, ({ text, look = 'yellow', size = 26, height = 60, ...base }: WordsProps) => {
  const letters = { size, outline: ink[look] };
  return words.form({ ...base, height }, Cost, {}, ({ Node, Row, Text, Picture }) => (
    <Node>
      <Row bindNode="words" height={height} gap={5} fit>
        {text ? <Text text={text} {...letters} /> : null}
        <Node width={size * 1.5} height={height}>
          <Picture bind="coin" scale={size / 62} />
        </Node>
        <Text bind="count" string="" {...letters} />
      </Row>
    </Node>
  ));
});

const prices = formsOf({ ...parts, CostWords });

/** What goods take: money, or vouchers. `goods = id`. Lies on a button. */
export const PriceWords = tag(Price, ({ text, look = 'yellow', size = 26, width = 140, height = 50, ...base }: WordsProps) =>
  prices.form({ ...base, width, height }, Price, { text }, ({ Node, Caption, CostWords }) => (
    <Node>
      <Caption bind="money" string="" look={look} size={size} lineHeight={size} wrap width={width} height={height} y={0} />
      <CostWords bind="vouchers" text={text} look={look} size={size} width={width} height={height} active={false} />
    </Node>
  )),
);

const { form } = formsOf({ ...parts, CostWords, PriceWords });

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
  return form({ ...base, width, height }, PayButton, { cost, pay: handlers(pay) }, ({ Button, CostWords }) => (
    <Button string="" look={look} small={height < 56} click="onTap">
      <CostWords bind="words" text={text} look={look} size={size} width={width - margin} height={height} y={3} />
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

/** A button that buys for real money or vouchers, with the price on it: `goods = id`, `setLeft(count)`. */
export const Buy = tag(
  BuyButton,
  ({ goods, text, gone = 'game_204', ordered, seal, bonusAt, look = 'yellow', size = 26, width = 180, height = 60, ...base }: BuyProps) =>
    form(
      { ...base, width, height },
      BuyButton,
      { goods, bonusAt, ordered: handlers(ordered) },
      ({ Node, Button, PriceWords, Ribbon, Seal }) => (
        <Node>
          <Button bindNode="button" string="" look={look} small={height < 56} width={width} height={height} click="onTap">
            <PriceWords bind="price" text={text} look={look} size={size} width={width - height / 2} height={height - 10} y={3} />
          </Button>
          <Ribbon bindNode="soldOut" text={gone} look="grey" width={width} active={false} />
          {seal !== undefined && <Seal string={seal} scale={0.8} x={width / 2 - 6} y={height / 2 + 4} />}
        </Node>
      ),
    ),
);
