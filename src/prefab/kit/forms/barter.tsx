/*
 * Builds a list of exchange offers, each with a price, awards and a button whose click is `act`
 * with `buy`. Three builders lay out the same script, BarterOffer, in different shapes. They share
 * the bind names `awards`, `things`, `costs`, `counts` and `button`, so renaming one affects all
 * three layouts. The exported tag picks a builder from its props, works out the width it needs and
 * hands the resulting prefab to Rows as `row`.
 */
import { BarterOffer } from '#common/forms/BarterOffer';
import { type TextName, tag } from '../../tag';
import { dark, ink, soft } from '../letters';
import { formsOf, parts } from './form';
import { AnyRows, Rows, type RowsProps } from './rows';
import { Items } from './strip';

/**
 * `parts` leaves out the forms, so Items has to be added here before the layouts can use it as a
 * tag.
 */
const { prefab } = formsOf({ ...parts, Items });

/**
 * A long row, read from left to right: price, arrow, awards, button. A single cost gets a framed
 * well with its count beside the icon; otherwise there are `given` slots, 70 apart, with the
 * counts below the icons. Both branches use the same bind names.
 */
const offer = (width: number, text: TextName, given: number) =>
  prefab(BarterOffer, ({ Node, Frame, Item, Text, Picture, Row, Column, Items, Button, Caption }) => {
    // Positions count from the row's centre, so subtracting `right` turns a distance from the left
    // edge into an x.
    const right = width / 2;
    // Where the price ends, measured from the left edge; the arrow and the awards start from here.
    // The single well is 176 wide around 106, so it ends at 194. With three things the result is
    // 226, which moves the awards 32 further right, towards the button. Changing the well or the
    // slot spacing means changing this too.
    const end = given === 1 ? 194 : 16 + given * 70;
    return (
      <Node width={width} height={98}>
        <Frame look="row" width={width - 12} height={94} />
        {given === 1 ? (
          <Frame look="well" bindNodes="things" width={176} height={64} x={106 - right}>
            <Item bindAll="costs" look={null} size={62} x={-54} />
            <Text bindAll="counts" string="" size={24} outline={dark} width={104} height={34} x={32} y={1} />
          </Frame>
        ) : (
          Array.from({ length: given }, (_, i) => (
            <Node bindNodes="things" x={50 + i * 70 - right}>
              <Item bindAll="costs" size={62} y={12} />
              <Text bindAll="counts" string="" size={23} outline={dark} width={68} height={28} y={-32} />
            </Node>
          ))
        )}
        <Picture src="res/ui/kit/arrow" scale={[-0.9, 0.9]} x={24 + end - right} />
        <Row gap={16} fit anchor={[0, 0.5]} height={90} x={50 + end - right}>
          <Items bind="awards" size={72} gap={6} />
          {width > 700 ? (
            <Row bindNode="maybe" gap={6} fit height={90}>
              <Text text="game_1276" size={22} lineHeight={23} color={soft} outline={dark} width={96} wrap />
              <Items bind="chance" size={72} />
            </Row>
          ) : (
            <Column bindNode="maybe" gap={2} fit width={132}>
              <Text text="game_1276" size={22} lineHeight={23} color={soft} outline={dark} width={130} wrap />
              <Items bind="chance" size={52} />
            </Column>
          )}
        </Row>
        <Text bind="limit" string="" size={22} color={soft} outline={dark} width={170} height={28} x={right - 100} y={30} />
        <Button bind="button" string="" small width={160} height={52} x={right - 100} y={-14} click={['act', 'buy']}>
          <Caption bind="words" text={text} size={25} lineHeight={25} wrap width={134} height={42} />
        </Button>
      </Node>
    );
  });

/** A card that shows the awards above the price. */
const card = (width: number) =>
  prefab(
    BarterOffer,
    ({ Node, Frame, Light, Item, Text, Row, Items, Button }) => (
      <Node width={width} height={176}>
        <Frame look="card" width={width} height={176}>
          <Light width={width} height={130} y={12} opacity={130} />
        </Frame>
        <Text bind="limit" string="" size={22} color={soft} outline={dark} width={width - 12} height={28} y={68} />
        <Items bind="awards" size={84} y={9} />
        <Button bind="button" string="" look="yellow" small width={width - 18} height={48} y={-60} click={['act', 'buy']}>
          <Row bindNodes="things" y={2} height={44} gap={4} fit>
            <Item bindAll="costs" look={null} size={44} />
            <Text bindAll="counts" string="" size={25} outline={ink.yellow} />
          </Row>
        </Button>
      </Node>
    ),
    { priced: true },
  );

/** Short rows, for a column at the side of a page. */
const short = (width: number, text: TextName) =>
  prefab(BarterOffer, ({ Node, Frame, Items, Item, Text, Bar, Button }) => {
    // `room` is what the awards at the left leave for the price bar and the button: 144 in a row
    // 250 wide.
    const [left, room] = [-width / 2, width - 106];
    // The centre of that space, which begins 98 from the left edge. For a width of 250 it is 45,
    // so the button spans -27 to 117 and stays 8 clear of the right edge.
    const x = left + 98 + room / 2;
    return (
      <Node width={width} height={108}>
        <Frame look="row" width={width - 4} height={104} />
        <Items bind="awards" size={78} x={left + 50} />
        <Node bindNodes="things" x={x} y={28}>
          <Bar bind="bar" look="gold" width={room - 20} height={28} x={10}>
            <Text bindAll="counts" string="" size={22} outline={dark} width={room - 50} height={28} x={6} y={1} />
          </Bar>
          <Item bindAll="costs" look={null} size={42} x={12 - room / 2} />
        </Node>
        <Button bind="button" text={text} small width={room} height={50} size={25} x={x} y={-20} click={['act', 'buy']} />
      </Node>
    );
  });

/**
 * `row` is left out because Barter builds it. `given` matters only for the long rows, and `text`
 * has no effect on cards.
 */
export interface BarterProps extends Omit<RowsProps, 'row' | 'horizontal'> {
  /** The key of the text on the rows' buttons. */
  text?: TextName;
  /** The highest number of things that an offer costs. */
  given?: number;
  /** Whether the offers are cards instead of rows. Their price is on their buttons. */
  cards?: boolean;
  /** Whether the rows are short, for a column about 250 wide. */
  short?: boolean;
}

/**
 * A list of exchanges, such as items for other items: `fill(offers)`. `buy` gets the offer even if the player can't afford it; `canPay`
 * then opens the place where the missing things are sold.
 */
export const Barter = tag(AnyRows, (props: BarterProps) => {
  // `short` is renamed because the builder above has that name. `width` and `gap` are taken out
  // for the calculation below, then passed on to Rows.
  const { width = 560, text = 'game_147', given = 1, cards = false, short: isShort = false, gap = 6, ...rows } = props;
  // Only read here: `columns` stays in `rows`, so Rows receives it as well.
  const { columns = 1 } = rows;
  // `cards` wins over `short`. Cards share the width left after 16 and the gaps: two columns in
  // 560 give (560 - 16 - 6) / 2 = 269 each.
  const row = cards ? card((width - 16 - gap * (columns - 1)) / columns) : isShort ? short(width, text) : offer(width, text, given);
  return Rows({ ...rows, gap, width, row });
});
