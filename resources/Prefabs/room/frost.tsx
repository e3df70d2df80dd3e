import { prefab } from '#prefab/kit/index';
import { EffectIce } from '#views/fishing/items/EffectIce';

/** The ice that covers a frozen sea. */
export default prefab(EffectIce, ({ Picture }) => <Picture src="res/ui/fish_ui/fish_ice5" />);
