/*
 * Shows a beast on a prize card at the left, with a grid of drops and a column of two draw buttons
 * at the right. The prefab fixes the layout and centreWindow wraps it, while sample puts in the
 * pool's number, the drops and the stock for the draws by searching the tree for component types.
 */
import { Draws } from '#common/forms/Draws';
import { Rows } from '#common/forms/Rows';
import type { Slot } from '#common/forms/SlotCell';
import { NumericScrolling } from '#common/numbers/NumericScrolling';
import type { Node } from '#engine/Node';
import { prefab } from '../../src/prefab/kit';
import { centreWindow } from './pages/centre';
import { Shown } from './pages/Shown';

const dark = 0x071a38;

/** A beast to strike with harpoons, and all that it may drop. */
const page = prefab(Shown, ({ Page, Prize, Spine, Speech, Text, Frame, Growing, Slots, Glint, Draws }) => (
  <Page theme="festival">
    <Prize width={434} height={516} x={-140} color={0x1a7ac8} rays={0x9adcff}>
      <Spine src="res/ani/newfishani/fish_dragon" play="stand" scale={0.69} x={6} y={-6} />
      <Speech text="想要弹头吗，来捶我啊" tail="right" width={250} height={84} x={-76} y={198} />
      <Frame look="well" width={400} height={84} y={-202} />
      <Text text="art_90" size={23} outline={dark} width={380} height={30} y={-178} />
      <Growing font="res/font/pool" size={34} y={-214} />
      <Glint x={-130} y={60} />
      <Glint x={150} y={-90} after={1.6} />
    </Prize>
    <Text text="攻击可能掉落奖励：" size={22} color={0xffe0b4} outline={dark} width={264} height={28} x={222} y={243} />
    <Slots size={76} columns={3} gap={2} width={262} height={262} tap="tapped" x={222} y={94} />
    <Draws column texts={['普通攻击', '超级攻击']} item={10126} costs={[1, 5]} draw="tapped" lacks="tapped" width={256} x={222} y={-138} />
    <Text text="每天最多可屠龙100次" size={22} color={0xffe0b4} outline={dark} width={264} height={28} x={222} y={-250} />
  </Page>
));

export default centreWindow(page, 'activity_3013');

export const sample = (root: Node) => {
  root.getComponentInChildren(NumericScrolling)?.setData(52_480_000);
  // Nine awards fill the three columns evenly, in the order listed. Id 0 gets 500,000 and the
  // others get 2. Three cells of 76 with gaps of 2 take 232 of the 262 wide grid.
  root
    .getComponentInChildren(Rows)
    ?.fill([10041, 10018, 10017, 10016, 0, 1, 10003, 10000, 10127].map((id): Slot => ({ award: [id, id === 0 ? 500_000 : 2] })));
  // A stock of 7 covers both costs, 1 and 5. To show a draw that can't be paid, give less than its
  // cost.
  for (const draws of root.getComponentsInChildren(Draws)) draws.have = 7;
};
