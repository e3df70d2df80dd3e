/*
 * Lays out two groups of slots, the places above and the choices below, with taps going to onPlace
 * and onChoice. The window has no close button, so the markup offers onConfirm as the only way
 * out. The view gets its data and a callback through setWinInfo.
 */
import type { Node } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { Win2XYQFInitAward } from '#views/moon/Win2XYQFInitAward';

/** Lets players choose the prizes of a blessing before it begins. */
export default prefab(Win2XYQFInitAward, ({ Window, Frame, Picture, Text, Slots, Button }) => (
  <Window theme="festival" title="game_1196" close={false} width={760} height={560}>
    <Picture src="res/ui/festival/moon" scale={0.74} x={262} y={274} depth={-1} />
    <Text text="game_1242" size={23} outline={dark} width={680} height={32} y={188} />
    <Slots bind="places" stars tap="onPlace" size={92} gap={8} width={690} y={94} />
    <Frame look="panel" width={690} height={166} y={-70} />
    <Text bind="lvLab" text="game_1245" size={24} outline={dark} fade={0xffd23e} width={660} height={34} y={-14} />
    <Slots bind="choices" tap="onChoice" size={92} gap={8} width={680} y={-92} />
    <Button text="common_6" width={240} y={-200} click="onConfirm" />
  </Window>
));

/**
 * Six slots of 92 with gaps of 8 take 592 of the 690 in width. The callback is empty, so whatever
 * the view reports through it has no effect.
 */
export const sample = (root: Node) => root.getComponent(Win2XYQFInitAward)?.setWinInfo([15, 22, 0, 0, 0, 0], () => {});
