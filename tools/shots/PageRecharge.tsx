/*
 * Builds a page with a chest and its progress on the left, the goal of the day below it and a list
 * of claims on the right, and exports it by way of `centreWindow`. The bars and their captions are
 * fixed in the layout, so 5/7 is written once as a value and once as text. `sample` fills only the
 * strip of awards and the list.
 */
import type { Claim } from '#common/forms/ClaimRow';
import { ItemStrip } from '#common/forms/ItemStrip';
import { Rows } from '#common/forms/Rows';
import type { Node } from '#engine/Node';
import { prefab } from '../../src/prefab/kit';
import { centreWindow } from './pages/centre';
import { Shown } from './pages/Shown';

const dark = 0x071a38;

/** The day's goal, a chest for seven such days, and what all of them bring. */
const page = prefab(Shown, ({ Page, Prize, Spine, Text, Bar, Items, Button, Frame, Claims, Glint }) => (
  <Page theme="festival">
    <Prize width={236} height={330} x={-238} y={93} color={0xff6a34} rays={0xffe07a}>
      <Spine src="res/ani/bossDragon/Baoxiang" play="Baoxiang_daiji01" scale={0.56} y={84} />
      <Text text="CfgActivity1191" size={22} lineHeight={25} outline={dark} width={208} height={52} wrap y={-28} />
      <Bar look="gold" width={196} height={30} value={5 / 7} y={-76}>
        <Text string="5/7" size={22} outline={dark} y={1} />
      </Bar>
      <Button text="art_13" width={190} height={60} y={-126} click="tapped" />
      <Glint x={-70} y={130} />
      <Glint x={80} y={50} after={1.5} />
    </Prize>
    <Frame look="row" width={240} height={180} x={-238} y={-170} />
    <Text text="今日充值" size={23} outline={dark} fade={0xffe27a} width={220} height={30} x={-238} y={-100} />
    <Items size={66} gap={6} x={-238} y={-146} />
    <Bar look="gold" width={200} height={28} value={0.6} x={-238} y={-196}>
      <Text string="18/30" size={22} outline={dark} y={1} />
    </Bar>
    <Button text="tip_334" look="yellow" small width={160} height={48} x={-238} y={-234} click="tapped" />
    <Claims claim="tapped" go="tapped" width={476} height={520} x={122} />
  </Page>
));

export default centreWindow(page, 'activity_3043');

export const sample = (root: Node) => {
  // Uses the first strip the search returns, so a strip put ahead of it in the tree would receive
  // these awards instead.
  root.getComponentsInChildren(ItemStrip)[0]?.fill([
    [0, 600_000],
    [10018, 1],
    [10000, 5],
  ]);
  // Progress is 320, capped at each need: 50 shows 50 of 50, and 500 shows 320 of 500. States go
  // by index, not by progress, so another amount than 320 may need other indexes. The step of 300
  // brings 3,000,000 of id 0 and 3 of id 10041.
  root.getComponentInChildren(Rows)?.fill(
    [50, 100, 300, 500, 1000, 1500, 2500].map(
      (need, i): Claim => ({
        text: 'activity_week_step',
        params: [need],
        have: Math.min(need, 320),
        need,
        state: i < 2 ? 'done' : i === 2 ? 'claim' : 'go',
        awards: [[0, need * 10_000], i % 2 ? [10018, i] : [10041, i + 1]],
      }),
    ),
  );
};
