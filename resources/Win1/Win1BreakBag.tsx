/*
 * Builds the offer from a title, a glowing stage, an amount of gold and a buy button, with the
 * last two tied to the view through their bind names.
 */
import { GameSceneData } from '#data/room/GameSceneData';
import type { Node } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { Win1BreakBag } from '#views/offers/Win1BreakBag';

/** Offers a pack to a player who hasn't enough gold left for a shot. */
export default prefab(Win1BreakBag, ({ Window, HeroPlace, Picture, Text, Buy }) => (
  <Window theme="everyday" title="tip_362" width={620} height={470}>
    <HeroPlace rays color={0xffc85a} height={190} y={-40} />
    <Picture src="res/ui/award/heap" scale={0.7} y={44} />
    <Text bind="gold" string="1,350,000" size={52} outline={0x7a3605} fade={0xffd23e} width={520} height={70} y={-66} />
    <Buy bind="buy" look="green" width={280} height={70} size={31} y={-154} ordered="close" />
  </Window>
));

export const sample = (root: Node) => {
  GameSceneData.cacheRoomInfo({ GameName: 'by', Level: 1 });
  // The fallback object takes the value when the root has no such component, so the sample then
  // changes nothing instead of throwing.
  Object.assign(root.getComponent(Win1BreakBag) ?? {}, { multiple: 10 });
};
