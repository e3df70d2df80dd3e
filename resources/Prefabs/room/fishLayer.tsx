import { prefab } from '#prefab/kit/index';
import { ModuleFishLayer } from '#views/fishing/fish/ModuleFishLayer';

/** The layer of the fish. Its origin is the lower left corner of the screen. */
export default prefab(ModuleFishLayer, ({ Node }) => <Node name="fishLayer" />);
