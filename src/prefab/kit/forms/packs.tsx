import { PackCard } from '#common/forms/PackCard';
import { tag } from '../../tag';
import { dark, soft } from '../letters';
import { formsOf, parts } from './form';
import { Buy } from './payment';
import { AnyRows, Rows, type RowsProps } from './rows';
import { Items } from './strip';

const { prefab } = formsOf({ ...parts, Buy, Items });

const small = { size: 22, color: soft, outline: dark } as const;
const gold = { outline: 0x7a3605, fade: 0xffd23e } as const;

/** A card with the awards above the price. The important one has a golden frame with rays. */
const card = (width: number, height: number, great: boolean) => {
  const [top, room, button] = [height / 2, width - 28, great ? 66 : 54];
  const foot = 16 - top + button / 2;
  // The space between the title and what is above the button.
  const [above, below] = [top - (great ? 72 : 58), foot + button / 2 + 36];
  // There must be room for two lines of awards and two lines of text. In wide cards, all awards fit in one line.
  const isWide = width > 300 && !great;
  const size = Math.min(isWide ? 100 : great ? 88 : 68, Math.floor((above - below - 70) / (isWide ? 1 : 2)));
  const pair = Math.max(1, Math.min(84 / size, (width - 36) / (2 * size + 6)));
  return prefab(
    PackCard,
    ({ Node, Frame, Prize, Light, Column, Row, Text, Fill, Items, Buy, Ribbon, Seal }) => (
      <Node width={width} height={height}>
        {great ? (
          <Prize width={width - 8} height={height - 10} color={0xff6a34} rays={0xffe07a} />
        ) : (
          <Frame look="card" width={width} height={height}>
            <Frame look="well" width={width - 16} height={40} y={top - 36} />
            <Light width={width} height={height * 0.55} y={40} opacity={130} />
          </Frame>
        )}
        <Text bind="title" text="" size={great ? 29 : 24} outline={dark} width={room} height={38} y={top - (great ? 46 : 35)} />
        <Column gap={10} fit width={width} height={100} y={(above + below) / 2}>
          <Items bind="awards" size={size} gap={6} columns={Math.max(3, Math.floor(width / (size + 6)))} />
          <Text bind="note" text="" {...small} lineHeight={25} width={room} wrap />
        </Column>
        <Row gap={18} fit height={28} y={below - 16}>
          <Text bind="limit" string="" {...small} />
          <Text bind="was" text="" {...small}>
            <Fill bindNode="strike" color={0xff6a5a} height={3} />
          </Text>
        </Row>
        <Buy
          bind="buy"
          ordered={['act', 'buy']}
          look={great ? 'green' : 'yellow'}
          size={great ? 32 : 26}
          width={Math.min(room, 240)}
          height={button}
          y={foot}
        />
        <Ribbon bind="locked" text="" look="grey" size={22} width={room} y={foot} />
        <Ribbon bind="tag" text="" size={23} width={width + 10} height={48} y={top + 4} />
        <Node bindNode="hook" scale={0.8} y={top + 6} />
        <Seal bind="seal" text="" scale={great ? 1.1 : 0.9} x={width / 2 - 22} y={top - (great ? 114 : 84)} />
      </Node>
    ),
    { alone: 1.4, pair },
  );
};

const smallHeight = 208;

/** A small card for a single thing. The old price is beside it. These cards are shown in several rows. */
const smallCard = (width: number) =>
  prefab(PackCard, ({ Node, Frame, Light, Column, Text, Fill, Items, Buy, Ribbon, Seal }) => {
    const [right, top] = [width / 2, smallHeight / 2];
    return (
      <Node width={width} height={smallHeight + 8}>
        <Node y={-4}>
          <Frame look="card" width={width} height={smallHeight}>
            <Frame look="well" width={width - 16} height={38} y={top - 30} />
            <Light width={width} height={150} y={10} opacity={130} />
          </Frame>
          <Text bind="title" text="" size={24} outline={dark} width={width - 28} height={36} y={top - 29} />
          <Items bind="awards" size={70} x={48 - right} y={18} />
          <Column gap={2} fit width={width - 96} height={60} x={40} y={-3}>
            <Text bind="was" text="" {...small}>
              <Fill bindNode="strike" color={0xff6a5a} height={3} />
            </Text>
            <Text bind="note" text="" {...small} width={width - 96} height={26} />
          </Column>
          <Text bind="limit" string="" {...small} width={width - 24} height={28} y={-34} />
          <Buy bind="buy" ordered={['act', 'buy']} size={26} width={width - 20} height={50} y={34 - top} />
          <Ribbon bind="locked" text="" look="grey" size={22} width={width - 16} y={34 - top} />
          <Ribbon bind="tag" text="" size={22} width={width + 8} height={40} y={top + 6} />
          <Seal bind="seal" text="" scale={0.64} x={right - 24} y={34} />
        </Node>
      </Node>
    );
  });

/** A row with the price at its end. */
const line = (width: number, pictures = false) =>
  prefab(PackCard, ({ Node, Frame, Picture, Column, Row, Text, Fill, Items, Buy, Ribbon, Seal }) => {
    const right = width / 2;
    const left = pictures ? 74 : 0;
    const room = 200 - left;
    const words = { align: 'left', width: room, x: -room / 2, wrap: true } as const;
    return (
      <Node width={width} height={104}>
        <Frame look="row" width={width - 12} height={100} />
        {pictures && <Picture bind="picture" scale={0.82} x={54 - right} />}
        <Column gap={1} fit width={room} height={90} x={124 + left / 2 - right}>
          <Node width={room} height={26}>
            <Text bind="tag" text="" size={23} {...gold} {...words} height={28} />
          </Node>
          <Text bind="title" text="" size={23} lineHeight={23} outline={dark} {...words} />
          <Text bind="note" text="" {...small} lineHeight={22} {...words} />
        </Column>
        <Items bind="awards" size={66} gap={5} anchor={[0, 0.5]} x={236 - right} />
        <Row gap={12} fit height={26} x={right - 108} y={32}>
          <Text bind="limit" string="" {...small} />
          <Text bind="was" text="" {...small}>
            <Fill bindNode="strike" color={0xff6a5a} height={3} />
          </Text>
        </Row>
        <Buy bind="buy" ordered={['act', 'buy']} width={166} height={54} x={right - 108} y={-12} />
        <Ribbon bind="locked" text="" look="grey" size={22} width={176} x={right - 108} y={-12} />
        <Seal bind="seal" text="" scale={0.6} x={right - 30} y={-31} />
      </Node>
    );
  });

/** A card that shows mostly one thing: a heap of it with the amount, and the amount without the bonus. */
const heap = prefab(PackCard, ({ Node, Frame, Light, Picture, Text, Fill, Seal, Ribbon, Buy }) => (
  <Node width={162} height={230}>
    <Frame look="card" width={162} height={226} />
    <Light width={170} height={150} y={42} opacity={120} />
    <Picture bind="picture" y={46} />
    <Frame look="well" width={146} height={34} y={-17} />
    <Text bind="amount" string="" size={23} outline={dark} fade={0xffe07a} width={138} height={32} y={-16} />
    <Text bind="was" text="" {...small} y={-47}>
      <Fill bindNode="strike" color={0xff8a7a} height={2} />
    </Text>
    <Buy bind="buy" ordered={['act', 'buy']} width={148} height={46} size={23} bonusAt={[-22, 152]} y={-87} />
    <Ribbon bind="locked" text="" look="grey" size={22} width={148} height={44} y={-86} />
    <Ribbon bind="tag" text="" size={22} width={168} height={44} y={98} />
    <Seal bind="seal" text="" size={22} scale={0.8} x={60} y={60} />
  </Node>
));

/** The same with a title, and with the items that come in addition. */
const fullHeap = prefab(
  PackCard,
  ({ Node, Frame, Light, Picture, Text, Item, Seal, Ribbon, Buy }) => (
    <Node width={162} height={208}>
      <Frame look="card" width={162} height={206} />
      <Light width={150} height={130} x={-22} y={26} opacity={120} />
      <Text bind="title" text="" {...small} width={152} wrap valign="top" lineHeight={23} height={50} y={74} />
      <Picture bind="picture" scale={0.72} x={-24} y={12} />
      <Item bindAll="cells" size={44} room={72} x={53} y={36} />
      <Item bindAll="cells" size={44} x={53} y={-8} />
      <Item bindAll="cells" size={44} x={9} y={-8} />
      <Frame look="well" width={146} height={32} y={-42} />
      <Text bind="amount" string="" size={23} outline={dark} fade={0xffe07a} width={138} height={30} y={-41} />
      <Buy bind="buy" ordered={['act', 'buy']} width={148} height={44} size={23} bonusAt={[-22, 96]} y={-80} />
      <Ribbon bind="locked" text="" look="grey" size={22} width={148} height={44} y={-80} />
      <Ribbon bind="tag" text="" size={22} width={168} height={44} y={88} />
      <Seal bind="seal" text="" size={23} scale={0.7} x={-54} y={48} />
    </Node>
  ),
  { isCovered: true },
);

export interface PacksProps extends Omit<RowsProps, 'row' | 'horizontal'> {
  /**
   * cards: side by side. great: a single important one. small: small cards in several rows. lines: rows with the price at their end. heaps:
   * a heap of one thing each. fullHeaps: heaps that come with further items.
   */
  look?: 'cards' | 'great' | 'small' | 'lines' | 'heaps' | 'fullHeaps';
  /** For 'lines': whether each begins with the picture that its record names. */
  pictures?: boolean;
}

/**
 * Goods that are sold for money: `fill(packs)`. All cards except small ones are as high as the form, with space above for their ribbons.
 */
export const Packs = tag(
  AnyRows,
  ({ look = 'cards', columns = 3, width = 736, height = 420, gap = 12, pictures, ...props }: PacksProps) => {
    if (look === 'heaps' || look === 'fullHeaps') {
      return Rows({ gap: 8, padding: 12, ...props, columns, width, height, row: look === 'heaps' ? heap : fullHeap });
    }
    if (look === 'lines') return Rows({ ...props, gap: 6, width, height, row: line(width, pictures) });
    const count = look === 'great' ? 1 : columns;
    const margin = 26;
    const room = (width - 16 - gap * (count - 1)) / count;
    if (look === 'small') return Rows({ padding: 14, ...props, columns, gap: 10, width, height, row: smallCard(room) });
    const row = card(room, height - 2 * margin, look === 'great');
    return Rows({ padding: margin, ...props, columns: count, gap, width, height, row });
  },
);
