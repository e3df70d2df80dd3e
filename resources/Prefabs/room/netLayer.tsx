import { prefab } from '#prefab/kit/index';
import { ModuleNetLayer } from '#views/fishing/shots/ModuleNetLayer';

/** The layer of the nets. Its origin is the upper left corner of the screen. */
export default prefab(ModuleNetLayer, ({ Node }) => <Node name="netLayer" />);
