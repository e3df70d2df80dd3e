/*
 * Builds the window that the Win1Cstb view drives: a dark shade, a tap area over it, then the god
 * of wealth with his halo, and the score with its button. The view reaches the animation and the
 * score through the names in `bind`, and the strings in `click` name what a tap calls. The score
 * starts as "0" and is a placeholder until the view sets it.
 */
import { prefab } from '#prefab/kit/index';
import { turns } from '#prefab/kit/moves';
import { Win1Cstb } from '#views/wealth/Win1Cstb';

/**
 * The score and the hint below the button share this dark brown outline.
 */
const outline = 0x4a1a05;

/** The god of wealth behind his gold. A tap outside closes the window. */
export default prefab(Win1Cstb, ({ Node, Shade, TapArea, Picture, HeroPlace, Spine, Banner, Frame, Text, Button }) => (
  <Node>
    <Shade opacity={170} />
    <TapArea width={4000} height={3000} click="close" />
    <Picture src="res/ui/award/halo" blend="add" y={60} scale={1.5} parts={[turns(18)]} />
    <HeroPlace rays color={0xffd86a} width={260} height={330} y={-110} />
    <Spine bind="ani" src="res/ani/heroes/wealth" y={-100} scale={0.96} />
    <Picture src="res/ui/award/heap" scale={0.72} y={-96} />
    <Banner text="game_1136" width={450} y={294} />
    <Frame look="toast" width={330} height={70} y={-186} />
    <Picture src="res/img/item/item_0" scale={0.7} x={-122} y={-184} />
    <Text bind="txt_score" string="0" size={40} outline={outline} fade={0xffd66e} width={210} height={54} x={22} y={-184} />
    <Button text="art_13" width={230} height={70} y={-262} click="onBtnGetScore" />
    <Text text="game_1550" size={24} outline={outline} width={600} height={34} y={-326} />
  </Node>
));

export { sample } from './godofwealth/godofwealthtype1';
