/*
 * Lays out a page with a dragon and its growing prize pool on the left, and the possible drops and
 * two attack buttons on the right. The attacks cost 1 or 5 harpoons. The speech bubble and the
 * picture of the blow start inactive and stay hidden until they are switched on.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { ItemId } from '#rules/ItemId';
import { Activity3013 } from '#views/activities/draws/Activity3013';

/** A beast that players hit with harpoons, and everything that it may drop. */
export default prefab(Activity3013, ({ Page, Prize, Spine, Speech, Node, Picture, Text, Frame, Growing, Slots, Glint, Draws }) => (
  <Page theme="festival">
    <Prize width={434} height={516} x={-140} color={0x1a7ac8} rays={0x9adcff}>
      <Spine src="res/ani/newfishani/fish_dragon" play="stand" scale={0.69} x={6} y={-6} />
      <Speech bindNode="speech" active={false} text="想要弹头吗，来捶我啊" tail="right" width={250} height={84} x={-76} y={198} />
      <Frame look="well" width={400} height={84} y={-184} />
      <Text text="art_90" size={23} outline={dark} width={380} height={30} y={-160} />
      <Growing bind="pool" font="res/font/pool" size={34} step={8} every={0.05} y={-196} />
      <Text bind="timeLabel" string="" size={22} color={soft} outline={dark} width={416} height={28} y={-241} />
      <Node bindNode="strike" x={10} y={10} active={false}>
        <Picture bind="blow" scale={1.5} />
      </Node>
      <Glint x={-130} y={60} />
      <Glint x={150} y={-90} after={1.6} />
    </Prize>
    <Text text="攻击可能掉落奖励：" size={22} color={soft} outline={dark} width={264} height={28} x={222} y={243} />
    <Slots bind="list" size={76} columns={3} gap={2} width={262} height={262} tap="onPrize" x={222} y={94} />
    <Draws
      column
      bind="draws"
      texts={['普通攻击', '超级攻击']}
      item={ItemId.Harpoon}
      costs={[1, 5]}
      counts={[1, 5]}
      draw="onDraw"
      lacks="onLacks"
      width={256}
      x={222}
      y={-138}
    />
    <Text text="每天最多可屠龙100次" size={22} color={soft} outline={dark} width={264} height={28} x={222} y={-250} />
  </Page>
));

/**
 * Sample replies that agree with each other, so the page can be shown as it looks before and after
 * a hit.
 */
export const answers: Answers = {
  // Nine prizes fill the three columns of the list exactly. The count depends on the ID: 200,000
  // for 0, 10 for 10127, and 3 for the others. Seven harpoons are enough for either attack.
  DragonConfigInfo: () => ({
    DragonConfig: [10041, 10018, 10017, 10016, 0, 1, 10003, 10000, 10127].map((ID) => ({
      Item: [{ ID, Counts: ID === 0 ? 200_000 : ID === 10127 ? 10 : 3 }],
    })),
    Prop: { ID: ItemId.Harpoon, Counts: 7 },
  }),
  DragonPond: () => ({ Score: 52_480_000 }),
  // The reply to a single hit: 6 harpoons are left of the 7 above.
  DragonSeek: () => ({ AwardMessage: [{ Award: { Info: [{ ID: ItemId.BronzeBullet, Counts: 1 }] } }], PropCounts: 6 }),
};
