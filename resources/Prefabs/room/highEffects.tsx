import { prefab } from '#prefab/kit/index';
import { ModuleEffectLayer } from '#views/fishing/effects/ModuleEffectLayer';

/** Its origin is the upper left corner of the screen. */
export default prefab(ModuleEffectLayer, ({ Node }) => <Node name="highEffects" />);
