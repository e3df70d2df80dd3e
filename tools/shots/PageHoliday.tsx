/*
 * Shows a bag to buy on the left and seven days of claims on the right. The page has no claim data
 * of its own: sample makes one Claim for each day and hands them to the first Rows under the root.
 */
import type { Claim } from '#common/forms/ClaimRow';
import { Rows } from '#common/forms/Rows';
import type { Node } from '#engine/Node';
import { prefab } from '../../src/prefab/kit';
import { centreWindow } from './pages/centre';
import { Shown } from './pages/Shown';

/** A bag that is bought once, and what it brings day after day. */
const page = prefab(Shown, ({ Page, Prize, Picture, Text, Buy, Glint, Claims }) => (
  <Page theme="festival">
    <Prize width={236} height={516} x={-238} color={0xff6a34} rays={0xffe07a}>
      <Text
        text="购买后连续七天领取好礼！"
        size={25}
        lineHeight={30}
        outline={0x6e0a10}
        fade={0xffe27a}
        width={208}
        height={100}
        wrap
        y={182}
      />
      <Picture src="res/img/prizes/box_3" scale={1} y={-70} />
      <Picture src="res/img/prizes/lid_3" scale={1} y={-12} />
      <Glint x={-70} y={70} />
      <Glint x={80} y={-10} after={1.5} />
      <Buy goods={7003} look="green" width={204} height={72} size={32} y={-204} />
    </Prize>
    <Claims claim="tapped" width={476} height={520} x={122} />
  </Page>
));

export default centreWindow(page, 'activity_3041');

export const sample = (root: Node) => {
  // Days 0 and 1 are done, day 2 can be claimed and the rest wait, with have at 1 for the first
  // three to agree. The first award grows by 300,000 a day, up to 2,100,000. The key's ending is
  // joined as text, so day 0 gives CfgActivity1165 and day 5 gives CfgActivity11610.
  root.getComponentInChildren(Rows)?.fill(
    Array.from(
      { length: 7 },
      (_, i): Claim => ({
        text: `CfgActivity116${i + 5}`,
        have: i < 3 ? 1 : 0,
        need: 1,
        state: i < 2 ? 'done' : i === 2 ? 'claim' : 'wait',
        awards: [[0, 300_000 * (i + 1)], i % 2 ? [10018, 1] : [10041, 1]],
      }),
    ),
  );
};
