/*
 * Builds one card per entry of `birds`, with the pool and the time above and the player's food
 * below. The spines, hands and gifts are each collected in the order of the cards, so one index
 * finds all the parts of a card. The hand has the same place and scale as the bird, lies over it
 * and starts hidden. A click passes i + 1 as a string, so the middle card sends '2', although its
 * index is 1.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { birds } from '#rules/carnival';
import { ItemId } from '#rules/ItemId';
import { XYMXInfo } from '#views/carnival/XYMXInfo';
import { LoveCard } from './lcType';

/** Three lovebirds, each with its food and the rewards that it may bring. */
export default prefab(XYMXInfo, ({ Page, Frame, Text, Rich, Growing, TimeLeft, Button, Count, Spine, Items, Price, Glint }) => (
  <Page theme="festival">
    <Frame look="own" width={714} height={76} y={218} />
    <Text text="hearts_pool" size={22} outline={dark} width={150} height={30} x={-264} y={220} />
    <Growing bind="pool" from={0.9} step={9973} every={0.05} font="res/font/pool" size={34} x={-56} y={220} />
    <Text text="game_1043" size={22} outline={dark} width={190} height={26} x={232} y={236} />
    <TimeLeft bind="left" width={176} x={232} y={204} />
    {birds.map(({ cost, colour }, i) => (
      <LoveCard width={234} height={364} x={(i - 1) * 240} y={-14}>
        <Spine bindAll="birds" src="res/ani/heroes/lovebird" play="xunhuan" skin={colour} scale={0.48} y={26} />
        <Spine bindAll="hands" src="res/ani/qixi/feed" scale={0.48} y={26} active={false} />
        <Items bindAll="gifts" columns={3} size={62} gap={4} y={-58} />
        <Price
          text="tip_427"
          coin="res/img/item/item_10752"
          cost={`${cost}`}
          look="green"
          small={false}
          width={196}
          height={58}
          y={-148}
          click={['onBirdClicked', `${i + 1}`]}
        />
        <Glint x={-80} y={130} after={i * 0.8} />
      </LoveCard>
    ))}
    <Count bind="food" icon="res/img/item/item_10752" iconScale={0.56} string="" width={150} x={-270} y={-232} />
    <Rich bind="hint" text="game_1046" size={22} align="center" lineHeight={26} maxWidth={330} x={-16} y={-232} />
    <Button text="game_1044" look="blue" small width={190} height={52} size={24} x={258} y={-232} click="onRankBtnClicked" />
  </Page>
));

export const answers: Answers = {
  // The 30,661 seconds make 8 hours, 31 minutes and 1 second.
  QiXiMiXinInfoResp: () => ({ Love: 24, Pool: 23_456_789, LeftSeconds: 30_661 }),
  // Repeats the `ID` of the request, so the page gets back the one that it sent; the gift is the
  // same for all.
  QiXiMiXinReq: ({ ID }) => ({ ResCode: 0, ID, CfgProp: { Info: [{ ID: ItemId.Gold, Counts: 300_000 }] } }),
};
