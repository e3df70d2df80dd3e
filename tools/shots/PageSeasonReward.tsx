/*
 * Shows two strips of items over a shade, a large one at the top and a smaller one in a frame
 * below. The tap area and the blue button both send `close`, while the yellow button sends
 * `tapped`. The markup leaves both strips without contents, and `sample` fills them by their order
 * in the tree.
 */
import { ItemStrip } from '#common/forms/ItemStrip';
import type { Node } from '#engine/Node';
import { prefab } from '../../src/prefab/kit';
import { popsUp, turns } from '../../src/prefab/kit/moves';
import { Shown } from './pages/Shown';

const dark = 0x220a4c;

/** Rewards of the season, and what the player would have got besides. */
export default prefab(Shown, ({ Page, Shade, Picture, Text, Items, Frame, Button, Glint, TapArea, Row }) => (
  <Page theme="vip">
    <Shade />
    <TapArea width={1700} height={750} click="close" />
    <Picture src="res/ui/award/halo" blend="add" y={150} scale={1.2} parts={[turns(18)]} />
    <Text text="game_1477" size={52} outline={0x4a1084} fade={0xffd23e} width={720} height={70} y={296} parts={[popsUp(0.1)]} />
    <Items look="cell_gold" size={124} gap={20} y={152} parts={[popsUp(0.2)]} />
    <Glint x={-170} y={210} />
    <Glint x={190} y={120} after={1.2} />
    <Frame look="frame" width={820} height={300} y={-146} />
    <Text text="season_supreme_adds" size={28} outline={dark} fade={0xffec9a} width={740} height={40} y={-44} />
    <Items size={92} gap={12} y={-124} />
    <Row y={-232} gap={24} height={72} fit>
      <Button text="tip_310" look="blue" width={230} height={70} size={30} click="close" />
      <Button text="game_1291" look="yellow" width={340} height={70} size={30} click="tapped" />
    </Row>
  </Page>
));

export const sample = (root: Node) => {
  // Taken by position: the first Items tag of the markup is `won`, the second is `more`. Swapping
  // the tags, or adding another strip before them, would send the lists to the wrong places.
  const [won, more] = root.getComponentsInChildren(ItemStrip);
  won?.fill([
    [0, 120_000],
    [1, 30],
    [10001, 5],
  ]);
  // The third number, on the first two entries only, is a time in seconds: 30 * 86_400 =
  // 2,592,000, or thirty days. Six cells take 6 * 92 + 5 * 12 = 612 of the frame's 820.
  more?.fill([
    [10256, 1, 30 * 86_400],
    [10341, 1, 30 * 86_400],
    [0, 50_000_000],
    [1, 5000],
    [10018, 20],
    [20000, 30],
  ]);
};
