/*
 * Plays the bag's animation once and holds two outcomes ready, `win` and `lose`, which both start
 * inactive, as does the `winner` line. Until the component activates one of them, only the bag is
 * seen. The score is aligned left beside the coin picture, so longer sums grow to the right, away
 * from it.
 */
import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { ModuleFishUIYuQuanFuDaiAward } from '#views/luckyBag/ModuleFishUIYuQuanFuDaiAward';
import { outline } from './room/rows';

/** The rewards from a lucky bag's bar or from a draw. The names of winners run behind them. */
export default prefab(ModuleFishUIYuQuanFuDaiAward, ({ Banner, Light, Node, Picture, Rays, Rich, Spine, Text }) => (
  <Node>
    <Spine bind="bag" src="res/ani/luckybag/draw" play="animation" loop={false} y={60} />
    <Node bindNode="win" y={-96} active={false}>
      <Rays width={460} color={0xffd86a} />
      <Light width={340} height={240} color={0xffb040} opacity={150} />
      <Picture src="res/img/item/item_2" scale={1.1} x={-62} y={22} />
      <Text bind="score" string="0" font="res/font/jin25" size={64} align="left" width={220} height={76} x={0} y={22} />
      <Text bind="tip" text="game_1428" size={25} lineHeight={28} outline={outline} wrap width={620} height={62} y={-58} />
    </Node>
    <Node bindNode="lose" y={-120} active={false}>
      <Banner text="bag_lost" width={640} size={30} />
    </Node>
    <Rich bind="winner" string="" size={27} anchor={[0, 0.5]} active={false} />
  </Node>
));

/**
 * Makes eight winners from the names. The index serves as the user's ID, and the awards fall by 3
 * each: 32 for the first, 29 for the second, 11 for the last.
 */
export const sample = (root: EngineNode) =>
  root.getComponent(ModuleFishUIYuQuanFuDaiAward)?.setWinInfo(
    ['Captain Coral', 'Neptune', 'Mermaid', 'Old Salt', 'Marina', 'Pearl', 'Jonah', 'Nemo'].map((Nick, i) => ({
      UserID: i,
      Nick,
      AwardNum: 32 - i * 3,
    })),
  );
