/*
 * Builds the piggy bank's window: the animations on the left, the amounts and the offer on the
 * right. The pig, "smash" and "finalAni" share one place and one scale, and the last two start
 * inactive, so the view can change from one to the next without a jump. The speech bubble and the
 * buy button sit together in "offer" and can be hidden in one step. The beat drives both scales of
 * the bubble, so it keeps its proportions as it grows.
 */
import type { Key } from '#engine/animation/SkeletonSource';
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { moves } from '#prefab/kit/moves';
import { Win2Piggy } from '#views/offers/Win2Piggy';

/** The speech bubble grows twice in three seconds, so that players notice the hammer. */
const beat: Key[] = [
  [0, 1],
  [1, 1],
  [1.8, 1.2, 'smooth'],
  [2.4, 1, 'smooth'],
];

/** A piggy bank with the gold that the player has saved by shooting. */
export default prefab(Win2Piggy, ({ Window, HeroPlace, Spine, Picture, Node, Frame, Text, Rich, Bar, Button, PriceWords, Speech }) => (
  <Window theme="treasure" title="piggy_title" help="PiggyHelp" width={860}>
    <HeroPlace x={-176} y={-128} width={330} height={330} color={0xffc85a} rays />
    <Spine bindNode="pig" src="res/ani/piggy/piggy" play="animation" x={-176} y={-110} scale={0.92} />
    <Spine bind="smash" src="res/ani/piggy/smash" x={-176} y={-110} scale={0.92} active={false} />
    <Spine bind="finalAni" src="res/ani/piggy/final" x={-176} y={-110} scale={0.92} active={false} />
    <Picture bind="hammer" src="res/ani/piggy/chui/cz_1" x={-100} y={120} active={false} depth={2} />
    <Frame look="panel" width={360} height={300} x={218} y={74} />
    <Text text="piggy_inside" size={24} color={soft} outline={dark} width={330} height={34} x={218} y={184} />
    <Picture src="res/img/item/item_0" scale={0.7} x={86} y={128} />
    <Text bind="numLabel" string="0" size={38} outline={0x7a3605} fade={0xffd23e} width={240} height={50} x={238} y={128} />
    <Bar bind="bar" look="gold" width={320} height={30} x={218} y={80} />
    <Rich bind="vipLabel" string="" size={22} align="center" anchor={0.5} maxWidth={336} x={218} y={28} />
    <Rich bind="dayLabel" string="" size={22} align="center" anchor={0.5} maxWidth={336} x={218} y={-34} />
    <Node bindNode="offer">
      <Node x={218} y={-136} parts={[moves({ scaleX: beat, scaleY: beat })]}>
        <Speech text="piggy_tip" width={330} height={64} />
      </Node>
      <Button string="" width={270} height={78} x={218} y={-222} click="onBuyBtnClicked">
        <PriceWords bind="price" look="green" size={32} width={230} height={48} y={3} />
      </Button>
    </Node>
  </Window>
));

export const answers: Answers = {
  // Both amounts lie below their limits, so the sample shows a bank that is still filling: 864,200
  // of 1,200,000 is about 72 percent, and 120,400 of 360,000 about 33 percent. An amount equal to
  // its limit would be the case to try for a full bank.
  BankerInfoResp: () => ({
    NowMaxBankerScore: 864_200,
    LimitMaxBankerScore: 1_200_000,
    NowDayBankerScore: 120_400,
    LimitDayBankerScore: 360_000,
  }),
};
