/*
 * Shows a gold card with a number over a dark background, together with a turning halo, a burst
 * that plays once and a title. The effects in glory are active from the start, while the card in
 * aniNode starts inactive and waits for the view to show it.
 */
import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { turns } from '#prefab/kit/moves';
import { Win2ChooseCard } from '#views/fishing/newcomers/Win2ChooseCard';

/** The gold cards that the player has won in a draw. */
export default prefab(Win2ChooseCard, ({ Node, Shade, Picture, Text, Glint, Spine }) => (
  <Node>
    <Shade />
    <Node bindNode="glory">
      <Picture src="res/ui/award/halo" blend="add" y={10} scale={1.6} parts={[turns(18)]} />
      <Spine src="res/ani/award/burst" play="open" loop={false} y={-60} />
      <Glint scale={1.4} x={-170} y={170} />
      <Glint scale={1.2} x={176} y={60} after={0.9} />
      <Text text="game_1477" size={54} outline={0x220a4c} fade={0xffd23e} width={800} height={70} y={310} />
    </Node>
    <Node bindNode="aniNode" y={-20} active={false}>
      <Picture src="res/img/prizes/card_gold" scale={2.3} />
      <Text bind="numLabel" string="" size={72} outline={0x7a3605} fade={0xffd23e} y={-96} />
    </Node>
  </Node>
));

/**
 * Shows 15 cards. "as never" only quiets the type check for the second argument; at run time the
 * method still receives the root node.
 */
export const sample = (root: EngineNode) => root.getComponent(Win2ChooseCard)?.setCardNum(15, root as never);
