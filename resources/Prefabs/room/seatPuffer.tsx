/*
 * Draws a puffer on a plate with its score in front, the whole at 0.8 of full size. Both light
 * pictures are bound to the one name "lights", and just the first starts visible.
 */
import { prefab } from '#prefab/kit/index';
import { SeatPuffer } from '#views/fishing/games/SeatPuffer';

/** Another player's puffer, and what it is worth. */
export default prefab(SeatPuffer, ({ Node, Picture, Text }) => (
  <Node scale={0.8}>
    <Picture src="res/ui/zhuanpan/puffer_zo_bg" />
    <Picture bindNodes="lights" src="res/ui/zhuanpan/puffer_zo_d1" blend="add" />
    <Picture bindNodes="lights" src="res/ui/zhuanpan/puffer_zo_d2" blend="add" active={false} />
    <Picture bind="puffer" src="res/ui/hetundaiji/hetun_Daiji_Ani_0" y={30} scale={0.75} />
    <Text bind="score" string="0" font="res/font/jin25" size={32} width={150} height={40} y={-33} />
  </Node>
));

/**
 * Does nothing if the root has no SeatPuffer, because of the optional call.
 */
export const sample = (root: { getComponent(type: typeof SeatPuffer): SeatPuffer | null }) => root.getComponent(SeatPuffer)?.init(24_000);
