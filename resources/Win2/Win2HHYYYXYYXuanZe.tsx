/*
 * Shows the chosen treasures in the upper slots and the candidates in a panel below. A tap on a
 * candidate goes to onChoice, and the choice is handed over when the button calls onSave. The
 * window is set to have no close button, and the save button is bound so that the view can control
 * it.
 */
import type { Node } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { Win2HHYYYXYYXuanZe } from '#views/moon/Win2HHYYYXYYXuanZe';
import { answers } from '../Win1/moon/ModuleHHYYYueXiaYouYuan';

/** Lets players choose the ultimate treasures of a floor of the garden tour. */
export default prefab(Win2HHYYYXYYXuanZe, ({ Window, Frame, Text, Slots, Button }) => (
  <Window theme="festival" title="game_1227" close={false} width={720} height={520}>
    <Text text="game_1228" size={25} outline={dark} width={640} height={34} y={168} />
    <Slots bind="topItems" columns={3} size={96} gap={16} width={360} y={84} />
    <Frame look="panel" width={640} height={124} y={-56} />
    <Slots bind="choices" tap="onChoice" size={92} gap={4} width={630} y={-56} />
    <Button bindNode="saveBtn" text="game_833" width={240} y={-176} click="onSave" />
  </Window>
));

export { answers };
/**
 * Two treasures are already chosen in a row of three columns, so the sample shows a choice that is
 * partly made.
 */
export const sample = (root: Node) =>
  root.getComponent(Win2HHYYYXYYXuanZe)?.setWinInfo({ FloorNum: 1, ChooseBigAward: [18, 21], FloorInfo: [] }, () => {});
