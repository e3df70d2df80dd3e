import { prefab } from '#prefab/kit/index';
import { popsUp } from '#prefab/kit/moves';
import { ModuleEffectCoinLayer } from '#views/fishing/payout/ModuleEffectCoinLayer';

/** Relief has come. */
export default prefab(ModuleEffectCoinLayer, ({ Frame, Node, Spine, Text }) => (
  <Node name="relief">
    <Spine bind="fountain" src="res/ani/fishcoin/gfx_jinbi" y={70} />
    <Node y={-30} parts={[popsUp()]}>
      <Frame look="tip" width={330} height={86} />
      <Text text="game_920" size={24} color={0xfffa85} outline={0x420202} width={300} height={32} y={20} />
      <Text bind="amount" font="res/font/jsxpt" size={36} y={-16} />
    </Node>
  </Node>
));

export const sample = (root: { getComponent(type: typeof ModuleEffectCoinLayer): ModuleEffectCoinLayer | null }) =>
  root.getComponent(ModuleEffectCoinLayer)?.playJiujijin(2000);
