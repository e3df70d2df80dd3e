/*
 * Draws three columns from the eggs array and supplies the testing replies for the requests
 * EggInfo and EggSmash. An entry's index does two jobs: it picks the price from the imported
 * costs, and it goes with the click as the argument of onSmash. The array runs left, right,
 * middle, so the middle egg is index 2, and reordering the entries would pair eggs with other
 * prices. An entry with a second caption has its first one raised from -108 to -94, which leaves
 * room for the other at -122.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { eggs as costs } from '#rules/activities/draws';
import { ItemId } from '#rules/ItemId';
import { Activity3015 } from '#views/activities/draws/Activity3015';

/** The three eggs. The most valuable one is in the middle. */
const eggs = [
  { most: '最高10万金币奖励', x: -238, size: 0.78 },
  { most: '最高50万金币奖励', more: '有概率额外出产分裂！', x: 238, size: 0.88 },
  { most: '最高300万金币奖励', more: '有概率额外出产核弹！', x: 0, size: 1.12 },
] as const;

/** Three golden eggs, and hammers to break them. */
export default prefab(Activity3015, ({ Page, Node, Prize, Picture, Light, Text, Frame, Price, Count, Glint }) => (
  <Page theme="festival">
    <Text bind="timeLabel" string="" size={22} color={soft} outline={dark} align="left" width={480} height={30} x={-350} y={242} />
    <Count bind="owned" icon="res/img/item/item_10128" iconScale={0.6} plus="onPlus" width={170} x={266} y={242} />
    <Prize width={714} height={424} y={2} color={0x9a30b8} rays={0xffc06a}>
      {eggs.map(({ most, x, size, ...egg }, i) => (
        <Node x={x}>
          <Picture src="res/ui/page/shadow" width={210 * size} height={44 * size} y={-70} />
          <Light width={330 * size} height={400 * size} y={70} color={0xffd86a} opacity={150} />
          <Picture bindAll="eggs" src="res/ani/activity/zadan/egg" scale={size * 1.16} y={size * 133 - 75} />
          <Frame look="well" width={222} height={66} y={-108} />
          <Text text={most} size={23} outline={dark} fade={0xffe27a} width={216} height={30} y={'more' in egg ? -94 : -108} />
          {'more' in egg && <Text text={egg.more} size={22} outline={dark} width={216} height={28} y={-122} />}
          <Price
            text="砸蛋"
            look={x === 0 ? 'green' : 'yellow'}
            coin="res/img/item/item_10128"
            cost={`${costs[i]}`}
            width={200}
            height={54}
            y={-172}
            click={['onSmash', `${i}`]}
          />
        </Node>
      ))}
      <Glint x={-40} y={170} />
      <Glint x={62} y={90} after={1.3} />
      <Glint x={220} y={120} after={2.4} />
    </Prize>
    <Text text="单笔充值每满10元即可获得1个锤子" size={22} color={soft} outline={dark} width={710} height={26} y={-230} />
    <Text text="每天最多可砸100个金蛋" size={22} color={soft} outline={dark} width={710} height={26} y={-254} />
  </Page>
));

export const answers: Answers = {
  // Twelve mallets are reported as owned, in the same ID and Counts shape that the award below
  // uses.
  EggInfo: () => ({ UserProp: { ID: ItemId.EggMallet, Counts: 12 } }),
  // The reply takes no argument, so it is the same whichever egg index was sent: 100,000 gold.
  EggSmash: () => ({ PropCounts: 1, Award: { Info: [{ ID: ItemId.Gold, Counts: 100_000 }] } }),
};
