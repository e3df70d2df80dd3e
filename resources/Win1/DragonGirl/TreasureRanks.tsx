/*
 * Lays out a ranking page with two periods, two helpful items with tips, the player's own value
 * and the list itself. The tabs send '0' or '1' to the script, which fills the bound `value` and
 * `ranks`. The sample players come from the general ranking page, and only the awards are added
 * here.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { ItemId } from '#rules/ItemId';
import { TreasureRank } from '#views/fishing/dragonGirl/TreasureRank';
import { answers as ranks } from '../Rank/RankPage';

/**
 * Shared by both tabs, so that they keep the same size.
 */
const period = { width: 150, height: 46 } as const;

/** The prizes for the most points of the day and of the week. Players with a blessing meet more fish that bring points. */
export default prefab(TreasureRank, ({ ItemTip, Node, Page, Picture, Ranks, Tab, Tabs, Text }) => (
  <Page theme="treasure">
    <Tabs y={208}>
      <Tab bindAll="periods" text="game_1142" {...period} x={-280} checked click={['onPeriod', '0']} />
      <Tab bindAll="periods" text="game_1143" {...period} x={-122} click={['onPeriod', '1']} />
    </Tabs>
    {[ItemId.Blessing, ItemId.GreatBlessing].map((item, i) => (
      <ItemTip item={item} width={48} height={48} x={-6 + 54 * i} y={208}>
        <Picture src={`res/img/item/item_${item}`} scale={0.44} />
      </ItemTip>
    ))}
    <Text
      bind="value"
      string=""
      size={22}
      lineHeight={23}
      color={0xffe9a8}
      outline={dark}
      align="right"
      width={260}
      height={48}
      x={350}
      y={208}
    />
    <Node y={-14}>
      <Ranks bind="ranks" awards={2} width={732} height={400} />
    </Node>
    <Text text="game_1141" size={20} color={0xffe9a8} outline={dark} width={720} height={26} y={-228} />
  </Page>
));

export const answers: Answers = {
  ...ranks,
  // A shift drops fractions as it halves: 500,000 for rank 1 ends as 1953 for rank 60.
  RankAwardListInfo: ({ ID }) => ({
    ID,
    Info: [1, 2, 3, 5, 10, 20, 35, 50, 60].map((Rank, i) => ({ Rank, PropID: ItemId.Gold, PropCount: 500_000 >> i })),
  }),
};
