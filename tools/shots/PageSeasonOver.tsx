/*
 * Builds a window with a hero at the left and, at the right, a text, a panel of items and a button
 * that closes it. The Items tag sets only the size and the grid; `sample` finds the strip under
 * the built root and gives it the rewards.
 */
import { ItemStrip } from '#common/forms/ItemStrip';
import type { Node } from '#engine/Node';
import { prefab } from '../../src/prefab/kit';
import { Shown } from './pages/Shown';

const dark = 0x220a4c;

/** A season is over: what the player hasn't claimed comes now. */
export default prefab(Shown, ({ Window, HeroPlace, Spine, Text, Frame, Items, Button, Glint }) => (
  <Window theme="vip" title="title_season_over" width={860} height={560}>
    <HeroPlace rays color={0xe89aff} width={220} height={300} x={-286} y={-190} />
    <Spine src="res/ani/heroes/turtle" play="idle" scale={0.96} x={-286} y={-184} />
    <Text
      text="season_rewards_left"
      size={27}
      lineHeight={33}
      outline={dark}
      fade={0xffec9a}
      width={500}
      height={76}
      wrap
      x={130}
      y={172}
    />
    <Frame look="panel" width={520} height={250} x={130} y={0} />
    <Items size={100} gap={12} columns={4} x={130} y={0} />
    <Button text="art_13" width={290} height={80} size={36} x={130} y={-188} click="close" />
    <Glint x={-380} y={80} />
  </Window>
));

/**
 * Seven entries in four columns make rows of four and three: 4 * 100 + 3 * 12 = 436 wide and 2 *
 * 100 + 12 = 212 high, inside the panel of 520 by 250. A ninth entry would start a third row and
 * overrun the panel.
 */
export const sample = (root: Node) =>
  root.getComponentInChildren(ItemStrip)?.fill([
    [0, 2_400_000],
    [1, 180],
    [10000, 15],
    [10003, 10],
    [10018, 1],
    [20000, 4],
    [10016, 2],
  ]);
