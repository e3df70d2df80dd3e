/*
 * Compares the first purchase of a pack, on the left, with the richer repeat purchase on the
 * right. The right panel joins the usual goods and the extra ones by a plus, and the countdown
 * stands above the extra ones because they depend on it. A change of tab calls onTier, and the
 * view then has one set of bound parts to fill for whichever tier is chosen. The stamp over the
 * first pack starts hidden.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { Activity3039 } from '#views/activities/offers/Activity3039';

/** A pack that pays more when it is bought again, and even more within an hour. */
export default prefab(Activity3039, ({ Page, Pages, Node, Frame, Light, Prize, Picture, Text, Items, TimeLeft, Buy, Glint, Help }) => (
  <Page theme="festival">
    <Pages bind="pages" panel={false} change="onTier" tabWidth={126} width={738} height={430} y={-24} />
    <Help rules="CfgConfig1071" scale={0.86} x={334} y={218} />
    <Frame look="card" width={206} height={330} x={-254} y={8}>
      <Light width={200} height={200} opacity={120} />
      <Frame look="well" width={190} height={44} y={134} />
      <Text text="game_1278" size={24} outline={dark} width={180} height={36} y={135} />
      <Items bind="first" size={80} gap={6} columns={1} y={-18} />
      <Picture bindNode="firstOver" src="res/ui/kit/stamp" y={-18} active={false} />
    </Frame>
    <Picture src="res/ui/kit/arrow" scale={[-1, 1]} x={-130} y={8} />
    <Prize width={454} height={350} x={122} y={8} color={0xff6a34} rays={0xffe07a}>
      <Node bindNode="againCover">
        <Text text="game_1279" size={28} outline={0x6e0a10} fade={0xffe27a} width={180} height={42} x={-116} y={140} />
        <Items bind="again" size={84} gap={6} columns={2} x={-116} y={-20} />
        <Picture src="res/ui/kit/plus" scale={1.1} x={-8} y={-20} />
        <Frame look="well" width={216} height={290} x={110} y={4} />
        <Text text="game_229" size={22} lineHeight={25} outline={dark} width={204} height={76} wrap x={110} y={104} />
        <TimeLeft bind="time" shape="minutes" width={170} x={110} y={42} />
        <Items bind="extra" size={90} gap={6} columns={2} x={110} y={-60} />
      </Node>
      <Glint x={60} y={-30} />
      <Glint x={150} y={-80} after={1.4} />
    </Prize>
    <Text bind="limit" string="" size={23} align="right" color={soft} outline={dark} width={300} height={30} x={-46} y={-200} />
    <Text bind="timeLabel" string="" size={22} align="right" color={soft} outline={dark} width={320} height={28} x={-46} y={-234} />
    <Buy bind="buy" width={290} height={78} size={34} x={122} y={-216} />
  </Page>
));

export const answers: Answers = {
  // The tiers are told apart by GoodsID, from 8201 to 8205. The first one shows the state after a
  // purchase: it has been bought once, and 2412 seconds remain, which is 40 minutes and 12 seconds
  // and so within the hour. The others have neither a purchase nor a countdown. LeftTimes is 4 for
  // all five, the bought one included.
  DailyAgainBuyInfoResp: () => ({
    Info: [8201, 8202, 8203, 8204, 8205].map((GoodsID, i) => ({
      GoodsID,
      BuyTimes: i === 0 ? 1 : 0,
      LeftTimes: 4,
      CountDown: i === 0 ? 2412 : 0,
    })),
  }),
};
