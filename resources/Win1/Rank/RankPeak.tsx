/*
 * Shows the five best players of a day on cards, with arrows to turn to other days, a row of boxes
 * to open and a wish pool. Two equal rows of cards exist, but the clip has room for one, so the
 * script can slide from one day to the next. The cards are prefabs of their own, made once for
 * each place and used in both rows. The sample answers add the boxes and the pool to the general
 * ranking answers.
 */
import { Clip } from '#engine/draw/Clip';
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { part } from '#prefab/Spec';
import { ItemId } from '#rules/ItemId';
import { RankPeak } from '#views/ranks/RankPeak';
import { RankPlayerItem } from '#views/ranks/RankPlayerItem';
import { answers as ranks } from './RankPage';

/**
 * Cards stand 117 apart, so five of them take 584 and just fit into the clip's 592.
 */
const width = 116;
const height = 222;
/** The places from left to right. The first one is in the middle. */
const places = [0, -1, 1, -2, 2];
/**
 * Indexed by rank, like `places` and `frames`, and not from left to right: index 1 is the second
 * player, who stands left of the middle. The better the rank, the larger the figure.
 */
const sizes = [0.6, 0.5, 0.5, 0.44, 0.44];
const frames = ['rank_1', 'rank_2', 'rank_3', 'row', 'row'] as const;

/**
 * `place` counts from 0, while the medal counts from 1. The fallbacks for frame and size apply
 * only to a place beyond the five.
 */
const card = (place: number) =>
  prefab(RankPlayerItem, ({ Node, Frame, Light, Head, Picture, Text, Medal }) => (
    <Node>
      <Frame look={frames[place] ?? 'row'} width={width - 4} height={height} />
      <Light width={150} height={150} y={34} opacity={120} />
      <Node bindNode="stage" y={34} scale={sizes[place] ?? 0.5} />
      <Medal place={place + 1} x={-34} y={86} scale={0.8} />
      <Head bind="head" scale={0.44} x={32} y={84} />
      <Picture bind="badge" scale={0.6} y={-24} />
      <Text bind="words" string="" size={22} outline={dark} width={width - 8} height={28} y={-64} />
      <Text bind="points" string="" size={23} color={0xffec9a} outline={dark} width={width - 8} height={28} y={-96} />
    </Node>
  ));
const cards = places.map((_, place) => card(place));

/** The five best players, the player's own peak points, and the wish pool. */
export default prefab(RankPeak, (kit) => {
  const { Node, Frame, Text, PictureButton, Button, Use, TapArea, Boxes, Faces, Picture } = kit;
  // The second row starts at 640. Its left edge is then at 348, outside the clip, which ends at
  // 296, so nothing of it shows until the rows move. `onCard` gets the rank and not the row: both
  // rows send '0' for their middle card.
  const row = (x: number) => (
    <Node bindNodes="rows" x={x}>
      {cards.map((card, i) => (
        <Node x={(places[i] ?? 0) * (width + 1)}>
          <Use prefab={card} bindAll="cards" active={false} />
          <TapArea width={width} height={height} click={['onCard', `${i}`]} />
        </Node>
      ))}
    </Node>
  );
  // One picture serves both directions; the arrow ahead mirrors it with a negative horizontal
  // scale.
  const arrow = { src: 'res/ui/kit/arrow', y: 268 } as const;
  return (
    <Node>
      <Button text="tip_301" look="blue" small width={176} height={50} size={22} x={-206} y={268} click="onHistory" />
      <PictureButton bindNode="back" {...arrow} scale={0.7} x={-92} active={false} click={['onTurn', '0']} />
      <Text bind="day" text="game_1364" size={25} outline={dark} fade={0xffd23e} width={136} height={36} y={268} />
      <PictureButton bindNode="ahead" {...arrow} scale={[-0.7, 0.7]} x={92} click={['onTurn', '1']} />
      <Button text="tip_306" look="blue" small width={176} height={50} size={22} x={206} y={268} click="onAwardRecord" />
      <Frame look="panel" width={600} height={482} />
      <Node width={592} height={height + 8} y={122} parts={[part(Clip)]}>
        {row(0)}
        {row(640)}
      </Node>
      <Text bind="points" string="" size={23} color={0xffe9a8} outline={dark} width={560} height={30} y={-10} />
      <Boxes bind="boxes" count={4} open="onItemClicked" width={580} height={118} y={-86} />
      <Frame look="row" width={580} height={86} y={-192} />
      <Picture src="res/ui/award/heap" scale={0.16} x={-236} y={-192} />
      <Text bind="pool" string="" size={30} align="left" outline={0x7a3605} fade={0xffd23e} width={280} height={40} x={-182} y={-174} />
      <Text bind="cost" string="" size={22} align="left" color={soft} outline={dark} width={300} height={28} x={-182} y={-208} />
      <Faces
        bind="wishing"
        shown="over"
        x={200}
        y={-192}
        ways={{
          open: <Button text="ui_wish" width={166} height={64} size={28} click="onToWish" />,
          over: (
            <Frame look="price_off" width={166} height={60}>
              <Text text="ui_wish" size={27} outline={0x2a2f3a} width={140} height={40} y={2} />
              <TapArea width={166} height={60} click="onToWish" />
            </Frame>
          ),
        }}
      />
    </Node>
  );
});

/**
 * Four entries, to match the `count` of the boxes on the page.
 */
const boxes = [
  [ItemId.Gold, 20_000],
  [ItemId.Lock, 10],
  [ItemId.Diamonds, 30],
  [ItemId.Gold, 300_000],
] as const;

export const answers: Answers = {
  ...ranks,
  // Boxes need 25,000, 50,000, 75,000 and 100,000. With 61,500 the first two are reached, but only
  // the first has state 1, so the picture shows a reached box in either state. `AwardID` has to
  // equal the `ID` in `Cfg`.
  HotValueAwardInfoResp: () => ({
    NowHotValue: 61_500,
    Cfg: boxes.map(([ID, Counts], i) => ({ ID: i + 1, NeedValue: (i + 1) * 25_000, AwardCfg: { Info: [{ ID, Counts }] } })),
    State: boxes.map((_, i) => ({ AwardID: i + 1, State: i === 0 ? 1 : 0 })),
  }),
  WishInfoResp: () => ({ LeftDrawCount: 3, NeedCostScore: 1000, TotalPoolScore: 3_245_000 }),
  // Follows on from `WishInfoResp`: one draw fewer is left, and the pool has grown by the cost of
  // 1000, to 3,246,000. The total has a different key here. The answer is fixed, so a second draw
  // leaves 2 again.
  WishDrawResp: () => ({
    LeftDrawCount: 2,
    NeedCostScore: 1000,
    WishPoolTotalSocre: 3_246_000,
    Prop: { Info: [{ ID: ItemId.Diamonds, Counts: 10 }] },
  }),
};
