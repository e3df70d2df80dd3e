import { BuyButton } from '#common/forms/BuyButton';
import { Cost } from '#common/forms/Cost';
import { PayButton } from '#common/forms/PayButton';
import { Price } from '#common/forms/Price';
import { type Base, type Handler, handlers, type TextName, tag } from '../../tag';
import { ink } from '../letters';
import { formsOf, parts } from './form';

interface Look extends Base {
  look?: keyof typeof ink;
  /** The font size. */
  size?: number;
}

interface WordsProps extends Look {
  /** The key of the text before the price. */
  text?: TextName | undefined;
}

/** The space to the left and right of the text on a button, together. */
const margin = 36;

const words = formsOf(parts);

/** The price on a button, in gold, diamonds or items. */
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

/** The price of goods on a button, in money or vouchers: `goods = id`. */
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
  /** The key of the text before the price. */
  text?: TextName;
  /** The item and how many of it are paid. Code can change it. */
  cost?: readonly [id: number, count: number];
  /** The page's method that sends the request to the server. It is only called if the player has enough. */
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
  /** The id of a row in `CfgQuickRecharge`. Code can change it. */
  goods?: number;
  /** The key of a text before the price. */
  text?: TextName;
  /** The key of the text that replaces the button when nothing is left to buy. */
  gone?: TextName;
  /** The page's method that is called after the order was placed. The player pays later, or perhaps never. */
  ordered?: Handler;
  /** A text on a seal in the corner. It is the same in all languages, such as "+20%". */
  seal?: string;
  /** Where the additional amount from a bonus card is shown, relative to the button's middle. By default, at its lower edge. */
  bonusAt?: readonly [x: number, y: number];
}

/** A button that buys something for real money or vouchers, and shows the price: `goods = id`, `setLeft(count)`. */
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
