/*
 * Shows one pack of five in full, with side tabs for choosing among them. Tabs, picture and price
 * button are fixed in the page; sample starts the clock and fills the item strip after the tree is
 * built. The gold amount stands both as text in the page and as the first award in sample, so a
 * change to one needs the other.
 */
import { ItemStrip } from '#common/forms/ItemStrip';
import type { Node } from '#engine/Node';
import { prefab } from '../../src/prefab/kit';
import { breathes } from '../../src/prefab/kit/moves';
import { Shown, startClocks } from './pages/Shown';

const dark = 0x4c0812;
const packs = ['CfgPreferential1107', 'CfgPreferential1108', 'CfgPreferential1109', 'CfgPreferential1110', 'CfgPreferential1111'] as const;
/**
 * Counts from 0, so the third tab is checked. It marks the tab alone: the contents of the prize
 * panel do not follow it.
 */
const now = 2;

/** Five packs for a newcomer's first days, one at a time in full. */
export default prefab(
  Shown,
  ({ Window, Tabs, SideTab, Prize, Picture, Text, Items, Buy, TimeLeft, Glint, Spine, HeroPlace, Node, Row }) => (
    <Window theme="festival" title="title_newbie_packs" width={980}>
      <Tabs x={-348}>
        {packs.map((text, i) => (
          <SideTab text={text} checked={i === now} width={214} height={76} size={26} y={206 - i * 84} click="tapped" />
        ))}
      </Tabs>
      <TimeLeft width={214} x={-348} y={-226} />
      <Prize width={670} height={516} x={112} y={-12} color={0xff6a34} rays={0xffe07a}>
        <HeroPlace color={0xfff0a0} width={210} height={250} x={-216} y={-66} />
        <Spine src="res/ani/heroes/penguin" play="idle" scale={0.9} x={-216} y={-60} />
        <Node x={92} y={98} parts={[breathes(0.03, 2)]}>
          <Picture src="res/ui/goods/gold_6" scale={2} />
        </Node>
        <Row x={92} y={-10} gap={8} height={70} fit>
          <Text string="9,000,000" size={56} outline={dark} fade={0xffd23e} />
        </Row>
        <Items size={100} gap={12} y={-116} />
        <Buy goods={7074} look="green" size={36} width={320} height={84} y={-212} />
        <Glint x={-20} y={170} />
        <Glint x={210} y={150} after={1.1} />
        <Glint x={150} y={30} after={2.1} />
      </Prize>
    </Window>
  ),
);

export const sample = (root: Node) => {
  // Three days in seconds, 259,200.
  startClocks(root, 3 * 86_400);
  // Four items of 100 with gaps of 12 take 436 of the panel's 670.
  root.getComponentInChildren(ItemStrip)?.fill([
    [0, 9_000_000],
    [1, 280],
    [10000, 20],
    [10001, 20],
  ]);
};
