/*
 * Shows a hero beside a text and a grid of the remaining rewards. The window has no close button
 * of its own, so the button below the rewards is the way out in this layout.
 */
import type { Node } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { ItemId } from '#rules/ItemId';
import { Win3SJOver } from '#views/season/Win3SJOver';

/** Shown when a season is over. The player now gets all rewards that weren't claimed. */
export default prefab(Win3SJOver, ({ Window, HeroPlace, Spine, Text, Frame, Items, Button, Glint }) => (
  <Window theme="vip" title="title_season_over" width={860} height={560} close={false}>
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
    <Items bind="list" size={72} gap={10} columns={6} x={130} y={0} />
    <Button text="art_13" width={290} height={80} size={36} x={130} y={-188} click="close" />
    <Glint x={-380} y={80} />
  </Window>
));

/**
 * Seven rewards are one more than the grid's six columns, so a second row begins. A full row takes
 * 6 * 72 + 5 * 10 = 482 of the panel's 520, and two rows take 154 of its 250.
 */
export const sample = (root: Node) =>
  root.getComponent(Win3SJOver)?.onSetDropInfos(
    [
      { ID: ItemId.Gold, Counts: 2_400_000 },
      { ID: ItemId.Diamonds, Counts: 180 },
      { ID: ItemId.Rage, Counts: 15 },
      { ID: ItemId.Freeze, Counts: 10 },
      { ID: ItemId.GoldBullet, Counts: 1 },
      { ID: ItemId.TreasureChest, Counts: 4 },
      { ID: ItemId.BronzeBullet, Counts: 2 },
    ],
    6,
  );
