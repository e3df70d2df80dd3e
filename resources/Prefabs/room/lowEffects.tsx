import { prefab } from '#prefab/kit/index';
import { ModuleEffectDownLayer } from '#views/fishing/effects/ModuleEffectDownLayer';

/** The layer of the effects below the fish. Its origin is the upper left corner of the screen. */
export default prefab(ModuleEffectDownLayer, ({ Node, Spine }) => (
  <Node name="lowEffects">
    <Spine bind="effect2Ani" active={false} />
  </Node>
));
