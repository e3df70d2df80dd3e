/*
 * Shows one past visit of a boss: its winner at the left, and at the right the date between two
 * arrows and the ranking. The winner's name is fixed in the layout, while the ranking and the
 * winner's rewards are filled by sample, so the first name there should agree with the one in the
 * layout.
 */
import { ItemStrip } from '#common/forms/ItemStrip';
import { type Ranked, RankList } from '#common/forms/RankList';
import type { Node } from '#engine/Node';
import { prefab } from '../../src/prefab/kit';
import { dark } from './pages/boss';
import { Shown } from './pages/Shown';

/** Who has won on earlier visits of a world boss: one visit at a time. */
export default prefab(Shown, ({ Window, PictureButton, Frame, Text, Ranks, Prize, Head, Ribbon, Items, Spine, Glint }) => (
  <Window theme="treasure" title="game_178" width={980}>
    <Prize width={270} height={530} x={-318} y={-12} color={0x1b7ac8} rays={0x9ae0ff}>
      <Spine src="res/ani/newfishani/whitetiger" play="1" scale={0.4} y={130} />
      <Ribbon text="game_1381" width={284} height={58} size={27} y={-10} />
      <Head y={-84} />
      <Text string="Captain Coral" size={25} outline={dark} width={240} height={34} y={-146} />
      <Items size={76} gap={8} y={-206} />
      <Glint x={-96} y={190} />
    </Prize>
    <Frame look="well" width={430} height={48} x={146} y={222} />
    <Text string="2026.12.31 22:10" size={26} outline={dark} fade={0xffec9a} width={400} height={36} x={146} y={222} />
    <PictureButton src="res/ui/kit/arrow" x={-110} y={222} click="tapped" />
    <PictureButton src="res/ui/kit/arrow" scale={[-1, 1]} x={402} y={222} click="tapped" />
    <Frame look="panel" width={620} height={468} x={146} y={-43} />
    <Ranks width={608} height={458} x={146} y={-43} />
  </Window>
));

export const sample = (root: Node) => {
  const names = ['Captain Coral', 'Neptune', 'Mermaid', 'Old Salt', 'Jonah'];
  // Values fall with the index: 0 gives place 1 and 9,500,000 points, 4 gives place 5 and
  // 2,700,000. Keep i at 5 or below, since 6 would bring the score to -700,000.
  const rank = (name: string, i: number): Ranked => ({
    place: i + 1,
    name,
    face: i,
    vip: 8 - i,
    score: 9_500_000 - i * 1_700_000,
    awards: [0, 9_000_000 - i * 1_500_000],
  });
  // The second argument is the player's own row. It is made with index 5, for 1,000,000 points,
  // and the place after the spread replaces the computed 6 with 12; written before the spread, it
  // would be lost.
  root.getComponentInChildren(RankList)?.fill(names.map(rank), { ...rank('Sailor', 5), place: 12, own: true });
  // The first strip in the tree is the winner's, because Prize stands before Ranks in the layout.
  root.getComponentInChildren(ItemStrip)?.fill([
    [11001, 50],
    [0, 9_000_000],
  ]);
};
