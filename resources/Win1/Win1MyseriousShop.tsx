/*
 * Draws a shop with a panel of packs under a countdown, and a shopkeeper who greets once and then
 * goes over to the idle animation. The layout holds no offers itself: the packs and the time are
 * bound to the view. The sample answer keeps its offers as short tuples and turns them into the
 * message's shape at the end.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { ItemId } from '#rules/ItemId';
import { Win1MyseriousShop } from '#views/shop/Win1MyseriousShop';

/** The day's special offers, and the otter who sells them. */
export default prefab(Win1MyseriousShop, ({ Window, HeroPlace, Spine, Speech, Frame, Packs, Countdown, Glint }) => (
  <Window theme="treasure" title="title_secret_shop" help="secret_shop_help" width={980}>
    <Frame look="well" width={650} height={42} x={136} y={228} />
    <Countdown bind="time" text="game_1637" size={24} outline={dark} fade={0xffec9a} width={610} height={34} x={136} y={228} />
    <Frame look="panel" width={650} height={474} x={136} y={-40} />
    <Packs bind="goods" look="small" width={644} height={470} x={136} y={-40} />
    <HeroPlace rays color={0xffd86a} width={220} height={300} x={-352} y={-236} />
    <Spine src="res/ani/heroes/shopkeeper" play="greet" then="idle" loop={false} scale={0.88} x={-352} y={-230} />
    <Speech text="secret_shop_greeting" width={220} height={80} size={24} tail="left" x={-330} y={170} />
    <Glint x={-430} y={60} />
  </Window>
));

export const answers: Answers = {
  // Each tuple is GoodsID, LeftTimes and the description, which becomes JSON text: [999, 1, [...]]
  // turns into GoodsID 999, LeftTimes 1 and a Describe string. Number() changes no value here; it
  // narrows the mixed tuple type for TypeScript. Goods 5503 has no times left, so that case is
  // covered too. Read as seconds, the countdown is 9:12:34.
  MysticalShopInfoResp: () => ({
    Info: [
      [999, 1, [ItemId.ProsperityStamp, '20', '', '', 0, 1]],
      [5506, 4, [ItemId.ProsperityStamp, '100', '-50%', '$ 1.99', 6, 5]],
      [5508, 1, [ItemId.NuclearBomb, '5', '-60%', '$ 4.99', 12, 1]],
      [5503, 0, [1, '330', '-60%', '$ 4.99', 12, 2]],
      [5504, 1, [ItemId.Stone, '500', '-76%', '$ 7.99', 12, 1]],
      [5501, 2, [0, '3200000', '-50%', '$ 1.99', 6, 2]],
      [5507, 5, [ItemId.LuckyStarStamp, '100', '-50%', '$ 1.99', 6, 5]],
    ].map(([GoodsID, LeftTimes, told]) => ({ GoodsID: Number(GoodsID), LeftTimes: Number(LeftTimes), Describe: JSON.stringify(told) })),
    Countdown: 33_154,
  }),
};
