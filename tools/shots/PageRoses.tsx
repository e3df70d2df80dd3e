/*
 * Sets two figures on either side of a bridge with an item between them, and below them a track of
 * boxes and the buttons for drawing. The layout fixes places, captions and animations; `sample`
 * then puts in the item, the progress with its boxes, and the amount at hand for the draws.
 */
import { BoxTrack } from '#common/forms/BoxTrack';
import { Draws } from '#common/forms/Draws';
import { CommProp } from '#common/items/CommProp';
import type { Node } from '#engine/Node';
import { prefab } from '../../src/prefab/kit';
import { Shown } from './pages/Shown';

const dark = 0x071a38;

/** Two who belong together, what is sent from one to the other, and what it brings. */
export default prefab(Shown, ({ Window, Picture, Text, Button, Prize, Spine, Light, Item, Boxes, Draws, Glint, Period }) => (
  <Window theme="festival" title="roses_title" onHelp="tapped">
    <Period string="2026.08.12 - 2026.08.19" width={300} x={-214} y={236} />
    <Button text="game_1417" look="blue" small width={190} height={48} size={23} x={272} y={236} click="tapped" />
    <Prize width={756} height={262} y={76} color={0x9a40c0} rays={0xd070b8} />
    <Spine src="res/ani/qixi/bridge" play="idle" scale={0.74} y={14} />
    <Spine src="res/ani/heroes/cowherd" play="idle" scale={0.46} x={-286} y={-38} />
    <Spine src="SpineFish/zhinv" play="idle" scale={0.46} x={286} y={-38} />
    <Light width={200} height={200} y={130} color={0xffd0f0} />
    <Item look="cell_gold" size={100} y={140} />
    <Spine src="res/ani/qixi/roses" play="zhsnahi1" scale={0.74} y={14} />
    <Glint x={-42} y={184} />
    <Glint x={50} y={106} after={1.6} />
    <Boxes prizes unit="%" count={4} open="tapped" width={756} height={114} y={-120} />
    <Text text="tip_548" size={23} outline={dark} width={130} height={30} x={-296} y={-88} />
    <Text string="57%" size={26} outline={dark} fade={0xffe27a} x={-296} y={-118} />
    <Picture src="res/ui/festival/roses" x={-350} y={-262} />
    <Draws texts={['送出一支', '送出十支']} item={10587} draw="tapped" lacks="tapped" y={-236} />
    <Text text="获得极品奖励几率更高" size={22} lineHeight={25} color={0xbfdcff} outline={dark} width={134} wrap x={318} y={-244} />
  </Window>
));

export const sample = (root: Node) => {
  // Goes to the first cell the search returns, which is meant to be the large one in the middle,
  // so the order in the layout matters.
  root.getComponentsInChildren(CommProp)[0]?.setData({ id: 10228 });
  // The 57 repeats the caption "57%" in the layout, and the two must change together. It lies past
  // the boxes at 10 and 40 but short of 75 and 100; the first is taken and the second is still
  // open. Four boxes match `count={4}`, and the first award lasts 5 * 86,400 = 432,000 seconds.
  root.getComponentInChildren(BoxTrack)?.fill(57, [
    { at: 10, awards: [10315, 1, 5 * 86_400], taken: true },
    { at: 40, awards: [20000, 10], taken: false },
    { at: 75, awards: [10228, 1], taken: false },
    { at: 100, awards: [10315, 1], taken: false },
  ]);
  for (const draws of root.getComponentsInChildren(Draws)) draws.have = 12;
};
