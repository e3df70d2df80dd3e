import { prefab } from '#prefab/kit/index';
import { EffectIce } from '#views/fishing/items/EffectIce';

/** The sea is frozen. */
export default prefab(EffectIce, ({ Picture }) => <Picture src="res/ui/fish_ui/fish_ice5" />);
