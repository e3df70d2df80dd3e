/*
 * Shows a banner with the player's points in a well at its right, and below it a list of offers
 * that calls onExchange to buy. The sample answer takes its offers from the same moonOffers rules
 * that it imports, so costs, limits and awards follow a change in those rules.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { moonOffers } from '#rules/moon';
import { ModuleHHYYHuaHaoYueYuan } from '#views/moon/ModuleHHYYHuaHaoYueYuan';
import { MoonCard } from './ModuleHHYYChangEXiaFan';

/** Where players get golden mooncakes, and the goods for which they exchange them. */
export default prefab(ModuleHHYYHuaHaoYueYuan, ({ Page, Picture, Text, Glint, Barter, Frame }) => (
  <Page theme="festival">
    <MoonCard width={714} height={130} x={0} y={192}>
      <Picture src="res/img/hhyy/mooncake_1" scale={0.8} angle={-8} x={-270} />
      <Text text="game_1273" size={27} outline={0x1a1450} fade={0xffe27a} width={340} height={38} x={-40} y={22} />
      <Text text="game_1274" size={22} outline={0x1a1450} width={340} height={32} x={-40} y={-20} />
      <Frame look="well" width={176} height={92} x={248} />
      <Text text="game_1275" size={22} outline={dark} width={160} height={30} x={248} y={22} />
      <Text bind="points" string="" size={32} outline={dark} fade={0xffd23e} width={160} height={42} x={248} y={-16} />
      <Glint x={-320} y={30} />
    </MoonCard>
    <Barter bind="offers" buy="onExchange" width={724} height={386} y={-70} />
  </Page>
));

export const answers: Answers = {
  // IDs start at 1 while the index starts at 0. The awards in the rules are pairs of an ID and a
  // count, which become objects here. The second offer has DayTimes equal to its daily limit, so
  // the list has one used-up offer among fresh ones.
  MoonCakeConvertInfoResp: () => ({
    CurrentScore: 128,
    MoonCakeFishConvert: moonOffers.map(({ cost, daily, award, chance }, i) => ({
      ID: i + 1,
      Cost: cost,
      Award: { ID: award[0], Counts: award[1] },
      RandomAward: { ID: chance[0], Counts: chance[1] },
      DayLimit: daily,
      DayTimes: i === 1 ? daily : 0,
    })),
  }),
};
