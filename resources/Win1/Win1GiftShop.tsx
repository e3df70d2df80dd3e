/*
 * Builds the gift shop: four counts at the top, running news, three tabs and a grid of gifts.
 * `card` is the prefab that the grid repeats for each gift. Its buttons call `act` with "buy" or
 * "go", and the grid names the window's methods for these two, `onBuyBtnClicked` and
 * `onYiLingExchange`. A card holds several layouts for the same spot in its two `Faces`: one
 * beside the picture for the price, the days or a gift that has run out, and one for the button
 * that buys.
 */
import { PlayerRecord } from '#data/PlayerRecord';
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { ItemId } from '#rules/ItemId';
import { ART_ASIDE, GiftCard } from '#views/gifts/GiftCard';
import { Win1GiftShop } from '#views/gifts/Win1GiftShop';

/**
 * Four cards and three gaps of 6 take 4 * 218 + 3 * 6 = 890 of the grid's width of 902. A card
 * that is much wider needs fewer columns.
 */
const [width, height] = [218, 178];
/**
 * Both buttons that buy share this size and place, so the button stays put whether a gift costs
 * pearls or coupons.
 */
const button = { small: true, width: width - 18, height: 46, y: -62 } as const;

/**
 * The item and the picture stand at the same spot inside `art`, whose offset comes from the view's
 * module so that the view and this layout agree on it. `buttons` gathers the two buttons that buy,
 * but not the one that calls `act` with "go".
 */
const card = prefab(GiftCard, ({ Node, Frame, Light, Item, Picture, Text, Faces, Bar, Button, Row }) => {
  // Shared by the texts beside the picture. It is spread before a text's own `height` and `y`, so
  // that these win: the text for a gift that has run out moves from y = 22 up to 40 and leaves
  // room for the button below it.
  const side = { size: 22, lineHeight: 23, outline: dark, width: 140, wrap: true, x: 35, y: 22 } as const;
  return (
    <Node width={width} height={height}>
      <Frame look="card" width={width} height={height} />
      <Text bind="title" string="" size={22} outline={dark} width={width - 16} height={30} y={70} />
      <Node bindNode="art" x={ART_ASIDE} y={20}>
        <Light width={130} height={110} opacity={120} />
        <Item bind="item" look={null} size={80} />
        <Picture bind="picture" src="res/img/item/gift_mug" scale={0.78} />
      </Node>
      <Faces
        bind="side"
        ways={{
          price: <Text bind="price" text="" fade={0xffe07a} {...side} height={70} />,
          days: <Text bind="days" text="" {...side} height={40} />,
          there: <Text text="game_1395" color={0xa8ffb0} {...side} height={70} />,
          gone: (
            <Node>
              <Text text="game_204" color={0xffb0a0} {...side} height={28} y={40} />
              <Button string="" look="blue" small width={130} height={46} x={35} y={4} click={['act', 'go']}>
                <Row y={2} height={40} gap={4} fit>
                  <Node width={36}>
                    <Picture src="res/img/item/item_4" scale={0.38} />
                  </Node>
                  <Text bind="tokens" string="" size={24} outline={0x0b3c86} />
                </Row>
              </Button>
            </Node>
          ),
        }}
      />
      <Bar bind="bar" look="gold" width={width - 22} height={26} y={-26}>
        <Text bind="progress" string="" size={22} outline={dark} width={width - 40} height={28} y={1} />
      </Bar>
      <Faces
        bind="way"
        ways={{
          pearls: <Button bindAll="buttons" text="tip_253" {...button} click={['act', 'buy']} />,
          coupons: (
            <Button bindAll="buttons" string="" {...button} click={['act', 'buy']}>
              <Row y={3} height={40} gap={6} fit>
                <Node width={42}>
                  <Picture src="res/img/item/item_2" scale={0.44} />
                </Node>
                <Text bind="coupons" string="" size={25} outline={0x14560f} />
              </Row>
            </Button>
          ),
        }}
      />
    </Node>
  );
});

/**
 * Three tabs and two gaps of 8 take 3 * 206 + 2 * 8 = 634, from x = -452 to 182. The button for
 * the records starts at 336 - 115 = 221, so there is little room for wider tabs.
 */
const tab = { width: 206, height: 54 } as const;
/**
 * The counts stand 220 apart, which leaves 30 between them at this width.
 */
const count = { width: 190, y: 234, iconScale: 0.5 } as const;

/** Gifts for the coupons, pearls and other things that fish bring besides gold. */
export default prefab(Win1GiftShop, ({ Window, Count, TapArea, Frame, Marquee, Tabs, Row, Tab, Button, Rows, Text }) => (
  <Window theme="treasure" title="game_1393" help="tip_245" width={960}>
    <Count bind="quanLabel" icon="res/img/item/item_2" {...count} x={-330} />
    <Count bind="zhenzhuLabel" icon="res/img/item/pearl" {...count} x={-110} />
    <Count bind="scoreLabel" icon="res/img/item/item_0" {...count} x={110} />
    <Count bind="lingLabel" icon="res/img/item/item_4" {...count} x={330} />
    <TapArea width={200} height={48} x={330} y={234} click="onLingTipBtnClicked" />
    <Frame look="well" width={904} height={36} y={190} />
    <Marquee bind="news" repeats seconds={36} size={22} width={880} height={34} y={190} />
    <Tabs x={-452} y={141}>
      <Row anchor={[0, 0.5]} height={54} gap={8} fit>
        <Tab bindAll="tabs" text="tip_250" {...tab} click={['onToggleChecked', '0']} />
        <Tab bindAll="tabs" text="tip_249" {...tab} click={['onToggleChecked', '1']} />
        <Tab bindAll="tabs" text="tip_248" {...tab} click={['onToggleChecked', '2']} />
      </Row>
    </Tabs>
    <Button text="tip_246" look="blue" small width={230} height={52} size={23} x={336} y={143} click="onRecordBtnClicked" />
    <Frame look="panel" width={908} height={378} y={-76} />
    <Rows
      bind="list"
      row={card}
      buy="onBuyBtnClicked"
      go="onYiLingExchange"
      empty="tip_25"
      columns={4}
      gap={6}
      padding={8}
      width={902}
      height={372}
      y={-76}
    />
    <Text bind="hint" text="" size={22} color={0xffe9a8} outline={dark} width={890} height={28} y={-279} />
    <Frame bindNode="lingTip" look="speech" width={420} height={176} x={232} y={118} active={false} depth={2}>
      <Text bind="lingText" string="" size={22} color={0x5a2c05} width={384} height={156} wrap />
    </Frame>
  </Window>
));

/**
 * The fields that both kinds of gift start from. They are spread first, so that `goods` can
 * replace the zeros in `Lottery` and `Type` with its own values.
 */
const gift = { Show: 1, Lottery: 0, Type: 0 };
/**
 * Makes a gift that is paid for with `Integral` and `Gold`, while its `Lottery` stays 0.
 * `pearls(1, ItemId.Lock, 'CfgItem1417', 10, 150, 1000)` offers ten locks for 150 and 1000. The
 * `ID` also sets the order.
 */
const pearls = (ID: number, item: number, Desc: string, Counts: number, Integral: number, Gold: number, Expire = 0) => ({
  ...gift,
  ...{ ID, PageType: 3, Order: ID, Integral, Gold, Icon: `${item}`, Desc, Award: { ID: item, Counts, Expire } },
});
/**
 * Makes a gift that is paid for with `Lottery`, and sets `YiLing` to a tenth of that: a price of
 * 400 gives 40. The name serves as both the icon and the description.
 */
const goods = (ID: number, name: string, Lottery: number) => ({
  ...gift,
  ...{ ID, PageType: 2, Order: ID, Lottery, YiLing: Lottery / 10, Icon: name, Desc: name, Type: 3, Award: { ID: 100, Counts: 1 } },
});

/** For pictures of the window: gives the player many coupons and much gold. */
export const sample = () => {
  PlayerRecord.setFishScore(480);
  PlayerRecord.setScore(1_260_000);
  PlayerRecord.setYiLingCounts(35);
};

export const answers: Answers = {
  // Holds gifts of `PageType` 3 and 2. Each `ID` must stay unique, because the reply about the
  // stock refers to a gift by it.
  GiftInfo: () => ({
    Lottery: 620,
    Info: [
      pearls(1, ItemId.Lock, 'CfgItem1417', 10, 150, 1000),
      pearls(2, ItemId.Freeze, 'CfgItem1419', 5, 200, 1500),
      pearls(3, ItemId.Lamp, 'CfgItem1426', 2, 450, 3000),
      pearls(4, 4, 'CfgItem1414', 10, 600, 5000),
      pearls(5, 10320, 'CfgCannonAndWing1077', 1, 30_000, 500_000),
      goods(6, 'gift_mug', 400),
      goods(7, 'gift_plush', 900),
      goods(8, 'gift_telescope', 3000),
    ],
  }),
  // The entry with `ID` 7 belongs to `gift_plush` from the reply above. All five in stock are
  // used, so the window also has a gift that has run out.
  GiftUserStockInfo: () => ({
    LimitExchange: 10_000,
    SpreaderValueLimit: 100_000,
    ExchangeValue: [0, 0],
    StckData: [{ ID: 7, StockSys: 5, StockUsed: 5 }],
  }),
  AllGiftExchangeRecord: () => ({ Info: [{ UserID: 30012, Time: '2026-12-31 09:05', Titile: 'gift_mug' }] }),
};
