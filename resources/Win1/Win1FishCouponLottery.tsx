/*
 * Lays out a draw on the left and a list of gifts on the right. `places` sets ten cells in two
 * rows: indexes 0 to 4 run along the top from x = -244 to 244, and 5 to 9 come back along the
 * bottom, where index 5 gets (9 - 5 - 2) * 122 = 244. Neighbours in the list are thus neighbours
 * in the ring, and the light can step from one to the next. Indexes 2 and 7, the middle of each
 * row, get the golden cell.
 */
import { awardPool } from '#data/room/awardPool';
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { ItemId } from '#rules/ItemId';
import { stageTags } from '#views/fishing/pools/couponPool';
import { Win1FishCouponLottery } from '#views/fishing/pools/Win1FishCouponLottery';

/** Ten prizes in a ring. The light runs over them clockwise. */
const places = [0, 1, 2, 3, 4, 9, 8, 7, 6, 5].map((place, i) => ({ place, x: ((i < 5 ? i : 9 - i) - 2) * 122, y: i < 5 ? 126 : -126 }));

/** The rewards for which players pay with fish coupons: a draw among ten prizes, and gifts. */
export default prefab(
  Win1FishCouponLottery,
  ({ Window, Count, Tabs, Row, Tab, Frame, Lights, Item, Node, Text, Bar, Button, Rays, Picture, Barter, Glint }) => (
    <Window theme="treasure" title="game_1101" help="coupon_pool_help" width={980}>
      <Count bind="coupons" icon="res/img/item/item_2" iconScale={0.56} string="" width={190} x={-330} y={236} />
      <Count bind="pearls" icon="res/img/item/pearl" iconScale={0.56} string="" width={190} x={-110} y={236} />
      <Tabs x={-448} y={184}>
        <Row anchor={[0, 0.5]} height={54} gap={1} fit>
          {stageTags.map(({ text }, i) => (
            <Tab bindAll="stages" text={text} width={107} height={54} click={['onClickChangeSatge', `${i}`]} />
          ))}
        </Row>
      </Tabs>
      <Frame look="panel" width={650} height={426} x={-128} y={-54} />
      <Lights
        bind="lights"
        x={-128}
        y={-54}
        things={places.map(({ x, y }, i) => <Item bindAll="prizes" look={i % 5 === 2 ? 'cell_gold' : 'cell'} size={108} x={x} y={y} />)}
        mark={<Frame look="prize" width={118} height={120} />}
      />
      <Node x={-128} y={-54}>
        <Rays width={230} x={-206} color={0xffd86a} />
        <Picture src="res/img/item/item_2" scale={1.3} x={-206} y={6} />
        <Glint x={-240} y={40} />
        <Text bind="stageName" text="" size={34} outline={dark} width={190} height={46} x={-20} y={30} />
        <Bar bind="bar" look="gold" width={196} height={34} x={-20} y={-16}>
          <Text bind="points" string="" size={23} outline={dark} y={1} />
        </Bar>
        <Button bindNode="draw" text="game_1567" width={196} height={84} size={32} x={200} click="onClickDraw" />
        <Text bind="note" text="" size={22} lineHeight={25} outline={dark} color={0xffec9a} width={196} height={104} wrap x={200} />
      </Node>
      <Text text="game_1568" size={24} lineHeight={27} outline={dark} fade={0xffec9a} width={240} height={58} wrap x={326} y={222} />
      <Frame look="panel" width={258} height={356} x={326} y={12} />
      <Barter bind="gifts" short buy="onExchange" width={258} height={352} x={326} y={12} />
      <Button text="game_1393" look="yellow" width={250} height={66} x={326} y={-226} click="onClickGiftShop" />
    </Window>
  ),
);

/**
 * Ten prizes, as many as the ring has cells. The `map` turns `[ItemId.Lock, 5]` into `{ Info: [{
 * ID: ItemId.Lock, Counts: 5 }] }`.
 */
const prizes = [
  [ItemId.Tickets, 100],
  [ItemId.Gold, 50_000],
  [ItemId.FireStamp, 50],
  [ItemId.Diamonds, 20],
  [ItemId.Lock, 5],
  [ItemId.Gold, 80_000],
  [ItemId.Freeze, 5],
  [ItemId.Tickets, 2000],
  [ItemId.Diamonds, 50],
  [ItemId.Rage, 10],
].map(([ID, Counts]) => ({ Info: [{ ID, Counts }] }));

export const sample = () => {
  // Six stages with rising pools, all with the same prizes. The 7200 below lies between the third
  // stage's 6000 and the fourth's 15_000, so the window shows a pool that is partway to the next
  // stage.
  const Config = [500, 2000, 6000, 15_000, 40_000, 100_000].map((AwardPool) => ({ AwardPool, Award: prizes }));
  // This replaces the shared pool, so everything else that reads `awardPool.current` sees it too.
  // The cast through `unknown` switches the type check off: if the window comes to need another
  // field, the compiler won't point here.
  awardPool.current = { AwardPool: 7200, FishCounts: 0, TotalFishCounts: 100, Config } as unknown as typeof awardPool.current;
};

export const answers: Answers = {
  // Each row holds an icon, a count and a price in coupons. The rows mix strings and numbers, so
  // every value is converted to the type that its field needs. The first row becomes the gift with
  // `ID` 1, a count of 1 and a price of 2000.
  GiftInfo: () => ({
    Lottery: 1500,
    Info: [
      ['10018', 1, 2000],
      ['0', 1_000_000, 5000],
      ['10016', 1, 800],
      ['1', 500, 1200],
    ].map(([Icon, Counts, Lottery], i) => ({
      ID: i + 1,
      PageType: 1,
      Show: 1,
      Icon: `${Icon}`,
      Lottery: Number(Lottery),
      Award: { Counts: Number(Counts) },
    })),
  }),
};
