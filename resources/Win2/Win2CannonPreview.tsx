/*
 * Draws a cannon on a stage in front of a glowing place, with its name and description below. The
 * stage is a prefab of its own, bound as aniNode, and both texts are empty until the view fills
 * them.
 */
import { CannonData } from '#data/CannonData';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { Win2CannonPreview } from '#views/bag/Win2CannonPreview';
import cannonStage from '../Prefabs/cannonStage';

/** Shows a cannon that players can win. */
export default prefab(Win2CannonPreview, ({ Window, HeroPlace, Use, Text }) => (
  <Window theme="festival" title="tip_376" width={620} height={600}>
    <HeroPlace y={-90} width={260} height={300} color={0xffc85a} rays />
    <Use prefab={cannonStage} bind="aniNode" y={10} />
    <Text bind="nameLabel" text="" size={32} outline={dark} fade={0xffd66e} width={520} height={46} y={-150} />
    <Text bind="desLabel" text="" size={24} lineHeight={28} width={520} height={84} wrap y={-214} />
  </Window>
));

/**
 * Prepares the shared cannon data but chooses no cannon, as it gets no root node to work on.
 */
export const sample = () => CannonData.init();
