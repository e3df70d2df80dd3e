/*
 * Builds a page with an animated figure beside a large number, a line of explanation, and a
 * ranking below, and exports it by way of `centreWindow`. The number and the ranking have no
 * content in the layout; `sample` finds their components in the built tree and fills them, and
 * passes over one that is not there.
 */
import { RankList } from '#common/forms/RankList';
import { NumericScrolling } from '#common/numbers/NumericScrolling';
import type { Node } from '#engine/Node';
import { prefab } from '../../src/prefab/kit';
import { centreWindow } from './pages/centre';
import { Shown } from './pages/Shown';

const dark = 0x071a38;

/** A star whose catch shares out a pool, and the best of those who have caught her. */
const page = prefab(Shown, ({ Page, Prize, Spine, Frame, Text, Growing, Button, Ranks, PictureButton, Glint }) => (
  <Page theme="festival">
    <Prize width={714} height={202} y={157} color={0x5a2ac8} rays={0xff9ad8}>
      <Spine src="res/ani/newfishani/kulou" play="run" scale={0.38} x={-232} y={0} />
      <Frame look="well" width={424} height={104} x={114} y={34} />
      <Text text="art_90" size={24} outline={dark} width={400} height={30} x={114} y={66} />
      <Growing font="res/font/pool" size={42} x={114} y={22} />
      <Button text="tip_334" width={220} height={62} x={114} y={-56} click="tapped" />
      <Glint x={-150} y={60} />
      <Glint x={-290} y={10} after={1.5} />
    </Prize>
    <Text text="game_1367" size={22} lineHeight={25} outline={dark} width={640} height={52} wrap x={-30} y={27} />
    <PictureButton src="res/ui/page/help" scale={0.8} x={334} y={27} click="tapped" />
    <Text text="game_921" size={24} outline={dark} fade={0xffe27a} width={700} height={32} y={-13} />
    {/* The row of one's own below it stays away. */}
    <Ranks width={722} height={318} y={-187} />
  </Page>
));

export default centreWindow(page, 'activity_3045');

export const sample = (root: Node) => {
  root.getComponentInChildren(NumericScrolling)?.setData(386_512_400);
  const winners = ['Captain Coral', 'Neptune', 'Mermaid', 'Old Salt'];
  // Place and face count up from 1 and vip down from 9, while the score drops by 21,350,000 a
  // place: 92,400,000, then 71,050,000, 49,700,000 and 28,350,000. A sixth name would take the
  // score below zero.
  root
    .getComponentInChildren(RankList)
    ?.fill(winners.map((name, i) => ({ place: i + 1, name, face: i + 1, vip: 9 - i, score: 92_400_000 - i * 21_350_000 })));
};
