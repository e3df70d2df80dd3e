/*
 * Lays out the level-up window: rays and a moon behind a large level number, a line of text below
 * it, two glints and a button that calls onClaim. The number starts empty, while the line already
 * has the text art_175. The second glint has a delay, so the two do not sparkle together.
 */
import type { Node } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { Win4HHYYLvUp } from '#views/moon/Win4HHYYLvUp';

/** Shows that the player has reached a new level of the special ceremony. */
export default prefab(Win4HHYYLvUp, ({ Window, Rays, Picture, Text, Button, Glint }) => (
  <Window theme="festival" title="game_1195" width={620} height={470}>
    <Rays width={360} color={0xffe07a} y={40} />
    <Picture src="res/ui/festival/moon" scale={0.9} y={40} />
    <Text bind="level" string="" size={76} outline={0x7a3605} fade={0xffd23e} width={260} height={100} y={42} />
    <Text bind="track" text="art_175" size={28} outline={dark} fade={0xfff0c0} width={480} height={40} y={-86} />
    <Glint x={-110} y={110} />
    <Glint x={120} y={20} after={1.2} />
    <Button text="game_1213" look="green" width={240} height={70} y={-160} click="onClaim" />
  </Window>
));

/**
 * Level 12 is a number of two digits.
 */
export const sample = (root: Node) => root.getComponent(Win4HHYYLvUp)?.setWinInfo({ Level: 12, UpType: 1 });
