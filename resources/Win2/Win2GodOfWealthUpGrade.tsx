/*
 * Stacks a dark shade, a tap area and the figure with its title and level, without the usual
 * window frame. That leaves no close button, so the tap area is made far larger than the content
 * to catch taps anywhere. The god, the title and the level are bound for the view to set.
 */
import { prefab } from '#prefab/kit/index';
import { turns } from '#prefab/kit/moves';
import { Win2GodOfWealthUpGrade } from '#views/wealth/Win2GodOfWealthUpGrade';

const outline = 0x4a1a05;

/** Shows the new look of the god of wealth. A tap anywhere closes the window. */
export default prefab(Win2GodOfWealthUpGrade, ({ Node, Picture, Shade, TapArea, HeroPlace, Spine, Banner, Text }) => (
  <Node>
    <Shade opacity={170} />
    <TapArea width={4000} height={3000} click="close" />
    <Picture src="res/ui/award/halo" blend="add" y={30} scale={1.5} parts={[turns(18)]} />
    <HeroPlace rays color={0xffd86a} width={260} height={330} y={-150} />
    <Spine bind="god" src="res/ani/heroes/wealth" y={-150} scale={1.12} />
    <Banner bind="title" text="" width={470} y={-196} />
    <Text bind="level" string="" size={40} outline={outline} fade={0xffd66e} width={300} height={54} y={-262} />
    <Text text="game_1550" size={24} outline={outline} width={600} height={34} y={-322} />
  </Node>
));

export { sample } from '../Win1/godofwealth/godofwealthtype1';
